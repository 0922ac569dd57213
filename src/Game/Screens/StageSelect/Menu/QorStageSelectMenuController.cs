using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Screens.StageSelect.Menu;

/// <summary>Actions of the buttons around the map, and the way back from all screens.</summary>
public partial class QorStageSelectMenuController : Component
{
    /// <summary>Something slides: a second tap would open or close twice.</summary>
    const float SlideTime = 0.31f, LongSlideTime = 0.71f;

    /// <summary>The screens behind the buttons of the menu.</summary>
    static readonly Dictionary<string, SCENE> screens = new()
    {
        ["Info"] = SCENE.INFOLIST,
        ["Ranking"] = SCENE.RANKING,
        ["LimitRanking"] = SCENE.RANKING,
        ["EquipUpGrade"] = SCENE.EQUIP,
        ["Party"] = SCENE.MEMBER_CHANGE,
        ["MemberUpGrade"] = SCENE.MEMBER_UPGRADE,
        ["MemberPlusOne"] = SCENE.MEMBER_PLUS_ONE,
        ["CharacterHelp"] = SCENE.CHARACTER_HELP,
        ["Mixed"] = SCENE.MIXED,
        ["ItemSell"] = SCENE.ITEMSELL,
        ["ItemUpGrade"] = SCENE.ITEM_UPGRADE,
        ["SkillUpGrade"] = SCENE.SKILL_UPGRADE,
        ["Quest"] = SCENE.QUEST,
        ["AchiveMentItem"] = SCENE.ACHIEVEMENT_LIST,
        ["Search"] = SCENE.EMPLOYEESEARCH,
        ["FriendList"] = SCENE.FRIEND_LIST,
        ["AddFriend"] = SCENE.ADD_FRIEND,
        ["Profile"] = SCENE.PROFILE,
        ["PointExchange"] = SCENE.POINT_EXCHANGE,
        ["FrontierExchange"] = SCENE.FRONTIER_EXCHANGE,
        ["Ticket"] = SCENE.TICKET,
        ["Slot"] = SCENE.SLOT,
        ["Casino"] = SCENE.CASINO_ENTRANCE,
        ["CasinoSlot"] = SCENE.CASINO_SLOT,
        ["CasinoPoker"] = SCENE.CASINO_POKER,
        ["CasinoPrize"] = SCENE.CASINO_PRIZE,
        ["Other"] = SCENE.OTHER,
    };

    public QorStageSelectManager sManager;

    /// <summary>While a world is loading it cannot be left.</summary>
    internal bool resourceLoadWait;

    bool WaitTapBackKey, WaitTapBackButton;

    /// <summary>Only the back key waits: nothing slides over the map any more.</summary>
    bool isMapFree;

    /// <summary>Until then a click on the menu's button may be the second one of its opening.</summary>
    float menuRestsUntil;

    static QorSoundManager2 Sounds => QorSoundManager2.Instance;

    QorStageSelectController Phases => sManager.sController;

    bool HasTasks => sManager.GetTask() is { Count: > 0 };

    bool IsMenuClosed => sManager.MenuPanelController.Alive() is not { MenuState: not QorMenuPanelController.MENU_STATE.CLOSE };

    /// <summary>The map is the player's, and stands still.</summary>
    internal bool CanLookAround => !sManager.IsResume && !CheckWaitTap() && !IsMapBusy && !sManager.sTutorialManager.IsTutorial;

    /// <summary>Something is on its way that a tap would disturb.</summary>
    internal bool IsMapBusy => sManager.StagePhase is STAGE_PHASE.OPEN_STAGE or STAGE_PHASE.SCENE_MOVE or STAGE_PHASE.ADD_SCENE
        or STAGE_PHASE.GOTO_BATTLE
        or STAGE_PHASE.FRONTIER_AREA_OPEN_CHECK or STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT;

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += inputBackButtonEvent;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;

    protected override void FrameStep() => TurnSearchIcon();

