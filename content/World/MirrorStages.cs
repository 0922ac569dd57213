using Vantoria.Content.Art.Scenery;
using static Vantoria.Content.World.Beyond.LongYarn.Foes;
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
    public const int SweetPlace = 438;

    /// <param name="Job">Of the companion as he is; his taller self is lent.</param>
    /// <param name="Does">What only he does, told among the ranks and in the first wave; short, with the place of his name.</param>
    /// <param name="Days">On which it is there; every day without any.</param>
    /// <param name="Place">No two look alike: four landscapes, each at four hours.</param>
    /// <param name="Beside">Who comes along, at the same level.</param>
    /// <param name="Waves">The first shows one foe alone, the second asks for the same again, and the third turns it.</param>
    sealed record Reflection(int Job, Words Name, Words Does, DayOfWeek[] Days, int Gift, int Place, HourOfDay Hour, int Level, string[] Beside,
        Pop?[][] Waves)
    {
        /// <summary>In each wave, where others would have those of the place.</summary>
        public FieldLayout? Boards { get; init; }

        public (int Weaker, int Stronger)? Attributes { get; init; }

        public StageDef Stage => field ??= new(First + Job, Name, Gift, Waves)
        {
            Place = Place, Hour = Hour, IsOpen = true, Boards = Boards, Line = Words.Around(Does, Units.Of(Job).Name),
        };
    }

    static readonly Reflection[] mirrored =
    [
        // The muff guards all behind it; an anchor comes from above.
        new(1, ("Over Their Heads", "頭ごしの錨"), ("{0} strikes over the heads in front!", "{0}は、前の敵の頭ごしに攻撃！"),
            [], Items.Stone, 148, HourOfDay.Day, 34, ["Brisa", "Sorrel", "Wren"],
            [[Muff], [Muff, Reedling], [BrickHeap, Muff, Sidler]]),
        // All have hidden, some of them up on the boards. A flock looks everywhere; only drums don't mind kites.
        new(2, ("Ready or Not!", "もういいかい"), ("{0}'s kites find whoever hides!", "{0}の凧は、隠れた敵も見つける！"),
            [DayOfWeek.Tuesday, DayOfWeek.Friday], Items.Stone, 145, HourOfDay.Evening, 32, ["Odo", "Sorrel", "Pell"],
            [[null, Visitors.StraySheet], [null, Visitors.StraySheet, null, Visitors.StraySheet],
                [Drumskin, Visitors.StraySheet, null, Visitors.StraySheet]])
            { Boards = new([]) { Perches = [(2, 3.4f), (4, 2.6f)] } },
        // Things that stand in the way, and little else.
        new(3, ("Make Way", "道をあけて"), ("{0} pushes whole walls aside!", "{0}は、塀ごと押しのける！"),
            [DayOfWeek.Monday, DayOfWeek.Friday], Items.BigStone, 348, HourOfDay.Morning, 34, ["Tam", "Pell", "Rill"],
            [[BrickHeap], [BrickHeap, BrickHeap], [BrickHeap, Visitors.PaintedBrickHeap, BrickHeap]]),
        // Many small lights: one breath for all that flicker.
        new(4, ("One Breath for All", "ひと息でみんな"), ("{0} strikes all nearby at once!", "{0}は、近くの敵をまとめて攻撃！"),
            [DayOfWeek.Tuesday, DayOfWeek.Saturday], Items.WhiteTicket, 247, HourOfDay.Night, 26, ["Odo", "Quill", "Sorrel"],
            [[Wickmoth], [Wickmoth, Wickmoth, Wickmoth], [Wickmoth, Lidling, Wickmoth, Wickmoth]]),
        // They hardly hurt. But one party is wet through, deaf and smouldering, and there is a herb for each.
        new(5, ("Wet Feet and Smoke", "ぬれた足と煙"), ("{0}'s soup cures everybody!", "{0}のスープは、みんなを治す！"),
            [DayOfWeek.Wednesday, DayOfWeek.Sunday], Items.WhiteTicket, 436, HourOfDay.Evening, 34, ["Tam", "Ember", "Brisa"],
            [[Sought.OldPump], [Claybell, Emberling, Claybell], [Emberling, Claybell, Sought.OldPump, Emberling]]),
        // Whoever knocks in front winds them up. The post comes in behind, where in the end somebody is who strikes back.
        new(6, ("By the Back Door", "裏口からどうぞ"), ("{0} strikes them from behind!", "{0}は、うしろから攻撃！"),
            [DayOfWeek.Monday, DayOfWeek.Thursday], Items.BigStone, 343, HourOfDay.Day, 85, ["Tam", "Wren", "Sorrel"],
            [[Bobbinback], [null, Bobbinback, Bobbinback], [Bobbinback, null, Bobbinback]]),
        // Behind a wall, and as far away as can be: the longer he slides, the larger he gets there. One has come too near.
        new(8, ("The Longest Slide", "いちばん長いすべり台"), ("The farther {0} slides, the larger he lands!", "{0}は、遠くへすべるほど大きくなる！"),
            [DayOfWeek.Monday, DayOfWeek.Saturday], Items.Stone, 244, HourOfDay.Morning, 28, ["Tam", "Pell", "Rill"],
            [[null, null, null, Sought.Strawjack], [null, null, null, Sought.Strawjack, Sought.Strawjack],
                [Sought.Strawjack, null, null, null, Sought.Strawjack]])
            { Boards = new([], (.1f, 2)) },
        // Blows only dent an iron, but criticals go in, and the gold of the dial is nothing else. On stone it is wasted.
        new(9, ("Too Many Irons", "アイロンが多すぎる"), ("Kick when {0}'s dial is on gold!", "{0}の目盛りが金のときにキック！"),
            [DayOfWeek.Tuesday, DayOfWeek.Thursday], Items.BigStone, 435, HourOfDay.Day, 40, ["Odo", "Rill", "Sorrel"],
            [[Visitors.FlatIron], [Visitors.FlatIron, Visitors.FlatIron], [Visitors.FlatIron, ChessPebble, Visitors.FlatIron]]),
        // All that grows there is thirsty.
        new(10, ("Watering the Giants", "巨人に水やり"), ("{0} strikes two foes and all between!", "{0}は、敵二体とその間をすべて攻撃！"),
            [DayOfWeek.Wednesday, DayOfWeek.Sunday], Items.Stone, 349, HourOfDay.Evening, 34, ["Odo", "Brisa", "Ember"],
            [[ClimbingFrog], [ClimbingFrog, null, ClimbingFrog], [ClimbingFrog, Visitors.Quilt, ClimbingFrog]]),
        // Three verses, one for each of them; they get up for an encore. A cat among the audience would rather sleep.
        new(15, ("Verses and an Encore", "三番とアンコール"), ("{0} strikes three, one after another!", "{0}は、三体を順に攻撃！"),
            [DayOfWeek.Friday, DayOfWeek.Sunday], Items.WhiteTicket, 245, HourOfDay.Evening, 28, ["Quill", "Wren", "Brisa"],
            [[Visitors.Understudy], [Visitors.Understudy, Visitors.Understudy, Visitors.Understudy],
                [Visitors.Understudy, NaptimeCat, Visitors.Understudy]]),
        // A sweet lies in each wave. Others grow once, and he each time.
        new(16, ("One More Can't Hurt", "もうひとつだけ"), ("Catch the sweets: {0} grows with each!", "お菓子を取ろう。{0}は、そのたびに大きくなる！"),
            [DayOfWeek.Tuesday, DayOfWeek.Saturday], Items.Stone, SweetPlace, HourOfDay.Morning, 34, ["Sorrel", "Pell", "Odo"],
            [[LayerCake], [LayerCake, null, LayerCake], [LayerCake, LayerCake, Butterball, LayerCake]]),
        // Water puts out whoever burns, and he burns hotter with each blow. Only what burns itself doesn't mind.
        new(21, ("Where the Puddles Were", "水たまりのあったところ"), ("{0} is strong against water foes!", "{0}は、水の敵に強い！"),
            [DayOfWeek.Monday, DayOfWeek.Wednesday], Items.BigStone, 437, HourOfDay.Night, 29, ["Ember", "Linnet", "Pell"],
            [[Siltback], [Siltback, Siltback], [Siltback, Visitors.StoveDoor, Siltback]]) { Attributes = (200, 70) },
        // He deals once and is gone until the next wave: each wave is one card.
        new(25, ("All on One Card", "一枚にかける"), ("{0} fights once a wave: turn a card!", "{0}の出番はウェーブに一度。札をめくろう！"),
            [DayOfWeek.Thursday, DayOfWeek.Saturday], Items.RedTicket, 146, HourOfDay.Night, 48, ["Tam", "Wren", "Rill"],
            [[Visitors.Haggler], [Visitors.Haggler, Visitors.Haggler], [Visitors.Haggler, RingOfNotes]]),
        // It has everything in its pockets. Trunks have no pockets, only teeth.
        new(44, ("Whose Purse Was That?", "だれの財布？"), ("Tap {0} to choose: strike or steal!", "{0}をタップ。攻撃か、盗みかを選ぼう！"),
            [DayOfWeek.Wednesday, DayOfWeek.Friday], Items.RedTicket, 346, HourOfDay.Night, 27, ["Odo", "Quill", "Sorrel"],
            [[Visitors.Pocketful], [Visitors.Pocketful, null, Visitors.Pocketful], [Visitors.Pocketful, Visitors.Trunk, Visitors.Pocketful]]),
        // Each blow takes one step. He comes down on three heads, and last of all on one with a crown.
        new(51, ("Three Heads Are Better", "頭は三つがいい"), ("{0} strikes three, one after another!", "{0}は、三体を順に攻撃！"),
            [DayOfWeek.Thursday, DayOfWeek.Sunday], Items.Stone, 147, HourOfDay.Morning, 28, ["Tam", "Pell", "Brisa"],
            [[Stairling], [Stairling, Stairling, Stairling], [Stairling, SkittleKing, Stairling]]),
        // Each has more lives than one, and she unpicks them.
        new(62, ("Unpicked", "ほどいてしまえ"), ("{0} takes lives from foes who get up!", "{0}は、起き上がる敵の命を減らす！"),
            [DayOfWeek.Thursday, DayOfWeek.Saturday], Items.BigStone, 248, HourOfDay.Day, 26, ["Tam", "Pell", "Dunnock"],
            [[Sockling], [Sockling, Sockling], [Sockling, Visitors.QuickwittedSockling, Sockling]]),
    ];

    public static readonly StageDef Mirror = mirrored[0].Stage;

    public static readonly EventDef[] All = [.. mirrored.Select(one => new EventDef(one.Stage, EventStageType.Normal)
    {
        Isle = Mirror,
        Days = one.Days,
        Lent = ([Units.Of(UnitDef.Taller + one.Job).Name.En, .. one.Beside], one.Level),
        IsLentPlain = true,
        Attributes = one.Attributes,
        Rule = one.Stage.Line,
    })];
}
