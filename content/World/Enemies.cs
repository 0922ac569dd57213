/*
 * Defines the foes as static data, area by area, then the companions without voices, the echoes,
 * and the array All that gathers them with the foes of other classes. A definition carries an id,
 * names in two languages, a name beginning with P_, an attribute, a level and base values for hit
 * points, attack and defence. The voiceless companions go through Hushed, which derives id and
 * names from its arguments. A new foe needs two entries, its field and its place in All, or
 * whoever walks the array misses it.
 */
using Vantoria.Content.World.Beyond;
using static Vantoria.Content.World.Attribute;

namespace Vantoria.Content.World;

/// <summary>The Hush: small felted creatures that swallow sound, by the area in which they are first met.</summary>
internal static class Enemies
{
    // Mossgate Quay: slow and soft. A first party of level 1 wins with careless shots.
    public static readonly EnemyDef Mothling = new(1101, ("Mothling", "モスリング"), "P_Mothling", Wood, 1, 200, 26, 4, 1.24f, Wool: 0x8FA6C0);
    /// <summary>
    /// The number after the defence goes by area: 1.24 at the quay, 1.23 in the orchard, 1.22 at
    /// the locks and 1.2 at the kiln, with the echo of each area and its bosses included. Brick
    /// Heap and Chess Pebble, which count hits, have 1.08 instead. A foe added to an area should
    /// follow its neighbours.
    /// </summary>
    public static readonly EnemyDef Mossling = new(1102, ("Mossling", "コケリング"), "P_Mossling", Wood, 1, 340, 44, 6, 1.24f, Wool: 0x8CB052);
    public static readonly EnemyDef Buttoncap = new(1103, ("Buttoncap", "ボタンキャップ"), "P_Buttoncap", Flame, 3, 760, 95, 8, 1.24f, Wool: 0xC4506A);
    public static readonly EnemyDef Knotling = new(1104, ("Knotling", "ムスビリング"), "P_Knotling", Water, 3, 680, 85, 6, 1.24f, Wool: 0xE2BE86);
    /// <summary>
    /// This id lies in the range that Hushed fills with 1500 plus a job number. A companion with
    /// job 190 would get 1690 as well, and one with job 191 would get the 1691 of the Naptime
    /// Kitten.
    /// </summary>
    public static readonly EnemyDef Scribble = new(1690, ("Scribble", "ラクガキ"), "P_Scribble", Water, 3, 560, 70, 6, 1.24f, Wool: 0x4A66A8);
    public static readonly EnemyDef OldMuffler = new(1190, ("Old Muffler", "おいぼれマフラー"), "P_OldMuffler", Wood, 6, 1800, 165, 10, 1.24f, Scale: 160,
        Kind: FoeKind.Boss, Wool: 0xA85A92);

    // Lantern Orchard: they sit where a wall has to be used.
    public static readonly EnemyDef Wickmoth = new(1201, ("Wickmoth", "芯食い蛾"), "P_Wickmoth", Flame, 8, 580, 64, 14, 1.23f, Wool: 0xF08A3C);
    public static readonly EnemyDef Pithling = new(1202, ("Pithling", "タネリング"), "P_Pithling", Wood, 10, 760, 80, 18, 1.23f, Wool: 0xE8703A);
    public static readonly EnemyDef Lidling = new(1203, ("Lidling", "フタリング"), "P_Lidling", Flame, 10, 610, 60, 14, 1.23f, Wool: 0x4E8AB8);
    public static readonly EnemyDef Sockling = new(1211, ("Sockling", "ソックリング"), "P_Sockling", Wood, 9, 550, 68, 12, 1.23f, Wool: 0x3E9AA0);
    public static readonly EnemyDef Soapling = new(1212, ("Soapling", "セッケリング"), "P_Soapling", Water, 9, 690, 68, 12, 1.23f, Wool: 0x8CC8E8);
    public static readonly EnemyDef Stairling = new(1213, ("Stairling", "ダンダリング"), "P_Stairling", Flame, 10, 540, 72, 14, 1.23f, Wool: 0xB07AC8);
    public static readonly EnemyDef Nutling = new(1214, ("Nutling", "クルミリング"), "P_Nutling", Wood, 11, 480, 76, 16, 1.23f, Wool: 0xB07A4A);
    public static readonly EnemyDef Snuffer = new(1290, ("Snuffer", "あかり消し"), "P_Snuffer", Flame, 15, 3300, 185, 24, 1.23f, Scale: 170,
        Kind: FoeKind.Boss, Wool: 0x9E74AC);

