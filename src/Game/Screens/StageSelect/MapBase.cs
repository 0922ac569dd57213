using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>What both maps of the game have. Isles, lists and cards ask this of the map on which they lie, whichever it is.</summary>
public abstract class MapBase : QorSceneBase
{
    /// <summary>How large the isles are drawn in landscape and in portrait.</summary>
    public float H_Scale = 0.65f, V_Scale = 0.57f;

    public int PreViewStageDefaultIDMini = 90000, PreViewStageDefaultIDMax = 99999;
    public int TrueKakuseiStageDefaultIDMini = 160000, TrueKakuseiStageDefaultIDMax = 169999;

    /// <summary>Carries the isles in that size.</summary>
    public SceneObject StageScale;

    public Anchor[] AllAnchor = [];
    public Panel[] childPanel = [];

    /// <summary>Carries helpers and party, which stand beside the isles.</summary>
    public PositionTween? BattlePlanTween;

    /// <summary>The way back from what is open.</summary>
    public QorBackButton? BackButtonScr;
    public PositionTween? BackButtonTween;

    /// <summary>What hangs on the isle of an event, and over a stage that gives more for some hours.</summary>
    public Template? TimeLimitPrefab, ItemInfoPrefab, BuffIconPrefab;

    /// <summary>Where the battle plan slides: the map is free, the helpers are in front, the party is in front.</summary>
    internal static readonly Vector3 PlanAway = default, PlanHelpers = new(-1512, 0, 0), PlanParty = new(-3024, 0, 0);

    /// <summary>Lets ships sail over the isles.</summary>
    public QorTreasureShipController? TreasureShipController;

    // For isles that are stored without them.
    public Atlas? GUI16bit;
    public Font? JpnFont;

    public static event Action? TimerUpdateEvent;

    /// <summary>Seconds since the last <see cref="TimerUpdateEvent"/>.</summary>
    internal float Timer;

    /// <summary>When the server told how long events stay.</summary>
    internal DateTime WorldMapInitStartTime;

    /// <summary>What is in front of the isles, by the names of the map in use; nothing while the server is asked for all of it again.</summary>
    internal abstract STAGE_PHASE InFront { get; }

    internal abstract QorStageIconBase Isles { get; }

    /// <summary>Moves the isles.</summary>
    internal abstract IsleStrip Strip { get; }

    /// <summary>The chosen stage is a ship's or a guest's.</summary>
    internal abstract bool IsVisitorStage { get; }

    /// <summary>The stage last tapped on the map, or the button of a list of stages.</summary>
    public int SelectStageID { get; set; }

    /// <summary>One of the groups of a stage that has several.</summary>
    public int SelectCompositeGroupID { get; set; }

    /// <summary>The member that the stage asks for; -1 for none.</summary>
    public int StageNeedNPC { get; set; } = -1;
    public int StageNeedCoin { get; set; }

    /// <summary>The stage is played for the second time today, which costs a ticket.</summary>
    public bool EventStageisSecond { get; set; }

    /// <summary>The next choice of a stage leaves the figures where they stand.</summary>
    public bool NotUpdateModelPos { get; set; }

    /// <summary>Other helpers have come: their list is made anew.</summary>
    public bool ResetHelperList { get; set; }

    /// <summary>The battle plan slides: nobody taps it.</summary>
    public bool WaitBattlePanelTween { get; set; }

    /// <summary>A change of the party is on its way to the server.</summary>
    public bool WaitPosrChangeCurrentDeck { get; set; }

    /// <summary>Stand beside the chosen stage.</summary>
    public QorAvatar? Princess { get; set; }
    public QorAvatar? Player { get; set; }

    /// <summary>They cheer or mourn the last battle.</summary>
    public bool ResultEffectDraw { get; set; }

    public Dictionary<int, QorAreaIconController> AllAreaIconController { get; set; } = [];

    /// <summary>Stages that share an isle with others of their group.</summary>
    public List<int> RegisteredStageIDList { get; set; } = [];

    /// <summary>By area.</summary>
    public Dictionary<int, List<QorAvatar>> TreasureShipArea { get; set; } = [];

    /// <summary>By ship, which is an event stage.</summary>
    public Dictionary<int, QorAvatar> TreasureShipList { get; set; } = [];

    /// <summary>Stages over which a ship lies, and the ship of each.</summary>
    public List<int> TreasureShipStageID { get; set; } = [];
    public Dictionary<int, int> TreasureEventID { get; set; } = [];

    /// <summary>Ships that have still to sail, whether they do so now, and whether they are still being made.</summary>
    public List<int> MoveTreasureShip { get; set; } = [];
    public bool IsTreasureShipMove { get; set; }
    public bool WaitCreateTreasureShip { get; set; }

    public List<QorSlotInfo> PremiumSlotLimitTime { get; set; } = [];

    /// <summary>Areas and event stages whose technical battles have opened, and whose player has still to be told.</summary>
    public List<int> TechnicalBattleOoenNoticeList { get; set; } = [];

    /// <summary>A room above the map was closed: the map comes back, or the next room opens.</summary>
    public abstract void SceneReStart();

    internal abstract void ChooseStage(SceneObject icon);

    internal abstract void ChooseEvent(SceneObject icon);

    /// <summary>A rank was chosen.</summary>
    internal abstract void ChooseRank(SceneObject rank);

