using static Vantoria.Content.World.Attribute;

namespace Vantoria.Content.World;

/// <summary>Foes that are worth a chase: on each isle a rare one that runs, a lesser boss, and a chest that wants a key.</summary>
internal static class Sought
{
    // Mossgate Quay: its wings are what it has saved.
    public static readonly EnemyDef Pennymoth = new(1150, ("Pennymoth", "こぜにガ"), "P_Pennymoth", Wood, 4, 420, 40, 6, 1.24f, Kind: FoeKind.Rare,
        Wool: 0xF0B83A);
    public static readonly EnemyDef SeaChest = new(1170, ("Sea Chest", "船乗りの箱"), "P_SeaChest", None, 4, 300, 60, 6, 1.24f, Kind: FoeKind.Chest,
        Wool: 0xB8743E);

    public static readonly EnemyDef[] All = [Pennymoth, SeaChest];
}