    /// <summary>The name of each button is that of its screen.</summary>
    public void TapMenuButton(SceneObject control)
    {
        if (sManager.MenuPanelController.Alive() is not { ExpectsSecondClick: true })
            TapMenuButton(control.Name);
    }

    public void TapMenuButton(string name)
    {
        if (sManager.IsResume || IsMapBusy
            || name == "Slot" && sManager.sTutorialManager.IsTutorial && sManager.StagePhase != STAGE_PHASE.SELECT_STAGE)
            return;
        switch (name)
        {
            case "Item":
                sManager.MenuPanelController.Alive()?.ChangeMenuButtonDraw(QorMenuPanelController.MENU_TYPE.ITEM);
                return;
            case "Friend":
                sManager.MenuPanelController.Alive()?.ChangeMenuButtonDraw(QorMenuPanelController.MENU_TYPE.FRIEND);
                return;
            case "FriendInfo":
                DrawFriendStatus();
                return;
            case "RecipeList":
                Phases.ChangeStagePhase(STAGE_PHASE.RECIPE_LIST, STAGE_PHASE.RECIPE_LIST);
                return;
            case "Info":
                Run.NewNewsCount = 0;
                sManager.MenuPanelController.Alive()?.UpdateParamater();
                break;
            case "Casino" when sManager.sBattle.WelcomeToCasino():
                return;
            case "Ranking":
                Run.LimitRankingDataID = 0;
                break;
            case "FrontierExchange":
                Run.SelectGalaxyID = sManager.SelectGalaxyID;
                break;
        }
        // A screen that this game lacks isn't worth a dark moment.
        if (screens.TryGetValue(name, out var screen) && CanOpen(name))
            Phases.StartRoutine(Phases.ChangeAddingScene(screen));
    }

    internal static SCENE? ScreenOf(string name) => screens.TryGetValue(name, out var screen) ? screen : null;

    /// <summary>False for buttons whose screen doesn't exist.</summary>
    internal static bool CanOpen(string name) => !screens.TryGetValue(name, out var screen) || QorSceneManager.Instance.CanShow(screen);

    public void TapMenuOpenButton()
    {
        if (sManager.IsResume || IsMenuClosed && HasTasks || sManager.StagePhase is not (STAGE_PHASE.SELECT_STAGE or STAGE_PHASE.MENU_OPEN)
            || Time.Now < menuRestsUntil)
            return;
        menuRestsUntil = Time.Now + SecondClick.Seconds;
        Run.SetRetryStage(0, 0);
        var isRankingOld = Run.InSessionLimitRankingID >= 1
            && Time.Now - Run.requestRankingWorldMapTime >= sManager.RequestLimitRankingOverInterval;
        if (IsMenuClosed && isRankingOld)
            StartRoutine(RefreshRanking());
        else
            sManager.MenuPanelController.Alive()?.TapMenuButton();
    }

