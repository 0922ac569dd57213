using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;
using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Recommendations of the tables for a stage, and whether the player can follow them.</summary>
internal static class StageAdvice
{
    const string Items = "itemdatas", Boxes = "mst_ancient_box_drops", Members = "mst_special_stage_npc", Dresses = "mst_special_stage_dress",
        Evolutions = "mst_supporter_evolution";

    /// <summary>Kinds of conditions for an old box: the player's trade, or equipment from weapon to accessory.</summary>
    const int Trade = 100, Weapon = 101, Accessory = 105;

    /// <summary>Rating of equipment that is recommended on a stage.</summary>
    const int Helpful = 3;

    const int RanksOfBand = 5, Bands = 3;

    /// <summary>Equipment that makes enemies drop their old boxes. An item that two enemies need counts for the first one.</summary>
    public static List<EquipRecommendItem> ForBoxes(int stage, int rank)
    {
        List<EquipRecommendItem> advised = [];
        foreach (var (boxes, row) in RowsOf(Boxes, "stage_id", stage))
        {
            if (boxes.GetIntFromIndex(row, "drop_rate") <= 0 || !IsForRank(boxes.GetIntFromIndex(row, "rank_category"), rank))
                continue;
            foreach (var kind in Numbers(boxes, row, "check_type"))
            {
                foreach (var id in kind == Trade ? [boxes.GetIntFromIndex(row, "chara_job_id")]
                    : kind is >= Weapon and <= Accessory ? Numbers(boxes, row, "equip_item_id").Select(AsItIsNow) : [])
                {
                    if (id <= 0 || advised.Exists(known => known.ItemID == id))
                        continue;
                    var thing = Thing(id, boxes, row, "box_design_flg");
                    (thing.EnemyId, thing.CheckMethod) =
                        (boxes.GetIntFromIndex(row, "enemy_id"), (CheckMethod)boxes.GetIntFromIndex(row, "check_method"));
                    advised.Add(thing);
                }
            }
        }
        return [.. advised.OrderBy(thing => thing.ItemID)];
    }

    /// <summary>Companions and equipment that raise the finds of a stage.</summary>
    public static List<EquipRecommendItem> ForIntruders(int stage)
    {
        List<EquipRecommendItem> advised = [];
        foreach (var (members, row) in RowsOf(Members, "s_id", stage))
        {
            var job = members.GetIntFromIndex(row, "npc_id");
            advised.Add(new EquipRecommendItem { ItemID = job, ItemCategory = job, IsNpc = true }.Marked(members, row, "enable_flg"));
        }
        foreach (var (dresses, row) in RowsOf(Dresses, "s_id", stage))
            if (dresses.GetIntFromIndex(row, "type") == Helpful)
                advised.Add(Thing(dresses.GetIntFromIndex(row, "d_id"), dresses, row, "enable_flg"));
        return [.. advised.OrderBy(thing => thing.ItemCategory)];
    }

    /// <summary>Several enemies have a box each, and one of them asks for several things.</summary>
    static bool IsForSeveral(List<EquipRecommendItem> advised) =>
        advised.Exists(thing => thing.CheckMethod == CheckMethod.AND) && advised.Exists(thing => thing.EnemyId != advised[0].EnemyId);

    /// <summary>Any one thing will do.</summary>
    public static bool IsChoice(List<EquipRecommendItem> advised) => advised.Exists(IsEnough) && !IsForSeveral(advised);

    /// <summary>Whether the player owns enough of it to get something.</summary>
    public static bool CheckHave(List<EquipRecommendItem> advised, EquipRecommendState state)
    {
        if (state == EquipRecommendState.IntrusionBattleState || IsChoice(advised))
            return advised.Exists(thing => thing.IsUsable);
        if (state != EquipRecommendState.RecommendItemState)
            return false;
        if (!IsForSeveral(advised))
            return HasForEachSlot(advised);
        var hasChoice = advised.Exists(thing => thing.CheckMethod == CheckMethod.OR);
        // An enemy whose items all count for another one has no group, and must not count as satisfied.
        return advised.GroupBy(thing => thing.EnemyId).Any(things => hasChoice && things.All(thing => thing.CheckMethod != CheckMethod.AND)
            ? things.Any(thing => thing.IsUsable)
            : HasForEachSlot(things));
    }

    /// <summary>Whether something that the player owns is still missing in the party. Where one thing is enough, the others are not.</summary>
    public static bool CheckNotEquip(List<EquipRecommendItem> advised, EquipRecommendState state, QorDeckInfo deck)
    {
        return IsForSeveral(advised) || advised.GroupBy(thing => thing.EnemyId).Any(things =>
            things.Any(thing => thing.IsUsable && !IsWorn(thing)) && !things.Any(thing => IsEnough(thing) && IsWorn(thing)));

        bool IsWorn(EquipRecommendItem thing) => IsIn(deck, thing, state);
    }

