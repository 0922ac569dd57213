namespace Vantoria.Game.Data.Player.Updates;

/// <summary>
/// Reads and changes the player's state and stores what must survive a restart. By the names: save… replaces, set… adds to a count
/// and replaces anything else, get… reads.
/// </summary>
public partial class QorUserDataUpdate : QorUserData
{
    // Fields give their names to the stored values (nameof): renaming one loses what players have stored. Values of a save slot
    // carry its number at the end. Store… writes without saving the file, Save… saves it too, Load… gives a new list, which no
    // screen of another slot still holds.

    string SlotKey(string name) => name + SelectSlot;

    private protected static QorCryptPlayerPrefs Crypt => QorCryptPlayerPrefs.Instance;

    int LoadFromSlot(string name, int missing = 0) => Preferences.GetInt(SlotKey(name), missing);

    /// <summary>At least as many values as <paramref name="size"/> says: earlier versions stored fewer.</summary>
    List<int> LoadFromSlot(string name, int missing, int size)
    {
        List<int> values = [.. Preferences.GetInts(SlotKey(name))];
        while (values.Count < size)
            values.Add(missing);
        return values;
    }

    List<int> LoadListFromSlot(string name) => LoadFromSlot(name, 0, 0);

    void StoreInSlot(string name, int value) => Preferences.SetInt(SlotKey(name), value);

    void SaveInSlot(string name, int value)
    {
        StoreInSlot(name, value);
        Preferences.Save();
    }

    void SaveInSlot(string name, IReadOnlyList<int> values)
    {
        Preferences.SetInts(SlotKey(name), values);
        Preferences.Save();
    }

    static void SaveOnDevice(string name, int value)
    {
        Preferences.SetInt(name, value);
        Preferences.Save();
    }

    /// <summary>Adds what is not yet in the list and saves it then.</summary>
    void MarkInSlot(string name, List<int> marks, int id)
    {
        if (marks.Contains(id))
            return;
        marks.Add(id);
        SaveInSlot(name, marks);
    }

    void DeleteFromSlot(string name) => Preferences.Delete(SlotKey(name));

    void DeleteFromSlot(string name, List<int> values)
    {
        DeleteFromSlot(name);
        values.Clear();
    }

    public void PlayerPrefsSave() => Preferences.Save();
}
