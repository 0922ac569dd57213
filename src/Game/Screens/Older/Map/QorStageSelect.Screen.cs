/*
 * Runs the map's life as a screen. SceneInit takes over the result of the last battle, and Begin
 * loads the isles before phase INIT starts. A room or the friend status comes above the map
 * through MakeWay, which blacks out the screen and puts the map to rest. ComeBack wakes it and
 * restores the phase from WindowType and PopUpPhase, so these two must outlast the visit.
 * ChangeLoginScene leaves the map altogether.
 */
using System.Collections;
using BattleResult = Vantoria.Game.Data.Running.QorDynamicStatusManager.BattleResult;
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// The screen itself: how it comes, makes way for the rooms above it, and comes back.
public partial class QorStageSelect
{
    /// <summary>Seconds until a room has moved out.</summary>
    const float LeavingTime = 0.6f;

    /// <summary>Position in front of the map.</summary>
    static readonly Vector3 friendPlace = new(0, 0, -1500);

    /// <summary>The stage that was chosen when a room opened.</summary>
    int chosenBefore;

    static QorFadeSingleton Fades => QorFadeSingleton.Instance;

    protected override void CreationStep() => ForgetTimerEvent();

    protected override void FrameStep() => AdvanceTimer();

    protected override void DestructionStep() => ForgetTimerEvent();

    public override void SceneInit()
    {
        QorPopUpManager.Instance.DrawWaitCircleForce(true);
        GUIType = QorSceneManager.IsUpright ? 1 : 0;
        // Both are needed: a battle that was entered but has no result brings neither cheering nor
        // mourning.
        var hasFought = Run.GotoBattle && Run.SelectBattleResult != BattleResult.None;
        ResultState = Run.SelectBattleResult == BattleResult.Win;
        ResultEffect = hasFought;
        QorStageSelectDecision.NoteFarewell();
        // Only a victory opens a stage. After a defeat, or without a battle, an ID left in Run
        // would otherwise play the opening effect and draw the map to that stage.
        if (!ResultState)
            (Run.OpenStageID, Run.OpenStageType) = (0, OPEN_STAGE_TYPE.NONE);
        MVPBossInfo.SetEnable(false);
        UpdateMask(false);
        // Until the map is seen.
        Device.Notifications.IsQuiet = true;
        // Taps on the mask go to the UI's TapMaskScreen until ChangeLoginScene clears the message.
        QorMaskManager.Instance.SetButtonMessage(UIScr.Object, nameof(QorStageSelectUI.TapMaskScreen));
        StartRoutine(Begin());
    }

    /// <summary>
    /// INIT waits for the isles, because later steps look up stages among them.
    /// </summary>
    IEnumerator Begin()
    {
        yield return LoadIsles();
        changeStageSelectState(PHASE.INIT);
    }

