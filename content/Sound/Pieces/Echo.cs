/*
 * Builds a 32-bar score in which a melody is answered by itself. Write sets two six-bar constants,
 * Call and Climb, under the "tune" voice with a two-bar ending added, and gives the bare constant
 * to the "echo" voice two bars later. Six bars begun two bars late end together with the eight-bar
 * phrase, so the echo leaves out the ending and is finished before the next phrase starts.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// An echo of the bell: all notes come back two bars later, from farther away. The chords return every two bars, so the echo fits the tune. Beats are
/// eighths.
/// </summary>
internal static class Echo
{
    /// <summary>
    /// The length of six bars carries the whole scheme: begun at bar 3 it ends at bar 8. The
    /// closing "|" is needed because Write joins the ending straight on, and without it bars 6 and
    /// 7 would run together.
    /// </summary>
    const string Call = """
        5 - 1' 3' - 1' | 2' - - 7 - 0   | 3' - 5' 3' - 1' | 4' - 2' 7 - -  |
        5 - 1' 5' - 3' | 4' - 2' 7 - 2' |
        """;

    /// <summary>
    /// Also six bars with a closing "|", but made for chords that alternate 4 and 7, so it fits
    /// bars 17 to 24 and not the rows of 1 and 7.
    /// </summary>
    const string Climb = """
        1' - 4' 6' - 4' | 4' - 2' 7 - -   | 6' - 4' 1' - 4' | 2' - - 4' - 0 |
        4' - 6' 1'' - 6' | 7' - 4' 2' - 4' |
        """;

    /// <summary>
    /// Tune and echo sound together, so the chord in a bar must match the one two bars before it.
    /// In bar 3 the tune has 3' - 5' 3' - 1' while the echo brings bar 1 back as 5 - 1' 3' - 1',
    /// and both rest on chord 1. A row that broke the alternation would set the echo against the
    /// wrong chord.
    /// </summary>
    public static Score Write() => new Score("P_BGM_Echo", "E dorian", tempo: 300, metre: 6)
        .Harmony("""
            1 | 7 | 1 | 7 | 1 | 7 | 1 | 7 |
            1 | 7 | 1 | 7 | 1 | 7 | 1 | 7 |
            4 | 7 | 4 | 7 | 4 | 7 | 4 | 7 |
            1 | 7 | 1 | 7 | 1 | 7 | 1 | 7 |
            """, low: 52)

        .Tune("tune", Plucked.Harp, 4, 1, Call + "1' - - 5 - - | 7 - - - - 0 |", level: 2, force: 0.85f)
        .Tune("tune", WoodBars.Play, 4, 9, Call + "3' - - 1' - 5 | 7 - - 2' - - |", level: 2, force: 0.85f)
        .Tune("tune", Whistle.Play, 4, 17, Climb + "6' - - 4' - - | 2' - - - - 0 |", force: 0.85f)
        .Tune("tune", Bell.Hand, 4, 25, Call + "1' - - 5 - - | 4 - - 2 - 0 |", level: 1, force: 0.75f, room: 2)

        .Tune("echo", MusicBox.Play, 5, 3, Call, level: -7, force: 0.5f, room: 3)
        .Tune("echo", MusicBox.Play, 5, 11, Call, level: -7, force: 0.5f, room: 3)
        .Tune("echo", Bell.Little, 4, 19, Climb, level: -8, force: 0.5f, room: 3)
        .Tune("echo", Whistle.Play, 4, 27, Call, level: -8, force: 0.5f, room: 3)

        .Figure("bass", Plucked.Bass, 1, 8, "r - - r - -", level: 0)
        .Figure("bass", Plucked.Bass, 9, 32, "r - r r - f", level: 0)
        .Figure("bars", WoodBars.Play, 1, 8, "a b c b c b", level: -8, force: 0.5f)
        .Figure("harp", Plucked.Short, 9, 32, "a b c b c b", level: -8, force: 0.5f)
        .Figure("warm", Bellows.Play, 17, 32, "abc - - - - -", level: -14)

        .Beat(Drums.Felt, 1, 8, "X - 0 0 - 0", level: -4)
        .Beat(Drums.Felt, 9, 32, "X - 0 x - 0 | X - x x - 0", level: -4)
        .Beat(Drums.Frame, 9, 32, "o o x o o x", level: -8)
        .Beat(Drums.Shaker, 17, 32, "x o o x o o", level: -13)
        .Fill(Drums.Frame, 16, 8, "0 - - x x X", level: -6);
}
