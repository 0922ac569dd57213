/*
 * Builds the sounds of a slot machine and its medals as Effect records. All lists them, and the
 * recipe in each runs only when Effect.Render calls Make. Render then brings the mix to the
 * effect's loudness, so the decibels inside a recipe only set the balance between its layers. Pins
 * is the rattle under the turning wheels; Stop is the knock shared by the four stopping sounds, so
 * a change to it is heard in all of them.
 */
using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>The medal house: wooden wheels with brass pins, and a keeper who rings for every winner.</summary>
internal static class MedalHouse
{
    /// <summary>A pin that a wheel has brushed.</summary>
    static float[] Pins(string notes, float apart) =>
        Mix(Strike(WoodBars.Play, notes, 0.35f, apart), Strike(Bell.Little, notes, 0.15f, apart).Db(-12));

    /// <summary>A wheel falls into its notch.</summary>
    static float[] Stop => Mix(Drums.Clack(0, 0.8f), Drums.Frame(0, 0.7f).Db(-3), Strike(WoodBars.Play, "G3", 0.8f));

    /// <summary>
    /// For the looping reels the second number is the exact length of a round, not just a limit. It
    /// must equal the number of notes times their distance: 8 * 0.06 = 0.48 for the first and the
    /// free reel, 8 * 0.05 = 0.4 for the second. Then the step from the last note back to the first
    /// is as long as the others, and what still rings past the end is folded onto the beginning. In
    /// the common win the fifth bell note falls at 4 * 0.1 = 0.4, and the harp, music box and great
    /// bell come in there or 0.02 seconds later.
    /// </summary>
    public static IEnumerable<Effect> All() =>
    [
        new("P_SE_Casino_Common_Button1", -24, 0.4f, () => Mix(
            Drums.Clack(0, 0.4f).Db(-8),
            Strike(WoodBars.Play, "G4 D5", 0.5f, apart: 0.05f),
            Strike(Bell.Little, "D6", 0.3f).Later(0.05f).Db(-14))),
        new("P_SE_Casino_Common_Button2", -25, 0.4f, () => Mix(
            Drums.Clack(0, 0.4f).Db(-8),
            Strike(WoodBars.Play, "D5 G4", 0.45f, apart: 0.06f))),
        // Up to ten in a row, a tenth of a second apart.
        new("P_SE_Casino_Common_Medal", -24, 0.35f, () => Strike(Bell.Little, "A5 E6", 0.5f, apart: 0.04f)),
        new("P_SE_Casino_Common_Win", -17, 2.6f, () => Mix(
            Drums.Felt(0, 0.9f),
            Strike(Bell.Hand, "D5 G5 E5 A5 G5", 0.8f, apart: 0.1f),
            Strike(MusicBox.Play, "G5 B5 D6 G6", 0.6f, apart: 0.06f).Later(0.42f),
            Strike(Plucked.Harp, "G3 D4 G4 B4", 0.8f, apart: 0.04f).Later(0.4f),
            Strike(Bell.Great, "G3", 0.8f).Later(0.42f).Db(-3))),

        new("P_SE_Casino_Slot_Start", -21, 0.8f, () => Mix(
            Drums.Clack(0, 0.7f),
            Sweep(0.35f, 400, 1900, top: 0.7f).Db(-8),
            Strike(WoodBars.Play, "D4 G4 D5", 0.6f, apart: 0.07f).Later(0.05f))),
        new("P_SE_Casino_Slot_Reel1", -28, 0.48f, () => Pins("D4 G4 E4 G4 D4 A4 E4 G4", apart: 0.06f)) { Loops = true },
        new("P_SE_Casino_Slot_Reel2", -26, 0.4f, () => Pins("D5 G5 E5 G5 A5 G5 E5 B5", apart: 0.05f)) { Loops = true },
        new("P_SE_Casino_Slot_Stop1", -22, 0.5f, () => Stop),
        // Two wheels show the same: the third is awaited.
        new("P_SE_Casino_Slot_Stop2", -20, 1, () => Mix(Stop, Strike(Bell.Hand, "D5 A5", 0.6f, apart: 0.07f).Later(0.03f).Db(-3))),
        new("P_SE_Casino_Slot_Stop3", -18, 1.6f, () => Mix(
            Stop,
            Strike(Bell.Hand, "D5 G5 E5 A5", 0.7f, apart: 0.08f).Later(0.03f),
            Strike(Bell.Great, "D4", 0.6f).Db(-5))),

        new("P_SE_Casino_Slot_Free_Fanfale", -17, 2.2f, () => Mix(
            Drums.Felt(0, 1),
            Strike(Bell.Hand, "G4 D5 G5 B5 D6", 0.8f, apart: 0.09f),
            Strike(Plucked.Harp, "G3 B3 D4 G4 B4", 0.8f, apart: 0.09f).Db(-3),
            Drums.Felt(0, 0.8f).Later(0.45f))),
        new("P_SE_Casino_Slot_Free_Reel", -25, 0.48f, () => Mix(
            Pins("G4 B4 D5 B4 G4 B4 D5 E5", apart: 0.06f),
            Drums.Felt(0, 0.4f).Db(-12))) { Loops = true },
        new("P_SE_Casino_Slot_Free_Stop", -18, 1.8f, () => Mix(
            Stop,
            Strike(Bell.Hand, "G5 D6", 0.8f, apart: 0.02f).Later(0.02f),
            Strike(Bell.Great, "G3", 0.7f).Db(-4))),
    ];
}
