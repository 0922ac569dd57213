namespace Vantoria.Game.Battle.Manager;

/// <summary>Keeps a battle that was interrupted, for each save slot.</summary>
public partial class QorBattleResume : Component
{
    const string dataName = "MapSelectData";

    /// <summary>A battle of another version cannot be taken up again, and is not found.</summary>
    const int VersionName = 800000100;

    static QorBattleResume? instance;

    public static QorBattleResume Instance => Objects.Only(ref instance);

    /// <summary>On the device; what is in memory stays.</summary>
    public void Delete(int slot)
    {
        var store = QorCryptPlayerPrefs.Instance;
        store.DeleteKeyCrypt(dataName + QorDataTableManager.Instance.GetText(VersionName) + slot);
        store.Flash();
    }
}
