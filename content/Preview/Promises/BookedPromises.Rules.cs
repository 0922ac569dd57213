/*
 * Tries on the desk whether the kites over a stage and the line among its ranks hold true for
 * prices, companions, opening times, boxes and extra waves. Kites picks a check for each column
 * set in the stage's row, Lines one for each condition found in the tables. A check starts with
 * desk.Come, changes purse, things, deck or clock, and calls desk.SetOut. Several verdicts read
 * desk.Refusal after the last SetOut, so that call has to stay the one that should be refused.
 * Share does the counting for checks that depend on chance.
 */
using Vantoria.Content.World;
using Vantoria.Game.Screens.StageMap;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Content.Preview.Promises;

// Kites over a stage, and the line among its ranks.
internal sealed partial class BookedPromises
{
    /// <summary>Kites whose words only a battle can prove.</summary>
    static readonly HashSet<string> foughtFor = ["technical_1", "element_1", "kick_wait", "Limit_party"];

    /// <summary>Columns in the order of their kinds.</summary>
    static readonly string[] kites =
    [
        "", "gold", "jewel", "platinum", "material", "rainbow", "exp", "cost", "crown", "ex_battle", "other", "technical_1", "technical_2",
        "kick_wait", "limit_trans", "Limit_party", "clear_time", "", "element_1", "element_2",
    ];

    string? Line => Stage.Int("event_stage_text") is > 0 and var text ? desk.TextOf(text) : null;

    /// <summary>The line among the ranks tells a price, a toll, a companion or finds; others only a battle can prove.</summary>
    public static bool HasRule(StageDesk desk, int stage) =>
        desk.World.Stages[stage].Int("need_coin_rank1") > 0 || desk.World.Stages[stage].Int("need_npc_id") > 0
        || desk.World["events"][stage].Int("play_num") > 0
        || desk.World["mst_stage_event_use_material"].Has(stage) || desk.World["mst_ancient_box_drops"].Has(stage);

    /// <summary>Told below the name of a ship.</summary>
    string? DeckWords => Ships.IsDeck(stage) ? desk.TextOf(2095891) : null;

    IEnumerable<Promise> Kites()
    {
        var row = desk.World["worldmap_event_buff_datas"][Id * 100 + 1];
        foreach (var (kind, kite) in kites.Index())
        {
            // A line of its own takes the place of the words for "other".
            if (kite == "" || row.Int(kite) == 0 || foughtFor.Contains(kite) || kite == "other" && Line != null)
                continue;
            // The place in kites is the kind, so its empty entries must stay to keep the later
            // ones in position.
            var category = StageGains.CategoryOf(kind);
            var words = desk.TextOf(QorEventBuffExplanation.ExplanationTextNO[(int)category]);
            yield return kite switch
            {
                "gold" => Rush(words),
                "jewel" => Box(words, BattlePlans.JewelBox),
                "material" => Box(words, BattlePlans.RagBag),
                "cost" => Cheaper(words),
                "crown" => Tiaras(words),
                "ex_battle" => Extra(words),
                "limit_trans" => TooLow(words),
                "clear_time" => Sand(words),
                _ => new(stage.Name.En, words, $"nobody plays the kite \"{kite}\"", PromiseEnd.NotPlayed),
            };
        }
    }

