/*
 * Decides whether an item passes the player's choice of rank, state, option and effect.
 * SetFilterState stores the answer in the item's Passes, which the sort order compares first, so
 * it has to run before the list is sorted. With OnFavorite set the masks are not read; otherwise
 * CheckFilter needs a yes from all four tests. Within one mask the buttons are alternatives, and a
 * single match is enough. The masks come from SetSortSettings, ItemType and SceneType from
 * SetSortFunction, so both belong before the first item is tested.
 */
using ITEM_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.ITEM_TYPE;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Ui.Sorting;

// Applies the filters. Each is a bit mask with a bit for each button; bit 0 lets everything pass.
public static partial class QorSortMain
{
    const int Everything = 1;

    // The effect that each button of an effect filter selects; -1 for none.
    static readonly int[] DressPowerFilterIndex = [-1, 15, 14, 4, 2, 3, 1, 5, 6, 10, 11, -1, -1, -1, -1, 8, 9, 16, 17];
    /// <summary>
    /// Looked up with DressSubType. It ends at button 16, so buttons 17 and 18 can match a dress
    /// only by its main effects.
    /// </summary>
    static readonly int[] DressSubPowerFilterIndex = [-1, 15, 14, 5, 6, -1, -1, -1, -1, 10, 11, 1, 2, 3, 4, 8, 9];
    static readonly int[] AccsePowerFilterIndex = [-1, 14, 10, 7, -1, 3, 1, 2, 5, 12, -1];
    static readonly int[] AccseSubPowerFilterIndex = [-1, 14, 10, 7, -1, -1, -1, 6, -1, 12, 2];
    static readonly int[] GoodsPowerFilterIndex = [-1, 3, 7, 1, -1, 2, 5, 6, 10, 12, 8];

    /// <summary>
    /// The values are positions in ItemFilterState, so they have to keep the order in which the
    /// four masks are stored.
    /// </summary>
    public enum FILTER_CATEGORY
    {
        /// <summary>Bit 1 for items without a star, and so on.</summary>
        RANK = 0,

        /// <summary>The state of the item, see <see cref="StateBits"/>.</summary>
        TYPE = 1,
        EFFECT = 2,

        /// <summary>Bit 1: has the option; bit 2: has it not.</summary>
        OPTION = 3,
        MAX = 4,
    }

    public enum Dress_ItemFilterType
    {
        All = 0,
        PlatinumUp = 1,
        MaterialUp = 2,
        GoldBoxUp = 3,
        CoinUp = 4,
        AtkUp = 5,
        HPUp = 6,
        CriticalUp = 7,
        AvoidanceUp = 8,
        ReflectionDown = 9,
        PenetrationUp = 10,
        WeaponEXPUp = 11,
        AccseEXPUp = 12,
        DressEXPUp = 13,
        GoodsEXPUp = 14,
        RareMonsterUp = 15,
        BigCrownUp = 16,
        EnemyHPDown = 17,
        DonutUp = 18,
        MAX = 19,
    }

    /// <summary>
    /// Each value is a button's bit number and its index in both accessory tables. None has -1
    /// there, because PassesEffect tests that bit itself.
    /// </summary>
    public enum Accse_ItemFilterType
    {
        All = 0,
        MaterialUp = 1,
        ReflectionDown = 2,
        JewelleryBoxUp = 3,
        None = 4,
        AtkUp = 5,
        HPUp = 6,
        CoinUp = 7,
        CriticalUp = 8,
        WoodenBoxUp = 9,
        AccseEXPUp = 10,
        MAX = 11,
    }

    public enum Goods_ItemFilterType
    {
        All = 0,
        AtkUp = 1,
        JewelleryBoxUp = 2,
        HPUp = 3,
        NoEffect = 4,
        CoinUp = 5,
        CriticalUp = 6,
        AvoidanceUp = 7,
        ReflectionDown = 8,
        WoodenBoxUp = 9,
        RareMonsterUp = 10,
        MAX = 11,
    }

    [Flags]
    enum StateBits
    {
        CanBeUpgraded = 1 << 1,
        Finished = 1 << 2,

        /// <summary>Only the upgrade screen has this button.</summary>
        IsMaterial = 1 << 3,
        CanLearn = 1 << 4,
    }

    /// <summary>Asks the filter about an item of the list.</summary>
    public static bool SetFilterState(QorItemClass item) =>
        item.Passes = OnFavorite ? User.GetFavoriteItemIDList(ItemCategory, item.itemId) : CheckFilter(item);

