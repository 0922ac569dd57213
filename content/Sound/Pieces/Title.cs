/*
 * Writes 32 bars in which the players gather by section: bells and wind alone in bars 1 to 4,
 * piano, bellows and bass from 5, whistle, harp and frame drum from 13, the fullest band from 21
 * to 28, then a thin close. The staves meet only by bar number, so their starts must agree with
 * the chord rows of 4 + 8 + 8 + 8 + 4 bars. Repertoire also lends this score to P_BGM_Matinee, so
 * a change here is heard there too.
 */
namespace Vantoria.Content.Sound;

/// <summary>The title: dawn, one bell after another, then the whole band gathers before the great one.</summary>
internal static class Title
{
    /// <summary>
    /// The bell's 5 1' 6 2' lasts 3, 1, 2 and 2 beats, twice the piano's 1.5, 0.5, 1 and 1 in bar
    /// 5. "2M" needs its M: step 4 of D major is G, but the chord wants G#, written "#4" in the
    /// parts. Two chords share a bar equally, so in bar 27 the tune's 1' is the held fourth of "5s"
    /// and falls to 7 as "5" enters. "shine" lies an octave above the whistle; called "tune", it
    /// would hide whistle notes in Reading.Line, which keeps the highest. The last "5s" stays open
    /// until bar 1 comes round.
    /// </summary>
    public static Score Write() => new Score("P_BGM_Title", "D major", tempo: 86)
        .Harmony("""
            1        | 2M/1  | 1     | 1     |
            1 2M/1   | 1     | 6     | 4     | 4 1/3 | 2     | 5     | 5     |
            6        | 2     | 1/3   | 4     | 6     | 2     | 5     | 5     |
            1 2M/1   | 1/3   | 4     | 5     | 6     | 2     | 5s 5  | 1     |
            4/1      | 1     | 2M/1  | 5s    |
            """)

        // The great bell wakes the isles, small ones answer with the motif, as slowly as the sun.
        .Tune("tower", Bell.Great, 3, 1, "1 - - - | 0 - - - | 0 - - - | 0 - - - | 1 - - - ", level: -2, force: 0.5f, room: 3)
        .Tune("tower", Bell.Great, 3, 21, "1 - - - ", level: -2, force: 0.55f, room: 3)
        .Tune("wind", Wind.Play, 5, 1, "1 - - - | - - - - | 5 - - - | - - - -", level: -15)
        .Tune("tune", Bell.Hand, 4, 1, "5 - - 1' | 6 - 2' - | 1' - - - | - - 0 - |", level: -3, force: 0.5f, room: 3)

        .Tune("tune", FeltPiano.Play, 4, 5, """
            5. 1'_ 6 2'   | 1' - - 5_ 6_  | 1'. 2'_ 3' 1' | 6 - - 4_ 5_ |
            6. 1'_ 5 3    | 4. 5_ 6 4     | 5 - 2' -      | 7 - 5 -     |
            """, level: 0, force: 0.62f)
        .Tune("tune", Whistle.Play, 4, 13, """
            3'_ 2'_ 3' - 1' | 2'_ 1'_ 2' - 6 | 1'_ 6_ 1' - 5 | 6 - - 0        |
            3'_ 2'_ 3' - 6' | 4'_ 3'_ 2' - 1' | 7 - 2' -      | 5_ 6_ 7_ 1'_ 2' - |
            """, level: -1)
        .Tune("tune", Whistle.Play, 4, 21, """
            5. 1'_ 6 2'   | 3' - - 2'_ 3'_ | 4'. 3'_ 1' 6 | 2' - 1'_ 7_ 6_ 5_ |
            3'. 2'_ 1' 5  | 6. 1'_ 2' 4'   | 1' - 7 -     | 1' - - -       |
            """, level: 0, force: 0.8f)
        .Tune("shine", Bell.Hand, 5, 21, """
            5. 1'_ 6 2'   | 3' - - 0      | 4' - - 0     | 2' - - 0       |
            3' - - 0      | 6 - - 0       | 1' - 7 -     | 1' - - -       |
            """, level: -9, force: 0.5f, room: 3)
        .Tune("tune", MusicBox.Play, 5, 29, "4 - 1' - | 5 - 3 - | #4 - 6 - | 5 - 2 -", level: -5, force: 0.5f, room: 2)

        .Tune("second", Bellows.Play, 4, 5, """
            3 - #4 -     | 5 - 3 -       | 3 - 1 -       | 1 - - 6,      |
            1 - 1 -      | 2 - - 2       | 2 - 5_ 4_ 3_ 2_ | 2 - 7, -    |
            """, level: -9)
        .Tune("second", FeltPiano.Play, 4, 13, """
            1 - 6_ 5_ 3     | 4 - 6_ 4_ 2     | 3 - 5_ 4_ 3     | 1 4_ 6_ 1' -      |
            3 - 6_ 5_ 3     | 4 - 6_ 5_ 6     | 5_ 4_ 2 7, -    | 2 - 5_ 4_ 2       |
            """, level: -6, force: 0.5f)
        .Tune("second", Bellows.Play, 4, 21, """
            3 - #4 -     | 5_ 6_ 5_ 3_ 1 - | 1 - 6 -    | 7_ 6_ 5_ 4_ 2 - |
            1 - 3 -      | 4 - 6 -        | 5 - 4 -      | 3 - 5_ 6_ 3  |
            """, level: -6)

        .Figure("bass", Plucked.Bass, 5, 12, "r - r -", level: -2)
        .Figure("bass", Plucked.Bass, 13, 28, "r. r_ r. n_", level: -1)
        .Figure("bass", Plucked.Bass, 29, 32, "r - - -", level: -4)
        .Figure("piano", FeltPiano.Play, 5, 12, "a_ b_ c_ b_ a_ b_ c_ b_", level: -7, force: 0.4f)
        .Figure("harp", Plucked.Harp, 13, 28, "a_ b_ c_ d_ c_ b_ c_ b_ | a_ b_ c_ d_ e_ d_ c_ b_", level: -5, force: 0.5f)
        .Figure("harp", Plucked.Harp, 29, 32, "a_ b_ c_ d_ e - ", level: -7, force: 0.4f)
        .Figure("warm", Bellows.Play, 21, 32, "abc - - -", level: -14)

        .Beat(Drums.Frame, 13, 28, "x - o_ o_ x | x - o_ x_ x_ o_", level: -9)
        .Beat(Drums.Shaker, 17, 28, "o_ o_ x_ o_ o_ o_ x_ o_", level: -14)
        .Beat(Drums.Felt, 21, 28, "x - - o", level: -5)
        .Fill(Drums.Frame, 20, 8, "0 - o_ x_ x_ x_", level: -9);
}