    /// <summary>What it costs to get in, who has to come along, and how often one can.</summary>
    IEnumerable<Promise> Lines()
    {
        if (Stage.Int("need_coin_rank1") > 0)
            foreach (var rank in Ranks)
            {
                // The discount is a percentage and the division cuts off: 999 coins less 15% are
                // 84915 / 100 = 849.
                var price = Stage.Int($"need_coin_rank{rank}") * (100 - Visit.Int("discount")) / 100;
                yield return Costs($"{Line} {price} coins at rank {rank}", rank, () => (int)desk.Player.Wallet.Coins, price,
                    coins => desk.Player.Wallet.Coins = coins);
            }
        foreach (var (item, count) in desk.World["mst_stage_event_use_material"][Id].Items())
            yield return Costs($"{Line} {count} × {desk.NameOf(item)}", 1, () => desk.Player.CountOf(item), count,
                things => desk.Player.Things[item].Count = things);
        if (Stage.Int("need_npc_id") is > 0 and var needed)
        {
            desk.Come(stage);
            var isIn = desk.SetOut(stage);
            desk.Player.Things.Remove(needed);
            // The second SetOut runs while the words are put together, thus before the verdict
            // reads desk.Refusal. Moved behind it, the refusal would not be that of the trial
            // without.
            yield return Told(Line ?? $"Only with {desk.NameOf(needed)}", $"let in with: {isIn}, without: {desk.SetOut(stage)}",
                isIn && desk.Refusal == Code.StageClosed);
        }
        if (Visit.Int("play_num") is > 0 and var plays)
        {
            desk.Come(stage);
            var won = 0;
            // One win more than promised is allowed for: with 3 plays the count can reach 4, so a
            // stage that lets the player in too often is found out.
            while (won <= plays && desk.SetOut(stage) && desk.Win() != null)
                won++;
            yield return Told(Line ?? DeckWords ?? $"{plays} a day", $"won {won} times on a day", won == plays);
        }
        if (Visit.Int("coin_price") is > 0 and var fee)
            yield return Hour(fee);
    }

    /// <summary>
    /// With exactly the price one gets in and has nothing left, with one less one is refused:
    /// together this proves the amount. The purse is passed as a function because it has to be read
    /// after SetOut.
    /// </summary>
    Promise Costs(string words, int rank, Func<int> owned, int price, Action<int> leave)
    {
        desk.Come(stage, rank);
        leave(price);
        var isIn = desk.SetOut(stage, rank);
        var left = owned();
        desk.Come(stage, rank);
        leave(price - 1);
        return Told(words, $"let in: {isIn}, left {left}; with one less: {desk.SetOut(stage, rank)}", isIn && left == 0 && desk.Refusal != null);
    }

    /// <summary>A stage that coins open for an hour.</summary>
    Promise Hour(int fee)
    {
        desk.Come(stage);
        desk.Player.BoughtStages.Clear();
        var (before, isClosed) = (desk.Player.Wallet.Coins, !desk.SetOut(stage));
        desk.Ask("buycoinstage", new() { ["sid"] = $"{Id}", ["bc"] = $"{fee}", ["ac"] = $"{before - fee}" });
        // What was paid is reckoned before SetOut runs, so only the purchase counts and not a
        // price for getting in.
        var (paid, isOpen) = (before - desk.Player.Wallet.Coins, desk.SetOut(stage));
        // One minute past the end, so the SetOut within the words below has to be refused.
        desk.Now = desk.Now.AddMinutes(Map.CoinStageMinutes + 1);
        return Told($"Opens for an hour for {fee} coins",
            $"closed before: {isClosed}, open: {isOpen}, paid {paid}, closed after: {!desk.SetOut(stage)}",
            isClosed && isOpen && desk.Refusal == Code.StageClosed && paid == fee);
    }

    Promise Cheaper(string words)
    {
        desk.Come(stage);
        var (before, usual) = (desk.Player.Wallet.Coins, Stage.Int("need_coin_rank1"));
        desk.SetOut(stage);
        var paid = before - desk.Player.Wallet.Coins;
        // Nothing paid fails as well, so a refused start can't pass for a low price.
        return Told(words, $"{paid} coins, usually {usual}", paid > 0 && paid < usual);
    }

