/*
 * Builds the fixed data of one planet where foes hang on threads: five foes, eight stages and a
 * guardian battle. World is put together once from Spot, the foes and the tables of Threads, which
 * tell for each layout and wave what stands on the field and who hangs how high. The waves
 * themselves are written out here, with null for an empty slot. A hanging foe is thus described in
 * two places, and moving it to another slot means looking at Threads.Hung too.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.LongYarn.Foes;
using static Vantoria.Content.World.Kinds.Feat;

namespace Vantoria.Content.World.Beyond;

/// <summary>Hills wound of one thread, under a sky of loose ends. One asks there which thread holds it.</summary>
internal static class LongYarn
{
    /// <summary>More kicks than these lose a feat.</summary>
    const int FewKicks = 10;

    /// <summary>
    /// Is set before World, which takes it over while the class is initialised; the order of these
    /// two fields must stay.
    /// </summary>
    public static readonly PlanetSpot Spot = new(300103, ("Long Yarn", "長い毛糸"), 0xC88A9E, PlanetToys.Yarn, ("the Great Knot", "大結び目"));

    public static class Foes
    {
        // Whoever falls from its thread hardly gets up again.
        public static readonly EnemyDef Threadling = new(2301, ("Threadling", "イトリング"), "P_Threadling", Water, 40, 1850, 172, 66, 1.2f, Wool: 0x3EA8A0)
        {
            Strike = Strike.Swing, Hint = ("Blows do little while it hangs: cut its thread!", "ぶらさがっている間は効きにくい。糸を切ろう！"),
        };
        /// <summary>
        /// MoreKicks is added to the estimate of Balance.KicksFor after the division by hits per
        /// kick. Hit points count 1500 * 1.5 = 2250; with an attack 125 above its defence and
        /// HpTimes of 1, that is 2250 / 125 / 6 = 3 kicks, and 3.6 with the addition.
        /// </summary>
        public static readonly EnemyDef Bobbinback = new(2302, ("Bobbinback", "ボビン背負い"), "P_Bobbinback", Flame, 41, 1500, 204, 74, 1.2f, Wool: 0xF2B23E)
        {
            Strike = Strike.Roll, Hint = ("Strike it from behind: without yarn it is weak!", "うしろから当てよう。毛糸がほどければ弱い！"),
            // Blows from the front only wind it up.
            MoreKicks = .6f,
        };
        /// <summary>
        /// The one humbug of this planet. The flag marks it as such; the hint about crumbs is mere
        /// text and has no effect on the battle.
        /// </summary>
        public static readonly EnemyDef FlossHumbug = new(2303, ("Floss Humbug", "わたあめ虫"), "P_FlossHumbug", Wood, 41, 1700, 200, 70, 1.2f, Wool: 0xB4E4F0)
        {
            IsHumbug = true, Strike = Strike.Roll, Hint = ("Crumbs on your friends hurt it: bring them down!", "ビスケットの粉まみれの仲間なら、よく効く！"),
        };
        public static readonly EnemyDef LeftPuppet = new(2390, ("Left-Behind Puppet", "置いてきぼり人形"), "P_LeftPuppet", Wood, 44, 5000, 220, 78, 1.2f,
            Scale: 130, Kind: FoeKind.Boss, Wool: 0x2F7A66)
        {
            Strike = Strike.Swing, Hint = ("Each string that goes makes it weaker!", "糸が切れるたびに、人形は弱くなる！"),
        };
        /// <summary>
        /// The hint gives the order above, behind, in front, in both languages; it has to be kept
        /// in line with how the knot really loosens.
        /// </summary>
        public static readonly EnemyDef GreatKnot = new(2399, ("Great Knot", "大結び目"), "P_GreatKnot", Water, 46, 5200, 190, 84, 1.2f, Scale: 150,
            Kind: FoeKind.Guardian, Wool: 0x4478AC)
        {
            Strike = Strike.Ring, Hint = ("Loosen it from above, then behind, then in front!", "上、うしろ、前の順に、輪をゆるめよう！"),
        };

        /// <summary>
        /// Lists boss and guardian as well as the common foes, and has to stay below them all to
        /// find their fields set.
        /// </summary>
        public static readonly EnemyDef[] All = [Threadling, Bobbinback, FlossHumbug, LeftPuppet, GreatKnot];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = new(Spot, new(3, ("Skein honey", "かせ糸の蜂蜜"), ("Bobbin honey", "ボビンの蜂蜜"),
            ("Knot honey", "結び目の蜂蜜")), [900, 1100, 1300, 1500, 2000],
        new(23, ("Long Yarn", "長い毛糸"), 5,
            WoodBox: [(Items.BigStone, 40), (2510003, 40), (Honeys.IdOf(3, 0), 20)],
            SilverBox: [(Items.BellStone, 65), (2510003, 20), (970008, 15), (Honeys.IdOf(3, 1), 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 15), (1030002, 20), (Honeys.IdOf(3, 2), 25)]),
    [
        new(new(203101, ("Which One?", "どっちの糸？"), Items.BellStone, [[null, null, null, Threadling], [null, Bobbinback, Threadling]])
            { Place = 2301 }, FrontierBattleType.Puzzle, 80),
        new(new(203102, ("Two Ropes, One Bell", "綱は二本、鐘は一つ"), Items.BellStone,
            [[null, Bobbinback], [null, Bobbinback, null, Bobbinback], [Bobbinback, Bobbinback, Bobbinback]])
            { Place = 2302 }, FrontierBattleType.Power, 100) { Power = (440, 560, 60) },
        new(new(203103, ("The Crate on the Line", "物干し綱の木箱"), 970008, [[null, null, null, Threadling], [null, Bobbinback, null, Threadling]])
            { Place = 2303 }, FrontierBattleType.Technic, 100) { Feats = FeatsWith(FewKicks) },
        new(new(203104, ("Cat's Cradle", "あやとり"), Items.BellStone,
            [[null, Threadling, null, Threadling], [null, null, Threadling, null, null, null, Bobbinback, Bobbinback]])
            { Place = 2304 }, FrontierBattleType.Puzzle, 120),
        new(new(203105, ("The Winter Coats", "冬のコート"), Items.BellStone,
            [[null, null, Bobbinback, Bobbinback], [null, FlossHumbug, null, FlossHumbug], [null, null, Threadling, Bobbinback]])
            { Place = 2305 }, FrontierBattleType.Power, 140) { Power = (480, 600, 60) },
        new(new(203106, ("The Greasy Pin", "つるつるの待ち針"), 970008,
            [[null, null, null, Threadling], [FlossHumbug, null, null, Threadling], [null, null, Threadling, Threadling]])
            { Place = 2306 }, FrontierBattleType.Technic, 140) { Feats = FeatsWith(FewKicks + 2) },
        new(new(203501, ("The Wool Shop", "毛糸屋"), Items.RedTicket, [[Bobbinback, Bobbinback], [null, FlossHumbug, Bobbinback], [FlossHumbug, Bobbinback, FlossHumbug]])
            { Place = 2307 }, FrontierBattleType.Bonus, 260)
        {
            // Sets no Feats, unlike the boss stage below, and its Kicks end one step earlier, at
            // 30 instead of 20.
            Power = (440, 580, 20), Kicks = [60, 50, 40, 30],
        },
        new(new(203301, ("Left Behind", "置いてきぼり"), Items.BellStone, [[Bobbinback, null, Threadling], [null, null, LeftPuppet]])
            { Place = 2308 }, FrontierBattleType.Boss, 180)
        {
            Power = (450, 590, 30), Kicks = [60, 50, 40, 30, 20], Feats = [Nobody(50)],
        },
    ])
    {
        // Helpers runs on without a gap: 1 to 3, 4 to 8, 9 to 999. Stands and Boards are both made
        // from Threads.Waves, so a wave added there gets its things and its perches together, and
        // one missing there has neither. HangsFree is set for each of these waves, even if Hung
        // should name nobody in it.
        Heroes = [("Crumb", 30), ("Nougat", 15), ("Honeydew", 15)], Helpers = [(1, 3, 8), (4, 8, 18), (9, 999, 28)],
        Guardian = new(204900, ("The Knot at the End", "いちばん奥の結び目"), Items.BellStone, [[null, Threadling, Bobbinback], [null, GreatKnot]])
            { Place = 2309 },
        Landscape = () => new Skeins(), Isle = () => YarnLand.Isle, Music = "P_BGM_BattleYarn",
        Stands = Threads.Waves.ToDictionary(wave => wave, wave => Threads.Spots(wave.Layout, wave.Wave).ToArray()),
        Boards = Threads.Waves.ToDictionary(wave => wave, wave => new FieldLayout([]) { Perches = Threads.Hung(wave.Layout, wave.Wave), HangsFree = true }),
        GuardianOnRing = PlanetToys.Knot,
        Stories =
        [
            new(new("P_Story_KnotHolds", 903000120, 204900), StoryArt.KnotHolds),
            new(new("P_Story_KnotLetsGo", 903000130, 204900, IsAfter: true), StoryArt.KnotLetsGo),
        ],
        Hints =
        [
            ("Toggle", ("Which thread holds it? Knock its toggle off!", "どの糸が支えてる？留め木をはじき落とそう！")),
        ],
    };

    /// <summary>
    /// Both Technic stages share these three feats, 30 + 40 + 30 = 100 percent, with limits of 10
    /// and 12 kicks. The third one rests on the flag NothingInVain, not on its text: Button Quarry
    /// sets the same flag under words about weight. Without the flag the promise about socks would
    /// be words alone.
    /// </summary>
    static Feat[] FeatsWith(int kicks) =>
    [
        Nobody(30),
        AtMost(kicks, 40),
        new(("Drop no sock", "靴下を落とさない"), 30) { NothingInVain = true },
    ];
}
