namespace Vantoria.Game.Screens.Achievements;

/// <summary>Sorts achievements by their number or by their reward.</summary>
internal static class AchievementOrder
{
    /// <summary>Sort keys for groups of categories: all equipment, upgrade materials, and titles.</summary>
    const int EquipItem = 1000, UpgradeStone = 2000, Title = 3000;

    /// <summary>Categories that no order names come last.</summary>
    const int Last = 100;

    const int Red = (int)ItemCategory.PremiumTicket, Green = (int)ItemCategory.ContinueTicket, White = (int)ItemCategory.FriendTicket,
        Blue = (int)ItemCategory.NAVIGATING_TICKET, Gold = (int)ItemCategory.GoldTicket;

    static readonly Dictionary<SORT_TYPE, int[]> ranks = new()
    {
        [SORT_TYPE.TICKET] = [Red, Green, White, Blue, Gold, EquipItem, UpgradeStone, Title],
        [SORT_TYPE.ITEM] = [EquipItem, UpgradeStone, Red, Green, White, Blue, Gold, Title],
        [SORT_TYPE.UPGRADE] = [UpgradeStone, Red, Green, White, Blue, Gold, EquipItem, Title],
        [SORT_TYPE.TITLE] = [Title, Red, Green, White, Blue, Gold, EquipItem, UpgradeStone],
    };

    internal enum SORT_TYPE
    {
        ID = 0,
        TICKET = 1,
        ITEM = 2,
        UPGRADE = 3,
        TITLE = 4,
        MAX = 5,
    }

    internal static List<AchievementListContents> By(this IEnumerable<AchievementListContents> achievements, SORT_TYPE order) => order == SORT_TYPE.ID
        ? [.. achievements.OrderBy(one => one.myRecordSort)]
        : [.. achievements.OrderBy(one => RankOf(one, order)).ThenBy(one => one.firstItemID).ThenBy(one => one.myRecordSort)];

    /// <summary>On the map, achievements that are still open come first.</summary>
    internal static List<AchievementListContents> OpenFirst(this IEnumerable<AchievementListContents> achievements) =>
        [.. achievements.OrderBy(one => one.isCleared).ThenBy(one => one.myRecordSort)];

    static int RankOf(AchievementListContents achievement, SORT_TYPE order)
    {
        var item = achievement.firstItemID;
        // Most titles come with a thing, by which the other orders go.
        var kind = item == 0 || order == SORT_TYPE.TITLE && achievement.Title != "" ? Title : User.GetItemCategory(item);
        if (kind != Title && Rules.EquipItemCategoryCheck(kind))
            kind = EquipItem;
        else if (kind != Title && Rules.UpgradeCategoryCheck(kind))
            kind = UpgradeStone;
        return Array.IndexOf(ranks[order], kind) is >= 0 and var place ? place : Last;
    }
}
