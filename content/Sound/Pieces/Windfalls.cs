/*
 * Writes 32 bars in four turns of eight: piano, whistle, bellows and wood bars take the tune one
 * after another over a falling figure that runs throughout. The second and fourth turns stand on
 * the same row of chords, and the tune's first bar opens every turn but the third, which begins on
 * step 6 and alone has a "second" line. Band.Play turns the returned score into sound.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battles in the Orchard Below, where fruit falls up: the motif of the isles stands on its head, the harp runs downwards, and the bass begins above.
/// </summary>
internal static class Windfalls
{
    /// <summary>
    /// The lydian step 4 lies 6 half-notes above home, so 1' 5 7 4 moves by -5, +4, -5, against +5,
    /// -3, +5 in the upright motif. In major the last move would be -6, and chord "2", which is
    /// major here without an "M", would turn minor. The long 4 falls on beat 3 outside chord 1, so
    /// it must go on by a step, as it does to 5, or Reading reports a leap.
    /// </summary>
    public static Score Write() => new Score("P_BGM_BattleRoots", "G lydian", tempo: 122, swing: 0.6f)
        .Harmony("""
            1   | 1   | 2   | 1   | 6   | 2   | 5   | 1   |
            1   | 2   | 6   | 5   | 3   | 2   | 5   | 1   |
            6   | 3   | 2   | 1   | 6   | 3   | 2   | 5   |
            1   | 2   | 6   | 5   | 3   | 2   | 5   | 1   |
            """, low: 55)

        .Tune("tune", FeltPiano.Play, 4, 1, """
            1'_ 5 7_ 4. 5_        | 3' - 1'_ 5_ 3         | 6'_ 4' 2'_ 6 -        | 5'_ 3'_ 1'_ 3'_ 5 -    |
            3'_ 6 1'_ 3'. 1'_     | 2'_ 6 4'_ 2' 6        | 7_ 2'_ 5' 2'_ 7_ 5    | 1' - - 0               |
            """, force: 0.85f)
        .Tune("tune", Whistle.Play, 4, 9, """
            1'_ 5 7_ 4. 5_        | 6_ 4'_ 2'_ 4'_ 6' -   | 6'_ 3' 1'_ 3'. 6_     | 5'_ 2'_ 7_ 2'_ 5 -     |
            7 3'_ 5'_ 3' 7        | 6 2'_ 4'_ 2' 6        | 7 5_ 2'_ 5' 2'_ 7_    | 1' - - 0               |
            """, level: 1, force: 0.8f)
        .Tune("tune", Bellows.Play, 4, 17, """
            6' - 3'. 1'_          | 5' - - 3'_ 7_         | 4'. 2'_ 6 2'          | 3' - - 0_ 5_           |
            6' - 3'. 6_           | 7 - - 5_ 7_           | 6. 2'_ 4' 6'          | 5' - 2' -              |
            """, force: 0.8f)
        .Tune("tune", WoodBars.Play, 4, 25, """
            1'_ 5 7_ 4. 5_        | 6'_ 4' 2'_ 6 -        | 3'_ 6 1'_ 3' 6'       | 5'_ 2'_ 7_ 2'_ 5 -     |
            7 3'_ 5'_ 3' 7        | 6_ 2'_ 4'_ 2'_ 6' 4'  | 5'_ 2'_ 7_ 2'_ 5 7    | 1' - - 0               |
            """, level: 1, force: 0.85f)

        .Tune("second", Plucked.Harp, 4, 17, """
            3 - 1 -               | 7 - 5 -               | 6 - 4 -               | 5 - 1 -                |
            3 - 1 -               | 3 - 5 -               | 4 - 2 -               | 7 - 5 -                |
            """, level: -4)

        .Figure("bass", Plucked.Bass, 1, 16, "o - r_ 0_ f", level: -2)
        .Figure("bass", Plucked.Bass, 17, 24, "o - r -", level: -2)
        .Figure("bass", Plucked.Bass, 25, 32, "o r_ r_ o_ r_ f", level: -2)
        // Whatever falls.
        .Figure("harp", Plucked.Short, 1, 32, "d_ c_ b_ a_ d_ c_ b_ a_", level: -8, force: 0.5f)

        .Beat(Drums.Clack, 1, 32, "0_ x_ 0_ o_ 0_ x_ 0_ o_", level: -12)
        .Beat(Drums.Felt, 9, 32, "X - x -", level: -8)
        .Beat(Drums.Shaker, 17, 32, "0_ o_ 0_ o_ 0_ o_ 0_ o_", level: -13);
}
