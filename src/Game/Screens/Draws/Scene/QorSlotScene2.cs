using System.Collections;

namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>The bell loft: bells side by side, of which one hangs in the middle and can be rung.</summary>
public partial class QorSlotScene2 : QorSlotScene2Paramater
{
    const int HelpPage = 20, DataUpdated = 2015052;

    public Template StagePrefab;

    /// <summary>Parts that move aside during a draw.</summary>
    public PositionTween[] Aside = [];

    /// <summary>Only the draw, or a tutorial, reacts to taps.</summary>
    bool isLocked;

    internal LoftStage Stage { get; private set; }

    /// <summary>Nothing is rung, nothing lies over the bells.</summary>
    internal bool IsIdle => slotMode == SlotMode.SlotMenu && !isLocked && !IsBusy && !HasWindow;

    /// <summary>Buttons of the boards react to taps.</summary>
    internal bool CanTap => IsIdle && !TapManager.IsMoving;

    protected override void CreationStep()
    {
        // Without another target the loft leads back to the map.
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        Stage = Instantiate(StagePrefab)!.Get<LoftStage>()!;
    }

    protected override void DestructionStep()
    {
        QorSceneManager.Instance.Alive()?.ShowMap(true);
        Destroy(Stage.Alive()?.Object);
    }

    public void ChangeSlotMode(SlotMode nextMode)
    {
        slotMode = nextMode;
        if (nextMode != SlotMode.SlotMenu)
            return;
        ChangeCollider(true);
        HelpButton.Alive()?.SetHelpID(HelpPage);
        foreach (var board in mainFrameManagers)
            board.UpdateSlotMenu();
        setTopInformation();
    }

    /// <summary>Enables or disables all taps in the room.</summary>
    public void ChangeCollider(bool sw)
    {
        isLocked = !sw;
        // While a bell is rung the room makes way for it.
        foreach (var part in Aside)
            part.Play(forward: !sw);
    }

    /// <summary>Leaves for the screen that is next.</summary>
    public void StartChangeScene() => Leave();

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        Stage.Fit(UiRoot.Of(Transform)!.ManualHeight);
        PlaceBells();
        TutorialManager.UpdateTutorials();
    }

    void ResumeUpdateDialogCallBack(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (QorBattleManager.Instance is { battleMode: QorBattleManager.BattleMode.Preview } battle)
            battle.DestroyBattle(true);
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(false);
        QorKaiTokuDialogManager.Instance.Alive()?.RequestClose();
        Run.SlotData.ClearAllSlotCampaignFlag();
        Leave();
    }

    protected override IEnumerator Prepare()
    {
        var catalogue = Ask(QorNetWorkAPI.Instance.SlotView);
        yield return catalogue;
        if (!catalogue.IsGranted || Run.SlotData.SlotInfos is not { Length: > 0 } bells)
        {
            Leave();
            yield break;
        }
        if (bells.FirstOrDefault(IsPatient) is { } patient)
            yield return StartRoutine(SendSlotRedrawLineup(patient.slotId));
        if (Run.isSlotRedrawResume)
            yield return StartRoutine(SlotRun.SendSlotRedrawRedume());

        Stage.Hang(bells.Select(bell => bell.slotPictId));
        var boards = new QorSlotFrameManager[bells.Length];
        for (var i = 0; i < bells.Length; i++)
        {
            var board = Instantiate(mainFramePrefab, mainFrameGroup)!;
            board.Name += i;
            boards[i] = board.Get<QorSlotFrameManager>()!;
            boards[i].Init(this, bells[i]);
            // Icons of a whole catalogue would be felt in one frame.
            yield return null;
        }
        // Meanwhile the device may be turned, which places those that are there.
        mainFrameManagers = boards;
        TapManager.Show(bells.Length, FirstBell(bells));
        ActiveMainFrame();
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
    }

    protected override void TakePlace()
    {
        base.TakePlace();
        // The loft has its own camera, behind those of the screens.
        QorSceneManager.Instance.ShowMap(false);
    }

    protected override void Begin()
    {
        ChangeSlotMode(SlotMode.SlotMenu);
        TutorialManager.CheckTutorials();
        if (!Run.isSlotRedrawResume)
            return;
        ChangeSlotMode(SlotMode.SlotRunning);
        StartRoutine(SlotRun.RedumeSlotRedraw(Array.Exists(Run.SlotData.SlotInfos!, IsUndecided)));
    }

    protected override void CleanUp()
    {
        Run.oldSlotMainFrameIndex = TapManager.NowIndex;
        Run.SlotType = SLOT_TYPE.NORMAL;
        QorSceneManager.Instance.ShowMap(true);
    }

    /// <summary>The first bell to show: one with an open choice, the one that the caller asked for, or the last one shown.</summary>
    static int FirstBell(QorSlotInfo[] bells)
    {
        var wanted = Run.EventSlotMainFrameIndex;
        Run.EventSlotMainFrameIndex = -1;
        if (Run.isSlotRedrawResume && Array.FindIndex(bells, IsUndecided) is >= 0 and var undecided)
            return undecided;
        return IsForFun ? 0 : wanted == -1 ? Run.oldSlotMainFrameIndex : Math.Max(Array.FindIndex(bells, bell => bell.slotId == wanted), 0);
    }

    static bool IsPatient(QorSlotInfo bell) => bell.slotType == (int)QorSlotTypes.RedrawSlotPlus;

    static bool IsUndecided(QorSlotInfo bell) => IsPatient(bell) && bell.slotId == Run.SlotData.SlotRedrawID;
}
