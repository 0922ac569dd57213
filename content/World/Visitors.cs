using Vantoria.Content.Motion;
using static Vantoria.Content.World.Attribute;

namespace Vantoria.Content.World;

/// <summary>The Hush that is met only on the isles that come and go.</summary>
internal static class Visitors
{
    // A snail bears so many hits, however hard; the prizes of its pole count for several.
    public static readonly EnemyDef PoleSnail = new(1801, ("Pole Snail", "ポールカタツムリ"), "P_PoleSnail", None, 5, 9, 36, 0, 1.08f,
        Wool: 0xE8784A) { MoreKicks = .3f };

    public static readonly EnemyDef TeaLeaf = new(1802, ("Tea Leaf", "茶葉どろぼう"), "P_TeaLeaf", Wood, 12, 500, 62, 12, 1.23f, Wool: 0x7FB45A);
    public static readonly EnemyDef Understudy = new(1803, ("Understudy", "代役さん"), "P_Understudy", None, 14, 820, 72, 16, 1.23f, Wool: 0xC83A4E);
    public static readonly EnemyDef Buzz = new(1804, ("Buzz", "幕引きのブンブン"), "P_Buzz", Flame, 17, 2500, 92, 18, 1.23f, Scale: 130,
        Kind: FoeKind.Boss, Wool: 0xF6C040);

    // Enemies that followed guests from home: the Haggler loses at most a third at a time, the next one has to be cracked first.
    public static readonly EnemyDef Haggler = new(1805, ("Haggler", "値切り袋"), "P_Haggler", Flame, 12, 640, 66, 14, 1.23f, Wool: 0xE8A05A)
        { MoreKicks = .3f };
    public static readonly EnemyDef Potling = new(1806, ("Potling", "ハチリング"), "P_Potling", Wood, 12, 380, 66, 16, 1.23f,
        Wool: 0xC8704A) { MoreKicks = .5f };

    public static readonly EnemyDef EndlessScarf = new(1890, ("Endless Scarf", "終わらないマフラー"), "P_EndlessScarf", Water, 36, 430, 165, 60, 1.2f,
        Scale: 150, Kind: FoeKind.RareBoss, Wool: 0x4E9AC0)
        { HpTimes = 12 };

    // It can't be beaten. It only counts damage.
    public static readonly EnemyDef Thickcap = new(1891, ("Old Thickcap", "厚ぼうしのじい"), "P_OldThickcap", None, 20, 30_000, 60, 0, 1.2f, Scale: 260,
        Kind: FoeKind.RaidBoss, Wool: 0x3E6AA8)
        { HpTimes = 1000 };

    // It isn't emptied in one go: it keeps its holes until it sinks.
    public static readonly EnemyDef RunawayBoat = new(1892, ("The Runaway", "逃げだした舟"), "P_RunawayBoat", Water, 18, 16_000, 110, 12, 1.22f, Scale: 130,
        Kind: FoeKind.RaidBoss, Wool: 0xA89AC8);

    // Enemies that followed the walking belfries. Only attacks of towers ignore quilts.
    public static readonly EnemyDef Quilt = new(1811, ("Quilt", "キルトさん"), "P_Quilt", Wood, 20, 900, 118, 26, 1.22f, Wool: 0xD8705A);
    public static readonly EnemyDef QuiltedSidler = new(1812, ("Quilted Sidler", "着こんだあとずさり"), "P_QuiltedSidler", Water, 21, 1100, 122, 28, 1.22f,
        Scale: 90, Wool: 0x5A6AA0);
    public static readonly EnemyDef QuiltedTower = new(1893, ("Quilted Tower", "ふとんの塔"), "P_QuiltedTower", Flame, 24, 3600, 140, 40, 1.22f,
        Kind: FoeKind.Boss, Wool: 0xF0C85A);

    // Enemies that followed guests from a barometer, a washing line and a post bag: one puts up an umbrella first, one is used to the dark.
    public static readonly EnemyDef WetBlanket = new(1821, ("Wet Blanket", "ぬれ毛布"), "P_WetBlanket", Water, 10, 420, 56, 12, 1.23f, Wool: 0x6A8AB0);
    public static readonly EnemyDef StraySheet = new(1822, ("Stray Sheet", "はぐれシーツ"), "P_StraySheet", Wood, 18, 900, 108, 22, 1.22f,
        Wool: 0xF4F0E4) { IsUndead = true };
    public static readonly EnemyDef Undelivered = new(1823, ("Undelivered", "迷子の小包"), "P_Undelivered", Flame, 16, 860, 96, 20, 1.22f, Wool: 0xD8A468);

    // Enemies that came in with the guests of the All-Night Inn, and out of the box of the Moth-Eaten Guard: one keeps away from all units, one has
    // several hands, one has a door that stokers can open, and one sparks before it lets go.
    public static readonly EnemyDef DoorDraught = new(1831, ("Door Draught", "すきま風"), "P_DoorDraught", Water, 27, 1150, 120,
        38, 1.21f, Wool: 0xB8845A);
    public static readonly EnemyDef ManySleeves = new(1832, ("Coat With Too Many Sleeves", "袖の多すぎる外套"), "P_CoatWithTooManySleeves", Wood, 28, 1600,
        120, 40, 1.21f, Wool: 0x8A5A9A);
    public static readonly EnemyDef StoveDoor = new(1833, ("Stove Door", "かまどの戸"), "P_StoveDoor", Flame, 28, 1150, 90, 48, 1.21f, Wool: 0x8A90A8);
    public static readonly EnemyDef Static = new(1834, ("Static", "せいでんき"), "P_Static", Flame, 12, 560, 64, 14, 1.23f, Wool: 0xC88AB0);

