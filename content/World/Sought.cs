/*
 * Defines three foes for each of the four areas and gathers them in All. Stages puts them into the
 * waves of their own area as alternatives to common foes, through Or, OrOneOf and Rarely. The
 * numbers follow a scheme: 1000, plus 100 for each area, plus 50 for the rare one, 60 for the
 * lesser boss and 70 for the chest, so Old Pump of area 3 is 1360.
 */
using static Vantoria.Content.World.Attribute;

namespace Vantoria.Content.World;

/// <summary>Foes that are worth a chase: on each isle a rare one that runs, a lesser boss, and a chest that wants a key.</summary>
internal static class Sought
{
    // The hit points of a chest count twice: its lock bears as much as itself.
    public static readonly EnemyDef Pennymoth = new(1150, ("Pennymoth", "こぜにガ"), "P_Pennymoth", Wood, 3, 420, 40, 6, 1.24f, Kind: FoeKind.Rare,
        Wool: 0xF0B83A);
    public static readonly EnemyDef OldBollard = new(1160, ("Old Bollard", "もやい杭のじい"), "P_OldBollard", Wood, 3, 900, 90, 8, 1.24f, Scale: 110,
        Kind: FoeKind.LesserBoss, Wool: 0xE2BE86);
    /// <summary>
    /// Chests are the ones here with None as attribute; the rare foes and lesser bosses have one.
    /// </summary>
    public static readonly EnemyDef SeaChest = new(1170, ("Sea Chest", "船乗りの箱"), "P_SeaChest", None, 3, 300, 60, 6, 1.24f, Kind: FoeKind.Chest,
        Wool: 0xB8743E);

    public static readonly EnemyDef Goldpip = new(1250, ("Goldpip", "金のりんご"), "P_Goldpip", Flame, 10, 620, 66, 14, 1.23f, Kind: FoeKind.Rare,
        Wool: 0xF6BE3E);
    public static readonly EnemyDef Strawjack = new(1260, ("Strawjack", "わらのジャック"), "P_Strawjack", Wood, 10, 860, 84, 18, 1.23f, Scale: 110,
        Kind: FoeKind.LesserBoss, Wool: 0xF2C84A);
    public static readonly EnemyDef CiderCrate = new(1270, ("Cider Crate", "りんご酒の木箱"), "P_CiderCrate", None, 10, 400, 66, 14, 1.23f, Kind: FoeKind.Chest,
        Wool: 0xD89A5A);

    public static readonly EnemyDef TinMinnow = new(1350, ("Tin Minnow", "ブリキの小魚"), "P_TinMinnow", Water, 20, 900, 96, 28, 1.22f, Kind: FoeKind.Rare,
        Wool: 0xC8D8E8);
    public static readonly EnemyDef OldPump = new(1360, ("Old Pump", "ポンプのじい"), "P_OldPump", Water, 21, 1550, 116, 34, 1.22f, Scale: 110,
        Kind: FoeKind.LesserBoss, Wool: 0x3E8E92);
    public static readonly EnemyDef PadlockClam = new(1370, ("Padlock Clam", "錠前ガイ"), "P_PadlockClam", None, 20, 560, 104, 28, 1.22f, Kind: FoeKind.Chest,
        Wool: 0xD8A8D8);

    public static readonly EnemyDef GlazeMouse = new(1450, ("Glaze Mouse", "うわぐすりネズミ"), "P_GlazeMouse", Flame, 30, 1050, 112, 40, 1.2f,
        Kind: FoeKind.Rare, Wool: 0xF4F8FF);
    public static readonly EnemyDef BellowsJack = new(1460, ("Bellows Jack", "ふいごのジャック"), "P_BellowsJack", Flame, 31, 1900, 126, 46, 1.2f, Scale: 110,
        Kind: FoeKind.LesserBoss, Wool: 0x9A4A3A);
    public static readonly EnemyDef KilnSafe = new(1470, ("Kiln Safe", "窯の金庫"), "P_KilnSafe", None, 30, 640, 118, 42, 1.2f, Kind: FoeKind.Chest,
        Wool: 0x6A6E8E);

    /// <summary>
    /// Has to stay below the twelve definitions: static fields are set in the order of the text,
    /// and a foe defined further down would still be null when this array is filled. A new foe must
    /// be added here by hand.
    /// </summary>
    public static readonly EnemyDef[] All =
    [
        Pennymoth, OldBollard, SeaChest, Goldpip, Strawjack, CiderCrate, TinMinnow, OldPump, PadlockClam, GlazeMouse, BellowsJack, KilnSafe,
    ];
}
