using System.Collections;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Base of both maps of the game. Isles, lists and cards call their map through it.</summary>
public abstract partial class MapBase : QorSceneBase
{
    /// <summary>How large the isles are drawn in landscape and in portrait.</summary>
    public float H_Scale = 0.65f, V_Scale = 0.57f;

    public int PreViewStageDefaultIDMini = 90000, PreViewStageDefaultIDMax = 99999;
    public int TrueKakuseiStageDefaultIDMini = 160000, TrueKakuseiStageDefaultIDMax = 169999;

    /// <summary>The isle of all stages of that kind. It is no stage itself.</summary>
    public int MvpBossStageIDTop = 10101;

    /// <summary>Carries the isles in that size.</summary>
    public SceneObject StageScale;

    public Anchor[] AllAnchor = [];
    public Panel[] childPanel = [];

    /// <summary>Signs for the isle of an event, and for a stage with a temporary bonus.</summary>
    public Template? TimeLimitPrefab, ItemInfoPrefab, BuffIconPrefab;

    /// <summary>Lets ships sail over the isles.</summary>
    public QorTreasureShipController? TreasureShipController;

    // Lists and pages over the isles.
    public QorStageSelectList? StageSelectList;
    public QorEventStageList? EventStageList;
    public QorHelpList? HelpList;

    // Cards over the isles.
    public QorAdminPopUp? AdminPopUp;
    public QorLoginBonus? LoginBonus;
    public QorStageSelectAddFriend? AddFriend;
    public QorLimitStageUsedPopUp? LimitStageUsedPopUp;
    public QorCollaborationPopUp? CollaborationPopUp;
    public QorBonusPopUp? BonusPopUp;
    public QorPremiumSlotLimitPopUp? PremiumSlotLimitPopUp;
    public QorOpenRank6NoticePopUp? OpenRank6NoticePopUp;
    public QorFirstBillingCampaignInfoPopUp? FirstBillingCampaignInfoPopUp;
    public QorNeedCoinPopUp? NeedCoin;
    public QorNPCFriendCountResetPopup? npcFriendCountResetPopup;

    // For isles that are stored without these references.
    public Atlas? GUI16bit;
    public Font? JpnFont;

    public static event Action? TimerUpdateEvent;

    /// <summary>A card slides out. A second tap on it must not skip the next one.</summary>
    internal bool IsCardLeaving { get; private set; }

    /// <summary>Seconds since the last <see cref="TimerUpdateEvent"/>.</summary>
    internal float Timer;

    /// <summary>Time at which the server sent the remaining times of events.</summary>
    internal DateTime WorldMapInitStartTime;

    /// <summary>The open part in front of the isles, named as on the newer map; None while the map is being requested again.</summary>
    internal abstract STAGE_PHASE InFront { get; }

    /// <summary>A window over the helpers or the party handles the back key itself.</summary>
    internal bool HasWindowOverPlan => InFront switch
    {
        STAGE_PHASE.SELECT_BACKER => SelectBacker.Alive()?.NPCFriendBase.Alive() is { DrawSkillPreView: true },
        STAGE_PHASE.PARTY_INFO => PartyVerification.Alive() is { MemberInfo: not null },
        _ => false,
    };

    /// <summary>The strip of isles, loaded when the screen starts.</summary>
    internal SceneObject StageIconBase;
    internal QorStageIconBase StageIconBaseScript;

    internal QorStageIconBase Isles => StageIconBaseScript;

    /// <summary>Moves the isles.</summary>
    internal abstract IsleStrip Strip { get; }

    /// <summary>The chosen stage is a ship's or a guest's.</summary>
    internal abstract bool IsVisitorStage { get; }

    /// <summary>The stage last tapped on the map, or the button of a list of stages.</summary>
    public int SelectStageID { get; set; }

    /// <summary>Selected group of a stage with several groups.</summary>
    public int SelectCompositeGroupID { get; set; }

    /// <summary>The member that the stage asks for; -1 for none.</summary>
    public int StageNeedNPC { get; set; } = -1;
    public int StageNeedCoin { get; set; }

    /// <summary>The stage is played for the second time today, which costs a ticket.</summary>
    public bool EventStageisSecond { get; set; }

    /// <summary>The next choice of a stage leaves the figures where they stand.</summary>
    public bool NotUpdateModelPos { get; set; }

    /// <summary>A question about a download is open: the map must not start again.</summary>
    public bool WaitDowmloadSizeDialog { get; set; }

    /// <summary>A change of the party is on its way to the server.</summary>
    public bool WaitPosrChangeCurrentDeck { get; set; }

    /// <summary>Stand beside the chosen stage.</summary>
    public QorAvatar? Princess { get; set; }
    public QorAvatar? Player { get; set; }