    // Enemies that followed the Frost Fair, and those of the attic.
    public static readonly EnemyDef ColdButterball = new(1841, ("Cold Butterball", "ひえたバター"), "P_ColdButterball", Water, 22, 800, 124,
        24, 1.22f, Wool: 0xF4E8A0);
    public static readonly EnemyDef IceFisher = new(1894, ("Ice Fisher", "氷穴の釣り小屋"), "P_IceFisher", Water, 27, 4400, 120, 46, 1.22f,
        Kind: FoeKind.Boss, Wool: 0x8A9AB0);
    public static readonly EnemyDef Trunk = new(1842, ("Trunk", "かみつき鞄"), "P_Trunk", Wood, 20, 1400, 130, 34, 1.22f, Wool: 0xB87A4A);

    // One followed the members of the Reed Parliament, one the keepers of the lighthouses. The second is sung away, or sings all others away.
    public static readonly EnemyDef BroodingHush = new(1824, ("Brooding Hush", "抱きしじま"), "P_BroodingHush", Wood, 19, 700, 116,
        24, 1.22f, Wool: 0xC87A5A);
    public static readonly EnemyDef GreatLull = new(1895, ("The Great Lull", "大ねんねこ"), "P_GreatLull", Water, 26, 6800, 130, 36, 1.22f, Scale: 70,
        Kind: FoeKind.RareBoss, Wool: 0x8A9AD8);

    // Thieves are after its bag.
    public static readonly EnemyDef Pocketful = new(1807, ("Pocketful", "ためこみリング"), "P_Pocketful", Wood, 4, 900, 80, 8, 1.24f, Scale: 125,
        Wool: 0xD8903A) { KeepsAll = true };

    // Cousins of the enemies on the isles, each with one trick more. The painted heap, too, loses one hit point with each hit; the practice bag
    // appears only where skills are shown.
    public static readonly EnemyDef SlipperySidler = new(1851, ("Slippery Sidler", "ぬるぬるあとずさり"), "P_SlipperySidler", Water, 12, 500, 66, 14, 1.23f,
        Scale: 90, Wool: 0xB8A0E8);
    public static readonly EnemyDef PaintedBrickHeap = new(1852, ("Painted Brick Heap", "ぬりたてれんが"), "P_PaintedBrickHeap", Flame, 20, 6, 118,
        0, 1.08f, Wool: 0xF2C23A);
    public static readonly EnemyDef PatchBag = new(1853, ("Patch Bag", "つぎあて袋"), "P_PatchBag", Wood, 18, 1200, 98, 20, 1.22f, Wool: 0xC8A070);
    public static readonly EnemyDef FrostLamp = new(1854, ("Frost Lamp", "霜の街灯"), "P_FrostLamp", Attribute.Light, 23, 1500, 122,
        30, 1.22f, Wool: 0xF2FAFF);
    // The two cellars: one is full of light, and one of none.
    public static readonly EnemyDef SundayJar = new(1861, ("Sunday Jar", "日曜日のびん"), "P_SundayJar", Attribute.Light, 27, 1150, 116, 32, 1.21f, Wool: 0xFFC83E)
    {
        Strike = Strike.Hop, Ending = BlowEnding.Sparks, Hint = ("Dark blows hurt it most!", "闇の攻撃がいちばん効く！"),
    };
    public static readonly EnemyDef Coalmouse = new(1862, ("Coalmouse", "石炭ねずみ"), "P_Coalmouse", Dark, 27, 1100, 120, 30, 1.21f, Wool: 0x4A4668)
    {
        Strike = Strike.Roll, Ending = BlowEnding.Sparks, Hint = ("Light blows hurt it most!", "光の攻撃がいちばん効く！"),
    };
    public static readonly EnemyDef QuickwittedSockling = new(1855, ("Quick-Witted Sockling", "知恵のソックリング"), "P_QuickwittedSockling", Wood, 9, 380, 54,
        12, 1.23f, Wool: 0xD87A9A);
    public static readonly EnemyDef TinWaistcoat = new(1856, ("Tin Waistcoat", "ブリキのチョッキ"), "P_TinWaistcoat", Water, 21, 1450, 120,
        46, 1.22f, Wool: 0x9AB0C8);
    // Every blow takes one hit point, but the hardest criticals count in full.
    public static readonly EnemyDef FlatIron = new(1858, ("Flat-Footed Iron", "べたあしアイロン"), "P_FlatIron", Flame, 10, 8, 62, 0, 1.08f, Wool: 0x8A94B0);
    public static readonly EnemyDef PracticeBag = new(1857, ("Practice Bag", "けいこ袋"), "P_PracticeBag", None, 1, 1000, 1, 0, 1.2f, Wool: 0xE0C090);

    public static readonly EnemyDef[] All =
    [
        PoleSnail, TeaLeaf, Understudy, Buzz, Haggler, Potling, Pocketful, EndlessScarf, Thickcap, RunawayBoat, Quilt, QuiltedSidler, QuiltedTower,
        WetBlanket, StraySheet, Undelivered,
        DoorDraught, ManySleeves, StoveDoor, Static, ColdButterball, IceFisher, Trunk, BroodingHush, GreatLull,
        SlipperySidler, PaintedBrickHeap, PatchBag, FrostLamp, SundayJar, Coalmouse, QuickwittedSockling, TinWaistcoat, FlatIron, PracticeBag,
    ];
}
