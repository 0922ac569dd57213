using static Vantoria.Game.Data.Running.QorDynamicStatusManager;

namespace Vantoria.Game.Data.Running;

/// <summary>What open stages give besides the ordinary, as the map marks them: event buffs, and lists of their drops.</summary>
/// <remarks>A place is an area, or the icon under which the map shows an event.</remarks>
internal sealed class StageGains
{
    const string BuffTable = "worldmap_event_buff_datas", DropTable = "world_map_drop_item_list";

    // A row's id is its stage with two digits for the kind of battle; a stage's id is its area with two digits more.
    const int StageUnit = 100, AreaUnit = 10000;

    const int SurvivalBattle = 2, UltimateBattle = 3;

    /// <summary>Buff type that is derived from the stage, not from a column.</summary>
    const int ExBattleBuff = (int)WorldMapEventBuffIconType.ex_boss_onoff;

    /// <summary>Stages with a buff, and those with drops.</summary>
    public readonly List<int> BuffedStages = [], DropStages = [];

    /// <summary>Buff rows by stage.</summary>
    public readonly Dictionary<int, List<int>> BuffRows = [];

    /// <summary>Buff types by row.</summary>
    public readonly Dictionary<int, List<int>> BuffTypes = [];

    /// <summary>Categories of buffs by place, and by the stage of an event.</summary>
    public readonly Dictionary<int, List<WorldMapEventBuffLargeCategory>> Marks = [], MarksOfStage = [];

    /// <summary>Drop rows by place, and items in them. The maple ship has its own.</summary>
    public readonly Dictionary<int, List<int>> DropRows = [], Drops = [], ShipDrops = [];

    /// <summary>The maple ship's first drop row, by area.</summary>
    public readonly Dictionary<int, int> ShipRow = [];

    /// <summary>Drop rows by stage.</summary>
    readonly Dictionary<int, List<int>> dropRowsOfStage = [];

    /// <summary>The map opens. What is known already stays.</summary>
    public void Collect()
    {
        CollectBuffs();
        CollectDrops();
    }

    void CollectBuffs()
    {
        if (TableOf(BuffTable) is not { } table)
            return;

        foreach (var row in Rows(table))
        {
            var id = table.GetIntFromIndex(row, "id");
            var stage = id / StageUnit;
            if (table.GetIntFromIndex(row, "holding") == 0 || !IsOpen(stage, id % StageUnit))
                continue;
            AddOnce(BuffedStages, stage);
            AddOnce(ListOf(BuffRows, stage), id);
            if (!Rules.IsEventStage(stage))
                AddBuffTypes(table, id, id / AreaUnit);
        }
    }

    void CollectDrops()
    {
        if (TableOf(DropTable) is not { } table)
            return;

        foreach (var row in Rows(table))
        {
            var id = table.GetIntFromIndex(row, "id");
            var (stage, area) = (id / StageUnit, id / AreaUnit);
            if (table.GetIntFromIndex(row, "dflg") == 0 || !IsOpen(stage, id % StageUnit))
                continue;
            AddOnce(DropStages, stage);
            if (Rules.IsMapleShipStageID(stage))
            {
                AddDrops(table, id, ShipDrops, area);
                ShipRow.TryAdd(area, id);
                continue;
            }
            AddOnce(ListOf(dropRowsOfStage, stage), id);
            if (Rules.IsEventStage(stage))
                continue;
            AddOnce(ListOf(DropRows, area), id);
            AddDrops(table, id, Drops, area);
        }
    }

    /// <summary>Marks what the stage of an event gives on its icon.</summary>
    public void MarkEvent(int stage, int icon)
    {
        if (TableOf(BuffTable) is { } buffs)
            foreach (var id in BuffRows.GetValueOrDefault(stage) ?? [])
            {
                AddBuffTypes(buffs, id, icon);
                foreach (var type in BuffTypes.GetValueOrDefault(id) ?? [])
                    if (type != ExBattleBuff)
                        AddOnce(ListOf(MarksOfStage, stage), CategoryOf(type));
            }
        if (TableOf(DropTable) is { } drops)
            foreach (var id in dropRowsOfStage.GetValueOrDefault(stage) ?? [])
            {
                AddOnce(ListOf(DropRows, icon), id);
                AddDrops(drops, id, Drops, icon);
            }
    }

