using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Buttons are felt over wood. Yes goes up a fourth, no comes down again: the throw of the isles in the smallest form.</summary>
internal static class Buttons
{
    static float[] Press(float force) => Drums.Frame(0, force).Until(0.12f, 0.08f).Below(900).Db(-4);

    public static IEnumerable<Effect> All() =>
    [
        // Yes and no of every window. The first is heard more than any other sound of the game.
        new(ButtonSounds.Yes, -24, 0.4f, () => Mix(
            Press(0.5f),
            Strike(WoodBars.Play, "D5 G5", 0.5f, apart: 0.055f),
            Strike(Bell.Little, "G6", 0.3f).Later(0.055f).Db(-17))),
        new(ButtonSounds.No, -25, 0.4f, () => Mix(
            Press(0.5f),
            Strike(WoodBars.Play, "G4 D4", 0.45f, apart: 0.065f))),

        // The lowest of the wooden bells by which one knows the rooms. The others are this one, played faster.
        new("P_SE_Room", -25, 0.9f, () => Mix(
            Strike(WoodBars.Play, "D4", 0.6f),
            Strike(Bell.Little, "D5", 0.2f).Db(-14))),

        // The maker's name: the motif on one bell, the first sound of all.
        new("P_SE_Logo", -22, 1.9f, () => Mix(
            Strike(Bell.Hand, "D5 G5 E5 A5", 0.5f, apart: 0.16f),
            Strike(Bell.Hand, "G5", 0.7f).Later(0.7f),
            Strike(Plucked.Harp, "G3 D4 B4", 0.5f, apart: 0.03f).Later(0.7f).Db(-3))) { Room = -10 },

        // A gauge is full.
        new("P_SE01_005", -21, 0.9f, () => Mix(
            Strike(MusicBox.Play, "D5 G5 B5 D6", apart: 0.06f),
            Strike(Bell.Hand, "G5", 0.5f).Later(0.18f).Db(-6))),

        // A rank turns open. It is played at twice the pitch, so it is made an octave low and half as fast.
        new("P_SE01_008", -22, 1.4f, () => Mix(
            Sweep(0.5f, 500, 1500).Db(-14),
            Strike(WoodBars.Play, "G3 B3 D4", apart: 0.11f),
            Strike(Bell.Hand, "G4", 0.6f).Later(0.33f).Db(-3))),

        // A reward is reached: the motif, then home.
        new("P_SE01_016", -18, 2, () => Mix(
            Strike(Bell.Hand, "D5 G5 E5 A5", 0.6f, apart: 0.1f),
            Strike(Bell.Hand, "G5", 0.8f).Later(0.42f),
            Strike(MusicBox.Play, "B5 D6 G6", apart: 0.04f).Later(0.42f),
            Strike(Plucked.Harp, "G3").Later(0.42f))),

        // Something shines up.
        new("P_SE01_018", -18, 1.6f, () => Mix(
            Sweep(0.4f, 900, 5000).Db(-12),
            Strike(MusicBox.Play, "D5 E5 G5 A5 B5 D6 E6 G6", 0.5f, apart: 0.035f),
            Strike(Bell.Hand, "G5 D6", apart: 0.02f).Later(0.3f))),

        // A show is skipped.
        new("P_SE01_019", -25, 0.6f, () => Mix(
            Sweep(0.28f, 2600, 500),
            Strike(WoodBars.Play, "G3", 0.5f).Later(0.16f))),

        // No further: the end of a list or a bet.
        new("P_SE03_032", -24, 0.4f, () => Mix(
            Press(0.8f),
            Press(0.6f).Later(0.1f),
            Strike(WoodBars.Play, "D4 D4", 0.4f, apart: 0.1f).Db(-3),
            Drums.Clack(0, 0.4f).Later(0.1f).Db(-12))),

        new("P_SE_Window_Open", -25, 0.6f, () => Mix(
            Sweep(0.24f, 500, 2400),
            Strike(WoodBars.Play, "G4 D5", 0.4f, apart: 0.09f).Later(0.05f).Db(-3))),
        new("P_SE_Window_Close", -26, 0.5f, () => Mix(
            Sweep(0.22f, 2200, 450),
            Strike(WoodBars.Play, "G3", 0.4f).Later(0.13f).Db(-2))),
        new("P_SE_Page", -27, 0.4f, () => Sweep(0.2f, 1400, 3200)),
    ];
}
