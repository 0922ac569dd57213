namespace Vantoria.Game.Data.Running;

// Stages that have an event buff or a drop list now, as the world map marks them, and the frontier's bonus stages.
public partial class QorDynamicStatusManager
{
    // A row's id is its stage with two digits for the kind of battle; a stage's id is its area with two digits more.
    const int StageUnit = 100;
    const int AreaUnit = 10000;
    const int SurvivalBattle = 2;
    const int UltimateBattle = 3;

    /// <summary>Buff type that is derived from the stage, not from a column.</summary>
    const int ExBattleBuff = (int)WorldMapEventBuffIconType.ex_boss_onoff;

    internal List<int> WorldMapEventBuffStageIDList = [];

    /// <summary>Buff rows by stage.</summary>
    internal Dictionary<int, List<int>> WorldMapEventBuffDataIDList = [];

    /// <summary>Categories by area, and by the icon of events.</summary>
    internal Dictionary<int, List<WorldMapEventBuffLargeCategory>> WorldMapEventBuffLargeCategoryList = [];

    /// <summary>Buff types by row.</summary>
    internal Dictionary<int, List<int>> WorldMapEventBuffSmallCategoryList = [];

    internal Dictionary<int, List<WorldMapEventBuffLargeCategory>> WorldMapEventBuffLargeCategoryListEachStageID = [];
    internal List<int> WorldMapDropItemListStageIDList = [];

    /// <summary>Drop rows by stage.</summary>
    internal Dictionary<int, List<int>> WorldMapDropItemListDataIDList = [];

    // Items by area, and by the icon of events; the maple ship has its own.
    internal Dictionary<int, List<int>> WorldMapDropItemIDList = [];
    internal Dictionary<int, List<int>> MapleShipDropItemIDList = [];

    /// <summary>Drop rows by area, and by the icon of events.</summary>
    internal Dictionary<int, List<int>> WorldMapDropRowList = [];

    /// <summary>The maple ship's first drop row, by area.</summary>
    internal Dictionary<int, int> MapleDropItemStageIDList = [];

    internal List<int> RankWorldMapDropItemIDList = [];

    /// <summary>Bonus information by stage.</summary>
    internal Dictionary<int, QorSSSBonusStageInfoClass> SSSBonusStageInfoList = [];

    /// <summary>Friend bonuses by planet.</summary>
    internal Dictionary<int, QorSSSFriendBonusInfoClass> SSSFriendBonusInfoList = [];

    /// <summary>Bonus stages whose opening effect was already shown.</summary>
    internal List<int> isExcedSSSBonusStageOpenEffectList = [];
    internal Dictionary<int, bool> BonusStageOpenList = [];

    public void SetWorlMapEventBuffStageID()
    {
        if (TableOf("worldmap_event_buff_datas") is not { } table)
            return;

        foreach (var row in Rows(table))
        {
            var id = table.GetIntFromIndex(row, "id");
            var stage = id / StageUnit;
            if (table.GetIntFromIndex(row, "holding") == 0 || !CheckEventBuffStageIsOpen(stage, id % StageUnit))
                continue;
            AddOnce(WorldMapEventBuffStageIDList, stage);
            AddOnce(ListOf(WorldMapEventBuffDataIDList, stage), id);
            if (!Rules.IsEventStage(stage))
                SetBuffTypes(table, id, id / AreaUnit);
        }
    }

    public void SetWorlMapDropItemListStageID()
    {
        if (TableOf("world_map_drop_item_list") is not { } table)
            return;

        foreach (var row in Rows(table))
        {
            var id = table.GetIntFromIndex(row, "id");
            var stage = id / StageUnit;
            var area = id / AreaUnit;
            if (table.GetIntFromIndex(row, "dflg") == 0 || !CheckEventBuffStageIsOpen(stage, id % StageUnit))
                continue;
            AddOnce(WorldMapDropItemListStageIDList, stage);
            if (Rules.IsMapleShipStageID(stage))
            {
                AddDropItems(table, id, MapleShipDropItemIDList, area);
                MapleDropItemStageIDList.TryAdd(area, id);
                continue;
            }
            AddOnce(ListOf(WorldMapDropItemListDataIDList, stage), id);
            if (Rules.IsEventStage(stage))
                continue;
            AddOnce(ListOf(WorldMapDropRowList, area), id);
            AddDropItems(table, id, WorldMapDropItemIDList, area);
        }
    }

    /// <summary>Marks the rewards of an event stage on its icon.</summary>
    public void SetEventStageGains(int stage, int icon)
    {
        if (TableOf("worldmap_event_buff_datas") is { } buffs)
            foreach (var id in WorldMapEventBuffDataIDList.GetValueOrDefault(stage) ?? [])
            {
                SetBuffTypes(buffs, id, icon);
                foreach (var type in WorldMapEventBuffSmallCategoryList.GetValueOrDefault(id) ?? [])
                    if (type != ExBattleBuff)
                        AddOnce(ListOf(WorldMapEventBuffLargeCategoryListEachStageID, stage), ChangeWorldMapEventBuffTypeToLeargCategory(type));
            }
        if (TableOf("world_map_drop_item_list") is { } drops)
            foreach (var id in WorldMapDropItemListDataIDList.GetValueOrDefault(stage) ?? [])
            {
                AddOnce(ListOf(WorldMapDropRowList, icon), id);
                AddDropItems(drops, id, WorldMapDropItemIDList, icon);
            }
    }