    /// <summary>The figures show their reaction to the last battle.</summary>
    public bool ResultEffectDraw { get; set; }

    public Dictionary<int, QorAreaIconController> AllAreaIconController { get; set; } = [];

    /// <summary>Stages that share an isle with others of their group.</summary>
    public List<int> RegisteredStageIDList { get; set; } = [];

    /// <summary>By area.</summary>
    public Dictionary<int, List<QorAvatar>> TreasureShipArea { get; set; } = [];

    /// <summary>Ships on the map by their id, which is that of an event stage.</summary>
    public Dictionary<int, QorAvatar> TreasureShipList { get; set; } = [];

    /// <summary>Stages over which a ship lies, and the ship of each.</summary>
    public List<int> TreasureShipStageID { get; set; } = [];
    public Dictionary<int, int> TreasureEventID { get; set; } = [];

    /// <summary>Ships that have still to sail, whether they do so now, and whether they are still being made.</summary>
    public List<int> MoveTreasureShip { get; set; } = [];
    public bool IsTreasureShipMove { get; set; }
    public bool WaitCreateTreasureShip { get; set; }

    public List<QorSlotInfo> PremiumSlotLimitTime { get; set; } = [];

    /// <summary>Areas and event stages whose newly opened technical battles must still be announced.</summary>
    public List<int> TechnicalBattleOoenNoticeList { get; set; } = [];

    /// <summary>A room above the map was closed: the map comes back, or the next room opens.</summary>
    public abstract void SceneReStart();

    internal abstract void ChooseStage(SceneObject icon);

    /// <param name="stage">Over which it lies.</param>
    internal abstract void ChooseShip(int stage);

    internal abstract void ChooseEvent(SceneObject icon);

    /// <summary>A rank was chosen.</summary>
    internal abstract void ChooseRank(SceneObject rank);

    /// <summary>A rank has finished opening.</summary>
    internal abstract void RankOpened();

    internal abstract StageTiers TiersOf(int stage);

    /// <summary>The stages behind one button of the map.</summary>
    internal abstract List<int> Listed(STAGE_TYPE type);

    /// <summary>Whether an event can be reached on this map.</summary>
    internal abstract bool HasEvent(int stage);

    /// <summary>Scrolls to a place that was chosen in the list of all places.</summary>
    internal abstract void GoFromList(int place);

    /// <summary>Selects a stage from the list behind one button.</summary>
    internal abstract void ChooseFromList(int stage);

    /// <summary>A figure on an isle explains isles that come and go.</summary>
    internal abstract void ExplainEvents();

    /// <summary>A stage has finished opening.</summary>
    internal abstract void StageOpened();

    /// <summary>Calls to new pages of the help.</summary>
    public abstract void UpadteHelpButtonCampaignIcon(bool state);

    /// <summary>Opens a screen by its name in the menu.</summary>
    public abstract void TapMenuButton(string name);

    public abstract void DrawFriendStatus(int cd);

    /// <summary>A helper was chosen.</summary>
    internal abstract void ChooseHelper();

    /// <summary>Does the same as the back key.</summary>
    internal abstract void GoBack();

    /// <summary>Something slides: the back key waits until it has arrived.</summary>
    public abstract void SetWaitTapBackKey();

    public abstract bool CheckWaitTap();

    /// <summary>Uncovers the isles.</summary>
    internal abstract void ReturnToMap();

    /// <summary>Shows the helpers: the price is settled, or another helper must be chosen.</summary>
    internal abstract void ShowHelpers();

    /// <summary>The recommended helper is tired and can be asked again.</summary>
    internal abstract void AskHelperAgain();

    /// <summary>Something was paid.</summary>
    internal abstract void ShowPurse();

    /// <summary>The player refuses the price of a stage.</summary>
    /// <returns>Called when the card has closed.</returns>
    internal abstract Action? LeavePrice(TapBackButtonType type);

    /// <summary>A stage that is open only for a while is entered all the same, or left alone.</summary>
    internal abstract void GoOnWithStage();

    internal abstract void LeaveStage(TapBackButtonType type);

    /// <summary>The player knows that technical battles have opened.</summary>
    internal abstract void CloseRankNotice();

    /// <summary>A card has nothing to tell.</summary>
    internal abstract void NothingToShow();

    /// <summary>Shows the next waiting effect; without one the player gets the map.</summary>
    public abstract void CheckNextStageEffect();

    /// <summary>A card leads to a room. The next one comes after the way back.</summary>
    internal abstract void LeaveFor(string screen);

    /// <summary>The deck on screen becomes the player's.</summary>
    internal abstract void PostChangeCurrentDeck2();

