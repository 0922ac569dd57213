using Vantoria.Content.Art.Creatures;
using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>A stage on board of a ship that lies over the isles.</summary>
/// <param name="Model">Model on the map.</param>
internal sealed record ShipDef(StageDef Stage, EventStageType Type, string Model)
{
    /// <summary>On which it is there; every day without any.</summary>
    public DayOfWeek[] Days { get; init; } = [];

    /// <summary>How often it can be emptied on a day; any number without.</summary>
    public int Plays { get; init; } = 1;

    /// <summary>Beside the coins.</summary>
    public int Tiaras { get; init; }

    /// <summary>That lie in its last wave, which is offered for a ticket or more. Without any there is no such wave.</summary>
    public int TiarasToBet { get; init; }
}

/// <summary>
/// Ships are numbered with the stages of their area: 70 wanders over it, 68 has a place of its own. Others from 20 on come on some days of the week,
/// and 66 brings the circus. The runaway lies beside the first isle.
/// </summary>
internal static class Ships
{
    /// <summary>
    /// The last digits of a place on board, in every area; the second is for a ship with tiaras, beside one without. Below 20, or the game would look
    /// for the places of ships in a bundle of their own.
    /// </summary>
    const int DeckPlace = 18, TiaraDeckPlace = 19;

    public const int MapleBoat = 68, Runaway = 10111;

    const int Wanderer = 70, Steamer = 20, Circus = 66;

    public static readonly ShipDef[] All =
    [
        Merchant(1, ("The Button Barge", "ボタンのはしけ"), Items.WhiteTicket, Mothling, Buttoncap, Mossling),
        Merchant(2, ("The Fruit Boat", "果物の舟"), Items.Stone, Wickmoth, Nutling, Sockling).With(Nutling, 6),
        Merchant(3, ("The Bottle Packet", "瓶の郵便船"), Items.BigStone, Reedling, Soapling, Visitors.Undelivered).With(BrickHeap, 7),
        Merchant(4, ("The Night Freighter", "夜の貨物船"), Items.BellStone, Emberling, Sootwing, Muff).With(Muff, 9),
        new(new(200 + MapleBoat, ("The Maple Leaf", "もみじ丸"), Items.RedTicket, [[Pithling, Nutling, Stairling]]) { Place = 200 + DeckPlace },
            EventStageType.Special, Boats.Maple),
        new(new(300 + Steamer, ("The Kettle Steamer", "やかん蒸気船"), Items.BigStone, [[Reedling, Soapling, Butterball.Or(Visitors.Trunk)]]) { Place = 300 + TiaraDeckPlace },
            EventStageType.Special, Boats.Teapot)
            { Days = [DayOfWeek.Wednesday, DayOfWeek.Saturday, DayOfWeek.Sunday], Tiaras = 2 },
        new(new(100 + Circus, ("The Dream Circus", "夢のサーカス船"), Items.GoldTicket, [[Mothling, Buttoncap, Mossling]]) { Place = 100 + DeckPlace },
            EventStageType.Special, Boats.Circus)
            { Days = [DayOfWeek.Wednesday, DayOfWeek.Friday, DayOfWeek.Sunday] },
        new(new(Runaway, ("The Runaway", "逃げだした舟"), Items.RedTicket, [[null, Visitors.RunawayBoat]]) { Place = 143 }, EventStageType.ChaseTreasureShip,
            Visitors.RunawayBoat.Model)
            { Days = [DayOfWeek.Thursday, DayOfWeek.Friday, DayOfWeek.Saturday, DayOfWeek.Sunday], Plays = 0 },
    ];

    public static bool IsDeck(StageDef stage) => stage.Number is DeckPlace or TiaraDeckPlace;

    /// <param name="wave">Number of the wave, from 1.</param>
    public static bool IsBet(StageDef stage, int wave) => wave == stage.Waves.Length && Array.Find(All, ship => ship.Stage == stage)?.TiarasToBet > 0;

    static ShipDef Merchant(int area, Words name, int gift, params Pop[] stowaways) =>
        new(new(area * 100 + Wanderer, name, gift, [stowaways]) { Place = area * 100 + DeckPlace }, EventStageType.Special, Boats.Merchant);

    /// <summary>Behind its cargo there is a strongroom, which opens for a bet.</summary>
    static ShipDef With(this ShipDef ship, EnemyDef guard, int tiaras) => ship with
    {
        Stage = ship.Stage with { Waves = [.. ship.Stage.Waves, [null, null, guard]] }, Type = EventStageType.ExTreasureShip, TiarasToBet = tiaras,
    };
}