    // Glasswater Locks: the shell of a Siltback takes hits of its own.
    public static readonly EnemyDef Reedling = new(1301, ("Reedling", "アシリング"), "P_Reedling", Water, 18, 810, 94, 26, 1.22f, Wool: 0x5FA88A);
    public static readonly EnemyDef Siltback = new(1302, ("Siltback", "泥背負い"), "P_Siltback", Water, 21, 990, 108, 34, 1.22f, Scale: 115,
        Parts: [600], Wool: 0x6A86AA);
    // Met only where the guests land.
    public static readonly EnemyDef Sidler = new(1215, ("Sidler", "あとずさり"), "P_Sidler", Water, 19, 980, 102, 28, 1.22f, Scale: 90, Wool: 0x2F8A8E);
    // A Brick Heap bears so many hits, however hard: its hit points are bricks. Like all that count hits it has no attribute, which would promise
    // more.
    public static readonly EnemyDef BrickHeap = new(1311, ("Brick Heap", "つみれんが"), "P_BrickHeap", None, 19, 6, 118, 0, 1.08f, Wool: 0xC8604A);
    public static readonly EnemyDef Butterball = new(1312, ("Butterball", "かたバター"), "P_Butterball", Flame, 20, 680, 120, 20, 1.22f, Wool: 0xFFD86A);
    public static readonly EnemyDef LayerCake = new(1313, ("Layer Cake", "かさねケーキ"), "P_LayerCake", Water, 20, 1320, 114, 30, 1.22f, Wool: 0xF0A8B8);
    public static readonly EnemyDef Drumskin = new(1314, ("Drumskin", "太鼓の皮"), "P_Drumskin", Flame, 16, 330, 90, 16, 1.22f, Wool: 0xD8B48A);
    public static readonly EnemyDef NaptimeCat = new(1315, ("Naptime Cat", "うたたね猫"), "P_NaptimeCat", Water, 22, 1210, 126, 26, 1.22f, Wool: 0xB07AC8);
    /// <summary>
    /// Shares P_NaptimeCat and the wool colour with the Naptime Cat, and only the scale of 65 makes
    /// it a kitten. A change to that model therefore shows on both.
    /// </summary>
    public static readonly EnemyDef Kitten = new(1691, ("Naptime Kitten", "うたたね子猫"), "P_NaptimeCat", Water, 20, 620, 84, 20, 1.22f, Scale: 65, Wool: 0xB07AC8);
    public static readonly EnemyDef LastStitch = new(1316, ("Last Stitch", "さいごの一針"), "P_LastStitch", Wood, 17, 660, 92, 18, 1.22f, Wool: 0xE8D0A8);
    /// <summary>
    /// In spite of the title no Kind is given, so this king is not marked as a boss. In this area
    /// Mill Work and the Lock-Keeper's Coat are.
    /// </summary>
    public static readonly EnemyDef SkittleKing = new(1318, ("Skittle King", "ピンの王さま"), "P_SkittleKing", Flame, 18, 990, 96,
        20, 1.22f, Wool: 0xFFF0D6);
    // Its hit points equal the damage of one rain of sparks.
    public static readonly EnemyDef BigTop = new(1319, ("Big Top", "大テント"), "P_BigTop", Flame, 17, 770, 80, 0, 1.22f, Scale: 80,
        Wool: 0xE0483E) { MoreKicks = 3 };
    // Two stones and the sack they ground last, which bursts first.
    public static readonly EnemyDef MillWork = new(1391, ("Mill Work", "ひき臼しごと"), "P_MillWork", Wood, 24, 1850, 138, 44, 1.22f, Kind: FoeKind.Boss,
        Parts: [900], Wool: 0xC4BAC8);
    public static readonly EnemyDef ClimbingFrog = new(1317, ("Climbing Frog", "のぼり蛙"), "P_ClimbingFrog", Wood, 21, 1430, 118,
        30, 1.22f, Wool: 0x6AB04A);
    public static readonly EnemyDef LockKeepersCoat = new(1390, ("Lock-Keeper's Coat", "水門番の外套"), "P_LockKeepersCoat", Water, 27, 3400, 135, 66,
        1.22f, Scale: 180, Kind: FoeKind.Boss, Parts: [1400, 1400, 2000], Wool: 0xD8703E);