    /// <summary>The enemy asks for nothing else.</summary>
    public static bool IsEnough(EquipRecommendItem thing) => thing is { EnemyId: > 0, CheckMethod: not CheckMethod.AND };

    /// <summary>Of the goods of one enemy all may be needed, of other things one for each slot.</summary>
    static bool HasForEachSlot(IEnumerable<EquipRecommendItem> things) => things.GroupBy(thing => (thing.iTEM_TYPE, thing.IsSupporter)).All(slot =>
        slot.Key.iTEM_TYPE == ITEM_TYPE.P_ACCSE_1 && slot.First().CheckMethod != CheckMethod.SINGLE
            ? slot.All(thing => thing.IsUsable)
            : slot.Any(thing => thing.IsUsable));

    /// <summary>True when the party has it.</summary>
    public static bool IsIn(QorDeckInfo deck, EquipRecommendItem thing, EquipRecommendState state)
    {
        return thing switch
        {
            { IsNpc: true } => deck.NpcIDs.Any(IsHe),
            { IsSupporter: true } => deck.SupporterID == thing.ItemID,
            // Any weapon of the trade will do, and so will a companion who has learned it.
            { IsChara: true } => IsHe(User.GetJobFromWeaponID(deck.WeaponID)) || deck.NpcIDs.Any(IsHe),
            { iTEM_TYPE: ITEM_TYPE.WEAPON } => deck.WeaponID == thing.ItemID,
            { iTEM_TYPE: ITEM_TYPE.ACCSE } => deck.AccesID == thing.ItemID,
            { iTEM_TYPE: ITEM_TYPE.PRINCESS } => deck.DressID == thing.ItemID,
            _ when state == EquipRecommendState.IntrusionBattleState => deck.PrincessAccesID[0] == thing.ItemID,
            _ => deck.PrincessAccesID.Contains(thing.ItemID),
        };

        // He is still the same when he has outgrown himself.
        bool IsHe(int job) => Rules.ChangeTransJobIDtoNormalJobID(job) == thing.ItemID;
    }

    /// <summary>The pet that the player's has become.</summary>
    static int AsItIsNow(int id) => User.GetItemNumInfo(id) > 0 ? id : RowsOf(Evolutions, "s_id", id)
        .Select(way => way.Table.GetIntFromIndex(way.Row, "evol_id")).FirstOrDefault(grown => User.GetItemNumInfo(grown) > 0, id);

    static EquipRecommendItem Thing(int id, QorTableData table, int row, string enabled)
    {
        var category = Tables.GetIntFromLabel(Items, id, "category");
        var isTrade = category == (int)ItemCategory.CHARA;
        return new EquipRecommendItem
        {
            ItemID = id,
            ItemCategory = isTrade ? id : Rules.RoundingPrincessDressCategory(Rules.RoundingPrincessAccseCategory(category)),
            iTEM_TYPE = isTrade || Rules.WeaponCategoryCheck(category) ? ITEM_TYPE.WEAPON
                : Rules.CheckPrincessDressCategory(category) ? ITEM_TYPE.PRINCESS
                : Rules.CheckPrinncessAccseCategory(category) ? ITEM_TYPE.P_ACCSE_1
                : ITEM_TYPE.ACCSE,
            IsChara = isTrade,
            IsSupporter = Rules.SupporterCategoryCheck(category),
        }.Marked(table, row, enabled);
    }

    static EquipRecommendItem Marked(this EquipRecommendItem thing, QorTableData table, int row, string enabled)
    {
        (thing.Enableflg, thing.Advflg, thing.Hideflg) =
            (table.GetIntFromIndex(row, enabled) == 1, table.GetIntFromIndex(row, "adv_flg") == 1, table.GetIntFromIndex(row, "hide_flg") == 1);
        return thing;
    }

    static bool IsForRank(int band, int rank) => band is < 0 or >= Bands || band == Math.Min((rank - 1) / RanksOfBand, Bands - 1);

    static IEnumerable<(QorTableData Table, int Row)> RowsOf(string name, string column, int stage)
    {
        if (Tables.GetTableData(name) is not { } table)
            yield break;
        for (var row = 0; row < table.GetDataCount(); row++)
            if (table.GetIntFromIndex(row, column) == stage)
                yield return (table, row);
    }

    static int[] Numbers(QorTableData table, int row, string column) =>
        [.. (table.GetStringFromIndex(row, column) ?? "").Split(',').Select(part => int.TryParse(part, out var number) ? number : 0)];
}
