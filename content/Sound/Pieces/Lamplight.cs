/*
 * Builds a 32-bar battle score whose gaps are filled by a second player. Write places four
 * eight-bar tunes over four rows of chords, then adds a bell figure that sounds on the fourth
 * beat, where the tune often rests. The bells and the rests are written apart and meet just by
 * their place in the bar, so moving one means moving the other.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battles in the Lantern Burrow: on tiptoe through the dark. Each phrase stops to listen, and in the silence a light goes on in one of the windows.
/// </summary>
internal static class Lamplight
{
    /// <summary>
    /// In bar 1 the notes 5_ 1' 6_ 2'_ 1'_ take three beats and the 0 leaves the fourth empty; the
    /// lights figure has 0 0 0 and then c_ d_, so it enters exactly there. All of bars 1 to 8 end
    /// in such a rest. From bar 17 to 24 the whistle holds or plays through the fourth beat, and
    /// the lights are left out; they return at bar 25 with their two notes swapped. Bars 15 and 31
    /// have different chords, 5 and 7, so the tune uses 5 7 2 in the first and 4 2 7 in the second.
    /// </summary>
    public static Score Write() => new Score("P_BGM_BattleBurrow", "B minor", tempo: 116, swing: 0.56f)
        .Harmony("""
            1   | 1   | 6   | 1   | 4   | 1   | 7   | 1   |
            1   | 6   | 3   | 7   | 4   | 6   | 5   | 1   |
            3   | 7   | 6   | 3   | 4   | 1   | 6   | 5   |
            1   | 6   | 3   | 7   | 4   | 6   | 7   | 1   |
            """, low: 55)

        .Tune("tune", MusicBox.Play, 3, 1, """
            5_ 1' 6_ 2'_ 1'_ 0    | 3'_ 0_ 1'_ 0_ 5 0     | 6_ 1' 3'_ 2'_ 1'_ 0   | 5'_ 0_ 3'_ 0_ 1' 0     |
            4'_ 6' 4'_ 1'_ 6_ 0   | 5_ 1'_ 3' 1'_ 5_ 0    | 7_ 2' 4'_ 2'_ 7_ 0    | 1' - - 0               |
            """, force: 0.85f)
        .Tune("tune", FeltPiano.Play, 3, 9, """
            5_ 1' 6_ 2'. 1'_      | 3' - 1'_ 6_ 0         | 7_ 3'_ 5' 3'_ 7_ 0    | 4' - 2'_ 7_ 0          |
            6_ 1'_ 4' 6'_ 4'_ 1'  | 3' - 1' 6             | 5_ 7_ 2' 5'_ 2'_ 7    | 1' - - 0               |
            """, level: 1, force: 0.85f)
        .Tune("tune", Whistle.Play, 3, 17, """
            5' - 3'. 5'_          | 4' - - 4'_ 2'_        | 3'. 1'_ 6 1'          | 7 - - 0_ 3'_           |
            4' - 6'. 4'_          | 5' - - 3'_ 1'_        | 1'. 6_ 3' 1'          | 2' - 7 -               |
            """, force: 0.8f)
        .Tune("tune", WoodBars.Play, 3, 25, """
            5_ 1' 6_ 2'_ 1'_ 0    | 3'_ 1'_ 6_ 1'_ 3' 0   | 5'_ 3' 7_ 3'_ 5'_ 0   | 4'_ 2'_ 7_ 2'_ 4' 0    |
            6'_ 4' 1'_ 4'_ 6_ 0   | 6_ 1'_ 3' 1'_ 3'_ 0   | 4' 2'_ 7_ 2' 7        | 1' - - 0               |
            """, level: 1, force: 0.85f)

        .Tune("second", Plucked.Harp, 3, 17, """
            7 - 5 -               | 7 - 2' -              | 6 - 3 -               | 5 - 3 -                |
            6 - 1' -              | 1' - 3 -              | 3 - 6 -               | 7 - 5 -                |
            """, level: -4)

        .Figure("bass", Plucked.Bass, 1, 16, "r 0 f_ 0_ n", level: -2)
        .Figure("bass", Plucked.Bass, 17, 24, "r - o -", level: -2)
        .Figure("bass", Plucked.Bass, 25, 32, "r_ 0_ o f_ 0_ n", level: -2)
        // The windows.
        .Figure("lights", Bell.Little, 1, 16, "0 0 0 c_ d_", level: -9, force: 0.45f, room: 3)
        .Figure("lights", Bell.Little, 25, 32, "0 0 0 d_ c_", level: -9, force: 0.45f, room: 3)
        .Figure("harp", Plucked.Short, 9, 32, "a_ 0_ b_ c_ a_ 0_ c_ b_", level: -9, force: 0.45f)

        .Beat(Drums.Felt, 1, 32, "x 0 o_ o_ 0", level: -8)
        .Beat(Drums.Clack, 9, 32, "0 o_ 0_ 0 x_ 0_", level: -12)
        .Beat(Drums.Shaker, 17, 32, "0_ o_ 0_ o_ 0_ o_ 0_ o_", level: -14);
}
