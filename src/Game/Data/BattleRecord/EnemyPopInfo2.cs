namespace Vantoria.Game.Data.BattleRecord;

/// <summary>One enemy of a wave: its drops, which of them were taken, and its state when other players have fought it before.</summary>
public partial class EnemyPopInfo2
{
    /// <summary>Ordinary drop slots; those above are for special boxes.</summary>
    public const int DROP_INFO_MAX = 50;

    const int None = -1;

    /// <summary>0 for no enemy.</summary>
    public int enemyID;

    public int hpDropCount;
    public int deadDropCount;

    /// <summary>Value of each coin drop.</summary>
    public int coinValue;

    /// <summary>Drop values, 0 for nothing.</summary>
    public int[] dropinfo;

    /// <summary>1 for each slot whose drop was taken.</summary>
    public byte[] getinfo;

    public int getCount;
    public int getThiefCount;
    public bool getRagBag;
    public bool getPlatinum;
    public bool deadFlg;

    public EnemyPopInfo2() => Init();

    // Value to restore; -1 for none.
    public long TotalHpForRecovery { get; set; }

    public int NowParts1HpForRecovery { get; set; }

    public int NowParts2HpForRecovery { get; set; }

    public int NowParts3HpForRecovery { get; set; }

    public int NowReviveHpCountForRecovery { get; set; }

    public int NowDropCountForRecovery { get; set; }

    /// <summary>Percents of the hit points at which drops are released; null leaves it to the enemy.</summary>
    public List<int>? DropHpPercentages { get; set; }

    /// <summary>Boxes that an enemy hands over at once: 1 the rag bag, 2 the platinum box, 3 both.</summary>
    public int getDirectDrop
    {
        get => (getRagBag ? 1 : 0) + (getPlatinum ? 2 : 0);
        set
        {
            if (value is not (1 or 2 or 3))
                return;
            getRagBag = value != 2;
            getPlatinum = value != 1;
        }
    }

    public void Init()
    {
        enemyID = hpDropCount = deadDropCount = coinValue = 0;
        dropinfo = new int[QorBattleData2.MAX_POP_INFO_INDEX];
        DropHpPercentages = null;
        getRagBag = getPlatinum = deadFlg = false;
        TotalHpForRecovery = None;
        NowParts1HpForRecovery = NowParts2HpForRecovery = NowParts3HpForRecovery = None;
        NowReviveHpCountForRecovery = NowDropCountForRecovery = None;
        ResetData();
    }

    public void ResetData()
    {
        getinfo = new byte[QorBattleData2.MAX_POP_INFO_INDEX];
        getCount = getThiefCount = 0;
    }

    /// <summary>Content of a drop slot. The slot counts as taken, unless the item was stolen.</summary>
    public DropItemType GetDropItemType(int index, bool addcount, bool isStolen)
    {
        if ((uint)index >= dropinfo.Length)
            return DropItemType.None;
        // An enemy that is felled again has nothing more.
        if (addcount && !isStolen && getinfo[index] == 1)
            return DropItemType.None;

        var value = dropinfo[index];
        // Without planned contents, the last two thief boxes repeat the first two.
        if (value == 0 && index is 56 or 57)
            value = dropinfo[index - 6];
        QorDynamicStatusManager.DivideDropItemKindAndId(value, out var kind, out var item);

        if (!isStolen)
        {
            var isBag = index is QorBattleData2.INDEX_RAG_BAG or QorBattleData2.INDEX_PLATINUM;
            if (!isBag || item != 0)
                getinfo[index] = 1;
            if (addcount)
                Count(index, kind, item);
        }
        return IsDrop(kind) ? kind : DropItemType.None;
    }

    /// <summary>Planned drops that count as items.</summary>
    public int GetDropItemCount() => CountDrops(onlyTaken: false);

    /// <summary>Number of drops that were taken.</summary>
    public int GetDropTrueItemCount() => CountDrops(onlyTaken: true);

    /// <summary>Reads the enemy from the plan; missing values are kept.</summary>
    public void SetEnemyPopInfo(JsonTable? ht)
    {
        if (ht is null)
            return;

        ht.Read("enemy_id", ref enemyID);
        JsonList? drops = null;
        if (ht.Read("drop_ids", ref drops) && drops?.Count <= dropinfo.Length)
            drops.Ints().CopyTo(dropinfo);
        ht.Read("hpdropcount", ref hpDropCount);
        ht.Read("deaddropcount", ref deadDropCount);
        ht.Read("dropcoinvalue", ref coinValue);

        if (long.TryParse(ScrambledText.Plain(ht.Text("now_hp")), out var hp))
            TotalHpForRecovery = hp;
        NowParts1HpForRecovery = ScrambledText.Number(ht.Text("now_parts1_hp"), NowParts1HpForRecovery);
        NowParts2HpForRecovery = ScrambledText.Number(ht.Text("now_parts2_hp"), NowParts2HpForRecovery);
        NowParts3HpForRecovery = ScrambledText.Number(ht.Text("now_parts3_hp"), NowParts3HpForRecovery);
        NowReviveHpCountForRecovery = ScrambledText.Number(ht.Text("now_revive_hp_count"), NowReviveHpCountForRecovery);
        NowDropCountForRecovery = ScrambledText.Number(ht.Text("now_drop_count"), NowDropCountForRecovery);

        JsonList? percentages = null;
        if (ht.Read("drop_hp_per", ref percentages) && percentages is { Count: > 0 })
            DropHpPercentages = percentages.Ints();
    }

