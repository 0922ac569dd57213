/*
 * Builds a 32-bar shop score on richer chords than plain numbers give: the first digit names the
 * degree, and what follows it shapes the chord. Write places four eight-bar tunes, with Hum as the
 * second, over a piano figure of four-note chords that runs from start to end. The written parts
 * use "#" and "b" notes where a chord leaves the key, so chords and melodies have to be edited
 * together.
 */
namespace Vantoria.Content.Sound;

/// <summary>Shops and menus: the keeper hums and dusts the shelves. Nothing here asks to be listened to, everything may be.</summary>
internal static class Shop
{
    /// <summary>
    /// Played from bar 9 by the wood bars and, an octave number higher, by the music box, so one
    /// edit changes both. The last bar rests for three beats and then has 5_ 1'_, which leads into
    /// the 3' that opens the whistle tune at bar 17. The rest also clears room for the second
    /// voice, which plays 3_ 5_ b7 over the chord 1d in that bar.
    /// </summary>
    const string Hum = """
        0_ 5_ 1'_ 6_ 0_ 2'_ 1'   | 4_ 6_ 1' 7. 5_         | 0_ 5_ 1'_ 6_ 0_ 3'_ 5'      | 4' - 2' 0           |
        0_ 7_ 2'_ 3'_ 5'. 3'_    | 4'_ 3'_ 1'_ 6_ 7_ 6_ 7_ 2'_ | 1' - - 0               | 0 - - 5_ 1'_        |
        """;

    /// <summary>
    /// Altered notes show which chord they belong to. Bar 29 is split between 47 and 4m6: the harp
    /// has 6 for two beats and then b6, and the tune reaches its own b6 on beat 3, just as the
    /// chord changes. In bar 22 the chord 2d brings #4 into both the whistle and the wood bars. The
    /// "bars" part is written out as a Tune, not a repeating Figure, and its notes have to be
    /// changed by hand when a chord from bar 17 to 24 changes.
    /// </summary>
    public static Score Write() => new Score("P_BGM_Shop", "C major", tempo: 104, swing: 0.61f)
        .Harmony("""
            16 67 | 27 5d | 16 67 | 27 5d | 37 6d | 27 5d | 16 67 | 27 5d |
            16 67 | 27 5d | 16 67 | 27 5d | 37 6d | 27 5d | 16    | 1d    |
            47    | 4m6   | 37    | 67    | 27    | 2d    | 27    | 5d    |
            16 67 | 27 5d | 16 67 | 27 5d | 47 4m6 | 37 6d | 27 5d | 16   |
            """, low: 53)

        .Tune("tune", WoodBars.Play, 4, 1, """
            0_ 5_ 1'_ 6_ 0_ 2'_ 1'   | 4_ 6_ 1' 7. 5_         | 0_ 5_ 1'_ 6_ 0_ 3'_ 2'_ 1'_ | 2' - - 0            |
            0_ 7_ 2'_ 3'_ 5'. 3'_    | 4'_ 3'_ 1'_ 6_ 7 2'    | 1'_ 6_ 5_ 6_ 3 0            | 0 - - 0_ 5_         |
            """, level: 1)
        .Tune("tune", WoodBars.Play, 4, 9, Hum, level: 1)
        .Tune("shine", MusicBox.Play, 5, 9, Hum, level: -8, force: 0.5f)
        .Tune("tune", Whistle.Play, 4, 17, """
            3' - - 1'                | 2'. 1'_ b6 -           | 7 - - 5_ 7_                 | 1' - 6 0            |
            1'. 2'_ 4' 2'            | #4' - 2'_ 1'_ 6        | 4'. 3'_ 1' 6                | 7 - 2' -            |
            """, level: -1)
        .Tune("tune", MusicBox.Play, 4, 25, """
            0_ 5_ 1'_ 6_ 0_ 2'_ 1'   | 4_ 6_ 1' 7. 5_         | 0_ 5_ 1'_ 6_ 0_ 3'_ 2'_ 1'_ | 2' - - 5'_ 4'_      |
            3'. 1'_ b6 1'            | 2'. 7_ 5 3'            | 4'_ 3'_ 1'_ 6_ 7 2'         | 1' - - 0            |
            """, level: 1)

        .Tune("second", FeltPiano.Play, 4, 9, """
            3 - 3 -                  | 4 - 4 -                | 3 - 1 -                     | 4 - 5_ 4_ 2          |
            5 - 5 -                  | 4 - 4 -                | 3_ 5_ 6_ 5_ 3 -             | 3_ 5_ b7 - -        |
            """, level: -5)
        .Tune("bars", WoodBars.Play, 4, 17, """
            0 6_ 1'_ 6_ 4_ 0         | 0 4_ 1'_ b6_ 4_ 0      | 0 5_ 7_ 5_ 3_ 0             | 0 3_ 6_ 3_ 1_ 0     |
            0 4_ 6_ 4_ 2_ 0          | 0 2_ #4_ 6_ 1'_ 0      | 0 2_ 4_ 2_ 6,_ 0            | 0 2_ 5_ 4_ 2_ 0     |
            """, level: -6, force: 0.5f)
        .Tune("second", Plucked.Harp, 4, 25, """
            3 - 3 -                  | 4 - 4 -                | 3 - 5 -                     | 6 - 5_ 4_ 2          |
            6 - b6 -                 | 5 - 5 -                | 4 - 4 -                     | 3_ 5_ 6_ 5_ 3 -     |
            """, level: -5)

        .Figure("bass", Plucked.Bass, 1, 16, "r. r_ r. n_", level: -1)
        .Figure("bass", Plucked.Bass, 17, 24, "r f o n", level: -1)
        .Figure("bass", Plucked.Bass, 25, 32, "r. r_ r. n_", level: -1)
        .Figure("piano", FeltPiano.Play, 1, 32, "0 abcd_ 0_ 0_ abcd_ 0 | 0_ abcd_ 0 0_ abcd_ 0_ bcd_", level: -6, force: 0.42f)

        .Beat(Drums.Brush, 1, 32, "o x o x_ o_", level: -10)
        .Beat(Drums.Clack, 9, 24, "0_ 0_ 0_ o_ 0_ 0_ x_ 0_", level: -15)
        .Beat(Drums.Shaker, 17, 32, "o_ o_ x_ o_ o_ o_ x_ o_", level: -16);
}
