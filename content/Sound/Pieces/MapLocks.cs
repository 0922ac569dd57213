/*
 * Builds the 32-bar Locks variant of the map music, framed by four bars of its own at either end.
 * Write plays bell fragments in bars 1 to 4 and 29 to 32 and sets the shared phrases Out, View and
 * Home between them, at bars 5, 13 and 21. The rows of chords follow the same plan of four, eight,
 * eight, eight and four bars, so a change to the opening shifts what lies under all three phrases.
 */
namespace Vantoria.Content.Sound;

/// <summary>The map at the Glasswater Locks: noon, water steps down from basin to basin, bells under the surface.</summary>
internal static class MapLocks
{
    /// <summary>
    /// The second voice under Home is written out here, where the other maps take
    /// MapTheme.BesideHome. Their third bar of Home has chord 4, but here bar 23 has "2 6", and the
    /// notes 2 - 3 - follow that change. In the opening the chords move between 1 and 2/1, so the
    /// bass stays on 1 while the bell adds 6, a note of chord 2, in bar 2. Bass and water run
    /// through all 32 bars and tie the frame to the middle.
    /// </summary>
    public static Score Write() => new Score("P_BGM_MapLocks", "C lydian", tempo: 96)
        .Harmony("""
            1       | 2/1 | 1  | 2/1 |
            1 2/1   | 1/3 | 2 1/5 | 5   | 1 2/1  | 6 | 2 5  | 1  |
            2       | 1/3 | 2  | 6   | 2      | 6 | 2    | 5  |
            1 2/1   | 1/3 | 2 6     | 5   | 1 2/1  | 6 | 5    | 1  |
            6       | 2/6 | 3  | 5   |
            """, low: 55)

        .Tune("tune", Bell.Hand, 5, 1, "0 - - - | 0 - 6 - | 5 - - - | 0 - 6_ 4_ 2 |", level: -4, force: 0.5f, room: 3)
        .Tune("tune", Bell.Hand, 5, 5, MapTheme.Out, level: 0, room: 2)
        .Tune("tune", Whistle.Play, 4, 13, MapTheme.View)
        .Tune("tune", Whistle.Play, 4, 21, MapTheme.Home, level: -1)
        .Tune("shine", Bell.Hand, 5, 21, MapTheme.Home, level: -3, room: 2)
        .Tune("tune", Bell.Hand, 5, 29, "3 - 1 - | 2 - - 4 | 5 - 3 - | 2 - - - ", level: -4, force: 0.5f, room: 3)

        .Tune("second", Bellows.Play, 4, 5, """
            3 - 4 -  | 5 - 1 -   | 2 - 3 -  | 2 - - -  |
            3 - 4 -  | 1 - - -   | 4 - 2 -  | 3 - - -  |
            """, level: -9)
        .Tune("second", FeltPiano.Play, 4, 13, """
            2 - 4_ 3_ 4  | 3_ 1_ 3 - 1   | 6, - 2_ 1_ 6, | 1_ 3_ 6 3 1 |
            4 - 4_ 5_ 6  | 1 - 3 -       | 4 - 6_ 5_ 4   | 2_ 4_ 5 2 - |
            """, level: -5)
        .Tune("second", FeltPiano.Play, 4, 21, """
            3 - 4 -     | 1_ 3_ 5_ 3_ 1 -  | 2 - 3 -       | 7,_ 1_ 2_ 4_ 5 - |
            3 - 4 -     | 1 - 3 -          | 2 - 5 -       | 3 - 5_ 3_ 1      |
            """, level: -5)

        .Figure("bass", Plucked.Bass, 1, 32, "r - - n", level: -2)
        .Figure("water", Plucked.Harp, 1, 32, "a= b= c= d= c= b= c= b= a= b= c= d= e= d= c= b=", level: -7, force: 0.42f, room: 2)
        .Figure("warm", Bellows.Play, 13, 28, "abc - - -", level: -15)

        .Beat(Drums.Shaker, 13, 28, "o_ o_ x_ o_ o_ o_ x_ o_", level: -15)
        .Beat(Drums.Frame, 21, 28, "x - o_ x_ o", level: -10);
}
