namespace Vantoria.Game.Screens.Upgrade;

/// <summary>
/// Prices and experience of the workshop, calculated like on the server. Previews, confirmations and requests all use these methods, so that they
/// always agree.
/// </summary>
internal static class WorkshopRates
{
    /// <summary>Times the price of the last level.</summary>
    const int Hammer = 3;

    const string Levels = "itemmasters";

    static readonly NumberedColumns priceAtLevel = new("price_lv"), neededAtLevel = new("gage_lv"), learnedAtLevel = new("expball_lv");

    /// <summary>Experience on the gauge that the level above this one needs.</summary>
    public static int NeededAt(int thing, int level) => Tables.GetIntFromLabel(Levels, thing, neededAtLevel[level]);

    /// <summary>Experience on the gauge from this level to the highest.</summary>
    public static int NeededFrom(int thing, int level)
    {
        var needed = 0;
        for (; level < Run.MaxItemLevel; level++)
            needed += NeededAt(thing, level);
        return needed;
    }

    /// <summary>Experience that a thing takes out of its pool: at this level no more than it can hold.</summary>
    public static int ToLearn(QorInventoryInfo thing) => Math.Max(LearnedAt(thing.itemId, thing.itemLevel) - thing.itemExp, 0);

    /// <summary>The same under the hammer, which leaves nothing to learn at any level.</summary>
    public static int ToLearnAll(QorInventoryInfo thing)
    {
        var learned = -thing.itemExp;
        for (var level = thing.itemLevel; level <= Run.MaxItemLevel; level++)
            learned += LearnedAt(thing.itemId, level);
        return Math.Max(learned, 0);
    }

    /// <summary>Experience of one piece for an item or a pet. A copy of it counts double.</summary>
    public static int WorthOf(int material, int target) =>
        Tables.GetIntFromLabel("itemdatas", material, "refining_value") * (material == target ? 2 : 1);

    /// <summary>Price for one piece on the anvil.</summary>
    public static long PriceOf(int material, int thing, int level) =>
        IsFree(material, thing) ? 0 : Less(Tables.GetIntFromLabel(Levels, thing, priceAtLevel[level]), Run.ItemUpGradeCostOff.OffPrice);

    /// <summary>Price of one piece under the hammer, independent of the item's level.</summary>
    public static long HammerPriceOf(int material, int thing) => Hammer * PriceOf(material, thing, Run.MaxItemLevel - 1);

    /// <summary>Price for one piece of food.</summary>
    public static long FoodPriceOf(int food, int pet, int level) =>
        food == pet ? 0
            : Less(Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet, level), "gold"), Run.PetUpGradeCostOff.OffPrice);

    /// <summary>Experience that a pet needs for its next level; 0 at the highest one.</summary>
    public static int FoodNeededAt(int pet, int level) => level >= Rules.GetSupporterMaxLevel(User.GetItemRank(pet)) ? 0
        : Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet, level), "exp");

    /// <summary>The same until it is fully grown.</summary>
    public static int FoodNeededFrom(int pet, int level)
    {
        var needed = 0;
        for (; FoodNeededAt(pet, level) is > 0 and var more; level++)
            needed += more;
        return needed;
    }

    /// <summary>Adds levels to a pet, which keeps the remaining experience and may gain several levels at once.</summary>
    public static (int Level, int Gauge) Grow(int pet, int level, int gauge)
    {
        while (FoodNeededAt(pet, level) is > 0 and var needed && gauge >= needed)
        {
            gauge -= needed;
            level++;
        }
        return (level, gauge);
    }

    /// <summary>Price of several pieces, in coins and in points.</summary>
    public static (long Coins, long Points) SaleOf(int item, int count) =>
        ((long)User.GetItemClearance(item) * count, (long)Rules.GetItemQZValue(item) * count);

    static int LearnedAt(int thing, int level) => Tables.GetIntFromLabel("itemdatas", thing, learnedAtLevel[level]);

    static bool IsFree(int material, int thing) => material == thing || User.GetItemCategory(material) == (int)ItemCategory.MAGIC_EVENT_STONE;

    static long Less(long price, int percent) => price - price * percent / 100;
}
