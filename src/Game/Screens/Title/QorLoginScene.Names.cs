namespace Vantoria.Game.Screens.Title;

// The choice of a new player's name: typed, or one of the suggestions.
public partial class QorLoginScene
{
    public Label NameChangeLabel;

    /// <summary>Text field for the name.</summary>
    public TextInput? NameInput;

    public SceneObject NameInputTop;
    public Tweener NameTween, BackNameTween;

    /// <summary>The first of the proposed names.</summary>
    public int StartName = 2000, NameIndexMax = 10;

    internal bool isNameInput;

    /// <summary>Many click twice on the empty record, and "Begin" may lie there.</summary>
    float answersFrom;

    int NameIndex;
    string NewName = "";

    public void NameRandom()
    {
        if (Time.SteadyNow < answersFrom)
            return;
        if (++NameIndex >= NameIndexMax)
            NameIndex = 0;
        ProposeName();
        NameInput.Alive()?.ReadyToType();
    }

    public void NameChangeOK()
    {
        if (StopAllTap || Time.SteadyNow < answersFrom)
            return;
        NameInput.Alive()?.Selected = false;
        NewName = PlainText.Of(NameInput == null ? NameChangeLabel.Text : NameInput.Text);
        if (PlayerNames.Refusal(NewName) is { } reason)
            PopUps.CreateDialog(DialogType.OK, NameErrorCallBack, reason, null);
        else if (DeleateLogin[SlotIndex])
        {
            StopAllTap = true;
            Server.Login(ChangeUserNameLoginCallBack, SlotIndex);
        }
        else
        {
            ForgetFormerPlayer();
            StartRegist();
        }
    }

    public void CloseNameInput()
    {
        if (StopAllTap || BackNameTween.Enabled)
            return;
        StartStopAllTap();
        SetColliderEnabled(true);
        isNameInput = SceneMove = false;
        NameInput.Alive()?.Selected = false;
        BackNameTween.Play(forward: false);
        NameTween.Play(forward: false);
        UpdateMask(false);
        CallLater(nameof(HideNameInput), SlideTime);
    }

    void HideNameInput()
    {
        if (!isNameInput)
            NameInputTop.SetActive(false);
    }

    /// <summary>Opens the window for the name of a new player.</summary>
    void StartRegist(int index)
    {
        Options.SpeakAsNow(index);
        SlotIndex = User.SelectSlot = index;
        Options.SetTargetItemAndMixedRecipeId(0, 0, index);
        OpenNameInput();
    }

    void StartRegist()
    {
        StopAllTap = true;
        if (Options.GetOptionLaungage(SlotIndex) == LanguageType.NONE)
            Options.SetOptionLaungage(Device.Kind == DeviceKind.Android ? (LanguageType)AndroidDeviceInfo.GetPreferredLanguageID() : LanguageType.JPN,
                SlotIndex);
        Server.Regist(RegistCallBack, SlotIndex, NewName);
    }

    void RegistCallBack(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            UnlockNameInput();
            return;
        }
        User.setUserName(NewName, SlotIndex);
        StartLogin(SlotIndex, false);
    }

    void ChangeUserNameLoginCallBack(ErrorCode eCode)
    {
        if (eCode == ErrorCode.s_OK)
            Server.ChangeUserName(NewName, NetworkNameChange);
        else
            UnlockNameInput();
    }

    void NetworkNameChange(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            UnlockNameInput();
            return;
        }
        User.setUserName(NewName);
        StartLogin(SlotIndex, true);
    }

    void NameErrorCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        // The next key mends the name; without a field it would lead back.
        NameInput.Alive()?.Selected = Device.Kind == DeviceKind.Desktop;
    }

    void OpenNameInput()
    {
        StartStopAllTap();
        isNameInput = true;
        answersFrom = Time.SteadyNow + SecondClick.Seconds;
        // Two records of one name could not be told apart.
        while (NameIndex < NameIndexMax - 1 && Array.Exists(SLotName, name => name.Text == Tables.GetText(StartName + NameIndex)))
            NameIndex++;
        ProposeName();
        NameInputTop.SetActive(true);
        BackNameTween.Play();
        NameTween.Play();
        UpdateMask(true);
        NameInput.Alive()?.ReadyToType();
    }

    void ProposeName()
    {
        var name = Tables.GetText(StartName + NameIndex);
        NameChangeLabel.Text = name;
        NameInput.Alive()?.Text = name;
    }

    /// <summary>The window is still open: the player can try again or go back.</summary>
    void UnlockNameInput()
    {
        StopAllTap = false;
        SetColliderEnabled(true);
    }

    /// <summary>He was deleted, or is in another slot now.</summary>
    void ForgetFormerPlayer()
    {
        if (DataResetFlg[SlotIndex])
            User.DeleteCharacterData();
        else
            User.DeleteCharacterDataForLogin();
        DataResetFlg[SlotIndex] = false;
    }
}
