/*
 * Takes a new name from the player, checks it here first and sends it only if it differs from the
 * current one. The cleaned name waits in ChangeName during the request, and Answer writes that
 * same value to User once the server accepts. After a refusal by the server the window stays open
 * for another try.
 */
namespace Vantoria.Game.Screens.Friends;

/// <summary>The player gives himself another name.</summary>
public class QorProfileNameChange : ProfileWindow
{
    public TextInput NameInput;

    /// <summary>The name in the request.</summary>
    string ChangeName = "";

    public void TapNameChangeOK()
    {
        if (IsBusy)
            return;
        NameInput.Selected = false;
        ChangeName = PlainText.Of(NameInput.Text);
        if (PlayerNames.Refusal(ChangeName) is { } reason)
        {
            PopUps.CreateDialog(DialogType.OK, MendName, reason, null);
            return;
        }
        // An unchanged name costs no request; the window closes without TellChange.
        if (ChangeName == User.getUserName())
        {
            EndProcess();
            return;
        }
        NetworkFlag = true;
        QorNetWorkVariable.ForRoom(() => QorNetWorkVariable.Instance.ChangeUserName(ChangeName, Answer));
    }

    public override void TapBackButton()
    {
        if (IsBusy)
            return;
        PlayBackSound();
        EndProcess();
    }

    protected override void StartStep()
    {
        base.StartStep();
        NameInput.Text = User.getUserName();
        NameInput.ReadyToType();
    }

    void MendName(CallBackType answer)
    {
        PopUps.RemoveDialog();
        NameInput.Alive()?.Selected = Device.Kind == DeviceKind.Desktop;
    }

    void Answer(ErrorCode answer)
    {
        // The window can be gone when the answer comes, and its members must not be used then.
        if (this == null)
            return;
        NetworkFlag = false;
        if (answer != ErrorCode.s_OK)
            return;
        User.setUserName(ChangeName);
        QorBattleManager.Instance.Alive()?.UpdatePlayerAvatar();
        TellChange();
        EndProcess();
    }
}
