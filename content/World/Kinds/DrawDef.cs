namespace Vantoria.Content.World.Kinds;

/// <summary>One bell of chance. The chance of an item is its weight against the sum of all.</summary>
/// <param name="Tickets">Tickets for one ring; the type says which kind.</param>
/// <param name="Later">Weights when it is rung again because the first roll was refused.</param>
/// <param name="FreeRings">Rings that cost nothing, once for each player.</param>
/// <param name="BoughtRings">Rings that take only tickets that were bought, once for each player. Without such tickets the bell is hidden.</param>
/// <param name="Hours">From when until when it hangs in the loft each day, by the server's clock.</param>
/// <param name="Month">In which it hangs there; 0: always.</param>
/// <param name="Achievement">Done when the bell was rung, which then can't be rung again; 0: as often as there are tickets.</param>
internal sealed record DrawDef(int SlotId, QorSlotTypes Type, Words Name, Words Info, int Tickets, int FreeRings, (int Item, int Weight)[] Items,
    (int Item, int Weight)[]? Later = null, int BoughtRings = 0, (int From, int Until)? Hours = null, int Month = 0, int Achievement = 0)
{
    /// <summary>Bells with such numbers give only what the player has none of.</summary>
    const int FirstCollector = 9100;

    /// <summary>Of its picture and its texts, which have room for two digits.</summary>
    public int Number => SlotId < FirstCollector ? SlotId : SlotId - FirstCollector + 23;
}
