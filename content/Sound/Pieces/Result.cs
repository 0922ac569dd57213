/*
 * Builds a 32-bar dance with three beats to the bar. Write places four eight-bar tunes over bass
 * on the first beat and harp chords on the second and third, and lets the drums in at bar 9. The
 * second and fourth rows of chords are the same, and the two whistle tunes over them begin with
 * the same three bars.
 */
namespace Vantoria.Content.Sound;

/// <summary>After the battle: a small dance among the unpacked treasure.</summary>
internal static class Result
{
    /// <summary>
    /// Bars 21 and 22 have the chords 2 and 2d, and the tune goes from 4 to #4 with them; a plain 4
    /// in bar 22 would rub against the raised note of 2d. The bell of the last phrase steps down 5
    /// 4 3 2 1 from bar 28 to 32, one note a bar, and each note belongs to its chord: 1/3, 2, 1/5,
    /// 5 and 1. Reordering those chords would break the descent.
    /// </summary>
    public static Score Write() => new Score("P_BGM_Result", "D major", tempo: 144, metre: 3)
        .Harmony("""
            1  | 2   | 4   | 1/3 | 4   | 6   | 2   | 5   |
            1  | 2   | 6   | 1/3 | 2   | 1/5 | 5   | 1   |
            4  | 4   | 1/3 | 1/3 | 2   | 2d  | 5   | 5   |
            1  | 2   | 6   | 1/3 | 2   | 1/5 | 5   | 1   |
            """)

        .Tune("tune", MusicBox.Play, 4, 1, """
            5 - 1'     | 6 - 2'       | 1' - 6     | 5 - -       | 4_ 5_ 6 2'  | 3'. 2'_ 1' | 2' - 6      | 7 - -    |
            """, level: 1)
        .Tune("tune", Whistle.Play, 4, 9, """
            5 - 1'     | 6 - 2'       | 3' - 1'    | 5' - -      | 4'_ 3'_ 2' 6 | 3'_ 2'_ 1' 5 | 6_ 7_ 2' 7 | 1' - 0   |
            """)
        .Tune("tune", WoodBars.Play, 4, 17, """
            6 6_ 7_ 1' | 6 - 4        | 5. 6_ 1'   | 5 - 3       | 4_ 5_ 6_ 5_ 4 | #4 6 2'   | 7_ 1'_ 2'_ 1'_ 7 | 5 - -  |
            """, level: 1)
        .Tune("tune", Whistle.Play, 4, 25, """
            5 - 1'     | 6 - 2'       | 3' - 1'    | 5' - 3'     | 4'_ 3'_ 4' 6' | 5' 3' 1'   | 2'_ 1'_ 7 2' | 1' - -  |
            """, force: 0.85f)
        .Tune("shine", Bell.Hand, 5, 25, "5 - 1' | 6 - 2' | 1' - - | 5 - - | 4 - - | 3 - - | 2 - - | 1 - -", level: -8, room: 2)

        .Tune("second", Plucked.Harp, 4, 9, """
            3 - 5      | 4 - 6        | 1 - 3      | 1_ 2_ 3 -   | 4 - 2       | 3 - 3       | 2 - 4       | 3_ 5_ 3 1 |
            """, level: -4)
        .Tune("second", MusicBox.Play, 5, 17, """
            0 - -      | 0 4'_ 1'_ 6  | 0 - -      | 0 3'_ 1'_ 5 | 0 - -       | 0 - -       | 0 - -       | 2'_ 7_ 5 2  |
            """, level: -5)
        .Tune("second", FeltPiano.Play, 4, 25, """
            3 - 5      | 4 - 6        | 1 - 3      | 1_ 2_ 3 1   | 4 - 2       | 3 - 5       | 4 - -       | 3_ 5_ 3 1 |
            """, level: -4)

        .Figure("bass", Plucked.Bass, 1, 32, "r - -", level: -1)
        .Figure("harp", Plucked.Short, 1, 32, "0 abc abc | 0 abc bc_ a_", level: -6)
        .Beat(Drums.Frame, 9, 32, "x o o | x o x_ o_", level: -9)
        .Beat(Drums.Shaker, 9, 32, "o_ o_ x_ o_ x_ o_", level: -14);
}
