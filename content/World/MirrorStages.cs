using Vantoria.Content.Art.Scenery;
using static Vantoria.Content.World.Beyond.TheLongYarn.Foes;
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

    /// <summary>Sweets lie there in every wave.</summary>
    public const int SweetPlace = 246;

    /// <param name="Job">Of the companion as he is; his taller self is lent.</param>
    /// <param name="Throw">What only he does, told among the ranks; short, with the place of his name.</param>
    /// <param name="Days">On which it is there; every day without any.</param>
    /// <param name="Beside">Who comes along, at the same level.</param>
    sealed record Reflection(int Job, Words Name, Words Throw, DayOfWeek[] Days, int Gift, int Place, int Level, string[] Beside, Pop?[][] Waves)
    {
        public bool IsOpen { get; init; }

        /// <summary>In each wave, where others would have those of the place.</summary>
        public FieldLayout? Boards { get; init; }

        public (int Weaker, int Stronger)? Attributes { get; init; }

        public StageDef Stage => field ??= new(First + Job, Name, Gift, Waves) { Place = Place, IsOpen = IsOpen, Boards = Boards };
    }

    static readonly Reflection[] mirrored =
    [
        // The muff guards all in front of it; an anchor comes from above.
        new(1, ("Over Their Heads", "頭ごしの錨"), ("{0} drops it from above", "{0}は上から落とす"),
            [], Items.Stone, 104, 34, ["Brisa", "Sorrel", "Wren"],
            [[Reedling, Sidler], [Muff, Reedling], [BrickHeap, Muff, Sidler]]),
        // All have hidden, some of them up on the boards. A flock looks everywhere.
        new(2, ("Ready or Not!", "もういいかい"), ("{0}'s kites find them all", "{0}の凧は、だれでも見つける"),
            [DayOfWeek.Tuesday, DayOfWeek.Friday], Items.Stone, 145, 34, ["Odo", "Sorrel", "Pell"],
            [[null, Reedling, null, Sidler], [null, Sidler, null, Reedling, Sidler], [null, Sidler, null, Sidler, Siltback]])
            { Boards = new([], (.1f, 2)) { Perches = [(2, 3.9f), (4, 2.9f)] } },
        // Things that stand in the way, and little else.
        new(3, ("Make Way", "道をあけて"), ("{0} pushes walls aside", "{0}は塀ごと押しのける"),
            [DayOfWeek.Monday, DayOfWeek.Friday], Items.BigStone, 302, 34, ["Tam", "Pell", "Rill"],
            [[BrickHeap, Reedling], [BrickHeap, BrickHeap, Reedling], [BrickHeap, Visitors.PaintedBrickHeap, BrickHeap]]),
        // Many small lights: one breath for all that flicker.
        new(4, ("One Breath for All", "ひと息でみんな"), ("{0} blows them all out", "{0}はまとめて吹き消す"),
            [DayOfWeek.Tuesday, DayOfWeek.Saturday], Items.WhiteTicket, 204, 26, ["Odo", "Quill", "Sorrel"],
            [[Wickmoth, Wickmoth, Wickmoth], [Wickmoth, Lidling, Wickmoth], [Wickmoth, Wickmoth, Wickmoth, Wickmoth]]),
        // They hardly hurt. But one party coughs, is deaf and wet through, and there is a herb for each.
        new(5, ("Smoke, Noise and Wet Feet", "煙と騒音とぬれた足"), ("{0}'s soup cures them all", "{0}のスープはみんなに効く"),
            [DayOfWeek.Wednesday, DayOfWeek.Sunday], Items.WhiteTicket, 344, 42, ["Tam", "Ember", "Brisa"],
            [[Emberling, Sought.OldPump], [Claybell, Emberling, Sought.OldPump], [Emberling, Claybell, Emberling, Claybell]]) { IsOpen = true },
        // Whoever knocks in front winds them up. The post comes in behind.
        new(6, ("By the Back Door", "裏口からどうぞ"), ("{0} delivers from behind", "{0}の配達はうしろから"),
            [DayOfWeek.Monday, DayOfWeek.Thursday], Items.BigStone, 343, 46, ["Tam", "Wren", "Sorrel"],
            [[Bobbinback], [null, Bobbinback, Bobbinback], [Bobbinback, Bobbinback, Bobbinback]]) { IsOpen = true },
        // Behind a wall, and as far away as can be: the longer he slides, the larger he gets there.
        new(8, ("The Longest Slide", "いちばん長いすべり台"), ("{0} lands largest far away", "{0}は遠いほど大きく着く"),
            [DayOfWeek.Monday, DayOfWeek.Saturday], Items.Stone, 244, 34, ["Tam", "Pell", "Rill"],
            [[null, null, null, Sidler], [null, null, null, Reedling, Sidler], [null, null, null, Siltback, Siltback]])
            { Boards = new([], (.1f, 2)) },
        // Blows only dent an iron, but criticals go in, and the gold of the dial is nothing else.
        new(9, ("Too Many Irons in the Fire", "火にかけすぎたアイロン"), ("{0}'s dial: stop it on gold", "{0}の目盛りは金で止める"),
            [DayOfWeek.Tuesday, DayOfWeek.Thursday], Items.BigStone, 435, 40, ["Odo", "Rill", "Sorrel"],
            [[Visitors.FlatIron], [Visitors.FlatIron, Emberling], [Visitors.FlatIron, Emberling, Visitors.FlatIron]]) { IsOpen = true },
        // All that grows there is thirsty.
        new(10, ("Watering the Giants", "巨人に水やり"), ("{0} waters a whole row", "{0}は一列まるごと水やり"),
            [DayOfWeek.Wednesday, DayOfWeek.Sunday], Items.Stone, 301, 34, ["Odo", "Brisa", "Ember"],
            [[ClimbingFrog, Visitors.Quilt], [Visitors.Quilt, null, ClimbingFrog], [ClimbingFrog, Visitors.Quilt, ClimbingFrog]]),
        // Three verses, one for each of them; they get up for an encore, and everybody joins in.
        new(15, ("Three Verses and an Encore", "三番まで、それからアンコール"), ("{0} sings a verse for each", "{0}はひとりに一番ずつ歌う"),
            [DayOfWeek.Friday, DayOfWeek.Sunday], Items.WhiteTicket, 245, 28, ["Quill", "Wren", "Brisa"],
            [[Visitors.Understudy, Visitors.Understudy, Visitors.Understudy], [Visitors.Understudy, null, Visitors.Understudy, Visitors.Understudy],
                [Visitors.Understudy, Visitors.Understudy, null, Visitors.Understudy]]) { IsOpen = true },
        // A sweet lies in each wave. Others grow once, and he each time.
        new(16, ("One More Can't Hurt", "もうひとつだけ"), ("{0} grows with each sweet", "{0}は菓子のたびに大きくなる"),
            [DayOfWeek.Tuesday, DayOfWeek.Saturday], Items.Stone, SweetPlace, 34, ["Sorrel", "Pell", "Odo"],
            [[Lidling, LayerCake], [LayerCake, Lidling, LayerCake], [LayerCake, LayerCake, Lidling, LayerCake, LayerCake]]) { IsOpen = true },
        // Water puts out whoever burns, and he burns hotter with each blow.
        new(21, ("Where the Puddles Were", "水たまりのあったところ"), ("{0} dries them up", "{0}なら水もかわかす"),
            [DayOfWeek.Monday, DayOfWeek.Wednesday], Items.BigStone, 345, 36, ["Ember", "Linnet", "Pell"],
            [[Reedling, Sidler], [Sidler, Sought.OldPump], [Siltback, Reedling, Siltback]]) { IsOpen = true, Attributes = (200, 70) },
        // He deals once and is gone: each wave is one card.
        new(25, ("All on One Card", "一枚にかける"), ("{0} deals once a wave", "{0}の札はウェーブに一度"),
            [DayOfWeek.Thursday, DayOfWeek.Saturday], Items.RedTicket, 146, 34, ["Tam", "Wren", "Rill"],
            [[Visitors.Haggler], [Visitors.Haggler, Visitors.Haggler], [Visitors.Haggler], [Visitors.Haggler, RingOfNotes]]) { IsOpen = true },
        // One has everything in its pockets, the others have locks.
        new(44, ("Whose Purse Was That?", "だれの財布？"), ("Tap {0}: blade or purse", "{0}をタップ。刃か財布か"),
            [DayOfWeek.Wednesday, DayOfWeek.Friday], Items.RedTicket, 346, 34, ["Odo", "Quill", "Sorrel"],
            [[Visitors.Pocketful, Visitors.Trunk], [Visitors.PatchBag, null, Visitors.Pocketful], [Visitors.Pocketful, Visitors.Trunk, Visitors.PatchBag]])
            { IsOpen = true },
        // Each blow takes one step, or one brick. He comes down on three heads.
        new(51, ("Three Heads Are Better", "頭は三つがいい"), ("{0} bounces on three heads", "{0}は頭の上で三度はねる"),
            [DayOfWeek.Thursday, DayOfWeek.Sunday], Items.Stone, 147, 28, ["Tam", "Pell", "Brisa"],
            [[Stairling, Stairling, Stairling], [BrickHeap, Stairling, BrickHeap], [BrickHeap, BrickHeap, BrickHeap]]) { IsOpen = true },
        // Each has more lives than one, and she unpicks them.
        new(62, ("Unpicked", "ほどいてしまえ"), ("{0} unpicks lives", "{0}は命をほどく"),
            [DayOfWeek.Thursday, DayOfWeek.Saturday], Items.BigStone, 203, 26, ["Tam", "Pell", "Dunnock"],
            [[Sockling, Sockling], [Sockling, Stairling, Sockling], [Sockling, Visitors.QuickwittedSockling, Sockling]]),
    ];

    public static readonly StageDef Mirror = mirrored[0].Stage;

    public static readonly EventDef[] All = [.. mirrored.Select(one => new EventDef(one.Stage, EventStageType.Normal)
    {
        Isle = Mirror,
        Days = one.Days,
        Lent = ([Units.Of(UnitDef.Taller + one.Job).Name.En, .. one.Beside], one.Level),
        Attributes = one.Attributes,
        Rule = Words.Around(one.Throw, Units.Of(one.Job).Name),
    })];
}
