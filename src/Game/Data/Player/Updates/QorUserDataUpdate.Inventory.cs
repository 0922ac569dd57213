namespace Vantoria.Game.Data.Player.Updates;

// Owned items, and members with their weapons.
public partial class QorUserDataUpdate
{
    /// <summary>Number of owned items by category.</summary>
    readonly Dictionary<int, int> ownedItems = [];

    int countedItems;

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

    /// <summary>Copies of a companion beyond the first.</summary>
    internal int GetPlus(int member) => Math.Max(GetItemNumInfo(member) - 1, 0);

    public int GetItemLevel(int itemid) => GetItemInfo(itemid)?.itemLevel ?? 0;

    /// <summary>How many different items of a category the player owns.</summary>
    internal int CountOwnedItems(int category)
    {
        // Items are only ever added, so as long as their number is the same so are their categories.
        if (countedItems != InventoryInfoDict.Count)
        {
            ownedItems.Clear();
            foreach (var item in InventoryInfoDict.Keys)
                ownedItems[GetItemCategory(item)] = ownedItems.GetValueOrDefault(GetItemCategory(item)) + 1;
            countedItems = InventoryInfoDict.Count;
        }
        return ownedItems.GetValueOrDefault(category);
    }

    /// <summary>Adds an item, marked as new, or changes an owned one; what is left out stays as it is.</summary>
    public void SaveItemData(int itemid, int itemlevel = -1, int itemnum = -1, int itemexp = -1, int masterflg = -1, int itemGage = -1)
    {
        if (itemid <= 0)
            return;
        if (GetItemInfo(itemid) is not { } item)
        {
            item = new(itemid, Math.Max(itemlevel, 0), itemnum < 0 ? 1 : itemnum,
                Math.Max(itemexp, 0), Math.Max(masterflg, 0), Math.Max(itemGage, 0));
            item.SetItemNewFlg();
            InventoryInfoDict[itemid] = item;
            UpdateEvolutionItemList = true;
            return;
        }

        item.itemId = itemid;
        Change(ref item.itemLevel, itemlevel);
        Change(ref item.itemNum, itemnum);
        Change(ref item.itemExp, itemexp);
        Change(ref item.itemMaster, masterflg);
        Change(ref item.itemGage, itemGage);
        UpdateMasterItemList |= masterflg == 1;

        static void Change(ref int value, int known)
        {
            if (known >= 0)
                value = known;
        }
    }

    /// <summary>Changes nothing unless all six members are there.</summary>
    public void SaveItemData(JsonTable ht)
    {
        if (ht.ContainsKey("item_gage"))
            SaveItemData(ht, ht.Int("item_gage"));
    }

    /// <summary>Stores an item of a reply without a gauge.</summary>
    public void SaveItemData2(JsonTable ht) => SaveItemData(ht, -1);

    public void SetNPCWeaponInfo(JsonTable ht) => SetNPCWeaponInfo(ht.Int("npc_id"), ht.Int("npc_weapon"));

    public void SetNPCWeaponInfo(int job, int id) => GetNPCWeaponInfo(job)?.Weapon = id;

    public QorNPCWeaponClass.NPCWeaponStr? GetNPCWeaponInfo(int id)
    {
        if (Rules.IsEvolvedJob(id))
            id -= QorDataTableManager.EVOLVE_JOB_ID_BASE;
        // Shapes of one member share its weapon.
        var job = (Job)id switch
        {
            Job.Trasform662Robo or Job.Trasform662Robo_NPC => Job.VadedezAveved,
            Job.DayRuzidoz => Job.NightRuzidoz,
            var other => other,
        };
        return NPCWeaponInfo.GetValueOrDefault((int)job - 1);
    }

    /// <summary>How often the job is in the party, the player included.</summary>
    public int CheckJobInParty(int jobid)
    {
        if (jobid < 1)
            return 0;
        var members = Character.partyNpcIds;
        if (QorBattleManager.Instance is { } battle && battle.IsFixedDeckStage())
            members = battle.AdjustFixedDeckStageNpcJobIds(members)!;
        return members.AsSpan().Count(jobid) + (Character.charaJob == jobid ? 1 : 0);
    }

    public string GetPreviewSuffix(int jobId, int equipItemId) =>
        jobId == (int)Job.Samurai ? "" : Tables.SpecialSkills.PreviewType(jobId, equipItemId);

    void SaveItemData(JsonTable ht, int gage)
    {
        foreach (var needed in (ReadOnlySpan<string>)["item_id", "item_level", "item_num", "item_exp", "master_flg"])
            if (!ht.ContainsKey(needed))
                return;
        SaveItemData(ht.Int("item_id"), ht.Int("item_level"), ht.Int("item_num"), ht.Int("item_exp"), ht.Int("master_flg"), gage);
    }
}