    /// <summary>A rank has finished opening.</summary>
    internal abstract void RankOpened();

    internal abstract BattleType KindOf(int stage);

    internal abstract StageTiers TiersOf(int stage);

    /// <summary>The stages behind one button of the map.</summary>
    internal abstract List<int> Listed(STAGE_TYPE type);

    /// <summary>Whether an event can be reached on this map.</summary>
    internal abstract bool HasEvent(int stage);

    /// <summary>From the list of all places, which has closed.</summary>
    internal abstract void GoFromList(int place);

    /// <summary>From the stages behind one button.</summary>
    internal abstract void ChooseFromList(int stage);

    /// <summary>Somebody on an isle tells what isles are that come and go.</summary>
    internal abstract void ExplainEvents();

    /// <summary>A stage has finished opening.</summary>
    internal abstract void StageOpened();

    /// <summary>What the menu calls so.</summary>
    public abstract void TapMenuButton(string name);

    public abstract void DrawFriendStatus(int cd);

    /// <summary>A helper was chosen.</summary>
    internal abstract void ChooseHelper();

    /// <summary>As the back key does.</summary>
    internal abstract void GoBack();

    /// <summary>Something slides: the back key waits until it has arrived.</summary>
    public abstract void SetWaitTapBackKey();

    public abstract bool CheckWaitTap();

    internal abstract void HideBackButton();

    /// <summary>Uncovers the isles.</summary>
    internal abstract void ReturnToMap();

    /// <summary>What the stage costs can be paid, or who helps is to be chosen anew.</summary>
    internal abstract void ShowHelpers();

    /// <summary>The recommended helper is tired and can be asked again.</summary>
    internal abstract void AskHelperAgain();

    /// <summary>The price of a stage puts the player off.</summary>
    /// <returns>What follows when the card has gone.</returns>
    internal abstract Action? LeavePrice(TapBackButtonType type);

    /// <summary>A stage that is open only for a while is entered all the same, or left alone.</summary>
    internal abstract void GoOnWithStage();

    internal abstract void LeaveStage(TapBackButtonType type);

    /// <summary>The player knows that technical battles have opened.</summary>
    internal abstract void CloseRankNotice();

    /// <summary>A card has nothing to tell.</summary>
    internal abstract void NothingToShow();

    /// <summary>A card slides out and is hidden.</summary>
    /// <param name="next">What follows in place of the next card.</param>
    internal abstract void Close(PositionTween? slide, Action hide, Action? next);

    /// <summary>A card leads to a room. The next one comes after the way back.</summary>
    internal abstract void LeaveFor(string screen);

    /// <summary>The deck on screen becomes the player's.</summary>
    internal abstract void PostChangeCurrentDeck2();

    public void UpdateMask(bool state)
    {
        var masks = QorMaskManager.Instance;
        if (state)
            masks.OpenMask(QorMaskManager.MaskType.StageSelectMask);
        else
            masks.CloseMask(QorMaskManager.MaskType.StageSelectMask);
    }

    public void startReGetHelperList() => QorNetWorkManager.Instance.GetHelperList(_ =>
    {
        Run.GetHelperList = false;
        ResetHelperList = true;
    });

    internal void SlidePlan(Vector3 from, Vector3 to)
    {
        if (BattlePlanTween == null)
            return;
        (BattlePlanTween.From, BattlePlanTween.To) = (from, to);
        BattlePlanTween.Restart();
    }

    public void SetChildPanelState(bool state)
    {
        foreach (var panel in childPanel)
            panel.Alive()?.Enabled = state;
    }

    /// <summary>A hundred screens below nobody sees the buttons, and they keep their state.</summary>
    public void UpdateAnchorPos(bool fadein)
    {
        foreach (var anchor in AllAnchor)
            anchor.Alive()?.RelativeOffset = new(0, fadein ? 0 : -100);
    }

    public void UpdateRotation(bool isH)
    {
        foreach (var stretch in GetAllBelow<TurnedLayout>(inactive: true))
            stretch.ChangeScreenRotationStretch(isH ? SCREEN_ACPECT.HORIZONTAL : SCREEN_ACPECT.VERTICAL);
    }

    /// <summary>A unit can be tried there.</summary>
    internal bool IsPreview(int stage) => stage >= PreViewStageDefaultIDMini && stage <= PreViewStageDefaultIDMax;

    /// <summary>A unit awakens there.</summary>
    internal bool IsAwakening(int stage) => stage >= TrueKakuseiStageDefaultIDMini && stage <= TrueKakuseiStageDefaultIDMax;

    /// <summary>How long the chosen stage can still be entered; null when nothing closes it.</summary>
    public QorTimeLimit? GetSelectStageTimeLimitSrc() =>
        Isles.EventStageIconTable.TryGetValue(Run.SelectStageID.ToString(), out var icon) ? icon.Timilimit.Alive()?.Get<QorTimeLimit>() : null;

    public void ForceTimerUpdateEvent()
    {
        Timer = 0;
        TimerUpdateEvent?.Invoke();
    }

    /// <summary>Handlers must not outlive the screen.</summary>
    protected static void ForgetTimerEvent() => TimerUpdateEvent = null;

    /// <summary>Each minute it wakes the time limits.</summary>
    protected void AdvanceTimer()
    {
        const float minute = 60;
        Timer += Time.Frame;
        if (Timer >= minute)
            ForceTimerUpdateEvent();
    }
}
