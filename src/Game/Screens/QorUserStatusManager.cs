namespace Vantoria.Game.Screens;

/// <summary>The player's state: one for the whole run.</summary>
public partial class QorUserStatusManager : QorUserDataUpdate
{
    static QorUserStatusManager? instance;

    public static QorUserStatusManager Instance => Objects.Only(ref instance);

    protected override void CreationStep() => instance = this;

    /// <summary>Reads what the save slots share; once, when the game starts.</summary>
    public void Init() => throw new NotImplementedException();

    /// <summary>Reads the chosen save slot after its login.</summary>
    public void LoadUserData() => throw new NotImplementedException();

    public void CreateStageClearData() => throw new NotImplementedException();

    public void CreateDeckInfo() => throw new NotImplementedException();

    public void CreateNPCWeaponInfo() => throw new NotImplementedException();

    public int GetIconID(int itemID) => throw new NotImplementedException();

    /// <summary>Whether a player lives in the slot.</summary>
    public bool IsAnableUserData(int slot) => throw new NotImplementedException();
}
