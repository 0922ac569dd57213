/*
 * Builds a 32-bar battle score with three beats to the bar. Write lays four rows of eight chords
 * and passes the tune from wood bars to whistle, bellows and back to wood bars, eight bars apiece.
 * Under it the harp figure plays six half-beats in all 32 bars, so the movement goes on where the
 * tune holds a long note.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battles on the Honeycomb Moon: a round dance in a hive. Each bar has six cells, which somebody is always filling, and the bellows hum below them.
/// </summary>
internal static class HoneyRound
{
    /// <summary>
    /// A "_" halves a note: 5_ 1' 6_ 2'_ 1'_ is a half, one and three halves, which makes the three
    /// beats of the bar. The second and fourth rows of chords differ in one place, bar 14 with 2
    /// and bar 30 with 4, and the tune differs with them: 4' - 2'_ 6_ spells the first, 6_ 1' 4'_
    /// 3'_ 4'_ leans on 4, 6 and 1. Copying a phrase between those rows would miss this. The
    /// humming bellows stop after bar 16 because the bellows carry the tune from bar 17.
    /// </summary>
    public static Score Write() => new Score("P_BGM_BattleHoney", "D major", tempo: 164, metre: 3)
        .Harmony("""
            1   | 1   | 4   | 1   | 6   | 4   | 5   | 1   |
            1   | 5   | 6   | 4   | 1   | 2   | 5   | 1   |
            6   | 3   | 4   | 1   | 6   | 2   | 5   | 5   |
            1   | 5   | 6   | 4   | 1   | 4   | 5   | 1   |
            """, low: 55)

        .Tune("tune", WoodBars.Play, 4, 1, """
            5_ 1' 6_ 2'_ 1'_   | 3' - 1'_ 5_        | 6_ 1' 4'_ 3'_ 4'_  | 3' 1'_ 3'_ 5'       |
            3' 1'_ 3'_ 6'      | 4' 1'_ 4'_ 6       | 7_ 2' 5'_ 4'_ 7_   | 1' - 0              |
            """, force: 0.85f)
        .Tune("tune", Whistle.Play, 4, 9, """
            5_ 1' 6_ 2'_ 3'_   | 2' - 7_ 5_         | 6_ 1' 3'_ 6'_ 5'_  | 4' 6'_ 4'_ 1'       |
            3'_ 5' 3'_ 1'_ 3'_ | 4' - 2'_ 6_        | 7_ 5 7_ 2'_ 7_     | 1' - 0              |
            """, level: 1, force: 0.85f)
        .Tune("tune", Bellows.Play, 4, 17, """
            3' - 1'            | 5' 3' 7            | 6' - 4'            | 5' 3' 1'            |
            6 1' 3'            | 6' 4' 2'           | 2' - 5'            | 7 - 0               |
            """, force: 0.8f)
        .Tune("tune", WoodBars.Play, 4, 25, """
            5_ 1' 6_ 2'_ 1'_   | 7_ 2' 5'_ 4'_ 2'_  | 3' 1'_ 3'_ 6'      | 4' 6'_ 4'_ 1'       |
            3'_ 5' 3'_ 1'_ 5_  | 6_ 1' 4'_ 3'_ 4'_  | 5' 2'_ 7_ 5        | 1' - 0              |
            """, level: 1, force: 0.85f)

        .Tune("second", FeltPiano.Play, 4, 17, """
            1 3 6              | 7 - 5              | 1' 6 1'            | 3 - 5               |
            3 - 1              | 4 - 6              | 7 5 7              | 2 5 4               |
            """, level: -4)

        .Figure("bass", Plucked.Bass, 1, 16, "r - f", level: -1)
        .Figure("bass", Plucked.Bass, 17, 24, "r - -", level: -2)
        .Figure("bass", Plucked.Bass, 25, 32, "r o_ r_ f", level: -1)
        // The hive.
        .Figure("hum", Bellows.Play, 1, 16, "ab - -", level: -13, force: 0.4f)
        .Figure("harp", Plucked.Short, 1, 32, "a_ b_ c_ b_ c_ b_", level: -8, force: 0.5f)

        .Beat(Drums.Frame, 1, 32, "x o_ o_ o", level: -10)
        .Beat(Drums.Felt, 9, 32, "X 0 x_ 0_", level: -8)
        .Beat(Drums.Shaker, 17, 32, "o_ x_ o_ x_ o_ x_", level: -14);
}
