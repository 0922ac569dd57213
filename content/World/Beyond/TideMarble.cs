using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Gimmicks.GimmickPlaces;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.TideMarble.Foes;
using static Vantoria.Content.World.Kinds.Feat;

namespace Vantoria.Content.World.Beyond;

/// <summary>A glass ball half full of sea, with the tide for a clock. One asks there when to throw.</summary>
internal static class TideMarble
{
    /// <summary>More kicks than these lose a feat.</summary>
    const int FewKicks = 12;

    public static readonly PlanetSpot Spot = new(300106, ("Tide Marble", "潮のビー玉"), 0x7AA8C8, PlanetToys.Tides, ("the Undertow", "引き波"));

    public static class Foes
    {
        public static readonly EnemyDef Ebbling = new(2601, ("Ebbling", "ヒキシオン"), "P_Ebbling", Flame, 59, 2250, 262, 96, 1.19f, Wool: 0xF48A6A)
        {
            Strike = Strike.Spit, Hint = ("It hides under water: strike it at ebb!", "水の下では当たらない。潮が引いたらたたこう！"),
        };
        public static readonly EnemyDef Buoyback = new(2602, ("Buoyback", "ブイ背負い"), "P_Buoyback", Wood, 60, 2150, 270, 100, 1.19f, Wool: 0x4FA088)
        {
            Strike = Strike.Roll, Hint = ("Hard on the sand: strike it while it floats!", "砂の上ではかたい。浮いている間にたたこう！"),
        };
        public static readonly EnemyDef SeasideRock = new(2603, ("Seaside Rock", "浜辺のあめ棒"), "P_SeasideRock", Water, 60, 2200, 266, 96, 1.19f, Wool: 0xFF8AB4)
        {
            IsHumbug = true, Strike = Strike.Roll, Hint = ("Gravy on your friends hurts it: tip the boat!", "ソースまみれの仲間なら、よく効く！"),
        };
        public static readonly EnemyDef FoghornHermit = new(2690, ("Foghorn Hermit", "霧笛やどかり"), "P_FoghornHermit", Flame, 62, 7000, 290, 104, 1.19f,
            Scale: 130, Kind: FoeKind.Boss, Wool: 0xE8B040)
        {
            Strike = Strike.Ring, Hint = ("The ebb draws it out of its horn: strike then!", "潮が引くと、霧笛から出てくる。そこをたたこう！"),
        };
        public static readonly EnemyDef Undertow = new(2699, ("Undertow", "引き波"), "P_Undertow", Water, 64, 8800, 284, 108, 1.19f, Scale: 145,
            Kind: FoeKind.Guardian, Wool: 0x2A6EAE)
        {
            Strike = Strike.Swing, Hint = ("Strike at ebb: then it takes more damage!", "潮が引いたらたたこう。攻撃がよく効く！"),
        };

        public static readonly EnemyDef[] All = [Ebbling, Buoyback, SeasideRock, FoghornHermit, Undertow];
    }

