/*
 * Builds the 32-bar Orchard variant of the map music. Write takes Out, View and Home from MapTheme
 * for bars 1, 9 and 25, and fills bars 17 to 24 with Motif.Changes under a sparse whistle line of
 * its own. The accompaniment alternates in blocks of eight bars, piano, harp, piano, harp, so the
 * two do not play their figures at once.
 */
namespace Vantoria.Content.Sound;

/// <summary>The map in the Lantern Orchard: dusk, a music box on the window sill, lanterns ripening.</summary>
internal static class MapOrchard
{
    /// <summary>
    /// The whistle waits through bar 17 and enters in bar 18 on 5, a note of chord 3. Bars 17 to 20
    /// and 21 to 24 share their first three chords and part at the fourth, 5 and then 7, so the
    /// line ends on 5 in bar 20 and on 4 in bar 24. In the last block the harp rests at the start
    /// of beats 1 and 3, just where the bass plays its r; with a_ there, as in bar 9, both would
    /// strike together.
    /// </summary>
    public static Score Write() => new Score("P_BGM_MapOrchard", "E dorian", tempo: 88, swing: 0.62f)
        .Harmony("""
            1 2   | 1/3 | 4 1/5 | 5  | 1 2     | 1/3 4 | 2 7  | 1   |
            4     | 1/3 | 2     | 1  | 4       | 1/3 4 | 7    | 5   |
            1     | 3   | 4     | 5  | 1       | 3     | 4    | 7   |
            1 2   | 1/3 | 4     | 5  | 1 2     | 1/3 4 | 5 7  | 1   |
            """)

        .Tune("tune", MusicBox.Play, 5, 1, MapTheme.Out, level: 0, force: 0.6f, room: 2)
        .Tune("tune", FeltPiano.Play, 4, 9, MapTheme.View, level: 1)
        .Tune("changes", MusicBox.Play, 5, 17, Motif.Changes("5 4 3 1") + Motif.Changes("5 4 3 1"), level: -3, force: 0.5f, room: 3)
        .Tune("tune", Whistle.Play, 4, 25, MapTheme.Home, level: -1)

        .Tune("second", Bellows.Play, 4, 1, """
            3 - 4 - | 5 - 1 -   | 1 - - -  | 2 - - -   |
            3 - 4 - | 5 - 6 -   | 4 - - -  | 3 - - 0   |
            """, level: -9)
        .Tune("tune", Whistle.Play, 4, 17, """
            0 - - -     | 5 - - 3     | 4 - - 6     | 5 - - -       |
            0 - 1' -    | 7 - - 5     | 6 - 4 -     | 4 - - 0       |
            """, level: -4, force: 0.5f)
        .Tune("second", FeltPiano.Play, 4, 25, MapTheme.BesideHome, level: -5)

        .Figure("bass", Plucked.Bass, 1, 32, "r - r. n_", level: -2)
        .Figure("piano", FeltPiano.Play, 1, 8, "0 abc 0 bc", level: -6, force: 0.4f)
        .Figure("harp", Plucked.Harp, 9, 16, "a_ b_ c_ d_ c_ b_ a_ b_", level: -6)
        .Figure("piano", FeltPiano.Play, 17, 24, "abc - - -", level: -7, force: 0.4f)
        .Figure("harp", Plucked.Harp, 25, 32, "0_ b_ c_ d_ 0_ b_ c_ d_", level: -6)

        .Beat(Drums.Brush, 9, 32, "o - x o_ o_", level: -10)
        .Beat(Drums.Frame, 25, 32, "x - 0 o", level: -10);
}