    IEnumerator RefreshRanking()
    {
        WaitTapBackKey = true;
        QorMaskManager.Instance.OpenMaskCollider(QorMaskManager.MaskType.PopUpMask);
        RankingList.OutdateContest();
        yield return sManager.sNetwork.StartRoutine(sManager.sNetwork.GetLimitRankingData());
        WaitTapBackKey = false;
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.PopUpMask);
        sManager.MenuPanelController.Alive()?.TapMenuButton();
    }

    public void TapEventButton()
    {
        if (!sManager.IsResume && !HasTasks && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE)
            Phases.ChangeStagePhase(STAGE_PHASE.EVENT_STAGE_LIST, STAGE_PHASE.EVENT_STAGE_LIST);
    }

    /// <summary>The player's card on the map and the one in the menu lead to the one with his figure.</summary>
    public void TapProfile()
    {
        if (CanLookAround)
            TapMenuButton("Profile");
    }

    /// <summary>The tag of beginners at the player's card.</summary>
    public void TapBeginner()
    {
        const int text = 20000177, lastLevel = 800002081;
        if (CanLookAround)
            QorPopUpManager.Instance.Hint(text, Tables.GetIntFromTextStartupData(lastLevel),
                (Rules.GetBeginnerExpUpRate() / 100f).ToString("0.##", CultureInfo.InvariantCulture));
    }

    public void TapSlotButton()
    {
        Run.SetRetryStage(0, 0);
        VisitBells();
    }

    /// <summary>Whoever is invited there on his way to another try of a stage goes on with it afterwards.</summary>
    internal void VisitBells()
    {
        Run.EventSlotMainFrameIndex = -1;
        if (GiftBell.IsWaiting)
            Run.SlotType = QorSlotScene2Paramater.SLOT_TYPE.ENJOY;
        TapMenuButton("Slot");
    }

    public void HelpOpenClose(SceneObject control)
    {
        if (!sManager.IsResume && sManager.StagePhase is STAGE_PHASE.MENU_OPEN or STAGE_PHASE.OPEN_HELP)
            Phases.StartHelpOpenClose();
    }

    public void TapMoveWorldButton()
    {
        if (!resourceLoadWait && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE)
            sManager.MoveWorldConfirmPopup.Alive()?.Setup(isLock: Rules == null || !Rules.CheckOpenFrontierLevel(),
                goUnivers: sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP, fromWorld: true);
    }

    public void TapMoveUniversButton()
    {
        if (resourceLoadWait)
            return;
        if (sManager.sTutorialManager.TutorialsType == TutorialsType2.FinFrontierTutorial)
            sManager.sTutorialManager.StartDrawTutorialStory();
        else if (sManager.StagePhase == STAGE_PHASE.SELECT_STAGE)
            sManager.MoveWorldConfirmPopup.Alive()?.Setup(isLock: false, goUnivers: true, fromWorld: false);
    }

    public void TapTargetItemButton()
    {
        if (!CanUseTargetItem())
            return;
        Run.ItemMixedAppealID = QorOptionSettings.Instance.GetTargetMixedRecipeId();
        Run.IsBackWorldMapFromMixedCheck = true;
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.SELECT_STAGE;
        TapMenuButton("Mixed");
    }

    public void PressTargetItemButton()
    {
        if (CanUseTargetItem())
            Phases.ChangeStagePhase(STAGE_PHASE.TARGET_ITEM_ROOT, STAGE_PHASE.TARGET_ITEM_ROOT);
    }

    bool CanUseTargetItem() =>
        !sManager.IsResume && !(IsMenuClosed && HasTasks) && sManager.StagePhase is STAGE_PHASE.SELECT_STAGE or STAGE_PHASE.MENU_OPEN
        // The back key may ask something while the note is held.
        && !QorPopUpManager.Instance.IsDialogOpen;

    /// <summary>Ignores the back key after a change of phase until all parts have arrived.</summary>
    /// <param name="isMapFree">They have; but the key may still be meant for the last card, and would now lead out of the game.</param>
    public void SetWaitTapBackKey(bool isMapFree = false)
    {
        this.isMapFree = isMapFree;
        StopRoutine(nameof(WaitTapBackKeyFunc));
        StopRoutine(nameof(WaitSetWaitTapBackKey));
        WaitTapBackKey = true;
        StartRoutine(nameof(WaitSetWaitTapBackKey));
    }

    IEnumerator WaitSetWaitTapBackKey()
    {
        yield return Wait.Seconds(SlideTime);
        WaitTapBackKey = isMapFree = false;
    }

    IEnumerator WaitTapBackKeyFunc()
    {
        yield return Wait.Seconds(sManager.StagePhase is STAGE_PHASE.MENU_OPEN or STAGE_PHASE.SUBJUGATION_INFO or STAGE_PHASE.REWARD_CLEAR
            ? SlideTime
            : LongSlideTime);
        WaitTapBackKey = false;
    }

    public void SetWaitTapBackButton()
    {
        if (WaitTapBackButton)
            return;
        WaitTapBackButton = true;
        StartRoutine(Free());

        IEnumerator Free()
        {
            yield return Wait.Seconds(SlideTime);
            WaitTapBackButton = false;
        }
    }

    public bool CheckWaitTap() => WaitTapBackKey && !isMapFree || WaitTapBackButton;
}
