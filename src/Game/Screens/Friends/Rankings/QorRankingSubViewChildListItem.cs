namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>A player's place in a ranking: a row of the list, or a plate of the podium.</summary>
public class QorRankingSubViewChildListItem : Component
{
    const int Medals = 3;

    const string Coins = "ic_coin", Wins = "star";

    static readonly string[] medals = ["ic_ranking_1", "ic_ranking_2", "ic_ranking_3"];

    /// <summary>Replaces the number of the first three ranks.</summary>
    public Sprite RankNumberIcon;

    public Label rankingRank, rankingUserName, rankingUserScore;

    /// <summary>Icon of the score: coins, or battles won.</summary>
    public Sprite ScoreIcon;

    /// <summary>How good he is among all players, in rankings that tell it.</summary>
    public GradeBadge? Badge;

    /// <summary>On the podium he stands there himself.</summary>
    public QorBattleRouletteIcon? characterIcon;

    /// <summary>The companion beside the player.</summary>
    public Sprite[] Members = [];

    internal QorRankingListController RankingListController;

    internal RankedPlayer? Player { get; private set; }

    internal void Show(RankedPlayer player)
    {
        Player = player;
        var hasMedal = player.Rank is >= 1 and <= Medals;
        RankNumberIcon.Enabled = hasMedal;
        if (hasMedal)
            RankNumberIcon.SpriteName = medals[player.Rank - 1];
        rankingRank.Text = hasMedal ? "" : player.Place;
        (rankingUserName.Text, rankingUserScore.Text, ScoreIcon.SpriteName) = (player.Name, player.Score, player.Grade == null ? Coins : Wins);
        if (Badge != null)
            Badge.Show(player.Grade);
        rankingUserName.Color = characterIcon != null ? player.Color : PlayerColors.Of(player.Code, onWood: true);
        if (characterIcon != null)
        {
            characterIcon.SetTexture(player.Face);
            characterIcon.SetLevel(player.Level);
        }
        for (var i = 0; i < Members.Length; i++)
        {
            var isThere = i < player.PartyFaces.Length && player.PartyFaces[i] != "";
            Members[i].Object.SetActive(isThere);
            if (isThere)
                QorCharaIconList.Instance.Alive()?.Show(Members[i], player.PartyFaces[i]);
        }
    }

    public void TapStatus() => RankingListController.GoFriendStatusView(Player!);

    public void TapMemberIcon(SceneObject icon) =>
        RankingListController.TapMemberJobIcon(Player!.Party[Array.FindIndex(Members, member => member.Object == icon)]);
}
