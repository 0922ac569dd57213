/*
 * Builds the 32-bar Kiln variant of the map music from phrases shared with the other map scores.
 * Write supplies its own key, chords, players and rhythm, and takes Out, On and Home from MapTheme
 * for bars 1, 9 and 25. Bars 17 to 24 are its own: a harp tune over patterns made by
 * Motif.Changes. An edit to a MapTheme phrase is therefore heard in the other maps that use it.
 */
namespace Vantoria.Content.Sound;

/// <summary>The map at the Thunder Kiln: storm outside, embers inside, and feet that will not stand still.</summary>
internal static class MapKiln
{
    /// <summary>
    /// The bar number places a part, not the order of the calls: the whistle of bar 25 is added
    /// before the harp of bar 17. Two chords in a bar take two beats each, so in bar 11, "4 1/5",
    /// the second voice has 1 for the chord on 4 and then 3 for the chord on 1. In the tower part a
    /// "-" at the start of a bar carries the last note on, so the bell strikes at bars 17, 21 and
    /// 23 and not in between.
    /// </summary>
    public static Score Write() => new Score("P_BGM_MapKiln", "A minor", tempo: 116)
        .Harmony("""
            1 4   | 1/3   | 4 1/5 | 5   | 1 4   | 6  | 7   | 1  |
            1 4   | 6 1/3 | 4 1/5 | 7 5 | 1/3 4 | 6  | 4 7 | 1  |
            1 4   | 1     | 6     | 6   | 4     | 6  | 7   | 5  |
            1 4   | 1/3   | 4     | 5   | 1 4   | 6  | 5   | 1  |
            """, low: 52)

        .Tune("tune", WoodBars.Play, 4, 1, MapTheme.Out, level: 1, force: 0.75f)
        .Tune("tune", Whistle.Play, 4, 9, MapTheme.On, force: 0.8f)
        .Tune("changes", WoodBars.Play, 4, 17, Motif.Changes("5 4 3 1") + Motif.Changes("6 4 3 1"), level: -1, force: 0.6f)
        .Tune("tune", Whistle.Play, 4, 25, MapTheme.Home, force: 0.9f)
        .Tune("shine", Bell.Hand, 4, 25, MapTheme.Home, level: -8, force: 0.6f)

        .Tune("second", FeltPiano.Play, 4, 9, """
            3 - 4 -     | 3 - 1 -          | 1 - 3 -       | 4_ 3_ 2_ 4_ 5 -  |
            1 - 1 -     | 1_ 3_ 6_ 5_ 3 1  | 1 - 7, -      | 3_ 4_ 5_ 3_ 1 -  |
            """, level: -4)
        .Tune("tune", Plucked.Harp, 3, 17, """
            5. 1'_ 6 2' | 1' - - 0         | 6. 1'_ 3' 1'  | 6 - - 0   |
            4. 6_ 1' 4' | 3' - 1' -        | 2'. 7_ 4 7    | 2' - 7 -  |
            """, level: -1, force: 0.8f)
        .Tune("second", FeltPiano.Play, 4, 25, MapTheme.BesideHome, level: -4)

        .Figure("bass", Plucked.Bass, 1, 32, "r_ r_ 0_ r_ r_ r_ 0_ n_", level: -1)
        .Figure("bars", WoodBars.Play, 1, 16, "0_ a= b= c_ a_ 0_ a= b= c_ b_", level: -7)
        .Figure("harp", Plucked.Short, 9, 32, "0 abc_ 0_ 0_ abc_ 0_ abc_", level: -6)

        .Beat(Drums.Felt, 1, 32, "X - 0_ x_ 0", level: -6)
        .Beat(Drums.Frame, 5, 16, "0 x o_ o_ x", level: -8)
        .Beat(Drums.Frame, 17, 24, "o_ o_ x_ o_ o_ x_ o_ x_", level: -8)
        .Beat(Drums.Frame, 25, 32, "0 X o_ o_ x_ x_", level: -7)
        .Beat(Drums.Shaker, 1, 32, "x= o= o= o= x= o= o= o= x= o= o= o= x= o= o= o=", level: -15)
        .Tune("tower", Bell.Great, 3, 17, "1 - - - | - - - - | - - - - | - - - - | 4 - - - | - - - - | 5 - - - | - - - -", level: -4, room: 2)
        .Fill(Drums.Frame, 8, 8, "0 - x_ x_ X= x= X_", level: -7);
}
