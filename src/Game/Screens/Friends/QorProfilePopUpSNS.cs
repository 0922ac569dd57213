/*
 * Asks whether to link the network held by Profile, and sends the request only after a second
 * dialog. UpdateSNSPopUp has to run for each showing, because it sets the texts for that network
 * and turns on the buttons that Leave and a successful Answer turn off. Control goes from
 * TapOkButton through the dialog to Send and then Answer, which either returns to the player's
 * status or closes the panel after a last dialog.
 */
namespace Vantoria.Game.Screens.Friends;

/// <summary>Offers to link the player's account in another network, so that the game finds his friends there.</summary>
public class QorProfilePopUpSNS : Component
{
    const int SendText = 20000061;

    public Label TitleLabel, TextLabel;
    public BoxCollider OKButton, ChancelButton;
    public ProfileLinks Profile;

    /// <summary>The server is being told.</summary>
    internal bool IsSendNetwork;

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    public void UpdateSNSPopUp()
    {
        TitleLabel.Text = Tables.GetText(Profile.Network.NameText);
        TextLabel.Text = Tables.GetText(Profile.Network.QuestionText);
        IsSendNetwork = false;
        EnableButtons(true);
    }

    public void TapOkButton()
    {
        if (IsBusy())
            return;
        PopUps.CreateDialog(DialogType.OK, _ => Send(), SendText, null);
    }

    public void TapCancelButton()
    {
        if (IsBusy())
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        Leave();
    }

    void Send()
    {
        PopUps.RemoveDialog();
        IsSendNetwork = true;
        Profile.Network.Link(Answer);
    }

    void Answer(ErrorCode answer)
    {
        if (this == null)
            return;
        IsSendNetwork = false;
        if (answer != ErrorCode.s_OK)
        {
            Leave();
            return;
        }
        // IsSendNetwork is already false here, so the buttons go off before the closing dialog
        // appears.
        EnableButtons(false);
        Profile.TellChange();
        PopUps.CreateDialog(DialogType.C_OK, _ =>
        {
            PopUps.RemoveDialog();
            Profile.CloseSNSCheckPopUp();
        }, Profile.Network.LinkedText, null);
    }

    void Leave()
    {
        EnableButtons(false);
        Profile.TapPopUpButton(ProfileLinks.POPUPTYPE.MY_STATUS);
    }

    /// <summary>
    /// A tap counts only with no request running, no dialog showing and this panel still the
    /// profile's current one.
    /// </summary>
    bool IsBusy() => IsSendNetwork || PopUps.CheckDrawPopUp() || Profile.oldType != ProfileLinks.POPUPTYPE.SNS_CONNECT;

    void EnableButtons(bool flag) => OKButton.Enabled = ChancelButton.Enabled = flag;
}
