/*
 * Remembers the player's choices for sorting, filtering, help marks, appearance and favorites. The
 * thirteen item lists share two arrays, which take their length from ItemLists, so a place from 0
 * to 12 means the same list in all three. For example, place 4 is the weapon list under
 * ItemUpGrageWeaponSortType. A new pair therefore belongs at the end, together with its
 * FILTER_TYPE, since one put in the middle would shift the settings after it. The member and
 * friend lists have properties of their own.
 */
namespace Vantoria.Game.Data.Player;

// How the player last sorted, filtered and marked the lists of the screens.
public partial class QorUserData
{
    /// <summary>By <see cref="QorSortMain.FILTER_TYPE"/>.</summary>
    internal readonly int[] ItemSortType = new int[ItemLists.Count];

    /// <summary>By <see cref="QorSortMain.FILTER_TYPE"/>; each holds a bit set for each filter category.</summary>
    internal readonly List<int>[] ItemFilterSettings = [.. ItemLists.Select(_ => new List<int>())];

    private protected List<int> FilterSortAutoHelpFlg = [];

    private protected int MemberUpgradeSortType;
    private protected int MemberFormSortType;
    /// <summary>
    /// The private protected setter guards only the reference: other classes of the assembly can't
    /// replace the list, but they can add and remove entries. The same goes for the three lists
    /// below.
    /// </summary>
    internal List<int> MemberUpgradFilterSettings { get; private protected set; } = [];
    internal List<int> MemberFormFilterSettings { get; private protected set; } = [];
    internal List<int> MemberUpgradAttributeSettings { get; private protected set; } = [];
    internal List<int> MemberFormAttributeSettings { get; private protected set; } = [];
    private protected int MemberFilterSortAutoHelpFlg;
    private protected int PartyDeckSelectAutoHelpFlg;

    internal int SortHelperType { get; private protected set; }
    internal int SortFrendType { get; private protected set; }
    internal int FriendDressFilterSetting { get; private protected set; }
    internal int FriendDressFilterHelpFlag { get; private protected set; }

    internal int PrincessAppearanceDress { get; private protected set; }
    /// <summary>
    /// Starts with two places, both 0. Code that reads a fixed place depends on a replacement array
    /// being no shorter.
    /// </summary>
    internal int[] PrincessAppearanceGoods { get; private protected set; } = new int[2];
    internal bool UsePrincessAppearance { get; private protected set; }

    /// <summary>
    /// Favorites are kept apart by kind of item, so an id has to go into the list of its kind. Only
    /// the dresses can be read from outside the class and its derived classes.
    /// </summary>
    internal List<int> FavoriteDressIDList { get; private protected set; } = [];
    private protected List<int> FavoriteWeaponIDList = [];
    private protected List<int> FavoriteAccseIDList = [];
    private protected List<int> FavoritePrincessAccseIDList = [];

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
