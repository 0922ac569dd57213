using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>
/// An old doorframe in which the isles mark how tall somebody has grown. Each companion with a taller self has a notch there: whoever reaches it wins
/// the tool that makes him outgrow himself. The foes are those that his trade is made for; behind them waits an echo of what he was.
/// </summary>
internal static class NotchStages
{
    const int DaysOfWeek = 7;

    /// <summary>The game looks for them from this number on.</summary>
    const int First = 160001;

    static readonly (string Who, Words Name, int Place, Pop?[][] Waves)[] notches =
    [
        // Up where only a long pole reaches.
        ("Tam", ("The Doorframe", "背くらべの戸口"), 104,
            [[Sootwing, Emberling], [Sootwing, null, Sootwing], [Emberling, LockEcho]]),
        ("Brisa", ("Where the String Ends", "糸の尽きるところ"), 131,
            [[Sootwing, Reedling], [ClimbingFrog, null, Sootwing], [Sootwing, null, LockEcho]]),
        // Nothing here minds how hard it is hit, only how often.
        ("Odo", ("Too Broad for the Gate", "門より広い肩"), 302,
            [[ChessPebble, BrickHeap], [BrickHeap, null, ChessPebble], [ChessPebble, LockEcho]]),
        ("Pell", ("Light Enough for Two", "二人ぶんの明かり"), 204,
            [[Sootwing, Visitors.FrostLamp], [Drumskin, null, Sootwing], [Visitors.FrostLamp, LockEcho]]),
        // A long meal: whoever can't be healed doesn't see its end.
        ("Sorrel", ("Soup for Forty", "四十人ぶんのスープ"), 303,
            [[Lidling, Butterball], [Butterball, LayerCake, Lidling], [Lidling, LockEcho]]),
        ("Quill", ("Before the Ink Dries", "インクが乾くまえに"), 335,
            [[Visitors.Undelivered, Sockling], [Visitors.Undelivered, null, RingOfNotes], [Visitors.Undelivered, null, LockEcho]]),
        ("Dunnock", ("Up on the Ridge", "棟の上まで"), 203,
            [[ClimbingFrog, Stairling], [Stairling, null, ClimbingFrog], [ClimbingFrog, null, LockEcho]]),
        ("Ember", ("Nine Chimneys", "九本の煙突"), 402,
            [[Sootwing, Muff], [Muff, null, Sootwing], [Sootwing, LockEcho]]),
        ("Rill", ("A Bucket Without a Bottom", "底のない桶"), 301,
            [[Siltback, Reedling], [Siltback, null, Siltback], [Siltback, LockEcho]]),
        ("Linnet", ("Down to the Last Verse", "最後の一番まで"), 304,
            [[Drumskin, Reedling], [Drumskin, null, Drumskin], [Drumskin, null, LockEcho]]),
        ("Marl", ("Risen Twice", "二度ふくらむ"), 401,
            [[Claybell, LayerCake], [Claybell, null, Butterball], [Claybell, null, LockEcho]]),
        ("Flint", ("Harder Than Iron", "鉄よりかたく"), 403,
            [[Visitors.TinWaistcoat, Visitors.FlatIron], [Visitors.TinWaistcoat, null, Visitors.FlatIron], [Visitors.TinWaistcoat, KilnEcho]]),
        ("Copper", ("Double or Nothing", "倍か、なしか"), 235,
            [[Visitors.Haggler, RingOfNotes], [Visitors.Haggler, null, Visitors.Haggler], [RingOfNotes, LockEcho]]),
        ("Magpie", ("What Glitters Last", "最後に光るもの"), 333,
            [[Visitors.PatchBag, Sockling], [Visitors.PatchBag, null, Visitors.Trunk], [Visitors.PatchBag, LockEcho]]),
        ("Tumble", ("Rolling Uphill", "坂をのぼる樽"), 102,
            [[Nutling, ClimbingFrog], [Nutling, null, SkittleKing], [SkittleKing, LockEcho]]),
        ("Mother Brood", ("The Longest Hem", "いちばん長いすそ"), 336,
            [[Visitors.Quilt, Muff], [Visitors.StraySheet, null, Visitors.Quilt], [Visitors.StraySheet, LockEcho]]),
    ];

    static readonly StageDef[] stages = [.. notches.Select((notch, i) => new StageDef(First + i, notch.Name,
        Units.All.First(unit => unit.FormerSelf == Units.Named(notch.Who)).WeaponId, notch.Waves) { Place = notch.Place })];

    public static readonly StageDef Doorframe = stages[0];

    public static readonly EventDef[] All = [.. notches.Select((notch, i) => new EventDef(stages[i], EventStageType.Normal)
    {
        Isle = Doorframe,
        // The first is always there: the frame hangs on it.
        Days = i == 0 ? [] : [(DayOfWeek)(i % DaysOfWeek)],
        Needs = notch.Who,
        Rule = Words.Around(("Only if {0} has joined you. The first win brings the tool for the awakened form",
            "{0}が仲間にいるときだけ。はじめての勝利で、目覚めの道具がもらえます"), Units.Named(notch.Who).Name),
    })];
}
