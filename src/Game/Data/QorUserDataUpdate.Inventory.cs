namespace Vantoria.Game.Data;

// Owned items, and members with their weapons.
public partial class QorUserDataUpdate
{
    public void SetItemInfo(int itemid, QorInventoryInfo info)
    {
        InventoryInfoDict[itemid] = info;
        UpdateMasterItemList |= info.itemMaster == 1;
        UpdateEvolutionItemList = true;
    }

    /// <summary>Null for an item that is not owned.</summary>
    public QorInventoryInfo? GetItemInfo(int itemid) => InventoryInfoDict.GetValueOrDefault(itemid);

    public void SetItemNumInfo(int itemid, int num)
    {
        if (GetItemInfo(itemid) is { } item)
            item.itemNum = num;
    }

    public int GetItemNumInfo(int itemid) => GetItemInfo(itemid)?.itemNum ?? 0;

    public void SetMaxSupporterInventoryNum(int num) => MaxSupporterInventoryNum = num;

    public int GetMaxSupporterInventoryNum() => MaxSupporterInventoryNum;

    /// <summary>Adds an item, marked as new, or changes an owned one; a negative value stands for one that is not known.</summary>
    public void SaveItemData(int itemid, int itemlevel, int itemnum, int itemexp, int masterflg, int itemGage) => throw new NotImplementedException();

    /// <summary>Changes nothing unless all six members are there.</summary>
    public void SaveItemData(JsonTable ht) => throw new NotImplementedException();

    /// <summary>For replies without a gauge.</summary>
    public void SaveItemData2(JsonTable ht) => throw new NotImplementedException();

    public void SetNPCList(List<int> _list) => NPCList = _list;

    public List<int> GetNPCList() => NPCList;

    public void SetNPCWeaponInfo(JsonTable ht) => throw new NotImplementedException();

    public void SetNPCWeaponInfo(int job, int id) => throw new NotImplementedException();

    public QorNPCWeaponClass.NPCWeaponStr? GetNPCWeaponInfo(int id) => throw new NotImplementedException();

    /// <summary>How often the job is in the party, the player included.</summary>
    public int CheckJobInParty(int jobid) => throw new NotImplementedException();

    public string GetPreviewSuffix(int jobId, int equipItemId) => throw new NotImplementedException();
}
