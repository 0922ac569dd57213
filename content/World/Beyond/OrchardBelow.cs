/*
 * Holds the fixed data of one planet: its foes, its stages with their waves, the things that hang
 * or stand in each wave, and its hints and stories. The nested Foes class is set up first, since
 * World builds its waves from those definitions by their bare names through the static using.
 * World also takes Spot, and its Stands table calls the small helpers at the end for each
 * recurring object. A stage and its stands meet through a number: Place 2206 belongs to the keys
 * that begin with "22-6". Nothing here changes after it has been built.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.OrchardBelow.Foes;
using static Vantoria.Content.World.Kinds.Feat;

namespace Vantoria.Content.World.Beyond;

/// <summary>Trees that grow downwards, and fruit that falls up. One asks there what falls when one knocks.</summary>
internal static class OrchardBelow
{
    /// <summary>More kicks than these lose a feat. Some three less win at rank 1, and at rank 5 it takes a good hand.</summary>
    const int FewKicks = 12, FewForTheBoss = 10, VeryFewForTheBoss = 8;

    /// <summary>
    /// Must stay above World, which takes it as its first argument: static fields are filled from
    /// top to bottom, and World would otherwise get null. The second pair of names repeats that of
    /// the Windfall Giant in Foes, so rename both together.
    /// </summary>
    public static readonly PlanetSpot Spot = new(300102, ("Orchard Below", "下の果樹園"), 0x86B87A, PlanetToys.Orchard,
        ("the Windfall Giant", "落ち果実の巨人"));

    /// <summary>
    /// Only the last two foes set a Kind, Boss and Guardian, and only they have a SecondAct; the
    /// others leave both unset. The third argument does not always follow the name: Night Wickmoth
    /// uses "P_LampMoth".
    /// </summary>
    public static class Foes
    {
        // Stronger relatives of the enemies in the orchard of the isles.
        public static readonly EnemyDef
            Sourling = new(2201, ("Sourling", "スッパリング"), "P_Sourling", Wood, 32, 1930, 162, 56, 1.21f, Wool: 0x9AC04A),
            NightWickmoth = new(2202, ("Night Wickmoth", "夜の芯食い蛾"), "P_LampMoth", Flame, 32, 1750, 162, 48, 1.21f, Wool: 0x8A74C0),
            Rootling = new(2203, ("Rootling", "ネッコリング"), "P_Rootling", Water, 34, 1380, 171, 60, 1.21f, Scale: 115, Wool: 0x8A5638),
            PearDrop = new(2204, ("Pear Drop", "なしドロップ"), "P_PearDrop", Flame, 33, 1500, 164, 52, 1.21f, Wool: 0xF0C0A0)
            {
                IsHumbug = true, Strike = Motion.Strike.Roll, Ending = BlowEnding.Crumbs,
                Hint = ("Nougat on your friends hurts it: knock the pot!", "ヌガーまみれの仲間なら、よく効く！"),
            },
            OldRind = new(2290, ("Old Rind", "皮のじい"), "P_OldRind", Wood, 38, 6600, 194, 66, 1.21f, Scale: 230, Kind: FoeKind.Boss, Wool: 0xC8A04A)
                { SecondAct = new(ChangeStateType.AttackUpAll, 35, 115) },
            WindfallGiant = new(2291, ("Windfall Giant", "落ち果実の巨人"), "P_WindfallGiant", Wood, 40, 8200, 196, 68, 1.21f, Scale: 165,
                Kind: FoeKind.Guardian, Wool: 0xD8483E)
            {
                Strike = Motion.Strike.Hop, Ending = BlowEnding.Petals, SecondAct = new(ChangeStateType.AttackUpAll, 40, 115),
                Hint = ("Catch the fruit before the giant eats it!", "巨人に食べられる前に、果実を拾おう！"),
            };

        /// <summary>
        /// Stands below the foes because it copies their references when it is set up; further up
        /// it would be filled with nulls. A new foe has to be added here by hand.
        /// </summary>
        public static readonly EnemyDef[] All = [Sourling, NightWickmoth, Rootling, PearDrop, OldRind, WindfallGiant];
    }

    /// <summary>
    /// The 2 in the honey entry returns in Honeys.IdOf(2, 0) to IdOf(2, 2), which put the three
    /// honeys, in the order named, into the wooden, silver and golden box. In a stage each inner
    /// list is one wave, and a null keeps a place empty: [null, Sourling] sets Sourling on the
    /// second place with nobody before it. Taking out a null moves the foes behind it forward, away
    /// from the stands measured for them.
    /// </summary>
    public static readonly PlanetDef World = new(Spot, new(2, ("Blossom honey", "花の蜂蜜"), ("Windfall honey", "落ち果実の蜂蜜"),
            ("Root honey", "根の蜂蜜")), [600, 800, 1000, 1200, 1500],
        new(22, ("Orchard Below", "下の果樹園"), 5,
            WoodBox: [(Items.BigStone, 40), (2510003, 40), (Honeys.IdOf(2, 0), 20)],
            SilverBox: [(Items.BellStone, 65), (2510003, 20), (970008, 15), (Honeys.IdOf(2, 1), 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 15), (1030002, 20), (Honeys.IdOf(2, 2), 25)]),
    [
        new(new(202101, ("Roots for Stairs", "根っこの階段"), Items.BellStone, [[null, Sourling], [null, null, NightWickmoth]])
            { Place = 2201 }, FrontierBattleType.Puzzle, 60),
        new(new(202102, ("The Cider Well", "りんご酒の井戸"), Items.BellStone, [[NightWickmoth, NightWickmoth], [Rootling], [null, Sourling]])
            { Place = 2202 }, FrontierBattleType.Power, 75) { Power = (380, 500, 60) },
        new(new(202103, ("Lamps at Noon", "昼の灯"), 970008, [[Sourling, NightWickmoth], [Sourling, null, Sourling], [NightWickmoth, Sourling]])
            { Place = 2203 }, FrontierBattleType.Technic, 75)
        {
            // Twelve kicks still meet the second feat, and the thirteenth loses it.
            Feats = [Nobody(30), AtMost(FewKicks, 40)],
        },
        // Two hang there, and each falls on somebody else: nobody wins with a single kick for each wave.
        new(new(202104, ("Ripe by Turns", "うれた順に"), Items.BellStone, [[NightWickmoth, Sourling, null, Rootling], [null, PearDrop, null, NightWickmoth]])
            { Place = 2205 }, FrontierBattleType.Puzzle, 75) { Kicks = [0, 100, 75, 50, 35] },
        // One pot falls on foes, the other sweetens whoever stands about.
        new(new(202105, ("The Sugar Loft", "砂糖の屋根裏"), Items.BellStone,
            [[PearDrop, PearDrop], [Sourling, Rootling], [PearDrop, Sourling, PearDrop]])
            { Place = 2207 }, FrontierBattleType.Power, 90) { Power = (400, 520, 60) },
        new(new(202106, ("Under the Caps", "かさの下で"), 970008, [[Rootling, NightWickmoth], [Sourling, Rootling, NightWickmoth], [Sourling, Rootling, Sourling]])
            { Place = 2208 }, FrontierBattleType.Technic, 90)
        {
            // Built on the same constant, so the limit is 13 here and moves along when FewKicks is
            // changed.
            Feats = [Nobody(30), AtMost(FewKicks + 1, 40)],
        },
        new(new(202301, ("The Last Peel", "さいごの皮"), Items.BellStone, [[Sourling, Rootling], [null, null, OldRind]])
            { Place = 2206 }, FrontierBattleType.Boss, 110)
        {
            // Unlike the stages above, which set one of Power, Kicks and Feats at most, this one
            // sets all three. The two kick limits overlap: a win in 8 kicks meets both, one in 9
            // or 10 only the first, and one in 11 neither.
            Power = (390, 530, 30), Kicks = [60, 50, 40, 30, 20],
            Feats = [Nobody(50), AtMost(FewForTheBoss, 20), AtMost(VeryFewForTheBoss, 30)],
        },
        // Nothing hangs there in vain: one knock for one, and in the end for all.
        new(new(202501, ("The Press House", "搾り場の奥"), Items.RedTicket,
            [[null, NightWickmoth], [PearDrop], [Sourling, Sourling, null, NightWickmoth]])
            { Place = 2204 }, FrontierBattleType.Bonus, 180)
        {
            // Kicks starts with 60, where Ripe by Turns has 0, because here one kick for each wave
            // can be enough.
            Power = (380, 520, 20), Kicks = [60, 50, 40, 30], Feats = [Nobody(30)],
        },
    ])
    {
        // The helper bands join without gap or overlap: 4 belongs to the first, 5 to the second,
        // and 999 leaves the last one open; 1 lies in none. Landscape and Isle are functions, so
        // nothing is built until they are called. Stands is keyed by Place and by wave, counted
        // from 1, not by the order of the stages: the boss is the seventh stage but stands at
        // "22-6". A key written twice would silently replace the first entry. Both stories name
        // the guardian's id 203900 and must follow it.
        Heroes = [("Nougat", 30), ("Honeydew", 15), ("Crumb", 15)], Helpers = [(2, 4, 10), (5, 7, 15), (8, 999, 25)],
        Landscape = () => new RootHall(), Isle = () => OrchardLand.Isle, Music = "P_BGM_BattleRoots",
        Guardian = new(203900, ("What Comes Down", "落ちてくるもの"), Items.BellStone, [[Sourling, Rootling], [null, null, WindfallGiant]]) { Place = 2209 },
        GuardianOnRing = PlanetToys.Windfall,
        Stands = new()
        {
            [("22-1", 1)] = [Net(4.3f)],
            [("22-1", 2)] = Beam(6.2f),
            [("22-2", 1)] = [Net(3.3f)],
            [("22-2", 2)] = [new("Hanging Kettle", "hangs", 2.4f)],
            [("22-2", 3)] = Beam(4.3f),
            [("22-3", 1)] = [new("Lantern 1", "dark", .5f), new("Lantern 2", "dark", 2.9f)],
            [("22-3", 2)] = [new("Lantern 1", "dark", .5f), new("Lantern 2", "dark", 2.7f), new("Lantern 3", "dark", 4.9f)],
            // Over the second to the first.
            [("22-3", 3)] = [new("Lantern 1", "dark", 4.9f), new("Lantern 2", "dark", .5f)],
            [("22-4", 1)] = [Net(4.3f)],
            [("22-4", 2)] = [Pot(.6f)],
            [("22-4", 3)] = [Net(3.3f), Net(7.2f, "Second Apple Net")],
            [("22-5", 1)] = [Net(4.3f), Net(8.1f, "Second Apple Net")],
            [("22-5", 2)] = [Pot(.4f), Net(8.1f)],
            [("22-6", 1)] = [Net(3.3f)],
            // Beside his hat, not in it.
            [("22-6", 2)] = [Net(4.3f)],
            [("22-7", 1)] = [Pot(.4f)],
            [("22-7", 2)] = [Net(3.3f)],
            [("22-7", 3)] = [Pot(.2f), Net(6.2f)],
            // What falls strikes only those who stand beside the ring.
            [("22-8", 1)] = [Ring(3.3f)],
            [("22-8", 2)] = [Ring(3.3f), Net(6.2f)],
            [("22-8", 3)] = [Ring(5.3f), Net(2)],
            [("22-9", 1)] = [Net(3.3f)],
            // The largest harvest of all, clear of the giant's head.
            [("22-9", 2)] = [Net(3.7f) with { Kicks = 2 }],
        },
        Hints =
        [
            ("Apple Net", ("Knock the net: apples fall on foes below!", "網をたたけば、りんごが敵の上に落ちる！")),
            ("Nougat Pot", ("Knock the pot: nougat on friends hurts Pear Drop!", "つぼをたたこう。ヌガーは、なしドロップによく効く！")),
        ],
        // The bosses would hide a board.
        Boards = new() { [("22-6", 2)] = new([]), [("22-9", 2)] = new([]) },
        Stories =
        [
            new(new("P_Story_GiantSleeps", 902000120, 203900), StoryArt.GiantSleeps),
            new(new("P_Story_GiantShakes", 902000130, 203900, IsAfter: true), StoryArt.GiantShakes),
        ],
    };

    /// <summary>
    /// Where two nets hang in one wave, the second gets an id of its own, as in "22-4" wave 3,
    /// since both carry the same name. The hint for nets uses that name too.
    /// </summary>
    static GimmickPlaces.Spot Net(float z, string? id = null) => new("Apple Net", "hangs", z, Id: id);

    /// <summary>
    /// Takes no id, which is enough as long as a wave has a single ring.
    /// </summary>
    static GimmickPlaces.Spot Ring(float z) => new("Mushroom Ring", "stands", z);

    /// <summary>
    /// Each wave with a pot also has a Pear Drop in it, the foe that nougat hurts; keep them
    /// together when waves are changed. Like the ring it takes no id, so it is meant once in a
    /// wave.
    /// </summary>
    static GimmickPlaces.Spot Pot(float z) => new("Nougat Pot", "hangs", z);

    /// <summary>
    /// Gives a whole set of stands, so it is assigned to a wave without brackets around it. The
    /// hooks lie 1.55 to either side of the bell: Beam(6.2f) puts them at 4.65 and 7.75. They share
    /// one name, and only their ids tell left from right.
    /// </summary>
    static GimmickPlaces.Spot[] Beam(float z) =>
    [
        new("Bell Beam", "hangs", z), new("Rope Hook", "", z - 1.55f, Id: "Left Hook"), new("Rope Hook", "", z + 1.55f, Id: "Right Hook"),
    ];
}
