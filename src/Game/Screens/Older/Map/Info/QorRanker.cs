namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>A player's rank among friends: a medal for the first three, a number for all others.</summary>
public class QorRanker : Component
{
    const int Medals = 3;

    public Label RankerNameLabel, ScoreLabel, RankLabel;
    public Sprite RankIcon;

    /// <summary>Behind the player's own row.</summary>
    public Sprite Own;

    public void SetFriendRanking(JsonTable ranker)
    {
        Own.Enabled = ranker.Int("friend_cd") == User.GetFriendCode();
        var rank = ranker.Int("rank");
        RankerNameLabel.Text = ranker.Text("user_name") ?? "";
        ScoreLabel.Text = $"{Convert.ToInt64(ranker.GetValueOrDefault("value")):#,0}";
        RankIcon.Enabled = rank <= Medals;
        if (RankIcon.Enabled)
            RankIcon.SpriteName = "ic_ranking_" + rank;
        RankLabel.Text = RankIcon.Enabled ? "" : rank.ToString();
    }
}
