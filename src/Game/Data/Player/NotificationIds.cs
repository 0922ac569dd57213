namespace Vantoria.Game.Data.Player;

/// <summary>
/// The ids of scheduled notifications of one family, a list for each kind. All save slots share them: they belong to the device.
/// </summary>
/// <param name="keys">By kind the name under which its list is stored, null for a number without a list.</param>
internal sealed class NotificationIds(params string?[] keys)
{
    readonly List<string>?[] lists = [.. keys.Select(key => key == null ? null : new List<string>())];

    /// <summary>Null for a number without a list.</summary>
    public List<string>? this[int kind] => kind >= 0 && kind < lists.Length ? lists[kind] : null;

    public bool Has(int kind, string id) => this[kind]?.Contains(id) == true;

    public void Add(int kind, string id)
    {
        if (this[kind] is not { } ids || ids.Contains(id))
            return;
        ids.Add(id);
        Preferences.SetStrings(keys[kind]!, ids);
        Preferences.Save();
    }

    /// <summary>Takes them from the device and forgets them.</summary>
    public void Cancel(int kind)
    {
        foreach (var id in this[kind] ?? [])
            QorNotificationManager.CancelLocalNotification(id);
        Clear(kind);
    }

    public void Clear(int kind)
    {
        if (this[kind] is { } ids)
        {
            ids.Clear();
            Preferences.SetString(keys[kind]!, "");
        }
        Preferences.Save();
    }

    public void Load()
    {
        for (var kind = 0; kind < lists.Length; kind++)
            if (lists[kind] is { } ids)
            {
                ids.Clear();
                ids.AddRange(Preferences.GetStrings(keys[kind]!));
            }
    }
}
