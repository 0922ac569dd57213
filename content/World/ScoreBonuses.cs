namespace Vantoria.Content.World;

/// <summary>Rewards of a stage for the first score of at least this height. Only the hardest rank counts a score.</summary>
internal static class ScoreBonuses
{
    public static readonly (int Score, int Item, int Count)[] All =
    [
        (2000, Items.Stone, 1), (4000, Items.WhiteTicket, 1), (5000, Items.BigStone, 1), (6000, Items.WhiteTicket, 1), (7000, Items.BellStone, 1),
        (8000, Items.RedTicket, 1), (8500, 2510003, 1), (9000, Items.BellStone, 2), (9500, 970008, 1), (10000, Items.RedTicket, 1),
    ];

    /// <summary>Score from which a stage is mastered.</summary>
    public const int BestRank = 10000;

    /// <summary>Never in service: only the rating of a score looks here for the best rank of a stage.</summary>
    const int RatingIds = 900000;

    public static void Write(TableSet tables)
    {
        const string source = "ScoreBonuses.cs";
        foreach (var (score, item, count) in All)
        {
            var row = tables["score_bonuses"].Add(score, source);
            (row["item_id_1"], row["item_num_1"]) = (item, count);
        }
        foreach (var stage in Stages.All.Where(stage => Stages.AreaOf(stage).TopRank > 10))
        {
            const int score = 2;
            var row = tables["mst_achievements"].Add(RatingIds + stage.Id, source);
            (row["type"], row["condition1"], row["condition1_num_1"], row["condition1_num_2"]) =
                ((int)AchievementType.Stage, score, stage.Id, BestRank);
        }
    }
}
