namespace Vantoria.Game.Data;

// Who the player is for the server: install id, login ids, slot names; and the device's switches.
public partial class QorUserDataUpdate
{
    public void setUIID(string uiid) => throw new NotImplementedException();

    public string? getUIID() => UIID;

    public void setLoginID(string loginid, int index) => throw new NotImplementedException();

    public string getLoginID(int index) => throw new NotImplementedException();

    public string getLoginID() => getLoginID(SelectSlot);

    /// <summary>Makes the chosen slot a new account for the server.</summary>
    public void DeleteLoginID() => throw new NotImplementedException();

    public void setUserName(string name, int index)
    {
        if (IsSlot(index))
            UserName[index] = name;
    }

    public void setUserName(string name) => setUserName(name, SelectSlot);

    public string getUserName(int index) => IsSlot(index) ? UserName[index] ?? "" : "";

    public string getUserName() => getUserName(SelectSlot);

    public void SetFriendCode(int code) => throw new NotImplementedException();

    /// <summary>Read from the device when first asked for.</summary>
    public int GetFriendCode() => throw new NotImplementedException();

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

    public void setBGM(bool bgm)
    {
        BGM = bgm ? 1 : 0;
        Preferences.SetInt("BGMState", BGM);
    }

    public bool getBGM() => BGM == 1;

    public void setSE(bool se)
    {
        SE = se ? 1 : 0;
        Preferences.SetInt("SEState", SE);
    }

    public bool getSE() => SE == 1;

    public LanguageType getLaungage() => throw new NotImplementedException();

    static bool IsSlot(int index) => index is >= 0 and < SLOTS;
}
