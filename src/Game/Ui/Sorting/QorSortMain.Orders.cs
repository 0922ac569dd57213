/*
 * Turns the player's sort choice into a chain of comparisons. SetSortFunction calls Order once
 * SceneType and ItemType are set and keeps the result; CompareItem then walks the chain until a
 * comparison is not zero. SortType has to be set before that, since a later change does not reach
 * a chain already built. LevelKey, however, reads SceneType at each comparison.
 * ItemUpGradePointSort stands apart as a complete comparison that uses neither the chain nor
 * Passes.
 */
using ITEM_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.ITEM_TYPE;
using Kind = Vantoria.Game.Core.Enums.Things.ItemCategory;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Ui.Sorting;

// The orders, and the keys that they are made of.
public static partial class QorSortMain
{
    /// <summary>An effect that no order knows goes last.</summary>
    const int Unordered = 999;

    /// <summary>Sort key by the effect of a dress or an accessory, ascending.</summary>
    static readonly int[] DressPowerSortOrdering = [99, 6, 4, 5, 3, 7, 8, 999, 11, 10, 9, 999, 999, 999, 2, 1, 12, 13];

    static OFD<QorItemClass>[] Order()
    {
        // The descending orders are numbered 0 to 3, so a number from 4 up sorts ascending, even
        // an unknown one.
        var descending = SortType < ITEM_SORT_TYPE.RareAscending;
        OFD<QorItemClass> rank = descending ? CompareRankDescending : CompareRankAscending;
        OFD<QorItemClass> power = descending ? ComparePowerDescending : ComparePowerAscending;
        OFD<QorItemClass> level = descending ? CompareLevelDescending : CompareLevelAscending;
        OFD<QorItemClass> points = descending ? CompareZuboPointDescending : CompareZuboPointAscending;
        OFD<QorItemClass> possession = descending ? ComparePossessionDescending : ComparePossessionAscending;
        OFD<QorItemClass> sort = descending ? CompareSortIDDescending : CompareSortIDAscending;
        OFD<QorItemClass> id = descending ? CompareItemIDDescending : CompareItemIDAscending;
        // Keeps its own order in both directions, and adds no key for weapons, goods and other
        // things.
        OFD<QorItemClass>[] effect = ItemType switch
        {
            ITEM_TYPE.DRESS => [CompareDressPower],
            ITEM_TYPE.ACCSE => [CompareAccsePower],
            _ => [],
        };

        // The chosen key leads, except that dresses and accessories sorted by power are grouped by
        // effect first, so power decides only within one effect place. PowerAscending for dresses
        // outside a sale for points gives filter, effect, power, rank, level, sort ID, item ID.
        OFD<QorItemClass>[] keys = SortType switch
        {
            ITEM_SORT_TYPE.PowerDescending or ITEM_SORT_TYPE.PowerAscending when SellsForPoints => [points, level, .. effect, rank, power],
            ITEM_SORT_TYPE.PowerDescending or ITEM_SORT_TYPE.PowerAscending => [.. effect, power, rank, level],
            ITEM_SORT_TYPE.UpGradeDescending or ITEM_SORT_TYPE.UpGradeAscending => [level, .. effect, rank, power],
            ITEM_SORT_TYPE.PossessionDescending or ITEM_SORT_TYPE.PossessionAscending => [possession, .. effect, rank, power],
            // Also for an unknown number in the settings.
            _ => [rank, .. effect, power, level],
        };
        // The filter comes first, so that no key can lift a rejected item above an accepted one.
        // The item ID comes last and separates different items that agree in all else.
        return [CompareFilter, .. keys, sort, id];
    }

    static bool SellsForPoints => SceneType == SCENE_TYPE.ITEM_SELL && Run.OpenPointExchangeSystem;

    /// <summary>
    /// True is greater than false, so the swapped operands put passing items first. It has no
    /// ascending twin, because that would bring the rejected items to the front.
    /// </summary>
    static int CompareFilter(QorItemClass x, QorItemClass y) => y.Passes.CompareTo(x.Passes);

