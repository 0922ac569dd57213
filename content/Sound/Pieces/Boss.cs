/*
 * Builds the boss score in one chained expression: Write makes a new Score, lays 48 bars of
 * chords, then places melodies, repeating figures and drums by bar number. The tune runs in six
 * phrases of eight bars, from bars 1, 9, 17, 25, 33 and 41, so a phrase of another length would
 * overlap the next or leave a gap. Bars 33 to 48 bring back the chords and melodies of bars 17 to
 * 24 and then those of bars 9 to 16. Two phrases are constants; the others are written where they
 * are played.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// A boss: the motif hangs upside down under something heavy and soft. In the middle the bells find it the right way up. Beats are eighths.
/// </summary>
internal static class Boss
{
    /// <summary>
    /// Eight bars of six beats, where a note, a "-" and a "0" take one beat apiece. The notes
    /// follow the chords of bars 1 to 8: bar 1 has the chords "1 7", so 1' - 5 fills the first
    /// three beats and 7 - 4 the last three.
    /// </summary>
    const string Weight = """
        1' - 5 7 - 4 | 5 - - 3 4 5   | 6 - 4 2' - 1' | 7 - - 2' - 7  |
        1' - 5 7 - 4 | 3' - - 1' - 6 | 4' - 2' 1' - 7 | 5 - - - - 0   |
        """;

    /// <summary>
    /// Played from bar 9 and again from bar 41. Both places have the same row of chords, so a
    /// change to either row must suit these notes too. The first bar repeats that of Weight; bar 5
    /// turns to 1' - 4' 3' - 1' because the chords there are "4 1" and not "1 7".
    /// </summary>
    const string Rise = """
        1' - 5 7 - 4 | 5 - 1' 3' - 1' | 2' - 4' 6' - 4' | 4' - 2' 7 - 2' |
        1' - 4' 3' - 1' | 3' - 1' 6 - 1' | 2' - - 4' - 2' | 1' - - - - 0 |
        """;

    /// <summary>
    /// The whistle at bar 33 repeats the bell phrase of bar 17 as a second copy of the text, and
    /// "shine" doubles its first four bars, so an edit to one needs the same edit in the others.
    /// The second voice from bar 33 likewise joins the bellows part of bar 17 to the piano part of
    /// bar 9. From bar 25 to 31 the chords all stand on 1, as in "2/1", which lets the great bell
    /// strike 1 in bars 25, 27, 29 and 31; it is done before the plain 7 of bar 32.
    /// </summary>
    public static Score Write() => new Score("P_BGM_Boss", "E phrygian", tempo: 288, metre: 6)
        .Harmony("""
            1 7 | 1   | 2   | 7   | 1 7   | 6   | 2 7 | 1   |
            1 7 | 1   | 2   | 7   | 4 1   | 6   | 2   | 1   |
            3 4 | 3   | 6 7 | 3   | 6     | 7   | 2   | 2   |
            1   | 2/1 | 1   | 7/1 | 1 2/1 | 6/1 | 4/1 | 7   |
            3 4 | 3   | 6 7 | 3   | 6     | 7   | 2   | 2   |
            1 7 | 1   | 2   | 7   | 4 1   | 6   | 2   | 1   |
            """, low: 52)

        .Tune("tune", Plucked.Harp, 4, 1, Weight, level: 2, force: 0.9f)
        .Tune("tune", WoodBars.Play, 4, 9, Rise, level: 2, force: 0.85f)
        .Tune("tune", Bell.Hand, 4, 17, """
            7 - 3' 1' - 4' | 3' - - 5 - 7  | 1' - 3' 2' - 4' | 5' - - - 3' 0 |
            6 - 3' 1' - 3' | 4' - 2' 7 - 2' | 6' - 4' 2' - 6 | 4' - - 6 - -  |
            """, level: 1, force: 0.75f, room: 2)
        .Tune("tune", MusicBox.Play, 5, 25, """
            0 - - 5 - -  | 6 - - - - -   | 5 - - 3 - -    | 4 - - 2 - -  |
            5 - 1' 6 - 2' | 1' - 6 3 - 6 | 6 - 1' 4' - 1' | 2' - - 7 - - |
            """, level: -2, force: 0.6f, room: 2)
        .Tune("tune", Whistle.Play, 4, 33, """
            7 - 3' 1' - 4' | 3' - - 5 - 7  | 1' - 3' 2' - 4' | 5' - - - 3' 0 |
            6 - 3' 1' - 3' | 4' - 2' 7 - 2' | 6' - 4' 2' - 6 | 4' - - 6 - -  |
            """, force: 0.9f)
        .Tune("shine", Bell.Hand, 4, 33, """
            7 - 3' 1' - 4' | 3' - - 5 - 7  | 1' - 3' 2' - 4' | 5' - - - 3' 0 |
            """, level: -6, force: 0.6f)
        .Tune("tune", Whistle.Play, 4, 41, Rise, force: 0.9f)

        .Tune("second", FeltPiano.Play, 3, 9, """
            3' - - 4' - -  | 3' - - 5 - -  | 2' - - 4' - -  | 7 - - 2' - -  |
            6 - - 1' - -   | 1' - - 3' - - | 4' - - 2' - -  | 3' - 1' 5 - -  |
            """, level: -3)
        .Tune("second", Bellows.Play, 3, 17, """
            5' - - 6' - -  | 7' - - 5' - - | 3' - - 7 - -   | 3' - - 5' - -  |
            1' - - 3' - -  | 2' - - 4' - - | 6' - - 4' - -  | 2' - - 4' - -  |
            """, level: -5)
        .Tune("second", FeltPiano.Play, 3, 33, """
            5' - - 6' - -  | 7' - - 5' - - | 3' - - 7 - -   | 3' - - 5' - -  |
            1' - - 3' - -  | 2' - - 4' - - | 6' - - 4' - -  | 2' - - 4' - -  |
            3' - - 4' - -  | 3' - - 5 - -  | 2' - - 4' - -  | 7 - - 2' - -  |
            6 - - 1' - -   | 1' - - 3' - - | 4' - - 2' - -  | 3' - 1' 5 - -  |
            """, level: -3)

        .Figure("bass", Plucked.Bass, 1, 24, "r - r r - f", level: 0)
        .Figure("bass", Plucked.Bass, 25, 32, "r - - r - -", level: 0)
        .Figure("bass", Plucked.Bass, 33, 48, "r - r r - f", level: 0)
        .Figure("bars", WoodBars.Play, 1, 24, "a b c b a b", level: -7, force: 0.5f)
        .Figure("bars", WoodBars.Play, 25, 48, "a b c b a b", level: -7, force: 0.5f)
        .Figure("warm", Bellows.Play, 17, 24, "abc - - - - -", level: -14)

        .Tune("tower", Bell.Great, 3, 1, "1 - - - - - | 0 - - - - - | 0 - - - - - | 0 - - - - - | 1 - - - - -", level: -1, room: 2)
        .Tune("tower", Bell.Great, 3, 25, """
            1 - - - - - | 0 - - - - - | 1 - - - - - | 0 - - - - - | 1 - - - - - | 0 - - - - - | 1 - - - - -
            """, level: -1, room: 2)
        .Beat(Drums.Felt, 1, 24, "X - 0 x - 0 | X - x x - 0", level: -4)
        .Beat(Drums.Felt, 25, 32, "X - 0 0 - 0", level: -4)
        .Beat(Drums.Felt, 33, 48, "X - 0 x - 0 | X - x x - x", level: -4)
        .Beat(Drums.Frame, 9, 24, "o o x o o x", level: -8)
        .Beat(Drums.Frame, 29, 48, "o o x o x x", level: -7)
        .Beat(Drums.Shaker, 9, 24, "x o o x o o", level: -13)
        .Beat(Drums.Shaker, 33, 48, "x o o x o o", level: -13)
        .Fill(Drums.Frame, 16, 8, "0 - - x x X", level: -6);
}
