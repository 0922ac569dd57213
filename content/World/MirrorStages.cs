using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>
/// A mirror in which companions see themselves as they will stand one day. Whoever steps before it plays a battle with the taller self, and with
/// what that one does best; the doorframe beside it is where he is won.
/// </summary>
internal static class MirrorStages
{
    /// <summary>The game reads from the number whose face stands in the list.</summary>
    const int First = 90000;

    static readonly (int Job, Words Name, DayOfWeek[] Days, int Gift, int Place, int Level, string[] Beside, Pop?[][] Waves)[] mirrored =
    [
        // The muff guards all in front of it; an anchor comes from above.
        (1, ("Over Their Heads", "頭ごしの錨"), [], Items.Stone, 104, 34, ["Brisa", "Sorrel", "Wren"],
            [[Reedling, Sidler], [Muff, Reedling], [BrickHeap, Muff, Sidler]]),
        // Things that stand in the way, and little else.
        (3, ("Make Way", "道をあけて"), [DayOfWeek.Monday, DayOfWeek.Friday], Items.BigStone, 302, 34, ["Tam", "Pell", "Rill"],
            [[BrickHeap, Reedling], [BrickHeap, BrickHeap, Reedling], [BrickHeap, Visitors.PaintedBrickHeap, BrickHeap]]),
        // Many small lights: one breath for all that flicker.
        (4, ("One Breath for All", "ひと息でみんな"), [DayOfWeek.Tuesday, DayOfWeek.Saturday], Items.WhiteTicket, 204, 26, ["Odo", "Quill", "Sorrel"],
            [[Wickmoth, Wickmoth, Wickmoth], [Wickmoth, Lidling, Wickmoth], [Wickmoth, Wickmoth, Wickmoth, Wickmoth]]),
        // All that grows there is thirsty.
        (10, ("Watering the Giants", "巨人に水やり"), [DayOfWeek.Wednesday, DayOfWeek.Sunday], Items.Stone, 301, 34, ["Odo", "Brisa", "Ember"],
            [[ClimbingFrog, Visitors.Quilt], [Visitors.Quilt, null, ClimbingFrog], [ClimbingFrog, Visitors.Quilt, ClimbingFrog]]),
        // Each has more lives than one, and she unpicks them.
        (62, ("Unpicked", "ほどいてしまえ"), [DayOfWeek.Thursday, DayOfWeek.Saturday], Items.BigStone, 203, 26, ["Tam", "Pell", "Dunnock"],
            [[Sockling, Sockling], [Sockling, Stairling, Sockling], [Sockling, Visitors.QuickwittedSockling, Sockling]]),
    ];

    static readonly StageDef[] stages = [.. mirrored.Select(one => new StageDef(First + one.Job, one.Name, one.Gift, one.Waves) { Place = one.Place })];

    public static readonly StageDef Mirror = stages[0];

    public static readonly EventDef[] All = [.. mirrored.Select((one, i) => new EventDef(stages[i], EventStageType.Normal)
    {
        Isle = Mirror,
        Days = one.Days,
        Lent = ([Units.Of(UnitDef.Taller + one.Job).Name.En, .. one.Beside], one.Level),
        Rule = Words.Around(("{0} leads the way", "先頭は{0}"), Units.Of(UnitDef.Taller + one.Job).Name),
    })];
}