    /// <summary>Drops of all open battles of an area or an event stage.</summary>
    public List<int> DropsOf(int place)
    {
        if (!Rules.IsEventStage(place))
            return WorldMapDropItemIDList.GetValueOrDefault(place) ?? [];
        Dictionary<int, List<int>> found = [];
        if (TableOf("world_map_drop_item_list") is { } table)
            foreach (var row in WorldMapDropItemListDataIDList.GetValueOrDefault(place) ?? [])
                AddDropItems(table, row, found, place);
        return found.GetValueOrDefault(place) ?? [];
    }

    /// <summary>Maps each item of some drop rows to the kinds of boxes that hold it.</summary>
    public Dictionary<int, SortedSet<DropItemType>> BoxesOf(IEnumerable<int> rows)
    {
        Dictionary<int, SortedSet<DropItemType>> boxes = [];
        if (TableOf("world_map_drop_item_list") is { } table)
            foreach (var id in rows)
                for (var n = 1; n <= DropItemListMaxNum && table.GetIntFromId(id, "item_id_" + n) is not 0 and var item; n++)
                {
                    if (!boxes.TryGetValue(item, out var kinds))
                        boxes[item] = kinds = [];
                    kinds.Add((DropItemType)table.GetIntFromId(id, "box_type_" + n));
                }
        return boxes;
    }

    /// <summary>The player can enter the stage in this kind of battle.</summary>
    bool CheckEventBuffStageIsOpen(int sid, int battletype)
    {
        if (TableOf("areadata") is null || TableOf("stagedatas") is null)
            return false;

        var isEvent = Rules.IsEventStage(sid);
        var area = sid / 100;
        if (!isEvent && !OpenAreaList.Contains(area))
            return false;
        return battletype switch
        {
            SurvivalBattle => OpenSurvivalBattle.Contains(isEvent ? sid : area),
            UltimateBattle => OpenUltimateBattle.Contains(sid),
            _ => true,
        };
    }

    /// <summary>Category of a buff, which selects its icon on the world map.</summary>
    internal static WorldMapEventBuffLargeCategory ChangeWorldMapEventBuffTypeToLeargCategory(int type) => (WorldMapEventBuffIconType)type switch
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

    /// <summary>Updates the bonus stages; values missing in the reply stay.</summary>
    public void SetSSSBonusStageInfoListData(JsonTable ht)
    {
        if (!ht.ContainsKey("stage_id"))
            return;

        var stage = ht.Int("stage_id");
        var info = SSSBonusStageInfoList.TryGetValue(stage, out var known) ? known : SSSBonusStageInfoList[stage] = new();
        info.stage_id = stage;
        ht.Read("onsn", ref info.open_need_sweets_num);
        ht.Read("nsn", ref info.now_sweets_num);
        ht.Read("rrt", ref info.release_remaining_time);
        ht.Read("trc", ref info.total_release_count);
        ht.Read("crt", ref info.closed_remaining_time);
        ht.Read("rcn", ref info.remaining_challenges_num);
        info.get_time = Time.Now;
    }

    public void SetSSSFriendBonusInfoListData(JsonTable ht)
    {
        if (!ht.ContainsKey("pid"))
            return;

        var planet = ht.Int("pid");
        var info = SSSFriendBonusInfoList.TryGetValue(planet, out var known) ? known : SSSFriendBonusInfoList[planet] = new();
        info.planet_id = planet;
        ht.Read("bfc", ref info.bonus_friend_count);
        info.get_time = Time.Now;
    }

    public void SetBonusStageOpenList(JsonTable ht) => BonusStageOpenList[ht.Int("stage_id")] = ht.GetValueOrDefault("bsopchk")?.ToString() == "1";

    /// <summary>Bonus stages are numbered by planet.</summary>
    public bool GetBonusStageOpenList(int index) => BonusStageOpenList.GetValueOrDefault(201501 + index * 1000);

    void SetBuffTypes(QorTableData table, int id, int place)
    {
        for (var type = 1; type < WorldMapEventBuffDataKeyList.Length; type++)
        {
            var isOn = type == ExBattleBuff
                ? Rules.CheckExBattleStage(id / StageUnit)
                : table.GetIntFromId(id, WorldMapEventBuffDataKeyList[type]) != 0;
            if (!isOn)
                continue;
            AddOnce(ListOf(WorldMapEventBuffSmallCategoryList, id), type);
            if (type != ExBattleBuff)
                AddOnce(ListOf(WorldMapEventBuffLargeCategoryList, place), ChangeWorldMapEventBuffTypeToLeargCategory(type));
        }
    }

    void AddDropItems(QorTableData table, int id, Dictionary<int, List<int>> items, int place)
    {
        for (var n = 1; n <= DropItemListMaxNum && table.GetIntFromId(id, "item_id_" + n) is not 0 and var item; n++)
            AddOnce(ListOf(items, place), item);
    }
}
