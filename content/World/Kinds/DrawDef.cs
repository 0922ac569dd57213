namespace Vantoria.Content.World.Kinds;

/// <summary>One bell of chance. The chance of an item is its weight against the sum of all.</summary>
/// <param name="Tickets">Tickets for one ring; the type determines which kind.</param>
/// <param name="Later">Weights for the second roll, when the first was refused.</param>
/// <param name="FreeRings">Rings that cost nothing, once for each player.</param>
/// <param name="BoughtRings">Rings that take only bought tickets, once for each player. Without such tickets the bell is hidden.</param>
/// <param name="Hours">Hours of the day in which it hangs in the loft, by the player's clock.</param>
/// <param name="Month">Month in which it hangs there; 0: always.</param>
/// <param name="Achievement">Achievement for ringing the bell, which then can't be rung again; 0: as often as there are tickets.</param>
internal sealed record DrawDef(int SlotId, QorSlotTypes Type, Words Name, Words Info, int Tickets, int FreeRings, (int Item, int Weight)[] Items,
    (int Item, int Weight)[]? Later = null, int BoughtRings = 0, (int From, int Until)? Hours = null, int Month = 0, int Achievement = 0)
{
    /// <summary>From this number on, bells give only items that the player doesn't have.</summary>
    const int FirstCollector = 9100;

    /// <summary>Pictures that several bells share.</summary>
    const int OfCollectors = 10, OfVisitors = 11;

    /// <summary>Each item once, with its weights in the first roll and in the second; a bell may name one beside its whole rarity.</summary>
    public IEnumerable<(int Item, int Weight, int Later)> Chances => Items.Zip(Later ?? Items, (first, later) => (first.Item, first.Weight, Later: later.Weight))
        .GroupBy(chance => chance.Item, (item, same) => (item, same.Sum(chance => chance.Weight), same.Sum(chance => chance.Later)));

    /// <summary>For its board: whoever comes more often here than others of the same rarity, then the rarest.</summary>
    public IEnumerable<int> Featured => Items.GroupBy(chance => chance.Item).OrderByDescending(same => same.Count())
        .ThenBy(same => same.Sum(chance => chance.Weight)).Select(same => same.Key);

    public int Picture => SlotId >= FirstCollector ? OfCollectors : Month > 0 ? OfVisitors : SlotId;

    /// <summary>The game finds its picture and its texts by it, and these have room for two digits.</summary>
    public int Number => SlotId < FirstCollector ? SlotId : SlotId - FirstCollector + 23;
}
