namespace Vantoria.Game.Data.BattleRecord;

// Drops of the enemies and the special boxes.
public partial class QorBattleData2
{
    /// <summary>Number of drops in the whole battle: all planned ones, or only those that were taken.</summary>
    public int GetDropItemCount(bool trueFlg)
    {
        var count = 0;
        foreach (var wave in waveDatas ?? [])
            count += trueFlg ? wave.GetDropTrueItemCount() : wave.GetDropItemCount();
        if (IndexGamblerSlot > 0)
            count += summaryGamblerSlot.Sum();
        count += GamblerGirlsSlotData.GetDropItemTotalCount();
        count += GekiChitoseRouletteData.GetDropItemTotalCount();
        count += EvolvedGamblerSlotData.GetTreasureBoxCount();
        count += extend_box_drops_ftbd?.Length ?? 0;
        count += summaryDropItemSystem.Sum();
        if (ancient_box_drops_abd is { } boxes && ancient_box_drops_abd_get is { } taken)
            for (var i = 0; i < boxes.Length && i < taken.Length; i++)
                if (taken[i] > 0 && boxes[i] is [_, _, var number])
                    count += number;
        count += rare_ten_dress_drop_id?.Count(id => id > 0) ?? 0;
        return count;
    }

    /// <summary>Kind of an enemy's drop. Coins are added to the record at once.</summary>
    public DropItemType GetDropItemType(int waveIndex, int popid, int index, int coinValue, bool isStolen)
    {
        if (GetEnemyPopInfo(waveIndex, popid) is not { } pop)
            return DropItemType.None;

        var type = pop.GetDropItemType(index, addcount: true, isStolen);
        if (type == DropItemType.Coin && !isStolen)
        {
            var wave = waveDatas![waveIndex];
            var value = coinValue + GetBuffValueByCoinUp();
            wave.enemyCoin += value;
            wave.totalCoin += value;
            wave.totalCoinWithoutBuff += coinValue;
        }
        return type;
    }

    /// <summary>Drops taken from each enemy, wave by wave.</summary>
    public int[] GetDropGetsList() => OfEachEnemy(pop => pop.getCount);

    /// <summary>Whether an enemy of the beaten waves has left the stage with things that were planned for the player.</summary>
    public bool HasLostDrops(int waves) =>
        (waveDatas ?? []).Take(waves).Any(wave => wave.enemyPops.Any(pop => pop.enemyID > 0 && pop.getCount < pop.hpDropCount + pop.deadDropCount));

    public int[] GetDirectDropCount() => OfEachEnemy(pop => pop.getDirectDrop);

    /// <summary>Thief boxes by wave and enemy; null when there was none.</summary>
    public List<List<int>>? CreateThiefGets()
    {
        var total = 0;
        List<List<int>> gets = [];
        foreach (var wave in waveDatas ?? [])
        {
            gets.Add(wave.CreateThiefGets(out var count));
            total += count;
        }
        return total > 0 ? gets : null;
    }

    /// <summary>The ancient box of this enemy, with the number of its items; null when it has none.</summary>
    public (QorDropItem? Item, int Count) GetAncientBoxDrop(int popEnemyID, Vector3 hitpos)
    {
        var i = Array.FindIndex(ancient_box_drops_abd ?? [], box => box is [var enemy, _, _] && enemy == popEnemyID);
        if (i < 0)
            return (null, 0);

        if (i < ancient_box_drops_abd_get?.Length)
            ancient_box_drops_abd_get[i] = 1;
        var drop = new QorDropItem(isDeadDrop: true, index: -1, hitpos, isStolen: false);
        var data = ancient_box_drops_abd![i];
        drop.setDropItemType(GetAncientBoxObjectDropItemType(data));
        return (drop, data[2]);
    }

    DropItemType GetAncientBoxObjectDropItemType(int[]? dData) => GetAncientBoxDropItemType("box_design_prefab", dData);

    public DropItemType GetAncientBoxIconDropItemType(int[]? dData) => GetAncientBoxDropItemType("box_design", dData);

    /// <summary>Look of a box, from a column of its table.</summary>
    DropItemType GetAncientBoxDropItemType(string labelDesign, int[]? dData)
    {
        const string name = "mst_ancient_box_drops";
        var table = QorDataTableManager.Instance?.GetTableData(name);
        if (table == null || dData is not [var enemy, var item, ..] || !table.ContainsKey("box_design_flg") || !table.ContainsKey(labelDesign))
            return DropItemType.AncientBox;

        var stage = QorDynamicStatusManager.Instance.SelectStageID;
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            if (table.GetIntFromIndex(row, "stage_id") != stage || table.GetIntFromIndex(row, "enemy_id") != enemy
                || table.GetIntFromIndex(row, "drop_item_id") != item)
                continue;
            if (table.GetIntFromIndex(row, "box_design_flg") != 1)
                break;
            return table.GetStringFromIndex(row, labelDesign) switch
            {
                ANCIENT_BOX_DESIGN_PRESENT => DropItemType.AncientBoxPresent,
                ANCIENT_BOX_DESIGN_EGG01 => DropItemType.AncientBoxEgg01,
                ANCIENT_BOX_DESIGN_EGG02 => DropItemType.AncientBoxEgg02,
                _ => DropItemType.AncientBox,
            };
        }
        return DropItemType.AncientBox;
    }

    int[] OfEachEnemy(Func<EnemyPopInfo2, int> value) =>
        waveDatas is { Length: > 0 } waves ? [.. waves.SelectMany(wave => wave.enemyPops).Select(value)] : new int[MAX_WAVE_POP];
}
