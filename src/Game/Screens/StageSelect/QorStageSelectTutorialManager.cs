using ARROW_TYPE = Vantoria.Game.Ui.QorTutorialsArrow.ARROW_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Guides a new player over the map: selects the next tutorial, and points at the next button.</summary>
public partial class QorStageSelectTutorialManager : Component
{
    // Ids of the messages that start a tutorial.
    public const int SlotOpenAchievement = 100000000;
    public const int gotoEquipTutorial = 100000001;
    public const int FinishTutorial = 100000002;
    public const int MemberUpGrade = 100000003;
    public const int SkillUpGrade = 100000004;
    public const int ItemUpGrade = 100000005;
    public const int ItemMixed = 100000006;
    public const int MemberEquip = 100000007;
    public const int TutorialSkip = 100000008;
    public const int SearchSupporter = 100000009;

    /// <summary>The achievement after which companions can be sent to search.</summary>
    public const int SearchOpenAchievementID = 71;

    const int StartPage = 1001, HelperPage = 1006, TechnicalPage = 1010, HelperStep = 2;

    /// <summary>The first boss. Whoever has won it is ready for technical battles.</summary>
    const int TechnicalStage = 107;

    /// <summary>Ends the story of the isles.</summary>
    const int LastStage = 407;

    /// <summary>Index among the buttons of the map.</summary>
    const int DrawButton = 3;

    /// <summary>More than a new player begins with, and enough for the first levels of a party; for a skill with something left over.</summary>
    const int CoinsToTrain = 700, CoinsToLearn = 1000;

    /// <summary>Price of the first draw.</summary>
    const int RedTickets = 5;

    public QorStageSelectManager sManager;

    /// <summary>Sends the party into the battle.</summary>
    public SceneObject? KickButton;

    /// <summary>Shows the reward at the end of the planets' tutorial.</summary>
    public Template? newItemGetPrefab;

    internal bool isTutorial;

    bool isHelperExplained;

    public bool IsTutorial => isTutorial;

    /// <summary>Only the marked button reacts to taps: the others in the menu are hidden, and for all else the hand beckons.</summary>
    internal bool IsLeading => TutorialsType is >= TutorialsType2.StartTutorial and <= TutorialsType2.SlotRun or TutorialsType2.FinFrontierTutorial;

    /// <summary>Whoever has begun a record by mistake finds back to the others before he has learned all.</summary>
    internal bool MayLeave => !isTutorial || TutorialsType <= TutorialsType2.SlotRun;

    /// <summary>Neither stages nor boxes answer, though all of them are seen.</summary>
    internal bool IsAboutBells => TutorialsType == TutorialsType2.SlotRun;

    public int TutorialStep { get; set; }

    public TutorialsType2 TutorialsType { get; set; }

    static QorNetWorkManager Net => QorNetWorkManager.Instance;

    QorStageSelectController Phases => sManager.sController;

    public void CheckTutorial()
    {
        isTutorial = false;
        TutorialStep = 0;
        SkipFirstRing();
        var hasWon = Run.GotoBattle && Run.SelectBattleResult == QorDynamicStatusManager.BattleResult.Win;
        if (hasWon)
            Novelties.NoteVictory();
        TutorialsType = NextTutorial();
        isTutorial = TutorialsType != TutorialsType2.None;
        if (TutorialsType is >= TutorialsType2.StartTutorial and <= TutorialsType2.SlotRun)
            Novelties.Begin();
        else if (hasWon && !isTutorial)
            Novelties.ShowNext();
        PrepareTutorial();
        var isLearned = User.GetTutorialsList(TutorialsType2.FinishTutorial);
        var isAboutPlanets = TutorialsType == TutorialsType2.FinFrontierTutorial;
        if (isAboutPlanets || !isLearned)
        {
            sManager.DrawMapType = isAboutPlanets && Run.isFrontierTutorial ? DRAW_MAP_TYPE.UNIVERSE : DRAW_MAP_TYPE.WORLD_MAP;
            sManager.StoreMapType();
        }
    }

