/*
 * Lists the events of the monthly guests as plain data: thirteen stages, each with its number,
 * title, ticket, foes and place, wrapped into an event that holds its month and the four
 * companions it lends. The array All is the whole of it; there is no method here, so whoever wants
 * the guests of one month has to look through it. Foes come by their short names from the two
 * static imports, or by way of Visitors. A name that both imports had would be ambiguous as soon
 * as an entry used it, and would have to be written with its class.
 */
using static Vantoria.Content.World.Beyond.HoneycombMoon.Foes;
using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>The guests of each month have an isle in tow, and on it something that followed them. They fight for the player there.</summary>
internal static class GuestStages
{
    /// <summary>
    /// Two objects are nested in each entry, and so are their braces: Place, Type, IsOpen and Ally
    /// belong to the stage inside, Month, Rest and Lent to the event around it. The three inner
    /// lists name the foes; a null takes up a position without a foe, as in the middle of each
    /// second list. Month 12 has two entries, 10043 and 10061, and only the latter sets Rest, so
    /// Month alone does not tell them apart. Stage numbers do not follow the months either: month 1
    /// has 10045, month 4 has 10041.
    /// </summary>
    public static readonly EventDef[] All =
    [
        new(new(10045, ("Changeable", "変わりやすい空"), Items.RedTicket,
            [[Visitors.WetBlanket, Wickmoth], [Visitors.WetBlanket, null, Visitors.WetBlanket], [Visitors.WetBlanket, Pithling, Visitors.WetBlanket]])
        {
            Place = 237,
            Type = BattleStageType.SevenSinRedDemon,
        },
            EventStageType.Collabo) { Month = 1, Lent = (["Noon", "Mizzle", "Thaw", "Rumble"], 24) },
        new(new(10052, ("Out of the Box", "箱の中から"), Items.RedTicket,
            [[Visitors.Static, Wickmoth], [Visitors.Static, null, Visitors.Static], [Visitors.Static, Stairling, Visitors.Static]]) { Place = 239 },
            EventStageType.Collabo) { Month = 2, Lent = (["Tuft", "Fray", "Nap", "Patchwork"], 25) },
        new(new(10053, ("The House Does Not Sit", "本日は休会"), Items.RedTicket,
            [[Visitors.BroodingHush, Reedling], [Reedling, null, Visitors.BroodingHush],
                [Visitors.BroodingHush, Siltback, Visitors.BroodingHush]]) { Place = 337 },
            EventStageType.Collabo) { Month = 3, Lent = (["Hern", "Mother Brood", "Darner", "Teal"], 32) },
        new(new(10041, ("Market on the Ropes", "綱の上の市場"), Items.RedTicket,
            [[Visitors.Haggler, Wickmoth], [Visitors.Haggler, null, Visitors.Haggler],
                [Wickmoth, Visitors.Haggler, Visitors.Haggler]]) { Place = 235 },
            EventStageType.Collabo) { Month = 4, Lent = (["Lilac", "Poppy", "Damask", "Coral"], 26) },
        new(new(10042, ("The Marrow Show", "おばけかぼちゃ品評会"), Items.RedTicket,
            [[Visitors.Potling, Pithling], [Visitors.Potling, null, Visitors.Potling],
                [Pithling, Visitors.Potling, Visitors.Potling]]) { Place = 236 },
            EventStageType.Collabo) { Month = 5, Lent = (["Gourda", "Twine", "Neep", "Peasy and Posy"], 26) },
        new(new(10054, ("The Great Lull", "大ねんねこ"), Items.RedTicket,
            [[Reedling, Visitors.StraySheet], [Visitors.StraySheet, null, Reedling], [null, Visitors.GreatLull]])
        {
            Place = Stages.LullabyPlace,
            Type = BattleStageType.ToaruEndymion,
            IsOpen = true,
        },
            EventStageType.Collabo) { Month = 6, Lent = (["Bellow", "Blink", "Prism", "Trimmer"], 44) },
        new(new(10046, ("Return to Sender", "差出人へ返送"), Items.RedTicket,
            [[Visitors.Undelivered, Reedling], [Visitors.Undelivered, null, Visitors.Undelivered],
                [Reedling, Visitors.Undelivered, Visitors.Undelivered]])
        {
            Place = 335,
            Type = BattleStageType.MagiYorishiro,
            Ally = (Allies.NightClerk, 3),
        },
            EventStageType.Collabo) { Month = 7, Lent = (["Cork", "Flask", "Rook", "Ledger"], 30) },
        new(new(10047, ("Off the Line", "綱から飛んだもの"), Items.RedTicket,
            [[Visitors.StraySheet, Sockling], [Visitors.StraySheet, null, Visitors.StraySheet],
                [Visitors.StraySheet, Soapling, Visitors.StraySheet]]) { Place = 336 },
            EventStageType.Collabo) { Month = 8, Lent = (["Starch", "Mangle", "Peg", "Odd Glove"], 32) },
        new(new(10044, ("Bells Wanted", "鐘をさがしています"), Items.RedTicket,
            [[Visitors.Quilt, Visitors.Quilt], [Visitors.Quilt, null, Visitors.QuiltedSidler], [Visitors.Quilt, Visitors.QuiltedTower]])
        {
            Place = 334,
            Type = BattleStageType.CollaborationEva,
        },
            EventStageType.Collabo) { Month = 9, Lent = (["Steeple", "Gable", "Alder", "Verger"], 34) },
        new(new(10062, ("Nobody's Costumes", "だれも着ていない衣装"), Items.RedTicket,
            [[Visitors.Trunk, Sockling], [Visitors.Trunk, null, HushedCrank], [HushedRuffle, null, HushedCrank]])
        {
            Place = 240,
            Type = BattleStageType.FairyTailAcnologia,
        },
            EventStageType.Collabo) { Month = 10, Lent = (["Bustle", "Ruffle", "Crank", "Tulle"], 42) },
        // No guest of the inn dies at a blow there; its number says so.
        new(new(91001, ("No Room Left", "満室です"), Items.RedTicket,
            [[Visitors.DoorDraught, Emberling], [Visitors.StoveDoor, null, Visitors.DoorDraught],
                [Visitors.StoveDoor, null, Visitors.ManySleeves]]) { Place = 433 },
            EventStageType.Collabo) { Month = 11, Lent = (["Ostler", "Griddle", "Kettle", "Eiderdown"], 40) },
        new(new(10043, ("Biscuits at Midnight", "真夜中のビスケット"), Items.RedTicket,
            [[Humbug, Emberling], [StickyHumbug, null, Humbug], [WrappedHumbug, StickyHumbug.Or(HushedBruin), Humbug]]) { Place = 432 },
            EventStageType.Collabo) { Month = 12, Lent = (["Honeydew", "Nougat", "Crumb", "Flurry"], 42) },
        new(new(10061, ("A Hole in the Ice", "氷の穴"), Items.RedTicket,
            [[Visitors.ColdButterball, Reedling], [Visitors.ColdButterball, null, Visitors.FrostLamp],
                [Reedling, Visitors.IceFisher]]) { Place = 339 },
            EventStageType.Collabo) { Month = 12, Rest = 2, Lent = (["Skate", "Skewer", "Whittle", "Bruin"], 44) },
    ];
}
