using Vantoria.Server.Tables;

namespace Vantoria.Content.World;

/// <summary>A contest that is held each year on the same days.</summary>
/// <param name="From">First day, in a leap year that stands for all; the last one may lie in the next.</param>
/// <param name="Worst">What a beginner among the made-up people reaches, and <paramref name="Best"/> the best of them.</param>
internal sealed record ContestDef(Words Name, int Stage, string From, string To, Question Question, Words Task, int Worst, int Best)
{
    /// <summary>The number that is to be met, if the question has one.</summary>
    public int Measure { get; init; }
}

/// <summary>The calendar of contests: one a month, each with another question, and two short ones beside them.</summary>
internal static class Contests
{
    const string Source = "Contests.cs", Page = "http://127.0.0.1:8620/pages/contests.html";

    const int NameTexts = 783_000_000, TaskTexts = 783_000_100;

    const int Fitting = 20_000;

    /// <summary>The best so many percent of all players get each grade, from S+ downwards; the last one is for all others.</summary>
    static readonly int[] grades = [1, 3, 5, 8, 11, 15, 20, 25, 30, 36, 42, 48, 54, 60, 66, 72, 78, 84, 89, 94, 98, 100];

    /// <summary>For a place, or for being among the best so many percent.</summary>
    static readonly (int Place, int Percent, int Item)[] prizes =
        [(1, 0, Items.GreatGift), (3, 5, Items.SmallGift), (10, 30, Items.RedTicket), (0, 100, Items.BellStone)];

    /// <summary>
    /// Numbered in their order, which players' records know. Guests lend everybody the same party, so on their isles only the hand counts.
    /// </summary>
    public static readonly ContestDef[] All =
    [
        new(("The Heaviest Raindrop", "いちばん重い雨つぶ"), 10045, "2000-01-01", "2000-01-31", Question.HeaviestBlow,
            ("The heaviest single blow", "いちばん強い一撃"), 100, 1000),
        new(("The Longest Spark", "いちばん長い火花"), 10052, "2000-02-01", "2000-02-29", Question.LongestChain,
            ("The most blows after one kick", "一回のキックで当てた回数"), 2, 18),
        new(("The Shortest Debate", "いちばん短い討論"), 10053, "2000-03-01", "2000-03-31", Question.FewestKicks,
            ("The win with the fewest kicks", "いちばん少ないキックでの勝利"), 14, 5),
        new(("The Fullest Purse", "いちばん重い財布"), 10041, "2000-04-01", "2000-04-30", Question.MostCoins,
            ("The most coins from one battle", "一回の戦いで得たコイン"), 400, 3500),
        new(("The Biggest Marrow", "いちばん大きなかぼちゃ"), 10042, "2000-05-01", "2000-05-31", Question.MostDamage,
            ("The most damage in one battle", "一回の戦いで与えたダメージ"), 3500, 12_000),
        new(("Before the Song Ends", "子守歌が終わるまえに"), 10054, "2000-06-01", "2000-06-30", Question.QuickestWin,
            ("The quickest win, in seconds", "いちばん早い勝利（秒）"), 180, 56),
        new(("The Busiest Postmark", "いちばん忙しい消印"), 10046, "2000-07-01", "2000-07-31", Question.WinsOnOneDay,
            ("The most wins on one day", "一日に勝った回数"), 1, 14),
        new(("The Whitest Wash", "いちばん白い洗濯物"), 10047, "2000-08-01", "2000-08-31", Question.PerfectWins,
            ("The most wins with all three missions", "三つのミッションをそろえた勝利の数"), 1, 24),
        new(("A Good Swing", "みごとなひと振り"), 10044, "2000-09-01", "2000-09-30", Question.DamageForEachKick,
            ("The most damage for each kick", "キック一回あたりのダメージ"), 700, 3200),
        new(("Made to Measure", "寸法どおり"), 10062, "2000-10-01", "2000-10-31", Question.NearestDamage,
            ($"The battle that comes nearest to {Fitting:N0} damage", $"ダメージの合計が{Fitting:N0}にいちばん近い戦い"), 6000, 5)
        {
            Measure = Fitting,
        },
        new(("The Regular Guest", "宿の常連さん"), 91001, "2000-11-01", "2000-11-30", Question.DaysWithWin, ("The most days with a win", "勝った日の数"), 1, 29),
        new(("The Longest Kite Tail", "いちばん長い凧の尾"), 10001, "2000-12-01", "2000-12-31", Question.Wins, ("The most wins", "勝った回数"), 1, 60),

        // Around New Year, and in the lightest nights.
        new(("The First Peal", "初鐘の響き"), 10010, "2000-12-27", "2001-01-06", Question.LongestChain,
            ("The most blows after one kick", "一回のキックで当てた回数"), 2, 20),
        new(("Kites at Midnight", "白夜の凧"), 10001, "2000-06-17", "2000-06-30", Question.FewestKicks, ("The win with the fewest kicks", "いちばん少ないキックでの勝利"), 12, 3),
    ];

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var (i, contest) in All.Index())
        {
            var id = i + 1;
            texts.Add(NameTexts + id, contest.Name, Source);
            texts.Add(TaskTexts + id, contest.Task, Source);
            var row = tables["mst_limit_ranking_datas"].Add(id, Source);
            (row["name"], row["task"], row["stage_id"], row["url"]) = (NameTexts + id, TaskTexts + id, contest.Stage, Page);
            (row["question"], row["measure"], row["worst"], row["best"]) = ((int)contest.Question, contest.Measure, contest.Worst, contest.Best);
            // The server tells the game which of them run and which are over.
            (row["start_date"], row["end_date"], row["mflg"]) = (contest.From, contest.To, true);
        }
        var bands = tables["limit_rank_percnet_datas"].Add(1, Source);
        bands["rank_id"] = 1;
        bands.Fill("rank_{0}", 1, grades);
        foreach (var (i, prize) in prizes.Index())
        {
            var row = tables["contest_prizes"].Add(i + 1, Source);
            (row["place"], row["percent"], row["item_id"]) = (prize.Place, prize.Percent, prize.Item);
        }
    }
}
