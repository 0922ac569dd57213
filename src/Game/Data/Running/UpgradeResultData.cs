namespace Vantoria.Game.Data.Running;

/// <summary>The last reply to an item upgrade. Missing members keep their values from earlier replies.</summary>
public class UpgradeResultData
{
    public long after_gold;

    // The item after its upgrade.
    public int refining_item_level;
    public int refining_item_gage;
    public int refining_item_exp;
    public int refining_item_master_flag;

    /// <summary>The materials as the player has them now.</summary>
    public JsonList? itemSozai_data;

    /// <summary>The food of a pet counted double.</summary>
    public bool GreatSuccessFlag;

    public bool isValid;

    public bool IsValid() => isValid;

    public void SaveUpgradeResultData(JsonTable ht)
    {
        isValid = false;
        ht.Read("after_gold", ref after_gold);
        ht.Read("coin", ref after_gold);
        ht.Read("refining_item_level", ref refining_item_level);
        ht.Read("refining_item_gage", ref refining_item_gage);
        ht.Read("refining_item_exp", ref refining_item_exp);
        ht.Read("refining_item_master_flag", ref refining_item_master_flag);
        if (ht.ContainsKey("gsf"))
            GreatSuccessFlag = ht.Int("gsf") == 1;
        if (ht.GetValueOrDefault("item_data") is JsonList { Count: > 0 } materials)
            itemSozai_data = materials;
        isValid = true;
    }
}
