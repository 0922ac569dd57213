namespace Vantoria.Game.Screens.Achievements;

/// <summary>
/// Shows the achievements of an area without leaving the map; also those for levels, and the guide to tickets that can still be earned.
/// </summary>
public partial class QorAchievementWithStageList : Component
{
    /// <summary>Stands for the achievements that ask for a level.</summary>
    public const int LevelUp = 999999;

    const int PlaceTitle = 2002209, LevelTitle = 2002244, GuideTitle = 2090111;

    const int NoneMasteredText = 2025016, AllMasteredText = 2025017, NothingDoneText = 2025005, AllDoneText = 2025006;

    /// <summary>Seconds, and how dark it becomes behind the window.</summary>
    const float MaskTime = .3f, Dark = .5f;

    public QorStageSelectManager sManager;
    public QorAchievementListWindow Feats;
    public PositionTween tPosition;
    public QorMaskAnimation ma;
    public Label Title;

    /// <summary>Tabs of the guide.</summary>
    public RoomTabs dialogTabArray;

    // The component that opened the list and gets the map back.
    internal bool isSubjugationSTage, isRankList;

    /// <summary>Phase to which the ranks return.</summary>
    internal STAGE_PHASE OldPhase;

    static QorQuestAchievementManager Achievements => QorQuestAchievementManager.Instance;

    /// <summary>Achievements by map place, or by stage when a stage has opened the list.</summary>
    IReadOnlyList<int> Here => sManager.AchievementWithStageID == LevelUp ? Achievements.LvUpAchievementIDList
        : (isRankList ? Achievements.AchievementWithOneStageIDList
            : Achievements.AchievementWithStageIDList).GetValueOrDefault(sManager.AchievementWithStageID) ?? [];

    protected override void CreationStep() => tPosition.Object.SetActive(false);

    public void StartDrawAchievementWithStageList()
    {
        Open(isGuide: false);
        Show(sManager.AchievementWithStageID == LevelUp ? LevelTitle : PlaceTitle, AchievementListContents.Of(Here));
    }

    /// <summary>The button, a tap beside the window, and the back key.</summary>
    public void TapBackButton()
    {
        if (tPosition.Enabled)
            return;
        if (Feats.detailWindow.isEnable)
        {
            Feats.detailWindow.TapBackButton();
            return;
        }
        Close();
        if (isRankList)
            (sManager.StagePhase, sManager.PopUpPhase, sManager.OldPhase) = (STAGE_PHASE.RANK_LIST, STAGE_PHASE.RANK_LIST, OldPhase);
        else if (isSubjugationSTage)
            (sManager.StagePhase, sManager.PopUpPhase, sManager.OldPhase) =
                (STAGE_PHASE.SUBJUGATION_INFO, STAGE_PHASE.SUBJUGATION_INFO, STAGE_PHASE.SELECT_STAGE);
        else
            sManager.sController.ReturnToMap();
    }

    /// <summary>Clears cached counts of the server, because they may have changed.</summary>
    public void AllCashClear() => Feats.detailWindow.ClearCash();

    void Open(bool isGuide)
    {
        tPosition.Object.SetActive(true);
        sManager.UpdateDragStageState(false);
        dialogTabArray.Object.SetActive(isGuide);
        Feats.tabArray.Object.SetActive(!isGuide);
        ma.StartMask(MaskTime, Dark);
        tPosition.Play();
    }

    void Close()
    {
        sManager.sMenuController.SetWaitTapBackKey();
        ma.CloseMask(MaskTime);
        tPosition.Play(forward: false);
    }

    /// <param name="areStages">Not feats, but stages to be mastered.</param>
    void Show(int title, IEnumerable<AchievementListContents> achievements, bool areStages = false)
    {
        (Feats.NothingDoneText, Feats.AllDoneText) = areStages ? (NoneMasteredText, AllMasteredText) : (NothingDoneText, AllDoneText);
        Title.Text = Tables.GetText(title);
        Feats.Show(achievements.OpenFirst());
    }
}