    /// <summary>Skips the first ring for a player without enough tickets, who could not finish the lesson.</summary>
    static void SkipFirstRing()
    {
        if (!User.GetTutorialsList(TutorialsType2.Battle1_3) || User.GetTutorialsList(TutorialsType2.SlotRun)
            || User.getTicket(isCharged: true) >= RedTickets && QorStageSelectMenuController.CanOpen("Slot"))
            return;
        User.SetTutorialsList(TutorialsType2.SlotRun);
        Net.SaveUserTutorial(_ => { });
    }

    // Who has found the way alone needs no lesson, and who can't go it yet gets it later.

    static bool CanTrain => User.GetLevel() >= Run.DrawNPCUpGradeLevel && User.Gold >= CoinsToTrain && !HasCompanionAt(2);

    static bool CanLearnSkill =>
        User.GetLevel() >= Run.DrawSkillUpGradeLevel && User.Gold >= CoinsToLearn && !User.GetSkillLevel().Exists(level => level > 1);

    static bool CanImprove => User.GetLevel() >= Run.DrawItemUpGradeLevel
        && Equipment.Any(thing => thing.itemMaster == 1) && !Equipment.Any(thing => thing.itemLevel > 0);

    static bool CanRearm => User.GetLevel() >= Run.NPCEquipChangeLevel - Run.NPCLvUpperLimit && CompanionToRearm != 0;

    /// <summary>The companion with whom the lesson about weapons begins: there is another one for him, and he is old enough. 0 for none.</summary>
    static int CompanionToRearm => User.InventoryInfoDict.Values.FirstOrDefault(one => one.itemLevel >= Run.NPCEquipChangeLevel
        && User.GetItemCategory(one.itemId) == 0 && Rules.CountNormalWeaponByJob(one.itemId) > 0)?.itemId ?? 0;

    /// <summary>Nothing leads away from the last battle of the story when it is the next one.</summary>
    bool CanShowPlanets => sManager.PlanetAreaSelectController != null && Rules.CheckOpenFrontierLevel()
        && User.GetStageClearData(LastStage) is not { Open: true, Clear: 0 };

    static IEnumerable<QorInventoryInfo> Equipment => User.InventoryInfoDict.Values.Where(thing => User.GetEquipItemCategory(thing.itemId, out _));

    static bool HasCompanionAt(int level) =>
        User.InventoryInfoDict.Values.Any(one => one.itemLevel >= level && User.GetItemCategory(one.itemId) == 0);

    TutorialsType2 NextTutorial()
    {
        for (var first = TutorialsType2.StartTutorial; first <= TutorialsType2.SlotRun; first++)
            if (!User.GetTutorialsList(first))
                return first;
        // Lessons begin on the isles; that of the planets leads on from its story.
        if (sManager.DrawMapType != DRAW_MAP_TYPE.WORLD_MAP && !Run.isFrontierTutorial)
            return TutorialsType2.None;
        // The victory has enough to show by itself, or the last lesson is still fresh.
        if (!Run.isFrontierTutorial && !(Novelties.MayTeach && Run.HasRoomForWindow(IsPraised ? 1 : 0)))
            return TutorialsType2.None;
        // New friends and new things to learn take turns: one of them is enough for a visit, and neither keeps the other away. Only a newcomer
        // learns first.
        if (Acquaintance.Waits && !Run.IsLessonNext && !Novelties.IsNewcomer)
            return TutorialsType2.None;
        var level = User.GetLevel();
        (TutorialsType2 Type, bool IsOpen)[] features =
        [
            // First, because it is about what the isle that was just won still holds.
            (TutorialsType2.TechnicalBattle, User.GetStageClearData(TechnicalStage) is { OpenRank: > 1 }),
            (TutorialsType2.EquipChange, QorItemEquipUpGradeTutorialController.CanTeach),
            (TutorialsType2.MemberUpgrade, CanTrain),
            (TutorialsType2.SkillUpgrade, CanLearnSkill),
            (TutorialsType2.ItemUpgrade, CanImprove),
            (TutorialsType2.ItemMixed, level >= Run.ItemMixedLevel),
            (TutorialsType2.MemberEquip, CanRearm),
            (TutorialsType2.SearchSupporter, level >= Run.StartSearchLevel && User.GetClearAchievementList(SearchOpenAchievementID)),
            (TutorialsType2.FinFrontierTutorial, CanShowPlanets),
        ];
        return features.FirstOrDefault(feature => feature.IsOpen && !User.GetTutorialsList(feature.Type)).Type;
    }