    /// <summary>
    /// Fewer than four masks, as before the first SetSortSettings, let no item pass; the check also
    /// keeps Filter from reading past the end of the list.
    /// </summary>
    public static bool CheckFilter(QorItemClass item) => ItemFilterState.Count >= (int)FILTER_CATEGORY.MAX
        && PassesRank(item) && PassesState(item) && PassesOption(item) && PassesEffect(item);

    static int Filter(FILTER_CATEGORY category) => ItemFilterState[(int)category];

    /// <summary>
    /// Addition binds tighter than the shift: rank 0 tests bit 1, and rank 4 tests bit 5, which
    /// together with bit 0 makes the mask 33.
    /// </summary>
    static bool PassesRank(QorItemClass item) => (Filter(FILTER_CATEGORY.RANK) & (Everything | 1 << item.Rank + 1)) != 0;

    static bool PassesState(QorItemClass item)
    {
        var filter = Filter(FILTER_CATEGORY.TYPE);
        if (ItemType == ITEM_TYPE.OTHER || (filter & Everything) != 0)
            return true;

        var (mastered, finished, learned) = (item.itemMaster != 0, item.itemLevel >= Run.MaxItemLevel, item.itemExp >= item.itemMaxExp);
        // May stay empty, for example for an item that is mastered and below the top level but
        // short of experience. Unless it counts as material, such an item passes only by bit 0.
        StateBits state = default;
        if (mastered && !finished && learned)
            state |= StateBits.CanBeUpgraded;
        if (mastered && finished)
            state |= StateBits.Finished;
        if (!mastered && !learned)
            state |= StateBits.CanLearn;
        if (SceneType == SCENE_TYPE.ITEM_UPGRADE && Rules.UpgradeCategoryCheck(item.Category))
            state |= StateBits.IsMaterial;
        return (filter & (int)state) != 0;
    }

    static bool PassesOption(QorItemClass item)
    {
        var filter = Filter(FILTER_CATEGORY.OPTION);
        if ((filter & Everything) != 0)
            return true;
        return ItemType switch
        {
            ITEM_TYPE.WEAPON => Has(Run.LeaderSkillHaveWeaponIDList.Contains(item.itemId)),
            ITEM_TYPE.DRESS => Has(Rules.HasOrder(item.itemId) || Rules.HasDream(item.itemId)),
            _ => true,
        };

        // With both buttons on, filter 6, either answer passes; with neither, filter 0, none does.
        bool Has(bool option) => (filter & (option ? 1 << 1 : 1 << 2)) != 0;
    }

    static bool PassesEffect(QorItemClass item)
    {
        var filter = Filter(FILTER_CATEGORY.EFFECT);
        if ((filter & Everything) != 0)
            return true;
        // A dress whose DressType is 0 passes whichever buttons are on, but an accessory or goods
        // with 0 needs its own button for that. Otherwise one match among main and secondary
        // effects suffices.
        return ItemType switch
        {
            ITEM_TYPE.DRESS => item.DressType == 0 || Selects(filter, DressPowerFilterIndex, item.DressType)
                || Selects(filter, DressPowerFilterIndex, item.DressType2) || Selects(filter, DressSubPowerFilterIndex, item.DressSubType),
            ITEM_TYPE.ACCSE when item.DressType == 0 => (filter & 1 << (int)Accse_ItemFilterType.None) != 0,
            ITEM_TYPE.ACCSE => Selects(filter, AccsePowerFilterIndex, item.DressType)
                || Selects(filter, AccseSubPowerFilterIndex, item.DressSubType),
            ITEM_TYPE.GOODS when item.DressType == 0 => (filter & 1 << (int)Goods_ItemFilterType.NoEffect) != 0,
            ITEM_TYPE.GOODS => Selects(filter, GoodsPowerFilterIndex, item.DressType),
            _ => true,
        };
    }

    /// <summary>Whether a button that is on selects this effect.</summary>
    static bool Selects(int filter, ReadOnlySpan<int> effects, int effect)
    {
        // Starts at 1 because PassesEffect has already dealt with bit 0. With the main table of
        // accessories, filter 8 has only button 3 on, which selects effect 7.
        for (var button = 1; button < effects.Length; button++)
        {
            if ((filter & 1 << button) != 0 && effects[button] == effect)
                return true;
        }
        return false;
    }
}