    /// <summary>How the water stands from throw to throw: high or low. The first one is where a wave begins; after the last the first comes again.</summary>
    static readonly Dictionary<(string Layout, int Wave), (string Hours, Spot[] Stands)> waves = new()
    {
        // One place before the one who hides.
        [("26-1", 1)] = ("HL", [Jelly(2)]),
        // Between two: one of them is dry now, and the other has to wait.
        [("26-1", 2)] = ("LH", [Jelly(3)]),
        // Whoever floats comes up into the way of a flat throw.
        [("26-2", 1)] = ("HL", []),
        [("26-2", 2)] = ("LH", []),
        [("26-2", 3)] = ("HHL", []),
        // It pinches as long as the sand is dry, so the first dry hour is worth more than the last.
        [("26-3", 1)] = ("LLH", [Crab]),
        [("26-3", 2)] = ("HL", []),
        [("26-3", 3)] = ("HLL", [Crab]),
        // Two places are too far for one flood, unless somebody makes it wait. Then it already floats above one, and the other is two places away.
        [("26-4", 1)] = ("HL", [Wheel, Jelly(2)]),
        [("26-4", 2)] = ("HL", [Wheel, Jelly(2)]),
        [("26-5", 1)] = ("HL", [GravyBoat]),
        [("26-5", 2)] = ("LH", [Jelly(2)]),
        [("26-5", 3)] = ("HHL", [GravyBoat]),
        // One way leads through the wheel and over the crab.
        [("26-6", 1)] = ("LLH", [Wheel, Crab]),
        [("26-6", 2)] = ("HL", [Wheel, Jelly(2)]),
        [("26-6", 3)] = ("LLH", [Crab]),
        [("26-7", 1)] = ("HL", [Jelly(1)]),
        [("26-7", 2)] = ("LH", [GravyBoat]),
        [("26-7", 3)] = ("HHL", [Jelly(1)]),
        [("26-8", 1)] = ("LH", [Jelly(2)]),
        // Blows drive the boss back, and two pushes still reach it.
        [("26-8", 2)] = ("HHL", [Jelly(2)]),
        [("26-9", 1)] = ("HL", [Jelly(2)]),
        [("26-9", 2)] = ("HHL", []),
    };

    public static readonly PlanetDef? World = new(Spot, new(6, ("Foam honey", "泡の蜂蜜"), ("Amber of the tide", "潮の琥珀蜜"), ("Honey of the deep", "深い海の蜂蜜")),
        [1500, 1800, 2100, 2400, 3000],
        new(26, ("Tide Marble", "潮のビー玉"), 5,
            WoodBox: [(Items.BigStone, 40), (2510003, 40), (Honeys.IdOf(6, 0), 20)],
            SilverBox: [(Items.BellStone, 65), (2510003, 20), (970008, 15), (Honeys.IdOf(6, 1), 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 15), (1030002, 20), (Honeys.IdOf(6, 2), 25)]),
    [
        new(new(206101, ("Not Yet", "まだ、まだ"), Items.BellStone, [[null, null, Ebbling], [null, Ebbling, null, Ebbling]])
            { Place = 2601 }, FrontierBattleType.Puzzle, 140),
        new(new(206102, ("High-Water Mark", "満潮のしるし"), Items.BellStone,
            [[null, Buoyback, null, Ebbling], [Ebbling, null, Buoyback, Buoyback], [null, Buoyback, Ebbling, Buoyback]])
            { Place = 2602 }, FrontierBattleType.Power, 160) { Power = (580, 700, 60) },
        new(new(206103, ("Let Him Sleep?", "寝かせておく？"), 970008,
            [[Ebbling, null, Ebbling], [null, Buoyback, null, Ebbling], [Ebbling, null, Buoyback, Ebbling]])
            { Place = 2603 }, FrontierBattleType.Technic, 160) { Feats = FeatsWith(FewKicks) },
        new(new(206104, ("Wait for Me", "待ってて、潮"), Items.BellStone, [[null, null, null, Ebbling], [null, Ebbling, Buoyback, Ebbling]])
            { Place = 2604 }, FrontierBattleType.Puzzle, 180) { Kicks = [0, 100, 75, 50, 30] },
        new(new(206105, ("The Gravy Boat", "ソースの舟"), Items.BellStone,
            [[null, SeasideRock, Buoyback], [null, null, SeasideRock, Ebbling], [null, SeasideRock, Buoyback, SeasideRock]])
            { Place = 2605 }, FrontierBattleType.Power, 200) { Power = (600, 740, 60) },
        new(new(206106, ("The Keeper's Crab", "水門番のカニ"), 970008,
            [[Ebbling, null, Ebbling], [null, null, Buoyback, Ebbling], [Ebbling, null, Ebbling, Ebbling]])
            { Place = 2606 }, FrontierBattleType.Technic, 200) { Feats = FeatsWith(FewKicks + 2) },
        new(new(206501, ("What the Tide Brings", "潮の贈り物"), Items.RedTicket,
            [[null, Ebbling, Buoyback], [null, SeasideRock, SeasideRock], [null, Buoyback, SeasideRock, Ebbling]])
            { Place = 2607 }, FrontierBattleType.Bonus, 400)
        {
            Power = (580, 720, 20), Kicks = [0, 60, 50, 40], Feats = FeatsWith(FewKicks + 2),
        },
        new(new(206301, ("Low Notes", "低い音"), Items.BellStone, [[Ebbling, null, Buoyback], [null, null, FoghornHermit]])
            { Place = 2608 }, FrontierBattleType.Boss, 260)
        {
            Power = (590, 730, 30), Kicks = [0, 60, 50, 40, 30], Feats = FeatsWith(FewKicks + 2),
        },
    ])
    {
        Heroes = [("Pasty", 30), ("Pike", 15), ("Rill", 15)], Helpers = [(1, 5, 6), (6, 12, 18), (13, 999, 32)],
        Guardian = new(207900, ("The Last Ebb", "さいごの引き潮"), Items.BellStone, [[null, null, Ebbling, Buoyback], [null, null, Undertow]]) { Place = 2609 },
        Landscape = () => new GlassSea(), Isle = () => MarbleLand.Isle, GuardianOnRing = PlanetToys.Wave, Music = "P_BGM_BattleTide",
        Stands = waves.ToDictionary(wave => wave.Key, wave => wave.Value.Stands), Boards = waves.Keys.ToDictionary(wave => wave, _ => new FieldLayout([])),
        Hints =
        [
            ("Tide", ("The corks show the water after this kick!", "浮きの高さが、次の水面！")),
            ("Tide Jelly", ("Push the jelly afloat: at ebb it stings the foes!", "浮いたクラゲを押そう。潮が引けば、敵の上に！")),
            ("Lock Wheel", ("Fly through the wheel: no tide for two kicks!", "輪をくぐれば、キック2回のあいだ潮が止まる！")),
            ("Tide Crab", ("On dry sand, fly over the crab: it pinches!", "砂が乾いたら、カニの上を飛ぼう。はさんでくれる！")),
            ("Gravy Boat", ("Tip the boat: gravy on friends hurts Seaside Rock!", "舟をかたむけよう。ソースは、あめ棒によく効く！")),
        ],
        Stories =
        [
            new(new("P_Story_UndertowTakes", 906000120, 207900), StoryArt.UndertowTakes),
            new(new("P_Story_AllComeBack", 906000130, 207900, IsAfter: true), StoryArt.AllComeBack),
        ],
    };

