/*
 * Brings a player from another device into the slot picked here. A tap checks the fields and asks
 * for confirmation, a yes sends the codes, and the reply either unlocks the screen for another try
 * or deletes the old character data, fades to black and restarts at the title. The login scene's
 * StopAllTap is held from the question on, so a no and an error both have to release it.
 */
namespace Vantoria.Game.Screens.Title;

/// <summary>The codes that bring a player from another device into a record of this one.</summary>
public class QorTakeoverLogin : Component
{
    const int ConfirmText = 20000018;

    /// <summary>Seconds until the screen is black.</summary>
    const float LeavingTime = 1.1f;

    public TakeoverFields fields = new();
    public QorLoginScene mLoginScene;

    /// <summary>The record that gets the player.</summary>
    internal int mSelectSlotIndex;

    public bool OpenDialogFlag { get; private set; }

    public bool NetworkFlag { get; private set; }

    /// <summary>The panel is open.</summary>
    bool mUpdate { get; set; }

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    public void SetUpdate(bool update) => mUpdate = update;

    public bool CheckRun() => fields.CheckRun();

    /// <summary>
    /// The back button is refused while a pop-up, the question or the request is up, since leaving
    /// then would strand the callback that clears the flags.
    /// </summary>
    public bool CanTapBackButton() => !PopUps.CheckDrawPopUp() && !OpenDialogFlag && !NetworkFlag;

    public void TapTakeover2()
    {
        if (mLoginScene.StopAllTap || !CheckRun() || fields.RefuseOwn(mSelectSlotIndex))
            return;
        mLoginScene.StopAllTap = OpenDialogFlag = true;
        PopUps.CreateDialog(DialogType.YES_NO, DataTakeoverCallBack, ConfirmText, null);
    }

    public void DataTakeoverCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        OpenDialogFlag = false;
        if (Type != CallBackType.YES)
        {
            mLoginScene.StopAllTap = false;
            return;
        }
        NetworkFlag = true;
        mLoginScene.SetLoginAllColliderEnabled(false);
        if (!User.IsAnableUserData(mSelectSlotIndex))
            QorOptionSettings.Instance.SpeakAsNow(mSelectSlotIndex);
        User.SelectSlot = mSelectSlotIndex;
        QorOptionSettings.Instance.SetLastSlot(mSelectSlotIndex);
        fields.Send(NetworkTakeoverRun);
    }

    public void NetworkTakeoverRun(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            // Taps and colliders come back so that the codes can be corrected; the slot chosen
            // before sending stays selected.
            NetworkFlag = mLoginScene.StopAllTap = false;
            mLoginScene.SetLoginAllColliderEnabled(true);
            return;
        }
        User.DeleteCharacterDataOfTakeOver();
        QorFadeSingleton.Instance.BlackOut(Run.FadeTime);
        // NetworkFlag stays true through the fade, so the back button does nothing until TitleBack
        // runs.
        CallLater(nameof(TitleBack), LeavingTime);
    }

    public void TitleBack()
    {
        NetworkFlag = false;
        QorSceneManager.Instance.GameRestart(true, QorSceneManager.RestartType.Title);
    }

    protected override void CreationStep() => fields.ShowRun(false);

    protected override void FrameStep()
    {
        if (mUpdate)
            fields.Check();
    }
}
