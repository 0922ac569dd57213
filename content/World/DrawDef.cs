namespace Vantoria.Content.World;

internal enum DrawType
{
    Friend = 1,
    Premium = 2,
    Event = 3,
    Gold = 4,
    Navigation = 5,
    Enjoy = 6,
    Redraw = 10,
}

/// <summary>One bell of chance. The chance of an item is its weight against the sum of all.</summary>
/// <param name="Tickets">Tickets for one ring; the type says which kind.</param>
/// <param name="FreeRings">Rings that cost nothing, once for each player.</param>
internal sealed record DrawDef(int SlotId, DrawType Type, Words Name, Words Info, int Tickets, int FreeRings, (int Item, int Weight)[] Items);
