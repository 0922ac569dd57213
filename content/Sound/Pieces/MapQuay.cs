/*
 * Builds the 32-bar Quay variant of the map music, in which all four tunes come from MapTheme:
 * Out, On, View and Home, eight bars each. Write adds its own chords, players and drums, and pairs
 * On and Home with the matching BesideOn and BesideHome as second voice. Those pairs share a start
 * bar, so a phrase and its companion must be moved together.
 */
namespace Vantoria.Content.Sound;

/// <summary>The map at Mossgate Quay: first morning, flags out, a good wind for walking.</summary>
internal static class MapQuay
{
    /// <summary>
    /// The music box answers in the gaps of bars 17 to 24: it rests for a beat, then spells the
    /// chord, 1' 3' 5' over 1/3 in bar 18 and 1' 3' 6' over 6 in bar 20. It is silent in bar 23,
    /// where the chord is "2d". Two of the harp figures hold two bars split by "|" and repeat as a
    /// pair, so their ranges, 1 to 16 and 25 to 32, span an even number of bars; an odd range would
    /// cut the last pair in half.
    /// </summary>
    public static Score Write() => new Score("P_BGM_MapQuay", "G major", tempo: 108, swing: 0.54f)
        .Harmony("""
            1 2     | 1/3   | 4 1/5 | 5  | 1 2     | 6  | 2 5 | 1  |
            1 2     | 6 1/3 | 4 1/5 | 5  | 1/3 2/4 | 6  | 2 5 | 1  |
            4       | 1/3   | 2     | 6  | 4       | 6  | 2d  | 5  |
            1 2     | 1/3   | 4     | 5  | 1 2     | 6  | 5   | 1  |
            """)

        .Tune("tune", FeltPiano.Play, 4, 1, MapTheme.Out, level: 1)
        .Tune("tune", Whistle.Play, 4, 9, MapTheme.On)
        .Tune("tune", WoodBars.Play, 4, 17, MapTheme.View, level: 1, force: 0.8f)
        .Tune("tune", Whistle.Play, 4, 25, MapTheme.Home, force: 0.8f)

        .Tune("second", FeltPiano.Play, 4, 9, MapTheme.BesideOn, level: -4)
        .Tune("second", MusicBox.Play, 4, 17, """
            0 - - -  | 0 1'_ 3'_ 5' - | 0 - - -  | 0 1'_ 3'_ 6' - |
            0 - - -  | 0 - - -        | 0 - - -  | 0 5_ 7_ 4' 5'       |
            """, level: -5)
        .Tune("second", FeltPiano.Play, 4, 25, MapTheme.BesideHome, level: -4)
        .Tune("shine", Bell.Hand, 5, 25, "5 - 6 - | 3' - - 0 | 1' - - 0 | 7 - - 0 | 5 - 6 - | 1' - - 0 | 7 - - 0 | 5 - - 0", level: -10, room: 3)

        .Figure("bass", Plucked.Bass, 1, 32, "r. r_ r. n_", level: -1)
        .Figure("harp", Plucked.Short, 1, 16, "0_ abc_ 0_ abc_ 0_ abc_ 0_ abc_ | 0_ abc_ 0_ abc_ 0_ abc_ bc= a= abc_", level: -6)
        .Figure("harp", Plucked.Harp, 17, 24, "a_ b_ c_ b_ d_ c_ b_ c_", level: -5)
        .Figure("harp", Plucked.Short, 25, 32, "0_ abc_ 0_ abc_ 0_ abc_ bc= a= abc_ | 0_ abc_ bc= a= abc_ 0_ Abc_ 0_ abc_", level: -6)

        .Beat(Drums.Shaker, 5, 32, "o_ x_ o_ x_ o_ x_ o_ x_", level: -13)
        .Beat(Drums.Frame, 9, 16, "x - o x_ o_", level: -9)
        .Beat(Drums.Frame, 25, 32, "x_ o_ o x x_ o_ | x_ o_ o x o_ x_", level: -8)
        .Beat(Drums.Clack, 17, 24, "0 x 0 x_ o_", level: -13)
        .Fill(Drums.Frame, 16, 8, "0 - 0_ x_ x= o= x_", level: -9);
}
