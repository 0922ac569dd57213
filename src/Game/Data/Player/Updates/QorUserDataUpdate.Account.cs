namespace Vantoria.Game.Data.Player.Updates;

// The player's identity for the server: install id, login ids, slot names; and switches of the device.
public partial class QorUserDataUpdate
{
    const string MusicKey = "BGMState";
    const string SoundsKey = "SEState";

    public void setUIID(string uiid) => Crypt.SetStringFixedCrypt(nameof(UIID), UIID = uiid);

    /// <summary>Reads the install id from the device, as another copy of the game may have changed it.</summary>
    public string? getUIID()
    {
        Preferences.Refresh();
        LoadAccounts();
        return UIID;
    }

    /// <summary>Each slot needs its login id: the server refuses one without it for good.</summary>
    public bool HasLoginIDs() => !string.IsNullOrEmpty(getUIID()) && !LoginID.Contains("");

    /// <summary>Names the installation and its slots, except what has a name already: the records hang on it.</summary>
    public void CreateLoginIDs(string uiid)
    {
        if (string.IsNullOrEmpty(UIID))
            setUIID(uiid);
        for (var slot = 0; slot < SLOTS; slot++)
            if (LoginID[slot] == "")
                setLoginID($"{uiid}-{slot + 1}", slot);
        Crypt.Flash();
    }

    public void setLoginID(string loginid, int index)
    {
        if (!IsSlot(index))
            return;
        LoginID[index] = loginid;
        Crypt.SetStringFixedCrypt(LoginIDKey(index), loginid);
        Crypt.Flash();
    }

    public string getLoginID(int index) =>
        !IsSlot(index) ? "" : IsDebugLogin ? $"{DebugLoginID}-{index + 1}" : LoginID[index];

    public string getLoginID() => getLoginID(SelectSlot);

    /// <summary>Makes the chosen slot a new account for the server.</summary>
    public void DeleteLoginID() => setLoginID($"{Rules.CreateUIID()}-{SelectSlot + 1}", SelectSlot);

    public void setUserName(string name, int index)
    {
        if (IsSlot(index))
            UserName[index] = name;
    }

    /// <summary>Also for the figure that bears it.</summary>
    public void setUserName(string name)
    {
        setUserName(name, SelectSlot);
        CharaInfo?.charaName = name;
    }

    public string getUserName(int index) => IsSlot(index) ? UserName[index] ?? "" : "";

    public string getUserName() => getUserName(SelectSlot);

    public void SetFriendCode(int code)
    {
        if (code == FriendCode)
            return;
        FriendCode = code;
        if (!IsDebugLogin)
            StoreInSlot(nameof(FriendCode), code);
    }

    /// <summary>Read from the device when first asked for.</summary>
    public int GetFriendCode()
    {
        if (FriendCode == 0 && !IsDebugLogin)
            FriendCode = GetFriendCode(SelectSlot);
        return FriendCode;
    }

    public int GetFriendCode(int index) => index < 0 ? 0 : Preferences.GetInt(nameof(FriendCode) + index);

    /// <summary>Leaves the stored code, which is read again when asked for.</summary>
    public void ClearFriendCode() => FriendCode = 0;

    public void DeleteFriendCode()
    {
        FriendCode = 0;
        StoreInSlot(nameof(FriendCode), 0);
    }

    public void setTerminalType(TerminalType type)
    {
        TerminalType = type;
        Preferences.SetString(nameof(TerminalType), type.ToString());
    }

    public TerminalType getTerminalType() => TerminalType;

    public LanguageType getLaungage() => QorOptionSettings.Instance?.GetOptionLaungage() ?? LanguageType.JPN;

    static string LoginIDKey(int index) => "LoginID-" + index;

    /// <summary>The stored codes belong to the real accounts, so a debug login leaves them alone.</summary>
    internal bool IsDebugLogin => App.IsDebugBuild && DebugLoginID != "";

    static bool IsSlot(int index) => index is >= 0 and < SLOTS;

    private protected void LoadAccounts()
    {
        for (var slot = 0; slot < SLOTS; slot++)
            LoginID[slot] = Crypt.GetStringFixedCrypt(LoginIDKey(slot));
        UIID = Crypt.GetStringFixedCrypt(nameof(UIID));
    }

    private protected void LoadSwitches()
    {
        BGM = Preferences.GetInt(MusicKey, 1);
        SE = Preferences.GetInt(SoundsKey, 1);
    }
}
