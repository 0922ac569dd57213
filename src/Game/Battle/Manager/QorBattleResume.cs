namespace Vantoria.Game.Battle.Manager;

/// <summary>Keeps a battle that was interrupted, for each save slot.</summary>
public partial class QorBattleResume : Component
{
    const string dataName = "MapSelectData";

    /// <summary>A battle of another version cannot be taken up again, and is not found.</summary>
    const int VersionName = 800000100;

    static QorBattleResume? instance;

    /// <summary>Every snapshot is written when it is taken, not only when the program is paused.</summary>
    public bool savingForSnapshot = true;

    public static QorBattleResume Instance => Objects.Only(ref instance);

    static QorCryptPlayerPrefs Store => QorCryptPlayerPrefs.Instance;

    string GetVersionName() => QorDataTableManager.Instance.GetText(VersionName);

    /// <summary>An empty snapshot, to be filled. The next one has as many values as the last.</summary>
    public void Init()
    {
        resumeHt.Clear();
        resumeState = ResumeState.Init;
    }

    /// <summary>Marks the snapshot as complete, so that it can be written once.</summary>
    public void SettingFinish() => resumeState = ResumeState.Set;

    public void Save(int slot)
    {
        var isComplete = resumeState == ResumeState.Set;
        resumeState = ResumeState.SaveError;
        if (!isComplete || ToText() is not { } text)
            return;
        Store.SetStringCrypt(KeyOf(slot), text);
        Store.Flash();
        resumeState = ResumeState.SaveOk;
    }

    /// <summary>The snapshot as it is stored; null without one.</summary>
    internal string? ToText() => resumeHt.Count > 0 ? QorJsonDecoder.jsonEncode(resumeHt) : null;

    public void Load(int slot)
    {
        (resumeHt, resumeState) = ([], ResumeState.LoadError);
        if (QorJsonDecoder.JsonDecode(Store.GetStringCrypt(KeyOf(slot), "")) is JsonTable stored)
            (resumeHt, resumeState) = (stored, ResumeState.LoadOk);
    }

    /// <summary>Compares the snapshot with the slot, which another player may have taken over since.</summary>
    public void CheckConsistency(int slot, string loginID) =>
        resumeState = GetString("login_id") == loginID ? ResumeState.ConsistencyOk : ResumeState.ConsistencyError;

    public bool LoadAndConsistency(int slot, string loginID)
    {
        Load(slot);
        if (resumeState != ResumeState.LoadOk)
            return false;
        CheckConsistency(slot, loginID);
        return resumeState == ResumeState.ConsistencyOk;
    }

    public bool CheckData(int slot) => Store.HasKeyCrypt(KeyOf(slot));

    /// <summary>Deletes the stored snapshot; the data in memory stays.</summary>
    public void Delete(int slot)
    {
        Store.DeleteKeyCrypt(KeyOf(slot));
        Store.Flash();
    }

    string KeyOf(int slot) => dataName + GetVersionName() + slot;
}
