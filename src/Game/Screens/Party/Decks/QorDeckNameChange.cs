namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>The player gives a party another name. It stays on this device.</summary>
public class QorDeckNameChange : SlidingDialog
{
    const int RefusedWordText = 20000056;

    public QorPartyScene PartyScene;
    public TextInput InputName;

    internal string ChangeName { get; private set; } = "";

    public void TapNameChangeOK()
    {
        if (!CanTap)
            return;
        InputName.Selected = false;
        var name = PlainText.Of(InputName.Text);
        if (Rules.NGWordCheck(name))
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, TryAgain, RefusedWordText, null);
            return;
        }
        ChangeName = name;
        PartyScene.SetDeckName(name);
        EndProcess();
    }

    /// <summary>Also called by the back key, and by a tap beside the window.</summary>
    public void TapBackButton()
    {
        if (CanTap)
            EndProcess();
    }

    public void EndProcess()
    {
        RestButtons();
        InputName.Selected = false;
        Close();
    }

    internal void Ask(int party)
    {
        if (!Open())
            return;
        InputName.Text = User.LoadDeckNamePlayerPrefs(party);
        InputName.ReadyToType();
    }

    void TryAgain(CallBackType answer)
    {
        QorPopUpManager.Instance.RemoveDialog();
        // The next key mends the name.
        InputName.Alive()?.Selected = Device.Kind == DeviceKind.Desktop;
    }
}
