using Vantoria.Content.Motion;
using static Vantoria.Content.World.Attribute;

namespace Vantoria.Content.World;

/// <summary>Who comes out behind the last wave of some stages. Each has a reason to be there, and says it.</summary>
internal static class Latecomers
{
    // The crab that sleeps on the moorings is her youngest.
    public static readonly EnemyDef MotherPinch = new(1196, ("Mother Pinch", "はさみ母さん"), "P_MotherPinch", Water, 7, 2300, 105, 10, 1.24f, Scale: 115,
        Kind: FoeKind.ExtraBoss, Parts: [420], Wool: 0xE8705A)
    {
        Strike = Strike.Clap, Ending = BlowEnding.Splash, SecondAct = new(ChangeStateType.AttackUpAll, 40, 115),
        Hint = ("The crab's mother! Knock off her big claw!", "カニのお母さん！大きなはさみを落とそう！"),
    };

    // It pressed so long in the dark that it took the taste for it.
    public static readonly EnemyDef OldSqueeze = new(1296, ("Old Squeeze", "しぼり屋のじい"), "P_OldSqueeze", Flame, 15, 3500, 140, 24, 1.23f, Scale: 115,
        Kind: FoeKind.ExtraBoss, Parts: [700], Wool: 0xB8743E)
    {
        Strike = Strike.Hop, Ending = BlowEnding.Splash, SecondAct = new(ChangeStateType.AttackUpAll, 40, 115),
        Hint = ("The press drinks to heal: smash its jug!", "りんご酒で回復する。つぼを割ろう！"),
    };

    // Everybody has walked over him, and nobody has ever paid.
    public static readonly EnemyDef TollTaker = new(1396, ("Toll-Taker", "橋銭とり"), "P_TollTaker", Wood, 26, 3800, 132, 46, 1.22f, Scale: 115,
        Kind: FoeKind.ExtraBoss, Wool: 0x5A9A6A)
    {
        Strike = Strike.Swing, Ending = BlowEnding.Crumbs, SecondAct = new(ChangeStateType.AttackUpAll, 34, 120),
        Hint = ("One blow takes a third of his HP at most!", "一撃で減るHPは、三分の一まで！"),
    };

    // Poured from the moulds that lie about there. It rings itself to pieces.
    public static readonly EnemyDef CrackedBell = new(1496, ("Cracked Bell", "ひび割れ鐘"), "P_CrackedBell", Flame, 37, 5900, 205, 88, 1.2f, Scale: 115,
        Kind: FoeKind.ExtraBoss, Wool: 0xD8963E)
    {
        Strike = Strike.Ring, Ending = BlowEnding.Chimes, SecondAct = new(ChangeStateType.AttackUpAll, 40, 115),
        Hint = ("Each toll cracks it: later blows do more!", "鳴るたびにひびが入る。あとの攻撃ほど効く！"),
    };

    public static readonly EnemyDef[] All = [MotherPinch, OldSqueeze, TollTaker, CrackedBell];
}
