namespace Vantoria.Game.Screens.Draws.Scene;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSlotScene2
{
    /// <summary>The player was away, and the bells may be others meanwhile.</summary>
    public void NotifyFinishResumeUpdate()
    {
        if (IsForFun || SceneMove || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        redrawMessagePopUp.DisableBtn();
        slotRedrawResultSelectDialog.DisableBtn();
        slotRedrawDecideConfirmPopup.DisableBtn();
        slotRedrawRedumeConfirmPopUp.DisableBtn();
        QorKaiTokuDialogManager.Instance.Alive()?.DisableBackBtn();
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, ResumeUpdateDialogCallBack, DataUpdated, null);
    }
}
