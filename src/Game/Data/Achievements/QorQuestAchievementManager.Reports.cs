namespace Vantoria.Game.Data.Achievements;

// Achievements cleared on this device are stored until the server has accepted them.
public partial class QorQuestAchievementManager
{
    /// <summary>Stored for an empty list.</summary>
    const int Nothing = -1;

    /// <summary>Achievements sent in the last report, without any cleared since then.</summary>
    List<int>? reported;

    static string PendingKey => NewQuestIDList + User.SelectSlot;

    /// <summary>Cleared, and not yet known to the server.</summary>
    public List<int> LoadNewQuestIDList() => Preferences.GetInts(PendingKey) is [not Nothing, ..] pending ? [.. pending] : [];

    void SaveNewQuestMessageIDList(List<int> pNewClearedQuestIDTable)
    {
        List<int> pending = [.. LoadNewQuestIDList().Union(pNewClearedQuestIDTable.Where(id => id > 0))];
        foreach (var id in pending)
            CheckAchievementList.Remove(id);
        Store(pending);
    }

    /// <summary>Notes them, and lets the next screen tell the player.</summary>
    void SetClearAchievementToSaveData(List<int> newClearedQuestTable)
    {
        if (newClearedQuestTable.Count == 0)
            return;
        SaveNewQuestMessageIDList(newClearedQuestTable);
        User.AddClearAchievementList(newClearedQuestTable);
        foreach (var id in newClearedQuestTable)
            Run.Untold.AddFeat(id);
        Run.Untold.Feats.Sort(new QorAcievementSalariesSortAscendingOrderClass());
    }

    /// <summary>
    /// Reports cleared achievements to the server. On success the caller clears the list; without a callback this happens automatically.
    /// </summary>
    public void RequestUpdateQuestListData(NetWorkCallBack? cb)
    {
        reported = LoadNewQuestIDList();
        if (reported.Count == 0)
        {
            cb?.Invoke(ErrorCode.s_OK);
            return;
        }
        foreach (var id in reported)
            Run.Untold.RevealThingsOf(id);
        QorNetWorkAPI.Instance.AchievementClear(string.Join(',', reported), cb ?? OnResponseOK);
    }

    /// <summary>Called when the server has accepted the list. Achievements that were cleared meanwhile are kept for the next report.</summary>
    public void ClearNewQuestSaveDataAll()
    {
        if (!Preferences.Has(PendingKey))
            return;
        List<int> left = reported == null ? [] : [.. LoadNewQuestIDList().Except(reported)];
        if (left.Count > 0)
        {
            Store(left);
            return;
        }
        Preferences.Delete(PendingKey);
        Preferences.Save();
    }

    /// <summary>Older versions stored other ids.</summary>
    public void UpdateTo3030Quest()
    {
        const int firstId = 1000, moved = 10000;
        var done = UpdateTo3030QuestID + User.SelectSlot;
        if (Preferences.GetInt(done) != 0)
            return;
        if (LoadNewQuestIDList() is { Count: > 0 } pending)
            Store(pending.ConvertAll(id => id < firstId ? id + moved : id));
        Preferences.SetInt(done, 1);
        Preferences.Save();
    }

    void SetQorGooglePlayGameServiceUnlockAchievement(int id)
    {
        if (Table?.GetStringFromId(id, "mGpgsId") is not { } name || name is "" or "-" || !Table.ContainsKey("mDetailTxtID"))
            return;
        QorLogManager.Instance.Alive()?.Log($"Call GPGS UnlockAchievement:{name} {Tables.GetText(Table.GetIntFromId(id, "mDetailTxtID"))}");
        QorGooglePlayGameServiceManager.Instance.Alive()?.UnlockAchievement(name);
    }

    void OnResponseOK(ErrorCode eCode)
    {
        if (eCode == ErrorCode.s_OK)
            ClearNewQuestSaveDataAll();
    }

    static void Store(List<int> pending)
    {
        Preferences.SetInts(PendingKey, pending.Count > 0 ? pending : [Nothing]);
        Preferences.Save();
    }
}