    /// <summary>Notes how the enemy stands now.</summary>
    public void UpdateDataForRecovery(QorEnemyBattleController2? ebc)
    {
        if (ebc == null)
            return;

        if (ebc.partsStatus1 is { } parts1)
            NowParts1HpForRecovery = Whole(parts1);
        if (ebc.partsStatus2 is { } parts2)
            NowParts2HpForRecovery = Whole(parts2);
        if (ebc.partsStatus3 is { } parts3)
            NowParts3HpForRecovery = Whole(parts3);
        NowDropCountForRecovery = ebc.GetNowDropCount();

        var revival = ebc.GetReviveController();
        NowReviveHpCountForRecovery = revival?.CurrentRevivalCount ?? 0;
        TotalHpForRecovery = revival?.CalculateTotalHp(ebc) ?? (long)MathF.Floor(ebc.hpPower);
    }

    internal void Exchange(SnapshotPass s)
    {
        var taken = getinfo.AsSpan(0, DROP_INFO_MAX).Count((byte)1);
        var direct = getDirectDrop;
        s.Int("getInfo", ref taken);
        s.Int("getCount", ref getCount);
        s.Int("getThiefCount", ref getThiefCount);
        s.Int("getDirectDrop", ref direct);
        s.Flag("deadFlg", ref deadFlg);
        getDirectDrop = direct;
        ExchangeTakenSlots(s, taken);

        TotalHpForRecovery = s.Known("totalHpForRecovery", TotalHpForRecovery);
        NowParts1HpForRecovery = (int)s.Known("nowParts1HpForRecovery", NowParts1HpForRecovery);
        NowParts2HpForRecovery = (int)s.Known("nowParts2HpForRecovery", NowParts2HpForRecovery);
        NowParts3HpForRecovery = (int)s.Known("nowParts3HpForRecovery", NowParts3HpForRecovery);
        NowReviveHpCountForRecovery = (int)s.Known("nowReviveHpCountForRecovery", NowReviveHpCountForRecovery);
        NowDropCountForRecovery = (int)s.Known("nowDropCountForRecovery", NowDropCountForRecovery);
        DropHpPercentages = s.Known("dropHpPercentages", DropHpPercentages);
    }

    static int Whole(QorPartsStatusData2 parts) => (int)MathF.Floor(parts.hpPower);

    static bool IsDrop(DropItemType kind) => kind is >= DropItemType.None and <= DropItemType.PlatinumBox;

    void Count(int index, DropItemType kind, int item)
    {
        if (index < QorBattleData2.LIMIT_NORMAL_POP_INDEX)
            getCount++;
        else if (kind == DropItemType.ThiefBox)
            getThiefCount++;
        else if (index == QorBattleData2.INDEX_RAG_BAG)
            getRagBag |= item != 0;
        else if (index == QorBattleData2.INDEX_PLATINUM)
            getPlatinum |= item != 0;
    }

    int CountDrops(bool onlyTaken)
    {
        var count = 0;
        for (var i = 0; i < dropinfo.Length; i++)
        {
            if (onlyTaken && getinfo[i] == 0)
                continue;
            QorDynamicStatusManager.DivideDropItemKindAndId(dropinfo[i], out var kind, out _);
            if (kind is (>= DropItemType.ExpWeapon and <= DropItemType.AncientBox and not DropItemType.Coin) or DropItemType.AncientBoxPresent)
                count++;
        }
        return count;
    }

    // Drops mostly come in the order of their slots, so their number tells which were taken. After a theft it does not.
    void ExchangeTakenSlots(SnapshotPass s, int taken)
    {
        int[]? slots = null;
        if (s.Writes)
        {
            Span<byte> told = stackalloc byte[getinfo.Length];
            MarkTaken(told, 0, taken);
            if (told.SequenceEqual(getinfo))
                return;
            slots = [.. Enumerable.Range(0, getinfo.Length).Where(i => getinfo[i] != 0)];
        }
        s.Optional.Ints("getSlots", ref slots);
        if (s.Writes)
            return;

        Array.Clear(getinfo);
        if (slots is null)
            MarkTaken(getinfo, Math.Max(NowDropCountForRecovery, 0), taken);
        else
            foreach (var slot in slots)
                getinfo[slot] = 1;
    }

    void MarkTaken(Span<byte> flags, int first, int count)
    {
        for (var i = first; i < first + count && i < flags.Length; i++)
            flags[i] = 1;
        for (var i = 0; i < getThiefCount; i++)
            flags[QorBattleData2.INDEX_THIEF_BOX[i]] = 1;
        if (getRagBag)
            flags[QorBattleData2.INDEX_RAG_BAG] = 1;
        if (getPlatinum)
            flags[QorBattleData2.INDEX_PLATINUM] = 1;
    }
}
