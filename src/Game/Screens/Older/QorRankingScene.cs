using System.Collections;

namespace Vantoria.Game.Screens.Older;

/// <summary>The rankings of the older map: the leader stands on the rug, the lists are on the card.</summary>
public class QorRankingScene : PostRoom
{
    const int TitleText = 2003000;

    /// <summary>Tabs: the ranking by coins, and that of the running contest.</summary>
    public RoomTabs MainViewTabs;

    public QorRankingMVPBossListItem MainView;
    public QorRankingSubViewChildList SubView;

    /// <summary>Shown on the rug while there is no leader.</summary>
    public SceneObject Host;

    /// <summary>Kind of ranking. The one against bosses has no entries yet.</summary>
    public enum RANKING_MAINVIEW_TYPE
    {
        OverAll = 0,
        LimitRanking = 1,
        MVPBoss = 2,
        None = 3,
    }

    public enum RANKING_SUBVIEW_TYPE
    {
        OverAll_OverAll = 0,
        OverAll_Friend = 1,
        LimitRanking_OverAll = 2,
        LimitRanking_Friend = 3,
        MVPBoss_OverAll = 4,
        MVPBoss_Friend = 5,
        MVPBoss_Bonus = 6,
        None = 7,
    }

    RANKING_MAINVIEW_TYPE ActiveMainViewType { get; set; } = RANKING_MAINVIEW_TYPE.None;

    internal override bool IsBusy => base.IsBusy || SubView.IsInfoOpen;

    public override void SceneRelease()
    {
        (Run.LimitRankingDataID, Run.FromWorldMapLimitRankingButton) = (-1, false);
        base.SceneRelease();
    }

    public void TapMainView(SceneObject tab)
    {
        var wanted = (RANKING_MAINVIEW_TYPE)MainViewTabs.IndexOf(tab);
        if (!IsBusy && wanted != ActiveMainViewType)
            StartRoutine(ChangeRankingMainView(wanted));
    }

    /// <summary>When the screen is opened from a contest's stage, that ranking is shown first.</summary>
    protected override IEnumerator Prepare()
    {
        SubView.Init();
        MainView.Plate.RankingListController = SubView;
        var isSent = Run.LimitRankingDataID > 0;
        if (!isSent && Run.TimeLimitedRankingHoldingFlag != 0)
            Run.LimitRankingDataID = Run.InSessionLimitRankingID;
        MainViewTabs.Tabs[(int)RANKING_MAINVIEW_TYPE.LimitRanking].SetActive(Run.LimitRankingDataID > 0);
        yield return ShowLeader();
        yield return ChangeRankingMainView(isSent ? RANKING_MAINVIEW_TYPE.LimitRanking : RANKING_MAINVIEW_TYPE.OverAll);
    }

    IEnumerator ShowLeader()
    {
        var all = new RankingList(IsOfCoins: true, IsOfFriends: false);
        yield return all.Refresh(this);
        var leader = all.Players.FirstOrDefault();
        MainView.Show(leader);
        Host.SetActive(leader == null);
    }

    IEnumerator ChangeRankingMainView(RANKING_MAINVIEW_TYPE type)
    {
        yield return SubView.UpdateUIViewData(type);
        ActiveMainViewType = type;
        MainViewTabs.Show((int)type);
        var contest = new Contest(Run.LimitRankingDataID);
        var isContest = type == RANKING_MAINVIEW_TYPE.LimitRanking;
        ShowTitle(isContest ? contest.Name : Tables.GetText(TitleText));
        MainView.ShowPeriod(isContest ? contest.Days("\n") : CountedDays());
    }

    static string CountedDays()
    {
        return Run.rankingOverAllData is { isValid: true } all ? Contest.Span(Day(all.start_period), Day(all.end_period), "\n") : "";

        static DateTime Day(int second) => Rules.UnixTimeToDateTime(second.ToString());
    }
}