    public override void SceneRelease()
    {
        UpdateMask(false);
        QorSceneManager.Instance.FinSceneRelease();
    }

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        GUIType = acpect == SCREEN_ACPECT.VERTICAL ? 1 : 0;
        UpdateRotation(GUIType == 0);
        // Before the isles are loaded only the orientation is noted; there is nothing to lay out
        // yet.
        if (StageIconBase == null)
            return;
        UpdateCameraSize();
        Mover.ChangeScreenRotation();
        TreasureShipController.Alive()?.ChangeScreenRotation();
        SelectBacker.Alive()?.ChangeScreenRotation();
        HelpList!.ChangeScreenRotation();
        // The stages stand elsewhere after a turn, so the party is placed anew, but only once its
        // model exists.
        if (Princess != null)
            StandAt(User.SelectStageID);
    }

    /// <summary>Lays a room over the map.</summary>
    public IEnumerator ChangeAddingScene(SCENE scene)
    {
        yield return MakeWay();
        QorSceneManager.Instance.AddingScene(scene);
    }

    /// <summary>
    /// Touch is off and the phase is ADD_SCENE before the fade, so no tap starts anything else
    /// meanwhile. Mask, windows and bosses go only after the wait for black, where their vanishing
    /// isn't seen, and Rest comes last.
    /// </summary>
    IEnumerator MakeWay()
    {
        changeStageSelectState(PHASE.ADD_SCENE);
        // ComeBack compares this with the stage chosen then, to learn whether the room has sent
        // the player elsewhere.
        chosenBefore = User.SelectStageID;
        SetTouchable(false);
        yield return Fades.WaitBlackOut(Run.FadeTime + 0.2f);
        UpdateMask(false);
        if (ResultEffectDraw)
            PlayerEndSkill();
        if (WindowType != WINDOW_TYPE.NONE)
            WaitSelectBackerErase();
        foreach (var boss in MVPBossList.Values)
            boss.Alive()?.Object.SetActive(false);
        Rest();
    }

    /// <summary>
    /// NextAddScene tells whether the map itself is wanted. If another room is next, the map stays
    /// at rest and only passes control on.
    /// </summary>
    public override void SceneReStart()
    {
        if (Run.Handover.NextAddScene == SCENE.STAGE_SELECT)
        {
            StartRoutine(ComeBack());
            return;
        }
        QorSceneManager.Instance.FinishSceneReStartToNext();
        OpenNextRoom();
    }

    /// <summary>
    /// The map is made ready behind the black: woken, bosses shown, party rebuilt, values, mask and
    /// windows renewed. Only then is the restart reported finished, and after 0.6 seconds for the
    /// room to move out the picture fades in. The phase is restored last, so the menu stays blocked
    /// until the fade is over.
    /// </summary>
    IEnumerator ComeBack()
    {
        if (Run.GetHelperList)
            startReGetHelperList();
        Wake();
        QorSceneManager.Instance.UpdateStageSelectBG(DRAW_MAP_TYPE.WORLD_MAP);
        foreach (var boss in MVPBossList.Values)
            boss.Alive()?.Object.SetActive(true);
        // This places the party at the chosen stage but doesn't scroll; SetStartStagePotition
        // below does both.
        CreateModel(false);
        // The player finds the isle at which he was looking, unless the room has sent him to another.
        if (Run.OpenStageID != 0 || User.SelectStageID != chosenBefore)
            SetStartStagePotition();
        UpdateParamater();
        UpdateMask(PopUpPhase != PHASE.NONE || WindowType != WINDOW_TYPE.NONE || MenuState != MENU_STATE.CLOSE);
        if (WindowType != WINDOW_TYPE.NONE)
            WakePlan();
        QorSceneManager.Instance.FinishSceneReStart();
        yield return Wait.Seconds(LeavingTime);
        Fades.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);

        // An open window goes before a notice. With no window and PopUpPhase FRIEND_REQUEST, the
        // phase becomes FRIEND_REQUEST again, and CheckNextStageEffect isn't called below while
        // that card is up.
        StagePhase = WindowType switch
        {
            WINDOW_TYPE.HELPER => PHASE.SELECT_BACKER,
            WINDOW_TYPE.PARTY => PHASE.PARTY_INFO,
            _ => PopUpPhase == PHASE.NONE ? PHASE.SELECT_STAGE : PopUpPhase,
        };
        // After a resume the stages are asked for anew, and FinReGetStageInfo takes the answer;
        // the next effect isn't started from here.
        if (AfterResume)
            QorNetWorkManager.Instance.WorldMap(FinReGetStageInfo);
        else if (StagePhase == PHASE.SELECT_STAGE)
            CheckNextStageEffect();
    }

    /// <summary>
    /// Needs both windows to exist, so it is called only when WindowType names one. Clearing
    /// MoveToAtherScene lets the party's window be used again.
    /// </summary>
    void WakePlan()
    {
        SelectBacker!.EnabledSelectBacker();
        var party = PartyVerification!;
        party.EnabledPartyVerification();
        party.ResetPanel();
        party.UpdateButtonState(true, 0.5f);
        party.ReSetPartyData();
        party.MoveToAtherScene = false;
    }

    public void DrawFriendStatus() => DrawFriendStatus(Run.SelectFriendData.Int("friend_cd"));

    /// <summary>
    /// While a status is up, a further request is ignored. The status isn't a scene of its own: it
    /// is a child of the map, made after MakeWay, and it reports its end by the name of
    /// EraseFriendStatus.
    /// </summary>
    public override void DrawFriendStatus(int cd)
    {
        if (FriendStatus == null)
            StartRoutine(Open());

        IEnumerator Open()
        {
            yield return MakeWay();
            FriendStatus = Instantiate(FriendStatusPrefab, Transform)!;
            FriendStatus.Transform.LocalScale = Vector3.One;
            var status = FriendStatus.Get<QorFrinedStatus>()!;
            status.StartDrawFriendStatus(cd, Object, nameof(EraseFriendStatus), friendPlace);
            status.NotEndFadeIn = true;
        }
    }

    /// <summary>Heard from the status when it closes.</summary>
    public void EraseFriendStatus()
    {
        // The field is emptied as well, since DrawFriendStatus opens a status only when it is
        // null. ComeBack is started directly because no room above calls SceneReStart.
        Destroy(FriendStatus);
        FriendStatus = null;
        StartRoutine(ComeBack());
    }

    /// <summary>Back to the records. The next map asks for everything.</summary>
    public IEnumerator ChangeLoginScene()
    {
        if (SceneMove)
            yield break;
        // Set before the wait for the network, so that neither the menu nor a battle can start
        // while the last answers come in.
        SceneMove = true;
        // What the server still says about this player would be taken for the next one's.
        while (QorNetWorkVariable.Instance.NowConnect)
            yield return null;
        yield return Fades.WaitBlackOut(Run.FadeTime);
        UpdateMask(false);
        QorMaskManager.Instance.ClearButtonMessage();
        // The player's data is dropped only after the connection is idle and the screen is black,
        // and before the login scene starts.
        QorStageSelectController.ForgetPlayer();
        QorSceneManager.Instance.ChangeScene(SCENE.LOGIN);
    }

    /// <summary>
    /// ResumeTime holds the moment of pausing, in Unix time, and is written before CheckResume can
    /// run. During the screen's start both events are ignored.
    /// </summary>
    protected override void PauseStep(bool paused)
    {
        if (isSceneInit)
            return;
        if (paused)
            ResumeTime = Clock.Unix;
        else
            StartRoutine(CheckResume());
    }
}
