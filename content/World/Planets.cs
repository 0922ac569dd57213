using Vantoria.Content.Art.Toys;
using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>A planet as it hangs on the ring, behind the one before it.</summary>
/// <param name="Id">300000 + galaxy × 100 + place in the galaxy.</param>
/// <param name="Felt">Wrapping while the planet is closed.</param>
/// <param name="Guardian">Name of the boss whose defeat opens the next planet.</param>
internal sealed record PlanetSpot(int Id, Words Name, int Felt, Func<ModelMesh>? Look, Words Guardian)
{
    /// <summary>Name of its template.</summary>
    public string Asset => Name.En.Replace(" ", "");
}

/// <summary>A world beyond the isles. Its stages give honey, and enough of it opens the last one for an hour.</summary>
/// <param name="Needed">Honey for the first opening of the bonus stage, and for each further one.</param>
/// <param name="Area">Its landscape and the contents of its boxes. It has no place on the map of the isles.</param>
internal sealed record PlanetDef(PlanetSpot Spot, int Honey, int[] Needed, AreaDef Area, PlanetStageDef[] Stages)
{
    /// <summary>The enemy before the next planet, once the last of the ordinary stages is won.</summary>
    public StageDef? Guardian { get; init; }

    public int Id => Spot.Id;

    public StageDef LastBeforeGuardian => Stages.Last(stage => stage.Kind is not (FrontierBattleType.Boss or FrontierBattleType.Bonus)).Stage;

    public int BonusStage => Stages.Single(stage => stage.Kind == FrontierBattleType.Bonus).Stage.Id;
}

/// <param name="Honey">For a win at rank 1; each rank brings half as much again.</param>
internal sealed record PlanetStageDef(StageDef Stage, FrontierBattleType Kind, int Honey)
{
    /// <summary>Percent of honey more for a party with an attack between the two.</summary>
    public (int From, int To, int Percent)? Power { get; init; }

    public Feat[] Feats { get; init; } = [];
}

/// <summary>An additional mission of a stage.</summary>
/// <param name="Percent">Additional honey in percent.</param>
internal sealed record Feat(Words Name, int Percent)
{
    public bool NobodyFalls { get; init; }

    public int MostKicks { get; init; }

    /// <summary>The feat counts as achieved from the start and can be lost.</summary>
    public bool IsLost => NobodyFalls || MostKicks > 0;
}

internal static class Planets
{
    public const int Honey = 1030003;

    /// <summary>Place of a feat among those of its stage.</summary>
    public const int ThroughCell = 2;

    /// <summary>First text id of a money box's countdown: one more knock, two more, and so on.</summary>
    public const int KnockTexts = 770001000;

    /// <summary>More kicks than these lose a feat. At rank 5 a party that wins in the orchard needs some 17, and the strongest one 12.</summary>
    const int FewKicks = 11, FewInTheOrchard = 16;

    /// <summary>The planets behind the second are not finished.</summary>
    public static readonly PlanetSpot[] Ring =
    [
        new(300101, ("Honeycomb Moon", "蜂の巣の月"), 0xE8A84E, PlanetToys.Honeycomb, ("the Queen's Echo", "女王のこだま")),
        new(300102, ("Orchard Below", "下の果樹園"), 0x86B87A, PlanetToys.Orchard, ("the Windfall Giant", "落ち果実の巨人")),
        new(300103, ("The Long Yarn", "長い毛糸"), 0xC88A9E, PlanetToys.Yarn, ("the Great Knot", "大結び目")),
        new(300104, ("Button Quarry", "ボタンの石切り場"), 0xA89AC8, null, ("the Lost Button", "なくしたボタン")),
        new(300105, ("Lantern Burrow", "灯の巣穴"), 0xC8A47A, null, ("the Last Light", "最後の灯")),
        new(300106, ("Tide Marble", "潮のビー玉"), 0x7AA8C8, PlanetToys.Tides, ("the Undertow", "引き波")),
    ];

    /// <summary>The game looks for the first stage of a planet at 101, and for its bonus stage at 501.</summary>
    public static readonly PlanetDef[] All =
    [
        new(Ring[0], Honey, [300, 450, 600, 800, 1000],
            new(21, ("Honeycomb Moon", "蜂の巣の月"), 5,
                WoodBox: [(Items.Stone, 40), (2510002, 40), (Honey, 20)],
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
            Guardian = new(202900, ("The Sealed Cell", "封じられた巣穴"), Items.BellStone, [[Combling, Waxguard], [null, QueensEcho]]) { Place = 2105 },
        },
        new(Ring[1], Honey, [600, 800, 1000, 1200, 1500],
            new(22, ("Orchard Below", "下の果樹園"), 5,
                WoodBox: [(Items.BigStone, 40), (2510003, 40), (Honey, 20)],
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
                    new(($"At most {FewInTheOrchard} kicks and calls", $"キックと呼び出しは{FewInTheOrchard}回まで"), 40) { MostKicks = FewInTheOrchard },
                ],
            },
            new(new(202501, ("The Press House", "搾り場の奥"), Items.RedTicket, [[Sourling, Sourling], [Rootling], [null, NightWickmoth]])
                { Place = 2204 }, FrontierBattleType.Bonus, 180),
            new(new(202301, ("The Last Peel", "さいごの皮"), Items.BellStone, [[Sourling, Rootling], [null, OldRind]])
                { Place = 2206 }, FrontierBattleType.Boss, 110)
            {
                Feats = [new(("Nobody falls", "だれも倒れない"), 50) { NobodyFalls = true }],
            },
        ]),
    ];
}
