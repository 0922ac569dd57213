namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>The rankings, over the map: which there are, who stands where, and those that are over.</summary>
public class QorRankingScene2 : RoomScreen
{
    public QorRankingListScene RankingListScene;
}
