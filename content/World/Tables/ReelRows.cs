/*
 * Fills the tables of the medal house from Reels: the drums' symbols, what each symbol pays, how
 * likely each result is and at which stops the drums show it. Three places, for slots, poker and
 * exchange, share the name of House. WriteChances and WriteStops both start from Reels.Chances and
 * are tied by the result's number. The guests' rows are made here too, with their health and
 * reward for each visit.
 */
namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of the medal house's drums and of the guests beside them.</summary>
internal static class ReelRows
{
    const string Source = "Reels.cs";

    const int GuestTexts = 782000000;

    /// <summary>A stage without battles.</summary>
    public static readonly StageDef House = new((int)CasinoGameType.Slot, ("Medal House", "メダルの館"), 0, []);

    /// <summary>Places that show a result: so many that they can't be learned.</summary>
    const int StopsOfResult = 24;

    /// <summary>Beyond the isles that come and go.</summary>
    const int HouseSort = 90;

    /// <summary>The enemies that watch the drums. Each win rings, and the Hush can't stand that.</summary>
    public static readonly (Words Name, string Model)[] Guests =
    [
        (("Count Button", "ボタン伯爵"), "P_CountButton"), (("Aunt Moth", "蛾のおばさま"), "P_AuntMoth"), (("Mister Ember", "燠火どの"), "P_MisterEmber"),
        (("The Judge", "判事さま"), "P_TheJudge"),
    ];

    /// <summary>How much a guest bears, from the first visit to the tenth.</summary>
    static readonly int[] patience = [200, 300, 450, 650, 900, 1200, 1600, 2100, 2700, 3500];

    public static void Write(TableSet tables, TextBook texts)
    {
        texts.Add(StageRows.NameTexts + House.Id, House.Name, "ReelRows.cs");
        foreach (var place in (ReadOnlySpan<CasinoGameType>)[CasinoGameType.Slot, CasinoGameType.Poker, CasinoGameType.Exchange])
        {
            var stage = tables["stagedatas"].Add((int)place, "ReelRows.cs");
            (stage["stage_name_id"], stage["event_sort"], stage["event_stage_model_name"]) = (StageRows.NameTexts + House.Id, HouseSort, "none");
            (stage["story_before"], stage["story_after"]) = ("none", "none");
            tables["events"].Add((int)place, "ReelRows.cs")["event_type"] = (int)EventStageType.Casino;
        }
        // Turns the strips on their side: a row holds one position, with a column for each drum.
        // The longest strip sets the number of rows, and the others are read just as far.
        for (var row = 0; row < Reels.Drums.Drums.Max(strip => strip.Count); row++)
            tables["mst_casino_slot_reel"].Add(row + 1, Source).Fill("r{0}", 1, Reels.Drums.Drums.Select(strip => (int)strip[row]));
        // Runs over the symbols' numbers with both ends included, so Reels.Odds needs an entry for
        // None as well.
        for (var symbol = Reels.NightBell; symbol <= Reels.None; symbol++)
        {
            var pays = tables["mst_casino_slot_odds"].Add(symbol, Source);
            (pays["odds"], pays["damage"]) = (Reels.Odds[symbol], Reels.Odds[symbol]);
        }
        WriteChances(tables["mst_casino_slot_prob"]);
        WriteStops(tables["mst_casino_slot_reel_stop"]);
        // The longest run of free spins comes from the chances, so a new chance with more of them
        // raises it by itself.
        var free = tables["mst_casino_slot_freegame"].Add(1, Source);
        (free["fewest"], free["most"]) = (1, Reels.Chances.Max(chance => chance.Free));

        for (var guest = 1; guest <= Guests.Length; guest++)
        {
            var (name, model) = Guests[guest - 1];
            texts.Add(GuestTexts + guest, name, "ReelRows.cs");
            var row = tables["mst_casino_enemy_model"].Add(guest, "ReelRows.cs");
            (row["asset_path"], row["name"]) = (model, GuestTexts + guest);
            tables["mst_casino_slot_enemy"].Add(guest, "ReelRows.cs")["enemy_id"] = guest;
            for (var visit = 0; visit < patience.Length; visit++)
            {
                // Visits count from 0 in the key and in defeat_count, but levels from 1: the
                // second guest's first visit is row 200, with level 1 and 200 hit points. The key
                // has room for a hundred visits.
                var level = tables["mst_casino_slot_defeat"].Add(guest * 100 + visit, "ReelRows.cs");
                (level["enemy_id"], level["defeat_count"], level["enemy_lv"]) = (guest, visit, visit + 1);
                (level["hp"], level["reward"]) = (patience[visit], (int)MathF.Round(patience[visit] * Reels.GuestShare));
            }
        }
    }

    static void WriteChances(WorldTable chances)
    {
        var id = 0;
        // The miss gets whatever weight is left, so that all rows add up to Reels.Whole. If the
        // whole were 1000 and the wins took 300, it would get 700. The wins together must stay
        // below the whole.
        foreach (var (result, free, weight) in Reels.Chances.Append((Reels.Miss, 0, Reels.Whole - Reels.Chances.Sum(chance => chance.Weight))))
        {
            var row = chances.Add(++id, Source);
            (row["result"], row["weight"], row["free_spins"]) = (result, weight, free);
        }
    }

    static void WriteStops(WorldTable stops)
    {
        var (id, places) = (0, Reels.Stops());
        // A result may be listed with several numbers of free spins; its stops are written once.
        foreach (var result in Reels.Chances.Select(chance => chance.Result).Distinct())
        {
            // Prefers results that stay open until the last drum, which are more exciting.
            var shown = places[result].OrderByDescending(stop => Reels.Drums.Reaches(stop.Left, stop.Middle) != 0).ToArray();
            // Spreads the choice over the first half of the list, where the open ones stand. Of
            // 480 stops every tenth is taken, from 0 to 230. Below 96 the step is 1, and the first
            // 24 are taken, or all if there are fewer.
            var step = Math.Max(shown.Length / 2 / StopsOfResult, 1);
            foreach (var (left, middle, right) in shown.Where((_, i) => i % step == 0).Take(StopsOfResult))
            {
                var row = stops.Add(++id, Source);
                row["result"] = result;
                row.Fill("r{0}", 1, [left, middle, right]);
            }
        }
    }
}
