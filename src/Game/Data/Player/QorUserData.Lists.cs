namespace Vantoria.Game.Data.Player;

// How the player last sorted, filtered and marked the lists of the screens.
public partial class QorUserData
{
    /// <summary>By <see cref="QorSortMain.FILTER_TYPE"/>.</summary>
    internal readonly int[] ItemSortType = new int[ItemLists.Count];

    /// <summary>By <see cref="QorSortMain.FILTER_TYPE"/>; each holds a bit set for each filter category.</summary>
    internal readonly List<int>[] ItemFilterSettings = [.. ItemLists.Select(_ => new List<int>())];

    internal List<int> FilterSortAutoHelpFlg = [];

    internal int MemberUpgradeSortType;
    internal int MemberFormSortType;
    internal List<int> MemberUpgradFilterSettings = [];
    internal List<int> MemberFormFilterSettings = [];
    internal List<int> MemberUpgradAttributeSettings = [];
    internal List<int> MemberFormAttributeSettings = [];
    internal int MemberFilterSortAutoHelpFlg;
    internal int PartyDeckSelectAutoHelpFlg;

    internal int SortHelperType;
    internal int SortFrendType;
    internal int FriendDressFilterSetting;
    internal int FriendDressFilterHelpFlag;

    internal int PrincessAppearanceDress;
    internal int[] PrincessAppearanceGoods = new int[2];
    internal bool UsePrincessAppearance;

    internal List<int> FavoriteDressIDList = [];
    internal List<int> FavoriteWeaponIDList = [];
    internal List<int> FavoriteAccseIDList = [];
    internal List<int> FavoritePrincessAccseIDList = [];

    /// <summary>The names under which the settings of each item list are stored, in the order of <see cref="QorSortMain.FILTER_TYPE"/>.</summary>
    internal static readonly IReadOnlyList<(string Sort, string Filter)> ItemLists =
    [
        ("ItemWeaponSortType", "ItemWeaponFilterSettings"),
        ("ItemAccseSortType", "ItemAccseFilterSettings"),
        ("ItemDressSortType", "ItemDressFilterSettings"),
        ("ItemGoodsSortType", "ItemGoodsFilterSettings"),
        ("ItemUpGrageWeaponSortType", "ItemUpGrageWeaponFilterSettings"),
        ("ItemUpGrageAccseSortType", "ItemUpGrageAccseFilterSettings"),
        ("ItemUpGrageDressSortType", "ItemUpGrageDressFilterSettings"),
        ("ItemUpGrageGoodsSortType", "ItemUpGrageGoodsFilterSettings"),
        ("ItemSellWeaponSortType", "ItemSellWeaponFilterSettings"),
        ("ItemSellAccseSortType", "ItemSellAccseFilterSettings"),
        ("ItemSellDressSortType", "ItemSellDressFilterSettings"),
        ("ItemSellGoodsSortType", "ItemSellGoodsFilterSettings"),
        ("ItemSellOtherSortType", "ItemSellOtherFilterSettings"),
    ];
}