    // Thunder Kiln: every missed shot is answered.
    public static readonly EnemyDef Emberling = new(1401, ("Emberling", "ヒノコリング"), "P_Emberling", Flame, 27, 1100, 120, 36, 1.2f, Wool: 0xC8484A);
    public static readonly EnemyDef Claybell = new(1402, ("Claybell", "土の鐘"), "P_Claybell", Wood, 31, 1240, 128, 48, 1.2f,
        Scale: 125, Wool: 0x8A7AB8);
    /// <summary>
    /// The one field in this class with Dark; the others have Wood, Flame, Water or None.
    /// </summary>
    public static readonly EnemyDef Sootwing = new(1403, ("Sootwing", "スス羽"), "P_Sootwing", Dark, 29, 1000, 120, 32, 1.2f, Wool: 0x7A688A);
    public static readonly EnemyDef Muff = new(1411, ("Muff", "あたためマフ"), "P_Muff", Wood, 28, 770, 105, 36, 1.2f, Wool: 0xF0E0D0);
    /// <summary>
    /// Its 5 hit points are hits, as the bricks of the Brick Heap are. That is why it has no
    /// attribute and a defence of 0: neither should decide how much a hit takes away.
    /// </summary>
    public static readonly EnemyDef ChessPebble = new(1412, ("Chess Pebble", "将棋石"), "P_ChessPebble", None, 29, 5, 125, 0, 1.08f, Wool: 0x9C93B4);
    public static readonly EnemyDef RingOfNotes = new(1413, ("Ring of Notes", "未払いの束"), "P_RingOfNotes", Wood, 30, 910, 125,
        40, 1.2f, Wool: 0xFFF6E0);
    /// <summary>
    /// Here None does not mean that hits are counted: it has 4100 ordinary hit points and a defence
    /// of 58, besides two parts.
    /// </summary>
    public static readonly EnemyDef TheGreatHush = new(1490, ("The Great Hush", "大しじま"), "P_TheGreatHush", None, 38, 4100, 138, 58, 1.2f, Scale: 220,
        Kind: FoeKind.Boss, Parts: [1400, 1400], Wool: 0xA79CD0);

    // Companions whose voices were stolen. They use the skills of these companions; those who strike often and lightly need more attack, or defence
    // would take all of it.
    public static readonly EnemyDef HushedOtter = Hushed("Otter", "オッタ", 22, Water, 28, 1480, 190, 40);
    /// <summary>
    /// The third argument is the job, from which Hushed makes the id: 29 gives 1529 here, and 243
    /// and 242 give Ruffle 1743 and Crank 1742. Two companions with the same job would get the same
    /// id. The voice is kept as written in Voice and goes without spaces into the P_ name, here
    /// P_HushedBramble.
    /// </summary>
    public static readonly EnemyDef HushedBramble = Hushed("Bramble", "ブランブル", 29, Wood, 29, 1260, 120, 50);
    /// <summary>
    /// What is passed as grows ends up in SkillGrowth only; the 1.2 that Hushed hands to the
    /// constructor stays the same for each of them. Left out, as for Otter and Bramble, it is 1.
    /// </summary>
    public static readonly EnemyDef HushedJuniper = Hushed("Juniper", "ジュニパ", 18, Water, 29, 1190, 76, 38, grows: 1.3f);
    public static readonly EnemyDef HushedFlint = Hushed("Flint", "フリント", 21, Flame, 27, 660, 75, 36, grows: 1.6f);
    public static readonly EnemyDef HushedThistle = Hushed("Thistle", "シスル", 24, Wood, 29, 1190, 100, 36, grows: 1.2f);
    public static readonly EnemyDef HushedLarch = Hushed("Larch", "ラーチ", 26, Wood, 30, 1410, 120, 44, grows: 1.6f);
    public static readonly EnemyDef HushedFennel = Hushed("Fennel", "フェンネル", 28, Flame, 30, 590, 200, 38, grows: 1.6f);
    public static readonly EnemyDef HushedTallow = Hushed("Tallow", "タロウ", 31, Flame, 28, 1260, 88, 36, grows: 1.5f);
    public static readonly EnemyDef HushedReed = Hushed("Reed", "リード", 32, Water, 28, 1110, 70, 38, grows: 1.5f);
    public static readonly EnemyDef HushedPike = Hushed("Pike", "パイク", 34, Water, 31, 1480, 64, 42, grows: 1.6f);
    /// <summary>
    /// A taller companion: 100 plus the first form's number 1 gives job 101 and id 1601. Removing
    /// the spaces leaves the small letters as they are, so the model is P_HushedTamoftheCrane,
    /// while Voice keeps the spaces.
    /// </summary>
    public static readonly EnemyDef HushedCrane = Hushed("Tam of the Crane", "起重機のタム", 101, Water, 32, 1630, 82, 44, grows: 1.6f);
    public static readonly EnemyDef HushedExpress = Hushed("Quill Express", "速達のクイル", 106, Water, 32, 1330, 190, 38, grows: 1.6f);
    public static readonly EnemyDef HushedBruin = Hushed("Bruin", "ブルイン", 216, Flame, 30, 1500, 165, 58);
    public static readonly EnemyDef HushedRuffle = Hushed("Ruffle", "ラッフル", 243, Flame, 21, 1900, 315, 34);
    public static readonly EnemyDef HushedCrank = Hushed("Crank", "クランク", 242, Wood, 21, 2100, 64, 36);