    /// <summary>
    /// Nobody meets the first boss without having heard how companions are trained: after the victories before it there may have been no room for
    /// that.
    /// </summary>
    /// <returns>True when the lesson comes first.</returns>
    internal bool TeachBefore(int stage)
    {
        if (stage != TechnicalStage || isTutorial || User.GetTutorialsList(TutorialsType2.MemberUpgrade) || !CanTrain)
            return false;
        (isTutorial, TutorialsType) = (true, TutorialsType2.MemberUpgrade);
        sManager.sDecision.CheckDrawTutorial();
        Phases.CheckEffectCount();
        return true;
    }

    static bool IsPraised =>
        Run.Untold.Rewards.Count > 0 || AchievementListContents.Of(Run.Untold.Feats.Select(feat => feat.AcievementID)).Any();

    void PrepareTutorial()
    {
        switch (TutorialsType)
        {
            case TutorialsType2.StartTutorial:
                User.SetSelectStageID(QorUserData.FirstStage);
                QorStageSelectMiscellaneous.ForgetPrincessAppearance();
                break;
            case <= TutorialsType2.SlotRun and not TutorialsType2.None:
                User.SetSelectStageID(QorUserData.FirstStage + (int)TutorialsType - 1);
                break;
            case TutorialsType2.FinFrontierTutorial when Run.isFrontierTutorial:
                TutorialStep++;
                break;
        }
    }

    /// <summary>The button that must be tapped next.</summary>
    Transform? Mark => (TutorialsType, TutorialStep) switch
    {
        ( >= TutorialsType2.StartTutorial and <= TutorialsType2.Battle1_3, 0) =>
            sManager.StageIconBaseScript.StageIconTable.GetValueOrDefault(LessonStage.ToString()).Alive()?.Transform,
        ( >= TutorialsType2.StartTutorial and <= TutorialsType2.Battle1_3, 1) => sManager.RankListController.Alive()?.LevelBase[0].Transform,
        (TutorialsType2.Battle1_2 or TutorialsType2.Battle1_3, HelperStep) =>
            sManager.SelectBacker.Alive()?.ScrList.FirstOrDefault().Alive()?.Transform,
        (TutorialsType2.Battle1_2 or TutorialsType2.Battle1_3, 3) => KickButton.Alive()?.Transform,
        (TutorialsType2.SlotRun, 0) => sManager.WorldMapMenuButton.ElementAtOrDefault(DrawButton).Alive()?.Transform,
        (TutorialsType2.FinFrontierTutorial, 1) => sManager.MoveUniversButton.Alive()?.Transform,
        (TutorialsType2.FinFrontierTutorial, 2) => sManager.PlanetIconController.Alive()?.SpotOfFirst(),
        _ => null,
    };

    int LessonStage => QorUserData.FirstStage + (int)TutorialsType - (int)TutorialsType2.StartTutorial;

    public void SetArrow()
    {
        if (sManager.ArrowScript.Alive() is not { } arrow)
            return;
        if (Mark is { } mark)
            arrow.PointAt(ARROW_TYPE.LEFT, mark, fromSide: TutorialsType == TutorialsType2.SlotRun);
        else
            arrow.DisabledArrow();
    }

    protected override void EnableStep() => QorInputManager.inputTouchTapEvent += Beckon;

    protected override void DisableStep() => QorInputManager.inputTouchTapEvent -= Beckon;

    void Beckon(Vector2 place)
    {
        if (IsLeading && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE)
            sManager.ArrowScript.Alive()?.Beckon();
    }

    // The list of helpers comes, and comes anew, while the finger waits for it.
    protected override void FrameStep()
    {
        if (isTutorial && TutorialStep == HelperStep && sManager.ArrowScript.Alive()?.Mark.Alive() == null)
            SetArrow();
    }

    public void ChangeScreenRotation()
    {
        if (isTutorial && sManager.ArrowScript.Alive() is { Arrow.Enabled: true })
            SetArrow();
    }

