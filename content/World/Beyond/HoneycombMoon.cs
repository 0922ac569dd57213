using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using static Vantoria.Content.Art.Gimmicks.GimmickPlaces;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.HoneycombMoon.Foes;
using static Vantoria.Content.World.Kinds.Feat;

namespace Vantoria.Content.World.Beyond;

/// <summary>Halls of wax, in which old summers are kept. One asks there which door comes first.</summary>
internal static class HoneycombMoon
{
    /// <summary>More kicks than these lose a feat.</summary>
    const int FewKicks = 11, FewForTheRoundabout = 12, FewForTheBoss = 14, VeryFewForTheBoss = 9;

    /// <summary>Where a lever hangs, and the height of the wax on which a lift carries somebody.</summary>
    const float LeverZ = -1.3f, Wax = .3f;

    public static readonly PlanetSpot Spot = new(300101, ("Honeycomb Moon", "蜂の巣の月"), 0xE8A84E, PlanetToys.Honeycomb,
        ("the Queen's Echo", "女王のこだま"));

    public static class Foes
    {
        // Each hit of the player or the helper takes only one hit point of a Waxguard; companions and whatever falls break it at once.
        public static readonly EnemyDef
            Combling = new(2101, ("Combling", "ハチノスリング"), "P_Combling", Flame, 22, 630, 95, 34, 1.21f, Wool: 0xF2A438),
            Waxguard = new(2102, ("Waxguard", "ロウ番兵"), "P_Waxguard", None, 24, 11, 119, 0, 1.08f, Scale: 110, Wool: 0xF6DFA0),
            Humbug = new(2103, ("Humbug", "しましまあめ"), "P_Humbug", Wood, 24, 700, 103, 30, 1.21f, Wool: 0xFFE0A0) { IsHumbug = true },
            StickyHumbug = new(2104, ("Sticky Humbug", "なめかけあめ"), "P_StickyHumbug", Water, 25, 610, 104, 30, 1.21f, Wool: 0xE89AB0)
                { IsHumbug = true },
            WrappedHumbug = new(2105, ("Wrapped Humbug", "つつみあめ"), "P_WrappedHumbug", Flame, 26, 680, 104, 30, 1.21f, Wool: 0x5AB89A)
                { IsHumbug = true },
            QueensEcho = new(2190, ("Queen's Echo", "女王のこだま"), "P_QueensEcho", Flame, 30, 5300, 148, 54, 1.21f, Scale: 170,
                Kind: FoeKind.Guardian, Wool: 0xFFD45E)
            {
                Hint = ("Her hum comes back from the wall a turn later!", "うなり声は、次の番に壁からはね返ってくる！"),
                SecondAct = new(ChangeStateType.DefUpAll, 40, 200),
            },
            DameLatchkey = new(2191, ("Dame Latchkey", "かぎ番ばあや"), "P_DameLatchkey", Water, 28, 3400, 116, 42, 1.21f, Scale: 165,
                Kind: FoeKind.Boss, Wool: 0xF0C070)
            {
                Strike = Motion.Strike.Ring, Ending = BlowEnding.Chimes, SecondAct = new(ChangeStateType.AttackUpAll, 40, 115),
                Hint = ("Knock the kettle onto Dame Latchkey!", "やかんを、かぎ番ばあやの上に落とそう！"),
            };

        public static readonly EnemyDef[] All = [Combling, Waxguard, Humbug, StickyHumbug, WrappedHumbug, QueensEcho, DameLatchkey];
    }

