using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.HoneycombMoon.Foes;

namespace Vantoria.Content.World.Beyond;

/// <summary>Halls of wax, in which old summers are kept. One asks there which door comes first.</summary>
internal static class HoneycombMoon
{
    const int Light = Planets.Honey, Amber = 1030012, Dark = 1030013;

    /// <summary>More kicks than these lose a feat.</summary>
    const int FewKicks = 11;

    public static readonly PlanetSpot Spot = new(300101, ("Honeycomb Moon", "蜂の巣の月"), 0xE8A84E, PlanetToys.Honeycomb,
        ("the Queen's Echo", "女王のこだま"));

    public static class Foes
    {
        // Honeycomb Moon: each hit of the player or the helper takes only one hit point of a Waxguard; companions and whatever falls break it at once.
        public static readonly EnemyDef Combling = new(2101, ("Combling", "ハチノスリング"), "P_Combling", Flame, 22, 630, 95, 34, 1.21f, Wool: 0xF2A438);
        public static readonly EnemyDef Waxguard = new(2102, ("Waxguard", "ロウ番兵"), "P_Waxguard", None, 24, 11, 119, 0, 1.08f, Scale: 110, Wool: 0xF6DFA0);
        public static readonly EnemyDef Humbug = new(2103, ("Humbug", "しましまあめ"), "P_Humbug", Wood, 24, 700, 103, 30, 1.21f, Wool: 0xFFE0A0);
        public static readonly EnemyDef QueensEcho = new(2190, ("Queen's Echo", "女王のこだま"), "P_QueensEcho", Flame, 30, 5300, 148, 54, 1.21f, Scale: 170,
            Kind: FoeKind.Guardian, Wool: 0xFFD45E) { SecondAct = new(ChangeStateType.DefUpAll, 40, 200) };
        public static readonly EnemyDef StickyHumbug = new(2104, ("Sticky Humbug", "なめかけあめ"), "P_StickyHumbug", Water, 25, 610, 104,
            30, 1.21f, Wool: 0xE89AB0);
        public static readonly EnemyDef WrappedHumbug = new(2105, ("Wrapped Humbug", "つつみあめ"), "P_WrappedHumbug", Flame, 26, 680, 104,
            30, 1.21f, Wool: 0x5AB89A);

        public static readonly EnemyDef[] All = [Combling, Waxguard, Humbug, StickyHumbug, WrappedHumbug, QueensEcho];
    }

    public static readonly PlanetDef World = new(Spot, new(Light, Amber, Dark), [300, 450, 600, 800, 1000],
        new(21, ("Honeycomb Moon", "蜂の巣の月"), 5,
            WoodBox: [(Items.Stone, 40), (2510002, 40), (Light, 20)],
            SilverBox: [(Items.BigStone, 65), (2510003, 20), (970006, 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 10), (1030002, 25)]),
    [
        new(new(201101, ("Sticky Stairs", "べとべと階段"), Items.BigStone,
            [[null, null, Combling], [null, null, Combling]])
            { Place = 2101 }, FrontierBattleType.Puzzle, 40),
        new(new(201102, ("The Old Larder", "古い食料庫"), Items.BellStone,
            [[Combling, Combling], [Waxguard, null, Waxguard], [Humbug, Combling, Waxguard]])
            { Place = 2102 }, FrontierBattleType.Power, 50) { Power = (320, 440, 60) },
        new(new(201103, ("Cell to Cell", "巣穴から巣穴へ"), 970008,
            [[Combling, null, Combling], [Humbug, null, StickyHumbug], [Combling, WrappedHumbug, null, Humbug]])
            { Place = 2103 }, FrontierBattleType.Technic, 50)
        {
            Feats =
            [
                new(("Nobody falls", "だれも倒れない"), 30) { NobodyFalls = true },
                new(($"At most {FewKicks} kicks and calls", $"キックと呼び出しは{FewKicks}回まで"), 40) { MostKicks = FewKicks },
                new(("Through a cell", "巣穴をくぐる"), 20),
            ],
        },
        new(new(201501, ("The Full Comb", "満ちた巣"), Items.RedTicket,
            [[Combling, Combling], [Combling, Humbug, Combling], [StickyHumbug, WrappedHumbug]])
            { Place = 2104 }, FrontierBattleType.Bonus, 120),
    ])
    {
        Landscape = () => new Comb(), Isle = () => HoneyLand.Isle,
        Guardian = new(202900, ("The Sealed Cell", "封じられた巣穴"), Items.BellStone, [[Combling, Waxguard], [null, QueensEcho]]) { Place = 2105 },
        Stands = new()
        {
            // The lever of a door is met first; then it sends a lift.
            [("21-1", 1)] = [new("Comb Lever", "off", -1.3f, -.4f, GimmickPlaces.LeverBoard), new("Comb Door", "shut", 1.4f)],
            [("21-1", 2)] = [new("Comb Lever", "off", -1.7f, -.4f, GimmickPlaces.LeverBoard), new("Wax Lift", "down", 1.5f)],
            [("21-2", 1)] = [new("Money Box", "shut", .6f, -.4f)],
            [("21-2", 2)] = [new("Hanging Kettle", "hangs", 2.4f)],
            [("21-2", 3)] = [new("Money Box", "shut", .6f, -.4f), new("Hanging Kettle", "hangs", 6.2f)],
            [("21-3", 1)] = [new("Cell", "turns", .2f), new("Far Cell", "turns", 6.8f)],
            [("21-3", 2)] = [new("Cell", "turns", -.6f), new("Far Cell", "turns", 6.2f)],
            [("21-3", 3)] = [new("Cell", "turns", -.6f), new("Far Cell", "turns", 6.8f)],
            [("21-4", 1)] = [new("Money Box", "shut", .6f, -.4f)],
            [("21-4", 2)] = [new("Money Box", "shut", .6f, -.4f), new("Money Box", "shut", 8.8f, -.4f, Id: "Second Money Box")],
            [("21-4", 3)] = [new("Money Box", "shut", .6f, -.4f), new("Money Box", "shut", 8.8f, -.4f, Id: "Second Money Box")],
        },
    };
}