    /// <summary>
    /// Swapping the operands reverses the order: for ranks 5 and 3 it compares 3 with 5, gets a
    /// negative number and puts 5 first.
    /// </summary>
    static int CompareRankDescending(QorItemClass x, QorItemClass y) => y.Rank.CompareTo(x.Rank);

    static int CompareRankAscending(QorItemClass x, QorItemClass y) => x.Rank.CompareTo(y.Rank);

    static int ComparePowerDescending(QorItemClass x, QorItemClass y) => y.Power.CompareTo(x.Power);

    static int ComparePowerAscending(QorItemClass x, QorItemClass y) => x.Power.CompareTo(y.Power);

    static int CompareLevelDescending(QorItemClass x, QorItemClass y) => LevelKey(y).CompareTo(LevelKey(x));

    static int CompareLevelAscending(QorItemClass x, QorItemClass y) => LevelKey(x).CompareTo(LevelKey(y));

    static int CompareZuboPointDescending(QorItemClass x, QorItemClass y) => y.QZ.CompareTo(x.QZ);

    static int CompareZuboPointAscending(QorItemClass x, QorItemClass y) => x.QZ.CompareTo(y.QZ);

    static int CompareSortIDDescending(QorItemClass x, QorItemClass y) => y.SortID.CompareTo(x.SortID);

    static int CompareSortIDAscending(QorItemClass x, QorItemClass y) => x.SortID.CompareTo(y.SortID);

    static int CompareItemIDDescending(QorItemClass x, QorItemClass y) => y.itemId.CompareTo(x.itemId);

    static int CompareItemIDAscending(QorItemClass x, QorItemClass y) => x.itemId.CompareTo(y.itemId);

    static int ComparePossessionDescending(QorItemClass x, QorItemClass y) => y.itemNum.CompareTo(x.itemNum);

    static int ComparePossessionAscending(QorItemClass x, QorItemClass y) => x.itemNum.CompareTo(y.itemNum);

    static int CompareDressPower(QorItemClass x, QorItemClass y) => EffectPlace(x).CompareTo(EffectPlace(y));

    /// <summary>
    /// Accessories take their place from the same table as dresses, with DressType as the index.
    /// </summary>
    static int CompareAccsePower(QorItemClass x, QorItemClass y) => EffectPlace(x).CompareTo(EffectPlace(y));

    /// <summary>Sorts by value as material, highest first. Of equal ones the plainest comes first, so that rare ones are spared.</summary>
    public static int ItemUpGradePointSort(QorItemClass x, QorItemClass y) =>
        (y.Point, Value(x), x.Rank, x.itemId).CompareTo((x.Point, Value(y), y.Rank, y.itemId));

    /// <summary>Among stones of the same worth those that cost nothing are used up first, then those that suit only one kind of thing.</summary>
    static int Value(QorItemClass material) => (Kind)material.Category switch
    {
        Kind.MAGIC_EVENT_STONE => 0,
        not Kind.MAGIC_STONE when Rules.UpgradeCategoryCheck(material.Category) => 1,
        _ => 2,
    };

    /// <summary>Key for sorting by "upgrade", whose meaning depends on the screen.</summary>
    static long LevelKey(QorItemClass item) => SceneType switch
    {
        SCENE_TYPE.EQUIP_CHANGE => item.itemLevel,
        SCENE_TYPE.ITEM_UPGRADE => item.Point,
        _ => item.SellValue,
    };

    /// <summary>
    /// The cast turns a negative effect into a huge number, so one comparison guards both ends of
    /// the table: -1 and 18 both give 999. Effect 15 has place 1 and leads, while effect 0 has 99,
    /// behind all places but 999.
    /// </summary>
    static int EffectPlace(QorItemClass item) =>
        (uint)item.DressType < DressPowerSortOrdering.Length ? DressPowerSortOrdering[item.DressType] : Unordered;
}