    /// <summary>Drops of all open battles of an area or an event stage.</summary>
    public List<int> DropsOf(int place)
    {
        if (!Rules.IsEventStage(place))
            return Drops.GetValueOrDefault(place) ?? [];
        Dictionary<int, List<int>> found = [];
        if (TableOf(DropTable) is { } table)
            foreach (var row in dropRowsOfStage.GetValueOrDefault(place) ?? [])
                AddDrops(table, row, found, place);
        return found.GetValueOrDefault(place) ?? [];
    }

    /// <summary>Maps each item of some drop rows to the kinds of boxes that hold it.</summary>
    public static Dictionary<int, SortedSet<DropItemType>> BoxesOf(IEnumerable<int> rows)
    {
        Dictionary<int, SortedSet<DropItemType>> boxes = [];
        if (TableOf(DropTable) is { } table)
            foreach (var id in rows)
                for (var n = 1; n <= Run.DropItemListMaxNum && table.GetIntFromId(id, "item_id_" + n) is not 0 and var item; n++)
                {
                    if (!boxes.TryGetValue(item, out var kinds))
                        boxes[item] = kinds = [];
                    kinds.Add((DropItemType)table.GetIntFromId(id, "box_type_" + n));
                }
        return boxes;
    }

    /// <summary>The player can enter the stage in this kind of battle.</summary>
    static bool IsOpen(int stage, int kind)
    {
        if (TableOf("areadata") is null || TableOf("stagedatas") is null)
            return false;

        var isEvent = Rules.IsEventStage(stage);
        var area = stage / 100;
        if (!isEvent && !Run.OpenAreaList.Contains(area))
            return false;
        return kind switch
        {
            SurvivalBattle => Run.OpenSurvivalBattle.Contains(isEvent ? stage : area),
            UltimateBattle => Run.OpenUltimateBattle.Contains(stage),
            _ => true,
        };
    }

    /// <summary>Category of a buff, which selects its icon on the world map.</summary>
    public static WorldMapEventBuffLargeCategory CategoryOf(int type) => (WorldMapEventBuffIconType)type switch
    {
        >= WorldMapEventBuffIconType.gold and <= WorldMapEventBuffIconType.rainbow => WorldMapEventBuffLargeCategory.Drop,
        WorldMapEventBuffIconType.exp => WorldMapEventBuffLargeCategory.Exp,
        WorldMapEventBuffIconType.cost => WorldMapEventBuffLargeCategory.Cost,
        WorldMapEventBuffIconType.crown => WorldMapEventBuffLargeCategory.Crown,
        WorldMapEventBuffIconType.ex_battle => WorldMapEventBuffLargeCategory.EX_Battle,
        WorldMapEventBuffIconType.other => WorldMapEventBuffLargeCategory.Other,
        WorldMapEventBuffIconType.technical_1 => WorldMapEventBuffLargeCategory.technical_1,
        WorldMapEventBuffIconType.technical_2 => WorldMapEventBuffLargeCategory.technical_2,
        WorldMapEventBuffIconType.zubo_wait => WorldMapEventBuffLargeCategory.zubo_wait,
        WorldMapEventBuffIconType.limit_trans => WorldMapEventBuffLargeCategory.limit_trans,
        WorldMapEventBuffIconType.Limit_party => WorldMapEventBuffLargeCategory.Limit_party,
        WorldMapEventBuffIconType.clear_time => WorldMapEventBuffLargeCategory.clear_time,
        WorldMapEventBuffIconType.element_1 => WorldMapEventBuffLargeCategory.element_1,
        WorldMapEventBuffIconType.element_2 => WorldMapEventBuffLargeCategory.element_2,
        _ => WorldMapEventBuffLargeCategory.None,
    };

    void AddBuffTypes(QorTableData table, int row, int place)
    {
        for (var type = 1; type < Run.WorldMapEventBuffDataKeyList.Length; type++)
        {
            var isOn = type == ExBattleBuff
                ? Rules.CheckExBattleStage(row / StageUnit)
                : table.GetIntFromId(row, Run.WorldMapEventBuffDataKeyList[type]) != 0;
            if (!isOn)
                continue;
            AddOnce(ListOf(BuffTypes, row), type);
            if (type != ExBattleBuff)
                AddOnce(ListOf(Marks, place), CategoryOf(type));
        }
    }

    static void AddDrops(QorTableData table, int row, Dictionary<int, List<int>> items, int place)
    {
        for (var n = 1; n <= Run.DropItemListMaxNum && table.GetIntFromId(row, "item_id_" + n) is not 0 and var item; n++)
            AddOnce(ListOf(items, place), item);
    }
}
