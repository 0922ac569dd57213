/*
 * Reads the written slot tables back and appends a Problem for each disagreement, so a wrong row
 * is reported and the check goes on. Run builds the drums from the table, groups the stops by
 * result, and compares both with the planned chances and with what Reels.Read finds on the drums.
 * CheckMisses then tries the stops of these same drums.
 */
using Vantoria.Game.Screens.Casino.Reels;
using Vantoria.Game.Screens.Casino.Show;

namespace Vantoria.Content.World;

/// <summary>
/// Checks that the drums can show every planned result of the server, that they then show the paid prize, and that a miss looks like one.
/// </summary>
internal static class ReelCheck
{
    /// <summary>Fewer would be known by heart.</summary>
    const int FewestStops = 3;

    /// <summary>Percent of the bets.</summary>
    const float FairEnough = 1;

    public static void Run(TableSet tables, List<Problem> problems)
    {
        var rows = tables["mst_casino_slot_reel"].Rows.ToArray();
        var drums = new ReelStrips(Strip("r1"), Strip("r2"), Strip("r3"));
        // A result without stops gives an empty group here, not an exception, so it is counted as
        // 0 below.
        var stops = tables["mst_casino_slot_reel_stop"].Rows.ToLookup(row => row["result"].Text);
        foreach (var row in tables["mst_casino_slot_prob"].Rows)
        {
            var result = row["result"].Text ?? "";
            if (result != Reels.Miss && stops[result].Count() < FewestStops)
                problems.Add(new Problem(row.Source, $"mst_casino_slot_prob {row.Key}", "result",
                    $"needs {FewestStops} rows in mst_casino_slot_reel_stop"));
            // Both sides are yes or no, and unequal means trouble: "199" with 0 free spins is
            // reported, and so is "899" with 5.
            if (row["free_spins"].Int > 0 != result.Contains((char)('0' + Reels.NightBell)))
                problems.Add(new Problem(row.Source, $"mst_casino_slot_prob {row.Key}", "free_spins",
                    "free spins come with the night bell, and with nothing else"));
        }
        foreach (var row in stops.SelectMany(result => result))
        {
            // Read puts bells first, then the winning symbols in rising order, then fills up with
            // 9; a stop row must therefore say "789", not "987".
            var shown = Reels.Read(drums, row["r1"].Int, row["r2"].Int, row["r3"].Int);
            if (shown != row["result"].Text)
                problems.Add(new Problem(row.Source, $"mst_casino_slot_reel_stop {row.Key}", "result", $"the lines show {shown}"));
        }
        // This comes from Reels.Chances, not from the rows above: 0.8696 won, times 1.035 for free
        // spins, times 1.055 for guests, is about 94.95 percent.
        if (MathF.Abs(Reels.ExpectedPayout() - Reels.Payout) > FairEnough)
            problems.Add(new Problem("mst_casino_slot_prob", "-", "weight",
                $"{Reels.ExpectedPayout():0.0} percent of the bets come back, {Reels.Payout} are meant"));
        CheckMisses(drums, problems);

        SLOT_SYMBOL[] Strip(string column) => Array.ConvertAll(rows, row => (SLOT_SYMBOL)row[column].Int);
    }

    /// <summary>For any symbols on the first two drums, the last one can leave it unfinished.</summary>
    static void CheckMisses(ReelStrips drums, List<Problem> problems)
    {
        var (left, middle, right) = (drums.Drums[0].Count, drums.Drums[1].Count, drums.Drums[2].Count);
        for (var first = 1; first <= left; first++)
            for (var second = 1; second <= middle; second++)
                if (!drums.ShowsNightBell(second) && !Enumerable.Range(1, right).Any(third => drums.Hits(first, second, third) == 0))
                    problems.Add(new Problem("mst_casino_slot_reel", $"stops {first}, {second}", "r3", "the last drum always wins here"));
        // If the bell showed at each middle stop, the loops above would skip all pairs and report
        // nothing.
        if (!Enumerable.Range(1, middle).Any(stop => !drums.ShowsNightBell(stop)))
            problems.Add(new Problem("mst_casino_slot_reel", "-", "r2", "the night bell is always seen"));
    }
}
