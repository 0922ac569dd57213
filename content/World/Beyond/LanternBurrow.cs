/*
 * Builds the fixed data of one planet whose battles turn on light and dark: six foes, eight stages
 * and a guardian battle. World puts them together once, with Spot, the honey, the prize boxes and
 * the stories. Lamps and other things on the field come from HillLights, looked up by layout and
 * wave, while the waves of foes are written out here, so the two have to be kept in step. Stages
 * that bring something new name it in News, by the patch of sun or by the model of a foe.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Beyond.LanternBurrow.Foes;
using static Vantoria.Content.World.Kinds.Feat;

namespace Vantoria.Content.World.Beyond;

/// <summary>A warm dark hill with a light in each window. One asks there what one will see next.</summary>
internal static class LanternBurrow
{
    /// <summary>More kicks than these lose a feat.</summary>
    const int FewKicks = 12;

    /// <summary>
    /// Serves both as News of stage 205103 and as the key of a hint in World. One constant keeps
    /// the two equal, so that a new name can't part them.
    /// </summary>
    const string Patch = "Patch of Sun";

    public static readonly PlanetSpot Spot = new(300105, ("Lantern Burrow", "灯の巣穴"), 0xC8A47A, PlanetToys.Burrow, ("the Last Light", "最後の灯"));

    public static class Foes
    {
        /// <summary>
        /// Has the fewest hit points of these foes: 1080 * 1.5 = 1620 after Balance.HardnessOf. Its
        /// hint says that blows miss in the dark, but Balance.KicksFor reckons as if they land, and
        /// no MoreKicks is set here to make up for it. Expect real battles to take longer than that
        /// estimate.
        /// </summary>
        public static readonly EnemyDef Glimmole = new(2501, ("Glimmole", "キラモグラ"), "P_Glimmole", Dark, 54, 1080, 250, 90, 1.19f, Wool: 0x7C6CC4)
        {
            Strike = Strike.Roll, Hint = ("Most blows miss it in the dark: light it up!", "暗がりでは当たらない。明かりで照らそう！"),
        };
        /// <summary>
        /// Stage 205104, the first in the list with this foe, reads its Model for News, so a
        /// renamed model is followed there. Barley Twist does the same for stage 205105.
        /// </summary>
        public static readonly EnemyDef Snuffling = new(2502, ("Snuffling", "ハナグズリ"), "P_Snuffling", Dark, 55, 1500, 244, 88, 1.19f, Wool: 0x6AB4B0)
        {
            Strike = Strike.Spit, Hint = ("Each sneeze puts out a lamp: fell it first!", "くしゃみで明かりが消える。先に倒そう！"),
        };
        /// <summary>
        /// Attribute is the game's own type: the enclosing namespace Vantoria.Content.World is
        /// searched before any using, so System.Attribute does not get in the way.
        /// </summary>
        public static readonly EnemyDef Glowbud = new(2503, ("Glowbud", "アカリダケ"), "P_Glowbud", Attribute.Light, 54, 1700, 246, 86, 1.19f, Wool: 0xFFB840)
        {
            Strike = Strike.Hop, Hint = ("It shines for all around it: fell it last!", "まわりを照らしてくれる。倒すのは最後に！"),
        };
        public static readonly EnemyDef BarleyTwist = new(2504, ("Barley Twist", "ねじり麦あめ"), "P_BarleyTwist", Flame, 55, 1950, 250, 88, 1.19f, Wool: 0xF09A2E)
        {
            IsHumbug = true, Strike = Strike.Roll, Hint = ("Syrup on your friends hurts it: light the loaf!", "シロップまみれの仲間なら、よく効く。砂糖を照らそう！"),
        };
        /// <summary>
        /// The one foe of this planet with a SecondAct. Its hint names two kicks in both languages,
        /// so the text has to change along with the time a lamp burns.
        /// </summary>
        public static readonly EnemyDef BroodyDusk = new(2590, ("Broody Dusk", "宵のめんどり"), "P_BroodyDusk", Dark, 59, 3250, 262, 98, 1.19f, Scale: 130,
            Kind: FoeKind.Boss, Wool: 0x4A86AC)
        {
            Strike = Strike.Hop, Hint = ("Her lamps last two kicks: light her again!", "明かりはキック二回分。消えたら、また照らそう！"),
            SecondAct = new(ChangeStateType.AttackUpAll, 40, 115),
        };
        public static readonly EnemyDef LastLight = new(2599, ("Last Light", "最後の灯"), "P_LastLight", Attribute.Light, 60, 3700, 240, 104, 1.19f, Scale: 150,
            Kind: FoeKind.Guardian, Wool: 0xFFD070)
        {
            Strike = Strike.Ring, Hint = ("Struck, it goes out: light another lamp!", "たたくと消える。ほかの明かりをつけよう！"),
        };

        /// <summary>
        /// Comes last, since static fields are set from top to bottom and the list copies what they
        /// hold at that moment.
        /// </summary>
        public static readonly EnemyDef[] All = [Glimmole, Snuffling, Glowbud, BarleyTwist, BroodyDusk, LastLight];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = new(Spot, new(5, ("Candle honey", "ろうそくの蜂蜜"), ("Lantern honey", "ランタンの蜂蜜"), ("Cellar honey", "穴ぐらの蜂蜜")),
            [1500, 1800, 2200, 2600, 3300],
        new(25, ("Lantern Burrow", "灯の巣穴"), 5,
            WoodBox: [(Items.BigStone, 40), (2510003, 40), (Honeys.IdOf(5, 0), 20)],
            SilverBox: [(Items.BellStone, 65), (2510003, 20), (970008, 15), (Honeys.IdOf(5, 1), 15)],
            GoldBox: [(Items.BellStone, 65), (980009, 15), (1030002, 20), (Honeys.IdOf(5, 2), 25)]),
    [
        new(new(205101, ("One Flame", "火はひとつ"), Items.BellStone, [[null, Glimmole, null, Glimmole], [Glimmole, Glowbud, null, Glimmole]])
            { Place = 2501 }, FrontierBattleType.Puzzle, 120),
        new(new(205102, ("The Lamplighter's Round", "点灯夫のひとまわり"), Items.BellStone,
            [[null, Glimmole, null, Glimmole], [Glimmole, Glowbud, null, Glimmole], [Glimmole, Glimmole, null, Glimmole]])
            { Place = 2502 }, FrontierBattleType.Power, 150) { Power = (520, 650, 60) },
        new(new(205103, ("A Patch of Sun", "ひとすじの日ざし"), 970008,
            [[Glimmole, null, Glimmole, Glimmole], [Glimmole, Glowbud, Glimmole], [Glimmole, Glimmole, Glowbud, Glimmole]])
            { Place = 2503, News = Patch }, FrontierBattleType.Technic, 150) { Feats = FeatsWith(FewKicks) },
        new(new(205104, ("Bless You!", "おだいじに！"), Items.BellStone, [[null, Glimmole, Glimmole, Snuffling], [Glimmole, null, Snuffling, Glimmole]])
            { Place = 2504, News = Snuffling.Model }, FrontierBattleType.Puzzle, 180),
        new(new(205105, ("The Sugar Cellar", "砂糖の穴ぐら"), Items.BellStone,
            [[null, null, BarleyTwist, BarleyTwist], [null, null, BarleyTwist, Glimmole], [Glimmole, BarleyTwist, Glowbud, BarleyTwist]])
            { Place = 2505, News = BarleyTwist.Model }, FrontierBattleType.Power, 200) { Power = (560, 690, 60) },
        new(new(205106, ("Past Bedtime", "もうねる時間"), 970008,
            [[null, null, Glimmole, Snuffling], [null, Glimmole, Glowbud], [Glimmole, null, Glimmole]])
            { Place = 2506, IsTwilight = true }, FrontierBattleType.Technic, 200) { Feats = FeatsWith(FewKicks + 2) },
        new(new(205501, ("The Lamp Room", "ランプ部屋"), Items.RedTicket,
            [[Glowbud, null, Glimmole], [null, Glimmole, BarleyTwist, BarleyTwist], [null, Glimmole, Snuffling, Glimmole]])
            { Place = 2507 }, FrontierBattleType.Bonus, 380)
        {
            // The limits lie within each other: 8 kicks meet all three (10 + 15 + 25), 10 kicks
            // the first two, 13 only the first, and 15 none.
            Power = (520, 680, 20), Kicks = [60, 50, 40, 30], Feats = [Nobody(20), AtMost(14, 10), AtMost(11, 15), AtMost(8, 25)],
        },
        new(new(205301, ("Under Her Wings", "つばさの下"), Items.BellStone, [[null, Snuffling, Glimmole], [null, null, BroodyDusk]])
            { Place = 2508, IsTwilight = true }, FrontierBattleType.Boss, 260)
        {
            Power = (530, 680, 30), Kicks = [60, 50, 40, 30, 20], Feats = [Nobody(30), AtMost(14, 20), AtMost(10, 30)],
        },
    ])
    {
        // Helpers covers 1 to 999 without a gap: 1 alone, then 2 to 3, then 4 and above. Boards
        // gives each wave of HillLights an empty layout of its own, with no perches, since nobody
        // here is raised or hung. The stories carry the id of the guardian battle, 206900, and
        // have to follow it if it changes.
        Heroes = [("Figgy", 30), ("Tallow", 20), ("Linnet", 20)], Helpers = [(1, 1, 6), (2, 3, 14), (4, 999, 26)],
        Landscape = () => new LampHill(), Isle = () => BurrowLand.Isle, Music = "P_BGM_BattleBurrow",
        Stands = HillLights.Waves.ToDictionary(wave => wave, wave => HillLights.Spots(wave.Layout, wave.Wave).ToArray()),
        Boards = HillLights.Waves.ToDictionary(wave => wave, _ => new FieldLayout([])),
        Guardian = new(206900, ("The Last One Up", "さいごまで起きている者"), Items.BellStone, [[null, Glimmole, null, Glimmole], [null, null, LastLight]])
            { Place = 2509, IsTwilight = true },
        GuardianOnRing = PlanetToys.LastLight,
        Stories =
        [
            new(new("P_Story_LightStaysOn", 905000120, 206900), StoryArt.LightStaysOn),
            new(new("P_Story_LightGoesToBed", 905000130, 206900, IsAfter: true), StoryArt.LightGoesToBed),
        ],
        Hints =
        [
            (HillLights.Lamp, ("Strike a lamp: it lights up the foes around it!", "明かりをたたくと灯がつき、まわりの敵を照らす！")),
            (Patch, ("Strike foes in the sun: in the dark blows miss!", "日ざしの中の敵をたたこう。暗がりでは当たらない！")),
        ],
    };

    /// <summary>
    /// The second limit is always three kicks stricter than the first: 12 gives 12 and 9, 14 gives
    /// 14 and 11. Whoever meets the stricter one meets both, and the percents come to 40 + 35 + 25
    /// = 100.
    /// </summary>
    static Feat[] FeatsWith(int kicks) => [Nobody(40), AtMost(kicks, 35), AtMost(kicks - 3, 25)];
}
