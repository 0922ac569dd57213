/*
 * Writes three short closing pieces as scores and offers each under a name for rendering. Win,
 * Lose and LevelUp each chain harmony, tunes, figures and, in two of them, drums onto a new Score
 * with looping turned off. All wraps each in a delegate, so a score is built and played by Band
 * only when that delegate is called. The results are plain samples, not Effect records, so
 * Effect.Render with its room, trimming and levelling has no part here.
 */
namespace Vantoria.Content.Sound;

/// <summary>Moments that are worth a few bars. They are written like pieces, but end.</summary>
internal static class Fanfares
{
    /// <summary>The motif arrives at last where it always wanted to go.</summary>
    static Score Win() => new Score("P_Winsound", "G major", tempo: 132) { Loops = false }
        .Harmony("1 2M/1 | 4 5 | 1")
        .Tune("tune", Bell.Hand, 4, 1, "5_ 1'_ 6_ 2'_ 1'_ 2'_ 3'_ 5'_ | 4'_ 6'_ 5'_ 4'_ 2' 7_ 2'_ | 1' - - -", force: 0.8f, room: 2)
        .Tune("shine", Whistle.Play, 4, 1, "5_ 1'_ 6_ 2'_ 1'_ 2'_ 3'_ 5'_ | 4'_ 6'_ 5'_ 4'_ 2' 7_ 2'_ | 1' - 0 0", level: -3)
        .Tune("second", MusicBox.Play, 4, 3, "3'= 5'= 1''= 3''= 5'' - -", level: -5)
        .Figure("harp", Plucked.Harp, 1, 2, "abc_ abc_ 0_ abc_ Abc_ abc_ 0_ abc_", level: -4)
        .Figure("harp", Plucked.Harp, 3, 3, "a= b= c= d= e - -", level: -2)
        .Figure("bass", Plucked.Bass, 1, 2, "r r r r", level: -1)
        .Figure("bass", Plucked.Bass, 3, 3, "r - - -", level: -1)
        .Beat(Drums.Felt, 1, 3, "X 0_ x_ X x | X 0_ x_ X x | X 0 0 0", level: -4)
        .Beat(Drums.Frame, 1, 2, "x_ o= o= x_ o_ x_ o= o= x_ x_", level: -7);

    /// <summary>The thrower sits down for a moment. Tomorrow, says the last chord.</summary>
    static Score Lose() => new Score("P_LoseSound", "E minor", tempo: 96) { Loops = false }
        .Harmony("1 4 | 3")
        .Tune("tune", FeltPiano.Play, 4, 1, "5. 1'_ 6 4 | 5 - - -", force: 0.55f, room: 2)
        .Tune("second", Bellows.Play, 3, 1, "1' - 1' - | 7 - - -", level: -8)
        .Tune("shine", Bell.Hand, 5, 2, "0 0 7 -", level: -8, force: 0.4f, room: 3)
        .Figure("piano", FeltPiano.Play, 1, 2, "a_ b_ c_ b_ a_ b_ c_ b_ | a_ b_ c - -", level: -5, force: 0.35f)
        .Figure("bass", Plucked.Bass, 1, 2, "r - r -", level: -4);

    /// <summary>
    /// Three beats to the bar, so each bar must fill three: six halves in "5_ 1'_ 6_ 2'_ 1'_ 3'_",
    /// or four quarters and two whole beats in "1= 3= 5= 1'= 3' -". The raised fourth of the tune
    /// belongs to the major chord on the second degree in bar two.
    /// </summary>
    static Score LevelUp() => new Score("P_SE_LevelUp", "D major", tempo: 138, metre: 3) { Loops = false }
        .Harmony("1 | 2M/1 | 1")
        .Tune("tune", Bell.Hand, 4, 1, "5_ 1'_ 6_ 2'_ 1'_ 3'_ | #4'_ 6'_ 5' #4' | 5' - -", force: 0.8f, room: 2)
        .Tune("second", MusicBox.Play, 5, 3, "1= 3= 5= 1'= 3' -", level: -4)
        .Figure("harp", Plucked.Harp, 1, 3, "Abc_ 0_ abc_ 0_ abc_ abc_ | Abc_ 0_ abc_ 0_ abc_ abc_ | abcd - -", level: -3)
        .Figure("bass", Plucked.Bass, 1, 3, "r - -", level: -1)
        .Beat(Drums.Felt, 1, 3, "X 0 0", level: -6);

    /// <summary>
    /// Each name is also written in its Score, so rename both together. The loss is played 4 dB
    /// below the other two.
    /// </summary>
    public static IEnumerable<(string Name, Func<float[]> Make)> All() =>
    [
        ("P_Winsound", () => Band.Play(Win(), loud: -16)),
        ("P_LoseSound", () => Band.Play(Lose(), loud: -20)),
        ("P_SE_LevelUp", () => Band.Play(LevelUp(), loud: -16)),
    ];
}