    /// <summary>True when taps on the stage must be ignored.</summary>
    public bool TutorialStageCheck() => TutorialsType switch
    {
        TutorialsType2.None => false,
        <= TutorialsType2.Battle1_3 => sManager.SelectStageID != LessonStage,
        _ => true,
    };

    public void CheckNextTutorialStep()
    {
        if (!isTutorial || TutorialsType is not (TutorialsType2.StartTutorial or TutorialsType2.Battle1_2 or TutorialsType2.Battle1_3
            or TutorialsType2.FinFrontierTutorial))
            return;
        TutorialStep++;
        SetArrow();
        // The first time that a helper has to be chosen.
        if (TutorialsType == TutorialsType2.Battle1_2 && TutorialStep == HelperStep && !isHelperExplained)
        {
            isHelperExplained = true;
            QorPopUpManager.Instance.DrawHelp(HelperPage, () => { });
        }
    }

    public void BackTutorialStep()
    {
        if (!isTutorial)
            return;
        if (TutorialsType is TutorialsType2.Battle1_2 or TutorialsType2.Battle1_3 && TutorialStep == HelperStep)
            // The ranks are closed as well.
            TutorialStep = 0;
        else if (TutorialsType is TutorialsType2.StartTutorial or TutorialsType2.Battle1_2 or TutorialsType2.Battle1_3)
            TutorialStep--;
        SetArrow();
    }

    public void StartDrawTutorial()
    {
        if (TutorialsType == TutorialsType2.StartTutorial)
            QorPopUpManager.Instance.DrawHelp(StartPage, Phases.CheckNextStageEffect);
        else if (TutorialsType == TutorialsType2.TechnicalBattle)
            QorPopUpManager.Instance.DrawHelp(TechnicalPage, () => SendFinishTutorial(TutorialsType2.TechnicalBattle, false));
        else
            Phases.CheckNextStageEffect();
    }

    /// <summary>Hides the parts that the running tutorial doesn't use.</summary>
    public void SetTutorialUI()
    {
        sManager.UpdateDragStageState(false);
        sManager.cursorLeft.Alive()?.SetActive(false);
        sManager.cursorRight.Alive()?.SetActive(false);
        foreach (var ships in (QorStageSelectManager.ShipButton[])
            [sManager.TreasureShipButton, sManager.EventTreasureShipButton, sManager.MapleShipButton, sManager.DreamCircusShipButton])
            sManager.ShowShips(ships, 0, false);
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial))
            sManager.StageIconBaseScript.UpdateAreaDrawState(false);
        // After all other lessons the map goes on as it is, and nobody would show it again.
        if (IsLeading)
            sManager.TargetItemRoot.Alive()?.SetActive(false);
        switch (TutorialsType)
        {
            case >= TutorialsType2.StartTutorial and <= TutorialsType2.Battle1_3:
                ShowOnlyMenuButton(-1);
                HideNews();
                sManager.WorldMapEventBanner.Alive()?.Object.SetActive(false);
                break;
            case TutorialsType2.SlotRun:
                ShowOnlyMenuButton(DrawButton);
                break;
            case TutorialsType2.FinFrontierTutorial:
                HideForPlanets();
                break;
        }
    }

    /// <summary>Hides the treasure boxes and the signs over the isles.</summary>
    void HideNews()
    {
        var challenges = sManager.TreasureChallengeSystemController;
        challenges.Alive()?.NewUserButton.Alive()?.Object.SetActive(false);
        challenges.Alive()?.LimitedTimeOfferButton.Alive()?.Object.SetActive(false);
        foreach (var area in sManager.Areas)
            area.ForceUpdateEventBuffIcon(false);
    }

    void ShowOnlyMenuButton(int shown)
    {
        for (var i = 0; i < sManager.WorldMapMenuButton.Length; i++)
            sManager.WorldMapMenuButton[i].Alive()?.SetActive(i == shown);
        sManager.TicketGuideButton.Alive()?.SetActive(false);
    }

    void ShowMenuButtons()
    {
        foreach (var button in sManager.WorldMapMenuButton)
            button.Alive()?.SetActive(true);
    }
}
