using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Sounds of single places: water between stones, and a curtain.</summary>
internal static class Shows
{
    static readonly string[] drops = ["E5", "B4", "G4"];

    public static IEnumerable<Effect> All() =>
    [
        // The tide comes from below and ends against the wall.
        new("P_SE_Tide", -22, 1.6f, () => Mix(
            Sweep(1.1f, 180, 900, top: 0.7f, width: 0.5f),
            Sweep(0.7f, 500, 1600, top: 0.4f, width: 0.4f).Later(0.35f).Db(-7),
            Strike(WoodBars.Play, "D4 A4 G4", 0.25f, apart: 0.27f).Later(0.2f).Db(-9))),
        .. Takes(3, "P_SE_Splash", -22, 0.5f, take => Mix(
            Drums.Frame(0, 0.5f).Db(-4),
            Sweep(0.22f, 1900, 500, top: 0.2f, width: 0.5f),
            Strike(WoodBars.Play, drops[take], 0.4f).Later(0.07f).Db(-6))),
        // Heavy cloth on wooden rings.
        new("P_SE_Curtain", -20, 1.5f, () => Mix(
            Sweep(0.8f, 260, 1200, top: 0.75f, width: 0.4f),
            Drums.Clack(0, 0.25f).Db(-10), Drums.Clack(0.16f, 0.25f).Db(-11), Drums.Clack(0.32f, 0.3f).Db(-10),
            Strike(Plucked.Harp, "G3 D4 G4", 0.6f, apart: 0.06f).Later(0.7f).Db(-2))),
    ];
}
