using System.Collections;

namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>The rankings, over the map: current ones with their entries, and finished ones.</summary>
public partial class QorRankingScene2 : PostRoom
{
    const int TitleText = 2003000, HistoryTitle = 2003017, DataUpdated = 2015052;

    public QorRankingListScene RankingListScene;
    public QorRankingListController RankingListController;
    public QorRankingHistoryList RankingHistoryList;

    /// <summary>The views, by <see cref="SCENE_TYPE"/>; two are the same list.</summary>
    public SceneObject[] Views = [];

    /// <summary>There while a ranking is shown.</summary>
    public SceneObject Podium;

    /// <summary>Rankings of a limited time; only there while one runs.</summary>
    public SceneObject[] Limited = [];

    /// <summary>Name of the running contest, and what it asks, where and when.</summary>
    public Label ContestName, ContestDays;

    public Template WebViewerPrefab;

    /// <summary>The shown ranking was opened from the list of finished contests.</summary>
    internal bool FromToRankingHistory;

    WebViewer? WebViewerScr;

    /// <summary>A limited ranking ran when the screen was opened.</summary>
    bool wasHeld;

    /// <summary>The player was away, and the rankings may be others; told as soon as nothing is in front of them.</summary>
    bool isOutdated;

    public enum SCENE_TYPE
    {
        TOP = 0,
        SCORE_RANKING = 1,
        EVENT_RANKING = 2,
        RANKING_HISTORY = 3,
    }

    internal SCENE_TYPE SceneType { get; private set; }

    internal override bool IsBusy => base.IsBusy || RankingListController.IsInfoOpen;

    public override void SceneRelease()
    {
        (Run.LimitRankingDataID, Run.FromWorldMapLimitRankingButton) = (-1, false);
        base.SceneRelease();
    }

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        WebViewerScr.Alive()?.UpdateinlineWebView();
    }

    public void TapScoreRankingButton() => Open(SCENE_TYPE.SCORE_RANKING);

    public void TapEventRankingButton() => Open(SCENE_TYPE.EVENT_RANKING);

    public void TapEventRankingHistoryButton()
    {
        if (IsBusy)
            return;
        RankingHistoryList.OldLimitRankingID = Run.LimitRankingDataID;
        Show(SCENE_TYPE.RANKING_HISTORY);
    }

    /// <summary>Called when a finished contest was chosen from the list.</summary>
    internal void TapRankingHistoryButton()
    {
        FromToRankingHistory = true;
        Open(SCENE_TYPE.EVENT_RANKING);
    }

    /// <summary>Shows the rules of the running contest.</summary>
    public void TapEventInfoButton()
    {
        var page = new Contest(Run.LimitRankingDataID).Page;
        if (IsBusy || WebViewerScr.Alive() != null || !page.StartsWith("http", StringComparison.Ordinal))
            return;
        WebViewerScr = Instantiate(WebViewerPrefab, WindowBase!.Transform)!.Get<WebViewer>()!;
        WebViewerScr.Url = page;
        WebViewerScr.StartWebView(() => WebViewerScr = null);
    }

    protected override IEnumerator Prepare()
    {
        RankingListController.Init();
        RankingHistoryList.Init();
        if (Run.LimitRankingDataID < 1)
            Run.LimitRankingDataID = Run.InSessionLimitRankingID;
        wasHeld = Run.TimeLimitedRankingHoldingFlag != 0;
        foreach (var way in Limited)
            way.SetActive(wasHeld);
        var contest = new Contest(Run.LimitRankingDataID);
        (ContestName.Text, ContestDays.Text) = (contest.Name, $"{contest.Task}\n{contest.Stage}\n{contest.Days()}");
        Show(SCENE_TYPE.TOP);
        if (Run.FromWorldMapLimitRankingButton)
            yield return ChangeRankingListScene(SCENE_TYPE.EVENT_RANKING);
    }

    protected override void FrameStep()
    {
        if (!isOutdated || IsBusy)
            return;
        isOutdated = false;
        WebViewerScr.Alive()?.Close();
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
            Leave();
        }, DataUpdated, null);
    }

    protected override void GoBack()
    {
        if (WebViewerScr.Alive() is { } page)
            page.Close();
        else if (SceneType == SCENE_TYPE.TOP || SceneType == SCENE_TYPE.EVENT_RANKING && Run.FromWorldMapLimitRankingButton)
            Leave();
        else if (FromToRankingHistory)
        {
            FromToRankingHistory = false;
            Show(SCENE_TYPE.RANKING_HISTORY);
        }
        else
        {
            if (SceneType == SCENE_TYPE.RANKING_HISTORY)
                Run.LimitRankingDataID = RankingHistoryList.OldLimitRankingID;
            Show(SCENE_TYPE.TOP);
        }
    }

    void Open(SCENE_TYPE ranking)
    {
        if (!IsBusy)
            ChangeRankingListScene(ranking);
    }

    Routine? ChangeRankingListScene(SCENE_TYPE ranking)
    {
        SceneType = ranking;
        return StartRoutine(RankingListScene.UpdateRankingListScene());
    }

    internal void Show(SCENE_TYPE view)
    {
        SceneType = view;
        Rest();
        var shown = Views[(int)view];
        foreach (var other in Views)
            other.SetActive(other == shown);
        // The device may have been turned since it was last seen.
        shown.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        var isList = view is SCENE_TYPE.SCORE_RANKING or SCENE_TYPE.EVENT_RANKING;
        Podium.SetActive(isList);
        if (isList)
            return;
        RankingListController.StopCreateRankigItem();
        ShowTitle(Tables.GetText(view == SCENE_TYPE.TOP ? TitleText : HistoryTitle));
        if (view == SCENE_TYPE.RANKING_HISTORY)
            RankingHistoryList.UpdateRankingHistoryScene();
    }
}
