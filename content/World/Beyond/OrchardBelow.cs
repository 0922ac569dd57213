using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.OrchardBelow.Foes;

namespace Vantoria.Content.World.Beyond;

/// <summary>Trees that grow downwards, and fruit that falls up. One asks there what falls when one knocks.</summary>
internal static class OrchardBelow
{
    const int Light = 1030021, Amber = 1030022, Dark = 1030023;

    /// <summary>More kicks than these lose a feat. At rank 5 a party that wins there needs some 17, and the strongest one 12.</summary>
    const int FewKicks = 16;

    public static readonly PlanetSpot Spot = new(300102, ("Orchard Below", "下の果樹園"), 0x86B87A, PlanetToys.Orchard,
        ("the Windfall Giant", "落ち果実の巨人"));

    public static class Foes
    {
        // Stronger relatives of the enemies in the orchard.
        public static readonly EnemyDef Sourling = new(2201, ("Sourling", "スッパリング"), "P_Sourling", Wood, 32, 1930, 162, 56, 1.21f, Wool: 0x9AC04A);
        public static readonly EnemyDef NightWickmoth = new(2202, ("Night Wickmoth", "夜の芯食い蛾"), "P_LampMoth", Flame, 32, 1750, 162,
            48, 1.21f, Wool: 0x8A74C0);
        public static readonly EnemyDef Rootling = new(2203, ("Rootling", "ネッコリング"), "P_Rootling", Water, 34, 1380, 171, 60, 1.21f,
            Scale: 115, Wool: 0x8A5638);
        public static readonly EnemyDef OldRind = new(2290, ("Old Rind", "皮のじい"), "P_OldRind", Wood, 38, 6600, 194, 66, 1.21f, Scale: 230,
            Kind: FoeKind.Boss, Wool: 0xC8A04A) { SecondAct = new(ChangeStateType.AttackUpAll, 35, 115) };

        public static readonly EnemyDef[] All = [Sourling, NightWickmoth, Rootling, OldRind];
    }

    public static readonly PlanetDef World = new(Spot, new(Planets.Honey, Amber, Dark), [600, 800, 1000, 1200, 1500],
        new(22, ("Orchard Below", "下の果樹園"), 5,
            WoodBox: [(Items.BigStone, 40), (2510003, 40), (Planets.Honey, 20)],
            SilverBox: [(Items.BellStone, 65), (2510003, 20), (970008, 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 15), (1030002, 20)]),
    [
        new(new(202101, ("Roots for Stairs", "根っこの階段"), Items.BellStone,
            [[null, Sourling], [null, null, NightWickmoth]])
            { Place = 2201 }, FrontierBattleType.Puzzle, 60),
        new(new(202102, ("The Cider Well", "林檎酒の井戸"), Items.BellStone, [[NightWickmoth, NightWickmoth], [Rootling], [null, Sourling]])
            { Place = 2202 }, FrontierBattleType.Power, 75) { Power = (380, 500, 60) },
        new(new(202103, ("Lamps at Noon", "昼の灯"), 970008, [[Rootling, NightWickmoth], [Sourling, null, Rootling], [NightWickmoth, Rootling]])
            { Place = 2203 }, FrontierBattleType.Technic, 75)
        {
            Feats =
            [
                new(("Nobody falls", "だれも倒れない"), 30) { NobodyFalls = true },
                new(($"At most {FewKicks} kicks and calls", $"キックと呼び出しは{FewKicks}回まで"), 40) { MostKicks = FewKicks },
            ],
        },
        new(new(202501, ("The Press House", "搾り場の奥"), Items.RedTicket, [[Sourling, Sourling], [Rootling], [null, NightWickmoth]])
            { Place = 2204 }, FrontierBattleType.Bonus, 180),
        new(new(202301, ("The Last Peel", "さいごの皮"), Items.BellStone, [[Sourling, Rootling], [null, OldRind]])
            { Place = 2206 }, FrontierBattleType.Boss, 110)
        {
            Feats = [new(("Nobody falls", "だれも倒れない"), 50) { NobodyFalls = true }],
        },
    ])
    {
        Landscape = () => new RootHall(), Isle = () => OrchardLand.Isle,
    };
}