    public static readonly PlanetDef World = new(Spot, new(1, ("Honey of old summers", "昔の夏の蜂蜜"), ("Honey of long afternoons", "長い午後の蜂蜜"),
            ("Honey of last evenings", "さいごの夕べの蜂蜜")), [300, 450, 600, 800, 1000],
        new(21, ("Honeycomb Moon", "蜂の巣の月"), 5,
            WoodBox: [(Items.Stone, 40), (2510002, 40), (Planets.Honey, 20)],
            SilverBox: [(Items.BigStone, 65), (2510003, 20), (970006, 15), (Honeys.IdOf(1, 1), 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 10), (1030002, 25), (Honeys.IdOf(1, 2), 25)]),
    [
        new(new(201101, ("Sticky Stairs", "べとべと階段"), Items.BigStone, [[null, null, Combling], [null, null, Combling]])
            { Place = 2101 }, FrontierBattleType.Puzzle, 40),
        new(new(201102, ("The Old Larder", "古い食料庫"), Items.BellStone,
            [[Combling, Combling, Humbug], [Waxguard, Combling, Waxguard], [Humbug, Combling, Waxguard, Humbug]])
            { Place = 2102 }, FrontierBattleType.Power, 50) { Power = (320, 440, 60) },
        new(new(201103, ("Cell to Cell", "巣穴から巣穴へ"), 970008,
            [[Combling, null, Combling], [Humbug, null, StickyHumbug], [Combling, WrappedHumbug, null, Humbug]])
            { Place = 2103 }, FrontierBattleType.Technic, 50)
        {
            Feats = [Nobody(30), AtMost(FewKicks, 40), ThroughACell(20)],
        },
        // What opens one way shuts the other.
        new(new(201104, ("One Lever, Two Doors", "レバーひとつ、とびらふたつ"), 970007,
            [[null, Combling, null, Combling], [null, Waxguard, null, Combling]])
            { Place = 2106 }, FrontierBattleType.Puzzle, 50),
        // Whoever opens the door first has honey for the humbugs behind.
        new(new(201105, ("The Locked Pantry", "かぎのかかった戸棚"), Items.BellStone,
            [[null, null, Humbug, Combling], [Waxguard, null, Waxguard, Combling], [null, null, Humbug, StickyHumbug]])
            { Place = 2107 }, FrontierBattleType.Power, 60) { Power = (340, 460, 60) },
        // No lever opens this door: the cells lead round it.
        new(new(201106, ("The Long Way Round", "まわり道"), Items.BellStone,
            [[null, null, null, Combling], [Combling, null, null, Humbug], [Combling, null, null, WrappedHumbug]])
            { Place = 2108 }, FrontierBattleType.Technic, 60)
        {
            Feats = [Nobody(30), AtMost(FewForTheRoundabout, 40), ThroughACell(20)],
        },
        new(new(201301, ("The Porter's Lodge", "かぎ番の小屋"), Items.BellStone, [[Combling, null, Humbug], [null, null, DameLatchkey]])
            { Place = 2109 }, FrontierBattleType.Boss, 90)
        {
            Power = (330, 470, 30), Kicks = [60, 50, 40, 30, 20],
            Feats = [Nobody(30), AtMost(FewForTheBoss, 20), ThroughACell(20), AtMost(VeryFewForTheBoss, 30)],
        },
        new(new(201501, ("The Full Comb", "満ちた巣"), Items.RedTicket,
            [[Combling, Combling], [Combling, Humbug, Combling], [StickyHumbug, null, Humbug]])
            { Place = 2104 }, FrontierBattleType.Bonus, 120)
        {
            Power = (320, 460, 20), Kicks = [60, 50, 40, 30], Feats = [Nobody(30)],
        },
    ])
    {
        Heroes = [("Honeydew", 30), ("Crumb", 20), ("Nougat", 20)], Helpers = [(1, 2, 5), (3, 5, 10), (6, 9, 15), (10, 999, 20)],
        Landscape = () => new Comb(), Isle = () => HoneyLand.Isle, Music = "P_BGM_BattleHoney",
        Guardian = new(202900, ("The Sealed Cell", "封じられた巣穴"), Items.BellStone, [[null, null, Combling, Waxguard], [null, QueensEcho]]) { Place = 2105 },
        GuardianOnRing = PlanetToys.Queen,
        // Whoever has come by when there were only three stages shall not find the way closed.
        WakesGuardian = 201103,
        Stands = new()
        {
            // The lever of a door is met first; then it brings down whoever sits on a lift.
            [("21-1", 1)] = [Lever(LeverZ), new("Comb Door", "shut", 1.4f)],
            [("21-1", 2)] = [Lever(LeverZ), LiftAt(3)],
            [("21-2", 1)] = [new("Money Box", "shut", .6f, -.4f)],
            [("21-2", 2)] = [new("Hanging Kettle", "hangs", 2.4f)],
            [("21-2", 3)] = [new("Money Box", "shut", .6f, -.4f), new("Hanging Kettle", "hangs", 7.2f)],
            [("21-3", 1)] = [new("Cell", "turns", .2f), new("Far Cell", "turns", 6.8f)],
            [("21-3", 2)] = [new("Cell", "turns", -.6f), new("Far Cell", "turns", 6.2f)],
            [("21-3", 3)] = [new("Cell", "turns", -.6f), new("Far Cell", "turns", 6.8f)],
            [("21-4", 1)] = [new("Money Box", "shut", .6f, -.4f)],
            [("21-4", 2)] = [new("Money Box", "shut", .6f, -.4f), new("Money Box", "shut", 8.8f, -.4f, Id: "Second Money Box")],
            [("21-4", 3)] = [new("Money Box", "shut", .6f, -.4f), new("Money Box", "shut", 8.8f, -.4f, Id: "Second Money Box")],
            // The guardian's cell is sealed by the door that was met first.
            [("21-5", 1)] = [Lever(LeverZ), new("Comb Door", "shut", 1.4f)],
            [("21-6", 1)] = [Lever(LeverZ), new("Comb Door", "shut", 1.4f), new("Comb Hatch", "shut", 6.2f)],
            [("21-6", 2)] = [Lever(LeverZ), new("Comb Hatch", "shut", 1.4f), new("Comb Door", "shut", 6.2f)],
            [("21-7", 1)] = [Lever(LeverZ), new("Comb Door", "shut", 1.2f), new("Money Box", "shut", 3.2f, -.4f)],
            // The kettle is for those who stand guard, the lever for the one on the shelf.
            [("21-7", 2)] = [Lever(LeverZ), new("Hanging Kettle", "hangs", 2.4f), LiftAt(4)],
            [("21-7", 3)] = [Lever(LeverZ), new("Comb Door", "shut", 1.2f), new("Money Box", "shut", 3.2f, -.4f),
                new("Hanging Kettle", "hangs", 8.1f)],
            [("21-8", 1)] = [new("Cell", "turns", -.4f), new("Comb Door", "shut", 3.6f), new("Far Cell", "turns", 6.4f)],
            [("21-8", 2)] = [new("Cell", "turns", -.6f), new("Comb Door", "shut", 4.6f), new("Far Cell", "turns", 7)],
            [("21-8", 3)] = [new("Cell", "turns", -.6f), new("Comb Door", "shut", 4.6f), new("Far Cell", "turns", 6.6f)],
            [("21-9", 1)] = [new("Cell", "turns", .2f), new("Far Cell", "turns", 7.4f)],
            [("21-9", 2)] = [Lever(LeverZ), new("Comb Hatch", "shut", 1.2f), new("Hanging Kettle", "hangs", 3.9f)],
        },
        Boards = new()
        {
            [("21-1", 2)] = OnLift(3),
            [("21-7", 2)] = OnLift(4),
            // A closet with a door at either end, no longer than a device held upright can show.
            [("21-6", 1)] = new([OfLever, (2.8f, 4.6f, 1, 0), (4.9f, 4.6f, 1, 0)]),
            [("21-6", 2)] = new([OfLever, (2.8f, 4.6f, 1, 0), (4.9f, 4.6f, 1, 0)]),
            [("21-9", 2)] = new([OfLever]),
        },
        Hints =
        [
            ("Wax Lift", ("The lever brings down the foe up there!", "レバーを入れれば、上の敵が下りてくる！")),
        ],
        Stories =
        [
            new(new("P_Story_EchoWaits", 902000100, 202900), StoryArt.EchoWaits),
            new(new("P_Story_EchoHums", 902000110, 202900, IsAfter: true), StoryArt.EchoHums),
        ],
    };

    static (float Z, float Y, int Size, float Degrees) OfLever => (LeverZ + .75f, LeverBoard, 0, 0);

    static Spot Lever(float z) => new("Comb Lever", "off", z, -.4f, LeverBoard);

    static Spot LiftAt(int point) => new("Wax Lift", "up", PlaceRules.EnemyAt(point));

    /// <summary>Whoever stands at this put point sits on a lift that is up.</summary>
    static FieldLayout OnLift(int point) => new([OfLever]) { Perches = [(point, GimmickSkills.LiftHeight + Wax)], HangsFree = true };

    /// <summary>Has to be the third feat of its stage.</summary>
    static Feat ThroughACell(int percent) => new(("Fly through a cell", "巣穴をくぐる"), percent);
}
