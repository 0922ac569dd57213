using System.Collections;
using static Vantoria.Game.Screens.Older.QorRankingScene;

namespace Vantoria.Game.Screens.Older;

/// <summary>The list on the card: of all players, or of friends.</summary>
public class QorRankingSubViewChildList : QorRankingListController
{
    public RoomTabs Tabs;

    /// <summary>Last choice of players for each kind of ranking.</summary>
    readonly Dictionary<RANKING_MAINVIEW_TYPE, int> opened = [];

    internal RANKING_SUBVIEW_TYPE ActiveSubViewType { get; private set; } = RANKING_SUBVIEW_TYPE.None;

    RANKING_MAINVIEW_TYPE Kind => (RANKING_MAINVIEW_TYPE)((int)ActiveSubViewType / 2);

    public void TapTab(SceneObject tab)
    {
        if (!Room.IsBusy && Tabs.IndexOf(tab) != (int)ActiveSubViewType % 2)
            StartRoutine(UpdateUIViewData(Kind, Tabs.IndexOf(tab)));
    }

    /// <summary>The list of a kind, as it was open last.</summary>
    internal IEnumerator UpdateUIViewData(RANKING_MAINVIEW_TYPE kind) => UpdateUIViewData(kind, opened.GetValueOrDefault(kind));

    /// <summary>Until the server has answered, everything stays as it was.</summary>
    IEnumerator UpdateUIViewData(RANKING_MAINVIEW_TYPE kind, int players)
    {
        var ranking = new RankingList(kind == RANKING_MAINVIEW_TYPE.OverAll, IsOfFriends: players == 1);
        yield return ranking.Refresh(Room);
        opened[kind] = players;
        ActiveSubViewType = (RANKING_SUBVIEW_TYPE)((int)kind * 2 + players);
        Tabs.Show(players);
        StartCreateRankingList(ranking.Players);
    }
}
