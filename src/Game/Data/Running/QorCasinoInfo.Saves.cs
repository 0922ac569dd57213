namespace Vantoria.Game.Data.Running;

// An interrupted game, kept for each save slot.
public partial class QorCasinoInfo
{
    const string TagKey = "ss";

    /// <summary>What came of the last writing, reading or check of a game.</summary>
    public enum CASINO_RESUME_STATE
    {
        CRS_INIT = 0,
        CRS_SAVE_OK = 1,
        CRS_SAVE_ERROR = 2,
        CRS_LOAD_OK = 3,
        CRS_LOAD_ERROR = 4,
        CRS_CONSISTENCY_OK = 5,
        CRS_CONSISTENCY_ERROR = 6,
    }

    internal CASINO_RESUME_STATE resumeState;

    readonly JsonTable resumeHt = [];

    public void Init()
    {
        resumeState = CASINO_RESUME_STATE.CRS_INIT;
        resumeHt.Clear();
    }

    public string GetKeyName(int slotNo) => "gci100" + slotNo;

    public string GetKeyNameMini(int slotNo) => "gci_mini100" + slotNo;

    /// <summary>A game is there only with the tag that guards it.</summary>
    public bool CheckData(int slotNo) => Store.HasKeyCrypt(GetKeyName(slotNo)) && Store.HasKeyCrypt(GetKeyName(slotNo) + TagKey);

    public bool CheckDataMini(int slotNo) => Store.HasKeyCrypt(GetKeyNameMini(slotNo));

    public void Delete(int slotNo)
    {
        if (!CheckData(slotNo))
            return;
        Store.DeleteKeyCrypt(GetKeyName(slotNo));
        Store.DeleteKeyCrypt(GetKeyName(slotNo) + TagKey);
        Store.Flash();
        Init();
    }

    /// <summary>The last bet and rate.</summary>
    public void DeleteMini(int slotNo)
    {
        if (!CheckDataMini(slotNo))
            return;
        Store.DeleteKeyCrypt(GetKeyNameMini(slotNo));
        Store.Flash();
    }

    static QorCryptPlayerPrefs Store => QorCryptPlayerPrefs.Instance;
}
