/*
 * Checks the entered fields, asks for confirmation, sends the request and, when it succeeds,
 * restarts the game at the title. OpenDialogFlag is set while the question is open, and
 * NetworkFlag from the sending until a failure or the restart. While either is set, the back
 * button and another takeover tap are ignored.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Brings a player from another device into the record that is being played.</summary>
public class QorOtherTakeoverScene : QorOtherBase
{
    const int ConfirmText = 20000018;

    /// <summary>Seconds until the screen is black.</summary>
    const float LeavingTime = 1.1f;

    public TakeoverFields fields = new();

    bool OpenDialogFlag, NetworkFlag;

    public bool CheckRun() => fields.CheckRun();

    public void TapTakeover()
    {
        if (OpenDialogFlag || NetworkFlag || IsWaiting || !CheckRun() || fields.RefuseOwn(User.SelectSlot))
            return;
        OpenDialogFlag = true;
        PopUps.CreateDialog(DialogType.YES_NO, DataTakeoverCallBack, ConfirmText, null);
    }

    public void DataTakeoverCallBack(CallBackType Type)
    {
        // The dialog and its flag go whatever the answer is, so a refusal leaves the page usable
        // as before.
        PopUps.RemoveDialog();
        OpenDialogFlag = false;
        if (Type != CallBackType.YES)
            return;
        NetworkFlag = true;
        Lock(true);
        fields.Send(NetworkTakeoverRun);
    }

    public void NetworkTakeoverRun(ErrorCode eCode)
    {
        // A failure unlocks the page for another attempt. Success leaves it locked, so nothing can
        // be tapped between here and the restart.
        if (eCode != ErrorCode.s_OK)
        {
            Lock(false);
            NetworkFlag = false;
            return;
        }
        DeleteCharacterDataOfTakeOver();
        QorFadeSingleton.Instance.BlackOut(Run.FadeTime);
        CallLater(nameof(TitleBack), LeavingTime);
    }

    public void TitleBack()
    {
        NetworkFlag = false;
        QorSceneManager.Instance.GameRestart(true, QorSceneManager.RestartType.Title);
    }

    public override void TapBackButton()
    {
        if (!OpenDialogFlag && !NetworkFlag)
            base.TapBackButton();
    }

    protected override void StartStep() => fields.ShowRun(false);

    protected override void FrameStep()
    {
        // The fields are left alone while a request is under way.
        if (!NetworkFlag)
            fields.Check();
    }

    void Lock(bool on)
    {
        EnableBoxColider(!on);
        EnableBackButtonCollider(!on);
    }
}
