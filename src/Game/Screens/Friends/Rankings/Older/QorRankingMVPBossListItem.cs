namespace Vantoria.Game.Screens.Friends.Rankings.Older;

/// <summary>Who leads the ranking of all players by coins. He and his princess stand in the room whatever list is open.</summary>
public class QorRankingMVPBossListItem : PodiumPlace
{
    /// <summary>The days that are counted, on a note on the wall.</summary>
    public Label rankingInfoPeriod;

    /// <param name="leader">Null while nobody has been counted.</param>
    internal void SetListItemValue(string period, RankedPlayer? leader)
    {
        rankingInfoPeriod.Text = period;
        Show(leader);
    }
}
