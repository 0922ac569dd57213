using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>
/// Sounds of the bell loft: a rope that resists, parcels that drop and turn, and cords that show their worth. The stroke itself is P_SE_Gift_Ring, a
/// golden parcel that opens is P_SE_Gift.
/// </summary>
internal static class BellRopes
{
    static readonly string[] falling = ["B5", "A5", "G5", "E5", "D5"], worth = ["D4", "A4", "E5", "G5"];

    /// <summary>A knot gives, and cloth falls open.</summary>
    static float[] Unfold => Mix(Drums.Brush(0, 0.9f), Sweep(0.16f, 900, 3000, top: 0.3f).Db(-4), Drums.Frame(0, 0.4f).Db(-8));

    public static IEnumerable<Effect> All() =>
    [
        new("P_SE_Draw_Pull", -23, 0.5f, () => Mix(
            Sweep(0.34f, 300, 900, top: 0.85f, width: 0.3f),
            Strike(Plucked.Short, "D4 G4", 0.5f, apart: 0.17f).Db(-4))),
        // One sound for each parcel, down the scale.
        .. Takes(falling.Length, "P_SE_Draw_Drop", -25, 0.35f, take => Mix(
            Drums.Frame(0, 0.5f).Db(-4),
            Strike(WoodBars.Play, falling[take], 0.4f),
            Strike(Bell.Little, falling[take], 0.2f).Db(-12))),
        // Rope, copper, silver, gold.
        new("P_SE_Draw_Cord_1", -27, 0.3f, () => Mix(Drums.Brush(0, 0.6f), Strike(WoodBars.Play, worth[0], 0.4f))),
        new("P_SE_Draw_Cord_2", -24, 0.5f,
            () => Mix(Drums.Clack(0, 0.4f).Db(-9), Strike(WoodBars.Play, worth[1], 0.7f), Strike(Bell.Little, worth[1], 0.4f).Db(-6))),
        new("P_SE_Draw_Cord_3", -22, 0.9f, () => Strike(Bell.Little, $"{worth[2]} B5", 0.7f, apart: 0.05f)),
        new("P_SE_Draw_Cord_4", -19, 1.6f, () => Mix(
            Strike(Bell.Hand, $"{worth[3]} D6", 0.8f, apart: 0.06f),
            Strike(Plucked.Harp, "G3 D4 G4", 0.7f, apart: 0.04f))),
        // While a golden one is awaited; it ends a moment before the cloth opens, and that silence belongs to it.
        new("P_SE_Draw_Breath", -24, 2.2f, () => Mix(
            Strike(Bellows.Play, "D4 A4", 0.35f, apart: 0.5f),
            Sweep(1.9f, 250, 2200, top: 0.92f, width: 0.25f).Db(-8),
            Strike(Bell.Little, "D5 E5 G5 A5 B5 D6", 0.25f, apart: 0.28f).Db(-6)).Until(1.9f, 0.12f)),
        .. Takes(3, "P_SE_Draw_Open", -23, 0.6f, take => Mix(Unfold, Strike(Bell.Little, falling[2 - take], 0.5f).Later(0.04f).Db(-5))),
    ];
}
