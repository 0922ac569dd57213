/*
 * Builds a 32-bar battle score from a low, sparse part and a quick, high one. Write lays the
 * chords, gives the tune to four players for eight bars each, and sets bass and felt drum on the
 * first beat against harp and clack, which avoid it. The closing phrase is put together from bars
 * heard before, so its chords have to agree with those of the places it quotes.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battles in the Button Quarry: a working song with two hands. The heavy one comes down on the first beat and waits; the light one answers from above with as
/// many notes as it takes until the scales are level.
/// </summary>
internal static class Quarry
{
    /// <summary>
    /// In bar 1 the tune has a low 1 and a rest, then four half-beats rising to 3', so the answer
    /// fills beats 3 and 4. The whistle phrase repeats bars 1 to 4 in bars 25 to 28, bars 9 and 10
    /// in 29 and 30, and bars 7 and 8 in 31 and 32. The last row of chords is stitched the same
    /// way: 1 1 5 4, then 1 4, then 5 1. The copies are separate text, so a changed note in an
    /// early phrase has to be changed again here.
    /// </summary>
    public static Score Write() => new Score("P_BGM_BattleQuarry", "G major", tempo: 118, swing: 0.58f)
        .Harmony("""
            1   | 1   | 5   | 4   | 1   | 5   | 5   | 1   |
            1   | 4   | 5   | 1   | 4   | 5   | 5   | 1   |
            6   | 4   | 5   | 1   | 6   | 4   | 5   | 5   |
            1   | 1   | 5   | 4   | 1   | 4   | 5   | 1   |
            """, low: 55)

        .Tune("tune", WoodBars.Play, 4, 1, """
            1 0 5_ 6_ 1'_ 3'_     | 5' 3'_ 1'_ 5 0      | 7, 0 4_ 7_ 2'_ 4'_    | 4' 2'_ 1'_ 6 0      |
            1 0 5_ 6_ 1'_ 3'_     | 2'_ 7_ 5_ 7_ 2' 0   | 4'_ 2'_ 7_ 2'_ 5 7    | 1' - - 0            |
            """, force: 0.85f)
        .Tune("tune", FeltPiano.Play, 4, 9, """
            1'_ 3'_ 5' 3'_ 5'_ 0 | 6'_ 4'_ 1' 4' 0     | 4'_ 2'_ 7 2'_ 4'_ 0  | 3'_ 1'_ 5 1' 0       |
            6 1'_ 4'_ 6' 4'      | 7 2'_ 4'_ 2' 7      | 2'_ 7_ 5 7 2'        | 1' - - 0             |
            """, level: 1, force: 0.85f)
        .Tune("tune", Bellows.Play, 4, 17, """
            1' - 3'. 1'_         | 6 - - 1'_ 4'_       | 2'. 4'_ 2' 7        | 5 - - 0_ 1'_          |
            3' - 1'. 6_          | 4' - - 6_ 1'_       | 2'. 4'_ 2' 7        | 2' - 7 -              |
            """, force: 0.8f)
        .Tune("tune", Whistle.Play, 4, 25, """
            1 0 5_ 6_ 1'_ 3'_     | 5' 3'_ 1'_ 5 0      | 7, 0 4_ 7_ 2'_ 4'_    | 4' 2'_ 1'_ 6 0      |
            1'_ 3'_ 5' 3'_ 5'_ 0 | 6'_ 4'_ 1' 4' 0     | 4'_ 2'_ 7_ 2'_ 5 7    | 1' - - 0            |
            """, level: 1, force: 0.85f)

        .Tune("second", Plucked.Harp, 4, 17, """
            3 - 1 -      | 4 - 6 -       | 5 - 7 -      | 1 - 3 -       |
            3 - 6 -      | 1' - 4 -      | 7 - 5 -      | 7 - 2 -       |
            """, level: -4)

        // The heavy hand.
        .Figure("bass", Plucked.Bass, 1, 16, "r - 0 o_ n_", level: -1)
        .Figure("bass", Plucked.Bass, 17, 24, "r - o -", level: -2)
        .Figure("bass", Plucked.Bass, 25, 32, "r - r_ o_ n_ o_", level: -1)
        .Figure("harp", Plucked.Short, 9, 32, "0_ c_ 0_ b_ 0_ c_ 0_ a_", level: -8, force: 0.5f)

        .Beat(Drums.Felt, 1, 32, "X 0 0 x", level: -6)
        .Beat(Drums.Clack, 1, 32, "0 x_ o_ 0 x_ 0_", level: -11)
        .Beat(Drums.Shaker, 17, 32, "0_ o_ 0_ o_ 0_ o_ 0_ o_", level: -13);
}
