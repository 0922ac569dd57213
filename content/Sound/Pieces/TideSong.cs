/*
 * Builds a 32-bar score in which whistle, bellows, bell and whistle again take the tune in turns
 * of eight bars above shared chords, bass, harp and drums. Repertoire keeps Write as a function
 * and calls it once for the name and again to render; Band.Play makes the sound. Bars 9 to 12
 * return at bar 25, after a middle that starts on step 6 and holds each chord for two bars.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battles on the Tide Marble: a barcarole. The harp rises and falls in each bar as the water does, and the tune is rocked by it.
/// Beats are eighths.
/// </summary>
internal static class TideSong
{
    /// <summary>
    /// A chord alone in its bar lasts all six beats, so the four rows of eight reach bar 32, where
    /// the last staves end. A bar added to one row or tune shifts what follows it against the other
    /// staves. Band stresses only the first of the six beats (1.10 against 1), so the second sway,
    /// on beat 4, is written into the parts: "f" in the bass, "x" in the felt drum.
    /// </summary>
    public static Score Write() => new Score("P_BGM_BattleTide", "G major", tempo: 336, metre: 6)
        .Harmony("""
            1   | 1   | 4   | 4   | 2   | 5   | 1   | 1   |
            1   | 5   | 6   | 3   | 4   | 1   | 5   | 1   |
            6   | 6   | 4   | 4   | 2   | 2   | 5   | 5   |
            1   | 5   | 6   | 3   | 4   | 5   | 1   | 1   |
            """, low: 50)

        .Tune("tune", Whistle.Play, 4, 1, """
            5 - 1' 5 - 1'  | 1' - - 5 - 0   | 6 - 1' 4' - 3'  | 4' - - 1' - 0  |
            2' - 4' 6' - 4' | 5' - - 2' - 0  | 3' - 1' 5 - 2' | 1' - - - - 0   |
            """, force: 0.8f)
        .Tune("tune", Bellows.Play, 4, 9, """
            5 - 1' 5 - 1'  | 2' - - 7 - 0   | 1' - 3' 6' - 3' | 5' - - 3' - 0  |
            4' - 6' 4' - 1' | 3' - - 1' - 5  | 2' - 5' 2' - 7  | 1' - - - - 0   |
            """, level: 1, force: 0.85f)
        .Tune("tune", Bell.Hand, 4, 17, """
            3' - - 1' - 6  | 6 - - 1' - 3'  | 4' - - 1' - 6   | 6 - - - - 0    |
            4' - - 2' - 6  | 6 - - 2' - 4'  | 5' - - 2' - 7   | 7 - 2' 5' - 0  |
            """, level: 1, force: 0.7f, room: 2)
        .Tune("tune", Whistle.Play, 4, 25, """
            5 - 1' 5 - 1'  | 2' - - 7 - 0   | 1' - 3' 6' - 3' | 5' - - 3' - 0  |
            1' - 4' 6' - 4' | 2' - 5' 2' - 7  | 3' - 1' 5 - 2' | 1' - - - - 0   |
            """, level: 1, force: 0.85f)

        .Tune("second", FeltPiano.Play, 4, 17, """
            1 - - 3 - -    | 1 - - - - 0    | 1 - - 4 - -     | 1 - - - - 0    |
            2 - - 4 - -    | 2 - - - - 0    | 2 - - 5 - -     | 5 - - - - 0    |
            """, level: -5)

        .Figure("bass", Plucked.Bass, 1, 16, "r - - f - -", level: -1)
        .Figure("bass", Plucked.Bass, 17, 24, "r - - - - -", level: -2)
        .Figure("bass", Plucked.Bass, 25, 32, "r - r f - r", level: -1)
        // The water.
        .Figure("harp", Plucked.Harp, 1, 32, "a b c d c b", level: -7, force: 0.5f, room: 1)

        .Beat(Drums.Frame, 1, 16, "x - o o - o", level: -10)
        .Beat(Drums.Felt, 9, 32, "X - 0 x - 0", level: -8)
        .Beat(Drums.Frame, 25, 32, "x o o x o o", level: -9)
        .Beat(Drums.Shaker, 17, 32, "o - x o - x", level: -14);
}