    /// <summary>Its battles stand by the water.</summary>
    public static bool IsHere(StageDef stage) => stage.Area == 26;

    /// <summary>Told before all others: what is new in a place, or else how to read the tide.</summary>
    public static string FirstLineOf(string layout) => layout switch
    {
        "26-3" => "Tide Crab",
        "26-4" or "26-6" => "Lock Wheel",
        "26-5" => "Gravy Boat",
        _ => "Tide",
    };

    public static string HoursOf(string layout, int wave) => waves.TryGetValue((layout, wave), out var own) ? own.Hours : "HL";

    /// <summary>In the way of high arcs, which come down behind it.</summary>
    static Spot Wheel => new("Lock Wheel", "open", 1.3f, -.6f);

    /// <summary>With a foe on either side of it.</summary>
    static Spot Crab => new("Tide Crab", "asleep", PlaceRules.EnemyAt(2), -.4f);

    /// <summary>Before all foes.</summary>
    static Spot GravyBoat => new("Gravy Boat", "swims", PlaceRules.EnemyAt(1) - 1.2f, -.2f);

    static Spot Jelly(int place) => new("Tide Jelly", "swims", PlaceRules.EnemyAt(place), -.2f);

    static Feat[] FeatsWith(int kicks) =>
    [
        Nobody(30),
        AtMost(kicks, 40),
        new(("Strike no foe while it is guarded", "守られている敵に当てない"), 30) { NothingInVain = true },
    ];
}
