/*
 * Handles the back key, the back button and touch releases in the draw room. A key press is first
 * offered to CloseWindow; if no window takes it, a running draw is hurried on, and only an
 * unlocked menu is left through GoBack. HasWindow feeds IsIdle, and through it CanTap, so an open
 * window also blocks new draws and leafing.
 */
namespace Vantoria.Game.Screens.Draws.Scene;

// The back key and button: closes the innermost open part first, then leaves the room.
public partial class QorSlotScene2
{
    /// <summary>Something lies over the bells.</summary>
    bool HasWindow => ItemPreViewScr != null || SlotLineupInfo.IsOpen || SlotRedrawLineupInfoList.IsOpen
        || finalMessagePopUp.isShowMove || TicketInfo.isShowMove
        || redrawMessagePopUp.isShowMove || enjoySlotResultDialog.isShowMove || slotResultDialog.showDlg || slotRedrawResultDialog.isShowMove
        || slotRedrawResultSelectDialog.isShowMove;

    protected override void EnableStep()
    {
        base.EnableStep();
        // The event is static and would go on calling a disabled screen, so DisableStep has to
        // remove this same handler.
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
    }

    /// <summary>The device's back key.</summary>
    public override void inputBackButtonEvent()
    {
        // The mode stays Init until Begin, while Prepare may still be hanging up the boards.
        if (IsBusy || slotMode == SlotMode.Init)
            return;
        Rest();
        if (CloseWindow())
            return;
        if (slotMode == SlotMode.SlotRunning)
            SlotRun.HurryOn();
        // A draw still running stops here too, as does a menu locked by ChangeCollider(false).
        if (slotMode != SlotMode.SlotMenu || isLocked)
            return;
        PlayBackSound();
        GoBack();
    }

    /// <summary>Leaves, if nothing is being rung.</summary>
    public void TapBackButton()
    {
        // Stricter than the key: CanTap also refuses while bells pass.
        if (CanTap)
            GoBack();
    }

    /// <summary>
    /// Checks nothing itself; the key and the button test the state before calling.
    /// </summary>
    protected override void GoBack()
    {
        Run.SlotData.ClearAllSlotCampaignFlag();
        TutorialManager.End();
        Leave();
    }

    /// <summary>A tap anywhere opens all parcels at once.</summary>
    void inputTouchUpEvent(Vector2 pos) => SlotRun.StopRotationEffect();

    /// <summary>Closes the front window; false when there is none.</summary>
    bool CloseWindow()
    {
        // One press reaches one window: with a preview and a line-up open, the line-up waits for
        // the next press.
        if (ItemPreViewScr != null)
            ItemPreViewScr.TapBackButton();
        else if (SlotLineupInfo.IsOpen)
            SlotLineupInfo.GoBack();
        else if (SlotRedrawLineupInfoList.IsOpen)
            SlotRedrawLineupInfoList.GoBack();
        else if (slotResultDialog.showDlg)
            slotResultDialog.CloseDialog();
        else if (slotRedrawResultDialog.isShowMove)
            slotRedrawResultDialog.CloseDialog();
        else if (enjoySlotResultDialog.isShowMove)
            enjoySlotResultDialog.CloseDialog();
        else if (redrawMessagePopUp.isShowMove)
            redrawMessagePopUp.TapSlotRedrawNO();
        else if (slotRedrawDecideConfirmPopup.isShowMove)
            slotRedrawDecideConfirmPopup.TapCloseButton();
        else if (finalMessagePopUp.isShowMove)
            finalMessagePopUp.TapSlotNO();
        else if (TicketInfo.isShowMove)
            TicketInfo.CloseDialog();
        else if (slotRedrawResultSelectDialog.isShowMove)
            slotRedrawResultSelectDialog.GoBack();
        else
            return false;
        return true;
    }
}