    // Echoes of the bells. They appear behind the last wave of an area when the player asks for it.
    public static readonly EnemyDef QuayEcho = new(1195, ("Lost Echo", "迷いひびき"), "P_LostEcho", Water, 9, 2450, 80, 12, 1.24f, Scale: 130,
        Kind: FoeKind.ExtraBoss, Wool: 0x9AD4FA);
    /// <summary>
    /// The four echoes share their names, model, scale and wool, and differ in id, attribute and
    /// strength. A search by name or model cannot tell them apart; the id can, being the area's
    /// hundred plus 95.
    /// </summary>
    public static readonly EnemyDef OrchardEcho = new(1295, ("Lost Echo", "迷いひびき"), "P_LostEcho", Wood, 18, 3400, 135, 30, 1.23f, Scale: 130,
        Kind: FoeKind.ExtraBoss, Wool: 0x9AD4FA);
    public static readonly EnemyDef LockEcho = new(1395, ("Lost Echo", "迷いひびき"), "P_LostEcho", Flame, 31, 4100, 180, 58, 1.22f, Scale: 130,
        Kind: FoeKind.ExtraBoss, Wool: 0x9AD4FA);
    public static readonly EnemyDef KilnEcho = new(1495, ("Lost Echo", "迷いひびき"), "P_LostEcho", Water, 44, 5200, 250, 100, 1.2f, Scale: 130,
        Kind: FoeKind.ExtraBoss, Wool: 0x9AD4FA);

    /// <summary>
    /// Has to stay below the fields it lists, since static fields are filled from top to bottom and
    /// one declared later would enter as null. The classes spread in here may be initialised by
    /// this very line: they can already read the single foes above, but All itself is still null
    /// for them. Sidler stands with the orchard, where its id 1215 belongs, though it is declared
    /// among the foes of the locks.
    /// </summary>
    public static readonly EnemyDef[] All =
    [
        Mothling, Mossling, Buttoncap, Knotling, Scribble, OldMuffler,
        Wickmoth, Pithling, Lidling, Sockling, Soapling, Stairling, Nutling, Sidler, Snuffer,
        Reedling, Siltback, BrickHeap, Butterball, LayerCake, Drumskin, NaptimeCat, Kitten, LastStitch, ClimbingFrog, SkittleKing, BigTop,
        MillWork, LockKeepersCoat,
        Emberling, Claybell, Sootwing, Muff, ChessPebble, RingOfNotes, TheGreatHush,
        .. HoneycombMoon.Foes.All, .. OrchardBelow.Foes.All, .. LongYarn.Foes.All, .. ButtonQuarry.Foes.All, .. LanternBurrow.Foes.All,
        .. TideMarble.Foes.All,
        HushedOtter, HushedBramble, HushedJuniper, HushedFlint, HushedThistle, HushedLarch, HushedFennel, HushedTallow, HushedReed, HushedPike,
        HushedCrane, HushedExpress, HushedBruin, HushedRuffle, HushedCrank,
        QuayEcho, OrchardEcho, LockEcho, KilnEcho, .. Visitors.All, .. Sought.All, .. Latecomers.All,
    ];

    /// <param name="job">Job number of the companion; for a taller companion 100 and the number of the first form.</param>
    /// <param name="grows">See <see cref="EnemyDef.SkillGrowth"/>.</param>
    static EnemyDef Hushed(string voice, string ja, int job, Attribute attribute, int level1, int hp1, int atk1, int def1, float grows = 1) =>
        new(1500 + job, ($"Hushed {voice}", $"声をなくした{ja}"), $"P_Hushed{voice.Replace(" ", "")}", attribute, level1, hp1, atk1, def1, 1.2f,
            Wool: 0xA8A4B8) { Voice = voice, SkillGrowth = grows };
}
