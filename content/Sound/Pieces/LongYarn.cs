/*
 * Builds a 32-bar battle score over a harp figure that does not rest. Write sets the chords, then
 * hands the tune from whistle to felt piano, bellows and back to whistle at bars 1, 9, 17 and 25.
 * Each phrase fills its eight bars exactly, so the players neither overlap nor leave a bar empty.
 * A second voice joins from bar 17.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battles on the Long Yarn: a spinning song. The wheel never stops, and one thread of melody is handed on from player to player without a knot.
/// </summary>
internal static class LongYarn
{
    /// <summary>
    /// No metre is given here, and the bars are written to four beats: the wheel has sixteen notes
    /// marked "=", a quarter of a beat each. The phrases at bars 9 and 25 look alike but follow
    /// different chords in their fourth bar. Bar 12 stands on 5 and has 2'_ 7_ 5_ 7_ 2' -, while
    /// bar 28 stands on 7 and has 2'_ 7_ 4_ 7_ 2' -, so the one changed note is what keeps the tune
    /// in the chord. The "," in 7, sets a note an octave lower, as "'" sets it higher.
    /// </summary>
    public static Score Write() => new Score("P_BGM_BattleYarn", "E dorian", tempo: 128)
        .Harmony("""
            1   | 1   | 4   | 1   | 1   | 3   | 7   | 1   |
            1   | 4   | 1   | 5   | 3   | 4   | 7   | 1   |
            3   | 7   | 4   | 1   | 3   | 7   | 4   | 5   |
            1   | 4   | 1   | 7   | 3   | 4   | 7   | 1   |
            """, low: 55)

        .Tune("tune", Whistle.Play, 4, 1, """
            5_ 1' 6_ 2'. 1'_ | 1'_ 7_ 5_ 7_ 1' -   | 6_ 1'_ 4'_ 3'_ 1' 6   | 5_ 3_ 5_ 7_ 5 -     |
            5_ 1' 6_ 2'. 3'_ | 5'_ 3'_ 2'_ 3'_ 7 - | 2'_ 4'_ 2'_ 7_ 4 7    | 1' - - 0            |
            """, force: 0.8f)
        .Tune("tune", FeltPiano.Play, 4, 9, """
            5_ 1' 6_ 2'. 1'_ | 6_ 1'_ 4'_ 1'_ 6 -  | 5_ 3_ 5_ 1'_ 3' 1'    | 2'_ 7_ 5_ 7_ 2' -   |
            3'_ 2'_ 3'_ 5'_ 3' 7 | 4'_ 3'_ 1'_ 3'_ 6 - | 7_ 2'_ 4'_ 2'_ 7 2' | 1' - - 0          |
            """, level: 1, force: 0.85f)
        .Tune("tune", Bellows.Play, 4, 17, """
            5' - 3'. 5'_ | 4' - - 2'_ 3'_ | 4'. 3'_ 1' 6 | 3' - - 0_ 1'_ |
            3' - 5'. 3'_ | 2' - - 7_ 1'_  | 1'. 4'_ 6' 4' | 2' - 7 -     |
            """, force: 0.8f)
        .Tune("tune", Whistle.Play, 4, 25, """
            5_ 1' 6_ 2'. 1'_ | 6_ 1'_ 4'_ 1'_ 6 -  | 5_ 3_ 5_ 1'_ 5' 3'    | 2'_ 7_ 4_ 7_ 2' -   |
            3'_ 5'_ 3'_ 7_ 5 7 | 6_ 1'_ 4'_ 3'_ 1' - | 2'_ 4'_ 2'_ 7_ 4 7  | 1' - - 0            |
            """, level: 1, force: 0.85f)

        .Tune("second", Plucked.Harp, 4, 17, """
            7 - 5 -      | 7 - 2' -       | 6 - 4 -      | 5 - 1 -       |
            7 - 3 -      | 4 - 7 -        | 6 - 1' -     | 7 - 5 -       |
            """, level: -4)
        .Tune("second", FeltPiano.Play, 4, 25, """
            3 - 5 -      | 4 - 1 -        | 3 - 1 -      | 4 - 7, -      |
            5 - 3 -      | 1 - 6 -        | 4 - 2 -      | 3 - - 0       |
            """, level: -4)

        .Figure("bass", Plucked.Bass, 1, 16, "r - o_ r_ n_ o_", level: -2)
        .Figure("bass", Plucked.Bass, 17, 24, "r - - 0", level: -2)
        .Figure("bass", Plucked.Bass, 25, 32, "r_ r_ o_ r_ r_ o_ r_ n_", level: -2)
        // The wheel.
        .Figure("harp", Plucked.Short, 1, 32, "a= b= c= b= a= b= c= b= a= b= c= b= a= b= c= b=", level: -8, force: 0.5f)

        .Beat(Drums.Clack, 1, 32, "x_ 0_ o_ 0_ x_ 0_ o_ o_", level: -12)
        .Beat(Drums.Felt, 9, 32, "X - x -", level: -8)
        .Beat(Drums.Shaker, 17, 32, "0_ o_ 0_ o_ 0_ o_ 0_ o_", level: -13);
}
