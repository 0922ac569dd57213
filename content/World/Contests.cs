namespace Vantoria.Content.World;

/// <summary>Rankings by the number of wins on a visiting isle, for a limited time.</summary>
internal static class Contests
{
    const string Source = "Contests.cs", Page = "http://127.0.0.1:8620/pages/contests.html";

    const int NameTexts = 783_000_000;

    /// <summary>The best so many percent of all players get each grade, from S+ downwards; the last one is for all others.</summary>
    static readonly int[] grades = [1, 3, 5, 8, 11, 15, 20, 25, 30, 36, 42, 48, 54, 60, 66, 72, 78, 84, 89, 94, 98, 100];

    /// <summary>In the order in which they were held. One without a last day runs.</summary>
    static readonly (Words Name, int Stage, string From, string To)[] all =
    [
        (("Dry Feet", "ぬれない足"), 10003, "2026-08-01", "2026-08-31"),
        (("Most Curtain Calls", "カーテンコール王"), 18301, "2026-10-01", "2026-10-31"),
        (("The Longest Kite Tail", "いちばん長い凧の尾"), 10001, "2026-12-01", ""),
    ];

    public static void Write(TableSet tables, TextBook texts)
    {
        for (var id = 1; id <= all.Length; id++)
        {
            var (name, stage, from, to) = all[id - 1];
            texts.Add(NameTexts + id, name, Source);
            var row = tables["mst_limit_ranking_datas"].Add(id, Source);
            (row["name"], row["stage_id"], row["mflg"], row["url"]) = (NameTexts + id, stage, to == "" ? 1 : 0, Page);
            (row["start_date"], row["end_date"]) = (from, to);
            var bands = tables["limit_rank_percnet_datas"].Add(id, Source);
            bands["rank_id"] = id;
            bands.Fill("rank_{0}", 1, grades);
        }
    }
}