    /// <summary>For some hours more coins, then more boxes, with a rest after each.</summary>
    Promise Rush(string words)
    {
        const int hours = 7 * 24;
        desk.Come(stage);
        var seen = new SortedSet<(int Coins, int Drops)>();
        var usual = desk.World["stagelvs"][Id * 100 + 1].Int("stage_coin_price");
        for (var hour = 0; hour < hours; hour++)
        {
            desk.Now = desk.Now.AddHours(1);
            // Bought anew for each hour, so that a stage opened by coins doesn't stay closed and
            // hide what the hour brings.
            desk.Player.BoughtStages[Id] = new() { Until = desk.Now.AddHours(1) };
            // Starts without a foe in the first wave are passed over. Both figures are whole
            // multiples of the table's values, and the set keeps each pair once.
            if (desk.SetOut(stage) && desk.Plan.Waves[0] is { Foes: [var foe, ..] } wave)
                seen.Add((wave.CoinPrice / usual, foe.DeathDrops / desk.World["enemydrops"][foe.Enemy].Int("dead_drop_count")));
        }
        var times = desk.World["mst_buff_time"][Id].Int("buff_a_val");
        // All three states must turn up in the week and no other: with a buff_a_val of 5 they are
        // (5, 1), (1, 2) and (1, 1).
        return Told(words, $"so many times the usual coins and drops in a week: {string.Join(", ", seen)}",
            seen.SetEquals([(times, 1), (1, 2), (1, 1)]));
    }

    /// <summary>Another wave now and then, but never before the first win.</summary>
    Promise Extra(string words)
    {
        desk.Come(stage);
        // This share has to be drawn before Cleared is set below, since it stands for the battles
        // before a first win and must be 0.
        var (first, chance) = (Share(1, battle => battle.HasExtra), Stage.Int("ex_prob"));
        desk.Player.StageOf(Id).Cleared = true;
        var later = Share(1, battle => battle.HasExtra);
        return Told(words, $"one more wave in {first}% of the first battles, in {later}% of later ones; planned {chance}%",
            first == 0 && later > 0 && Math.Abs(later - chance) < Luck);
    }

    Promise TooLow(string words)
    {
        var grown = Units.All.First(unit => unit.IsTaller).Job;
        desk.Come(stage);
        // With the deck emptied first, the grown companion put in later is the only thing that
        // differs between the two starts.
        Array.Clear(desk.Player.Deck.Members);
        desk.Take(Units.Of(1).WeaponId);
        var isIn = desk.SetOut(stage);
        desk.Player.Deck.Members[0] = grown;
        return Told(words, $"let in without anybody awakened: {isIn}, with {desk.NameOf(grown)}: {desk.SetOut(stage)}",
            isIn && desk.Refusal == Code.StageClosed);
    }

    /// <summary>The time runs from the first battle on.</summary>
    Promise Sand(string words)
    {
        desk.Come(stage);
        var (minutes, isOpen) = (Visit.Int("play_time"), desk.SetOut(stage));
        desk.Now = desk.Now.AddMinutes(minutes - 1);
        var isStill = desk.SetOut(stage);
        // With 30 minutes, the second start is at minute 29 and the third at 31, one to either
        // side of the end.
        desk.Now = desk.Now.AddMinutes(2);
        return Told(words, $"{minutes} minutes; open at first: {isOpen}, shortly before their end: {isStill}, after it: {desk.SetOut(stage)}",
            isOpen && isStill && desk.Refusal == Code.StageClosed);
    }

    /// <summary>Percent of the battles of which something is true.</summary>
    int Share(int rank, Predicate<Battle> isTrue)
    {
        var count = 0;
        for (var i = 0; i < Often; i++)
        {
            // A refused start would falsify the percentage, so it throws. Callers must first
            // arrange a player whom the stage lets in.
            if (!desk.SetOut(stage, rank))
                throw new InvalidOperationException($"Stage {Id} refuses with {desk.Refusal}");
            count += isTrue(desk.Plan) ? 1 : 0;
        }
        // Whole percent, cut off: 100 means every battle without exception, while 0 can hide a few
        // hits if Often is above 100.
        return count * 100 / Often;
    }
}
