using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>The items marked for a hammer, and the experience that the pools give for them.</summary>
internal sealed class HammerPicks
{
    const int TooManyText = 2017050, PoolText = 2017040;

    /// <summary>Kind of hammer; without one nothing can be marked.</summary>
    public UPGRADE_TYPE UpgradeType { get; private set; }

    /// <summary>Things that fit under it.</summary>
    public int HammerMax { get; private set; }

    /// <summary>Marked items, in the order in which they were marked.</summary>
    public List<int> Items { get; } = [];

    /// <summary>Experience taken from the pools, by the slot in which the things are worn.</summary>
    public int[] UseExp { get; } = new int[4];

    public bool IsOn => UpgradeType != UPGRADE_TYPE.NORMAL;

    public static int PoolOf(int item)
    {
        User.GetEquipItemCategory(item, out var slot);
        return (int)slot;
    }

    /// <summary>There is nothing that a hammer could do for it.</summary>
    public static bool IsFinished(QorInventoryInfo thing) => thing.itemLevel >= Run.MaxItemLevel && WorkshopRates.ToLearnAll(thing) == 0;

    /// <summary>Its jar still holds all that it has to learn, beside what the marked items take.</summary>
    public bool CanTeach(QorInventoryInfo thing)
    {
        var pool = PoolOf(thing.itemId);
        return UseExp[pool] + WorkshopRates.ToLearnAll(thing) <= User.GetPoolEXP(pool);
    }

    public void Begin(UPGRADE_TYPE hammer, int most)
    {
        (UpgradeType, HammerMax) = (hammer, most);
        Items.Clear();
        Array.Clear(UseExp);
    }

    public void End() => Begin(UPGRADE_TYPE.NORMAL, 0);

    /// <summary>Marks it, or no longer.</summary>
    /// <returns>Text that says why not; 0 when it is done.</returns>
    public int Toggle(QorInventoryInfo thing)
    {
        var (pool, needed) = (PoolOf(thing.itemId), WorkshopRates.ToLearnAll(thing));
        if (Items.Remove(thing.itemId))
            needed = -needed;
        else if (Items.Count >= HammerMax)
            return TooManyText;
        else if (!CanTeach(thing))
            return PoolText;
        else
            Items.Add(thing.itemId);
        UseExp[pool] += needed;
        return 0;
    }
}
