/*
 * Builds the fixed data of one planet: five foes, eight stages, a guardian battle, and the
 * scenery, helpers, hints and stories round them. World gathers it all when the class is
 * initialised, taking Spot and the foes. Each inner list of a stage is a wave, in which null
 * leaves a slot empty; Pair and Apart write such waves for two foes. What stands on the field and
 * who is raised comes from Weights by layout and wave, so a foe moved to another slot here may
 * need a change there.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.ButtonQuarry.Foes;
using static Vantoria.Content.World.Kinds.Feat;

namespace Vantoria.Content.World.Beyond;

/// <summary>Terraces of giant buttons in chalky light. One asks there what it weighs.</summary>
internal static class ButtonQuarry
{
    /// <summary>More kicks than these lose a feat.</summary>
    const int FewKicks = 10;

    /// <summary>
    /// Has to stand above World, which takes it as its first argument: static fields are set in the
    /// order of the text, and further down it would still be unset when World is built.
    /// </summary>
    public static readonly PlanetSpot Spot = new(300104, ("Button Quarry", "ボタンの石切り場"), 0xA89AC8, PlanetToys.Buttons,
        ("the Lost Button", "なくしたボタン"));

    /// <summary>
    /// Initialised when World first reads a foe, wherever this class stands in the text. A foe that
    /// read World in turn could find it still null.
    /// </summary>
    public static class Foes
    {
        /// <summary>
        /// At level 47 the age in Balance.HardnessOf is 42 / 30, cut to 1, so hit points count 1.5
        /// times (2300 becomes 3450) and attack 1.44 times. The other foes here are older still: a
        /// higher level raises neither factor any more.
        /// </summary>
        public static readonly EnemyDef Shankling = new(2401, ("Shankling", "アシツキリング"), "P_Shankling", Flame, 47, 2300, 226, 80, 1.21f, Wool: 0xE8604E)
        {
            Strike = Strike.Roll, Hint = ("Strike it softly: it slides into the other foes!", "弱めに当てよう。すべって、ほかの敵にぶつかる！"),
        };
        // Whatever reaches it is heavy, or as good as nothing.
        public static readonly EnemyDef Thimbleguard = new(2402, ("Thimbleguard", "指ぬき番兵"), "P_Thimbleguard", Water, 48, 2300, 232, 84, 1.21f, Wool: 0xC8D0E4)
        {
            Strike = Strike.Swing, Hint = ("Pull right back: only a heavy blow dents it!", "めいっぱい引こう。重い一撃だけがへこませる！"),
        };
        public static readonly EnemyDef Gobstopper = new(2403, ("Gobstopper", "まんまるあめ"), "P_Gobstopper", Wood, 48, 2000, 230, 80, 1.21f, Wool: 0xF6E4D0)
        {
            IsHumbug = true, Strike = Strike.Roll, Hint = ("Flour on your friends hurts it: weigh the bag!", "小麦粉まみれの仲間なら、よく効く。袋をはかりへ！"),
        };
        public static readonly EnemyDef HeavyThumb = new(2490, ("Thumb on the Scales", "はかりの親指"), "P_HeavyThumb", Flame, 51, 6300, 250, 92, 1.21f,
            Scale: 130, Kind: FoeKind.Boss, Wool: 0xE8A94A)
        {
            Strike = Strike.Hop, Hint = ("Weigh more than the thumb, and it lets go!", "重さで勝てば、親指は手をはなす！"),
        };
        /// <summary>
        /// Fights in the guardian battle 205900 alone, which is no part of the stage list but set
        /// as Guardian of World.
        /// </summary>
        public static readonly EnemyDef LostButton = new(2499, ("Lost Button", "なくしたボタン"), "P_LostButton", Wood, 53, 7200, 222, 96, 1.21f, Scale: 104,
            Kind: FoeKind.Guardian, Wool: 0xD8884A)
        {
            Strike = Strike.Roll, Hint = ("A heavy blow knocks it out of the upper holes!", "上の穴にいるとき、重い一撃でたたき落とそう！"),
        };

        /// <summary>
        /// Stays below the foes: further up it would gather fields that are not set yet. A new foe
        /// has to be added by hand.
        /// </summary>
        public static readonly EnemyDef[] All = [Shankling, Thimbleguard, Gobstopper, HeavyThumb, LostButton];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = new(Spot, new(4, ("Feather honey", "羽根の蜂蜜"), ("Lead honey", "なまりの蜂蜜"), ("Chalk honey", "チョークの蜂蜜")),
        [1200, 1400, 1700, 2000, 2600],
        new(24, ("Button Quarry", "ボタンの石切り場"), 5,
            WoodBox: [(Items.BigStone, 40), (2510003, 40), (Honeys.IdOf(4, 0), 20)],
            SilverBox: [(Items.BellStone, 65), (2510003, 20), (970008, 15), (Honeys.IdOf(4, 1), 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 15), (1030002, 20), (Honeys.IdOf(4, 2), 25)]),
    [
        new(new(204101, ("Big or Heavy?", "大きい？重い？"), Items.BellStone, [[null, null, Thimbleguard], Pair(Shankling, Shankling)])
            { Place = 2401 }, FrontierBattleType.Puzzle, 100),
        new(new(204102, ("Under the Hammer", "ハンマーの下"), Items.BellStone,
            [[Shankling, null, Thimbleguard], [Shankling, null, null, Thimbleguard], [Shankling, null, Thimbleguard, Thimbleguard]])
            { Place = 2402 }, FrontierBattleType.Power, 125) { Power = (520, 660, 60) },
        new(new(204103, ("Not a Gram Too Much", "一グラムもまけない"), 970008,
            [Pair(Thimbleguard, Shankling), Pair(Thimbleguard, Thimbleguard)])
            { Place = 2403 }, FrontierBattleType.Technic, 125)
        {
            // The spread keeps the two shared feats in front and adds a third, so the percents
            // come to 30 + 40 + 30 = 100.
            Feats = [.. FeatsWith(FewKicks), new(("No more weight than the scales need", "はかりに、必要以上の重さをのせない"), 30) { NothingInVain = true }],
        },
        new(new(204104, ("Two Make One", "ふたつでひとつ"), Items.BellStone,
            [Pair(Shankling, Thimbleguard), Pair(Thimbleguard, Thimbleguard)])
            { Place = 2404 }, FrontierBattleType.Puzzle, 150),
        new(new(204105, ("Mind the Ore Train", "鉱石列車にご注意"), Items.BellStone,
            [[Shankling, null, Thimbleguard, Thimbleguard], Pair(Gobstopper, Gobstopper), [Shankling, null, Thimbleguard, Shankling]])
            { Place = 2405 }, FrontierBattleType.Power, 175) { Power = (560, 700, 60) },
        new(new(204106, ("One Light Touch", "そっと、ひと押し"), 970008,
            [[Shankling, null, Shankling, Thimbleguard], Pair(Gobstopper, Shankling), [null, null, Shankling, Thimbleguard, null, Shankling]])
            { Place = 2406 }, FrontierBattleType.Technic, 175) { Feats = FeatsWith(FewKicks + 2) },
        new(new(204501, ("The Button Bank", "ボタン銀行"), Items.RedTicket,
            [Apart(Shankling, Thimbleguard), Pair(Thimbleguard, Gobstopper), Apart(Shankling, Thimbleguard)])
            { Place = 2407 }, FrontierBattleType.Bonus, 320)
        {
            // The leading 0 moves the other values one place on: 60 is at index 1 here, and at
            // index 2 in the boss stage below, which has two zeros.
            Power = (520, 680, 20), Kicks = [0, 60, 50, 40], Feats = [Nobody(40)],
        },
        new(new(204301, ("Short Weight", "目方のごまかし"), Items.BellStone, [Apart(Shankling, Thimbleguard), [null, null, HeavyThumb]])
            { Place = 2408 }, FrontierBattleType.Boss, 220)
        {
            Power = (530, 690, 30), Kicks = [0, 0, 60, 50, 40], Feats = [Nobody(50)],
        },
    ])
    {
        // The ranges of Helpers join without gap or overlap from 1 to 999; whoever moves one end
        // has to move its neighbour. Stands and Boards take their keys from Weights.Waves, and
        // ToDictionary throws on a wave listed twice, which would keep the whole class from being
        // initialised. Landscape and Isle are lambdas, so nothing of the scenery is built yet.
        Heroes = [("Barley", 30), ("Eyelet", 20), ("Crumb", 10)], Helpers = [(1, 2, 6), (3, 6, 16), (7, 12, 24), (13, 999, 32)],
        Guardian = new(205900, ("Four Holes and a Thread", "四つの穴と糸一本"), Items.BellStone, [[Shankling, null, Thimbleguard, Shankling], [LostButton]])
            { Place = 2409 },
        Landscape = () => new ButtonSteps(), Isle = () => QuarryLand.Isle, Music = "P_BGM_BattleQuarry",
        Stands = Weights.Waves.ToDictionary(wave => wave, wave => Weights.Spots(wave.Layout, wave.Wave).ToArray()),
        Boards = Weights.Waves.ToDictionary(wave => wave, wave => new FieldLayout([]) { Perches = Weights.Raised(wave.Layout, wave.Wave), HangsFree = true }),
        GuardianOnRing = PlanetToys.LostButton,
        Stories =
        [
            new(new("P_Story_ButtonRolls", 904000120, 205900), StoryArt.ButtonRolls),
            new(new("P_Story_ButtonIsFound", 904000130, 205900, IsAfter: true), StoryArt.ButtonIsFound),
        ],
        Hints =
        [
            ("Great Scales", ("Knock the heaviest load into the pan: foes fly!", "いちばん重い荷を皿に落とせば、敵がはね上がる！")),
        ],
    };

    /// <summary>Both on the far pan of the scales.</summary>
    static Pop?[] Pair(Pop one, Pop other) => [null, null, null, null, null, null, one, other];

    /// <summary>With room for somebody who comes down from a terrace.</summary>
    static Pop?[] Apart(Pop one, Pop other) => [null, null, null, null, null, one, null, other];

    /// <summary>
    /// Gives 70 percent in all. With FewKicks the tenth kick still keeps the second feat and the
    /// eleventh loses it; stage 204106 passes 12 and so allows two more.
    /// </summary>
    static Feat[] FeatsWith(int kicks) =>
    [
        Nobody(30),
        AtMost(kicks, 40),
    ];
}