    /// <summary>For a request without whose answer there is no map: whoever has read that it was refused finds himself at the title.</summary>
    internal static NetWorkCallBack Needed(Action next) => eCode =>
    {
        if (eCode == ErrorCode.s_OK)
            next();
        else
            QorSceneManager.Instance.GameRestart(false, QorSceneManager.RestartType.Title);
    };

    public void UpdateMask(bool state)
    {
        var masks = QorMaskManager.Instance;
        // A reminder would lie over the heading of the window.
        Device.Notifications.IsQuiet = state;
        if (state)
            masks.OpenMask(QorMaskManager.MaskType.StageSelectMask);
        else
            masks.CloseMask(QorMaskManager.MaskType.StageSelectMask);
    }

    /// <summary>Slides a card out, hides it and goes on; with the next one, unless this one leads elsewhere.</summary>
    internal void Close(PositionTween? slide, Action hide, Action? next = null)
    {
        if (IsCardLeaving)
            return;
        slide.Alive()?.Play(forward: false);
        SetWaitTapBackKey();
        StartRoutine(Leave(slide, hide, next ?? CheckNextStageEffect));
    }

    /// <summary>A card has gone.</summary>
    protected virtual void CardLeft() { }

    IEnumerator Leave(PositionTween? slide, Action hide, Action next)
    {
        const float longest = 0.31f;
        IsCardLeaving = true;
        for (var end = Time.Now + longest; Time.Now < end && (slide == null || slide.Enabled);)
            yield return null;
        IsCardLeaving = false;
        hide();
        CardLeft();
        next();
    }

    /// <summary>A hundred screens below the buttons are out of sight but keep their state.</summary>
    void UpdateAnchorPos(bool fadein)
    {
        foreach (var anchor in AllAnchor)
            anchor.Alive()?.RelativeOffset = new(0, fadein ? 0 : -100);
    }

    public void UpdateRotation(bool isH)
    {
        foreach (var stretch in GetAllBelow<TurnedLayout>(inactive: true))
            stretch.ChangeScreenRotationStretch(isH ? SCREEN_ACPECT.HORIZONTAL : SCREEN_ACPECT.VERTICAL);
    }

    internal IEnumerator LoadIsles()
    {
        const string asset = "P_StageIconBase";
        yield return QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, asset, false);
        if (QorPatchManager.Instance.GetAssetBundleObject(Object, asset) is not SceneObject isles)
            yield break;
        StageIconBase = Instantiate(isles, StageScale.Transform);
        (StageIconBase.Transform.LocalPosition, StageIconBase.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        UpdateCameraSize();
        StageIconBaseScript = StageIconBase.Get<QorStageIconBase>()!;
        StageIconBaseScript.Init();
        StageIconBaseScript.SetAtlasFont(this);
        StageIconBaseScript.SetAreaIconController();
    }

    /// <summary>Fits the isles to the screen.</summary>
    public void UpdateCameraSize()
    {
        // From here on a screen is long and needs no fitting; else the heights for which the isles are laid out.
        const float longScreen = 1.5f, lying = 614, upright = 1024;
        var isUpright = QorSceneManager.IsUpright;
        var scale = Rules.Display.Aspect >= longScreen
            ? isUpright ? V_Scale : H_Scale
            : QorSceneManager.Instance.uiRoot.ManualHeight / (isUpright ? upright : lying) * H_Scale;
        StageScale.Transform.LocalScale = new(scale);
        QorAvatarManager.Instance.AdjustAllAvatarEdgeSize();
    }

    /// <summary>A unit can be tried there.</summary>
    internal bool IsPreview(int stage) => stage >= PreViewStageDefaultIDMini && stage <= PreViewStageDefaultIDMax;

    /// <summary>A unit awakens there.</summary>
    internal bool IsAwakening(int stage) => stage >= TrueKakuseiStageDefaultIDMini && stage <= TrueKakuseiStageDefaultIDMax;

    /// <summary>How long the chosen stage can still be entered; null when nothing closes it.</summary>
    public QorTimeLimit? GetSelectStageTimeLimitSrc() =>
        StageIconBaseScript.EventStageIconTable.TryGetValue(Run.SelectStageID.ToString(), out var icon)
            ? icon.Timilimit.Alive()?.Get<QorTimeLimit>() : null;

    public void ForceTimerUpdateEvent()
    {
        Timer = 0;
        TimerUpdateEvent?.Invoke();
    }

    /// <summary>Handlers must not outlive the screen.</summary>
    protected static void ForgetTimerEvent() => TimerUpdateEvent = null;

    /// <summary>Wakes the time limits each minute.</summary>
    protected void AdvanceTimer()
    {
        const float minute = 60;
        Timer += Time.Frame;
        if (Timer >= minute)
            ForceTimerUpdateEvent();
    }
}
