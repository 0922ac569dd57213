namespace Vantoria.Game.Data.Player.Updates;

/// <summary>
/// Changes the player's state, and stores the values that must survive a restart: <c>User</c> in every file. Naming: save… replaces a value, set…
/// adds to a count and replaces other values, get… reads.
/// </summary>
public partial class QorUserDataUpdate : QorUserData
{
    // Stored values are named after their fields (nameof): renaming a field loses the players' values. Values of a save slot have its number at the
    // end. Store… writes without saving the file, Save… also saves it, and Load… returns a new list, so that screens of another slot don't share it.

    string SlotKey(string name) => name + SelectSlot;

    private protected static QorCryptPlayerPrefs Crypt => QorCryptPlayerPrefs.Instance;

    int LoadFromSlot(string name, int missing = 0) => Preferences.GetInt(SlotKey(name), missing);

    /// <summary>Reads a list of the slot with at least as many values as <paramref name="size"/> says: earlier versions stored fewer.</summary>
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

    /// <summary>Adds a missing id to the list and saves it.</summary>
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
