namespace Vantoria.Game.Screens.Older;

/// <summary>The first of all players by coins. He and his princess stand in the room behind every list.</summary>
public class QorRankingMVPBossListItem : PodiumPlace
{
    /// <summary>The days that the open list counts, on a note on the wall.</summary>
    public Label rankingInfoPeriod;

    internal void ShowPeriod(string days)
    {
        rankingInfoPeriod.Text = days;
        rankingInfoPeriod.Transform.Parent!.Object.SetActive(days != "");
    }
}
