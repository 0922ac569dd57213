/*
 * Writes one battle piece of 40 bars in four settings, which differ in players, tempo, key, swing
 * and opening bar. The entries of OfIsles are functions, so a score is written only when one is
 * called, and anew each time. Write lays down five rows of eight bars of harmony, then places
 * tunes, second lines, figures and drums over them by bar number. The three given players have the
 * tune from bars 1, 9 and 17, the third again from 33; bars 25 to 32 belong to harp and music box.
 * The notes are set for E minor, and MoveTo comes last to carry them to the key of the gait.
 */
namespace Vantoria.Content.Sound;

/// <summary>
/// Battle: the motif with its sleeves rolled up. Everything drives, nothing shouts; the hits have room above it. Each isle has players, a key and a
/// gait of its own for it, and begins with another verse: most battles are over before the piece is.
/// </summary>
internal static class Battle
{
    /// <summary>Isles from the first to the last; all other places play like the first.</summary>
    public static readonly Func<Score>[] OfIsles =
    [
        () => Write("P_BGM_Battle", new("E minor", 138), WoodBars.Play, Plucked.Harp, Whistle.Play),
        () => Write("P_BGM_BattleOrchard", new("E minor", 126) { Swing = 0.6f, Opening = 17 }, FeltPiano.Play, WoodBars.Play, Bellows.Play),
        () => Write("P_BGM_BattleLocks", new("B minor", 134) { Opening = 9 }, Plucked.Harp, WoodBars.Play, Whistle.Play),
        () => Write("P_BGM_BattleKiln", new("A minor", 146) { Opening = 33 }, WoodBars.Play, Bellows.Play, Whistle.Play),
    ];

    /// <summary>
    /// First half of a verse, completed by Turn or Landing. It sounds from bars 1, 9 and 33, over
    /// the chords 1 1 6 7 each time, so a change must suit all three and the bell that doubles the
    /// last. With _ as half a beat and . as one and a half, the first bar counts 0.5 + 1 + 0.5 +
    /// 1.5 + 0.5 = 4. Keep the closing bar line: without it, joining would run "0" and "5_"
    /// together.
    /// </summary>
    const string Charge = """
        5_ 1' 6_ 2'. 1'_ | 1'_ 3'_ 2'_ 1'_ 7_ 5_ 0 | 6_ 1' 6_ 3'. 2'_ | 2'_ 1'_ 7_ 1'_ 2' 0 |
        """;

    /// <summary>
    /// Second half of the first verse only, bars 5 to 8, over the chords 1 3 4 5. It stops on 7, a
    /// note of the chord 5, and so stays open and leads into the next verse.
    /// </summary>
    const string Turn = """
        5_ 1' 6_ 2'. 1'_ | 3'_ 2'_ 3'_ 5'_ 3'_ 7_ 0 | 1'_ 6_ 1' 4'. 3'_ | 2'_ 7_ 2' 7 0 |
        """;

    /// <summary>
    /// Second half of the verses from bars 9 and 33, over 1, 6, 4 7 and 1. Its third bar has two
    /// chords, so the tune turns after two beats: 4'. 3'_ belongs to the 4, 2' 4'_ 2'_ to the 7. It
    /// comes to rest on 1'.
    /// </summary>
    const string Landing = """
        5_ 1' 6_ 2'. 1'_ | 3'_ 1'_ 3'_ 5'_ 4'_ 3'_ 1' | 4'. 3'_ 2' 4'_ 2'_ | 1' - - 0 |
        """;

    /// <param name="first">Has the tune in the first verse; the others follow.</param>
    /// <param name="third">Has it in the last verse, too.</param>
    static Score Write(string name, Gait gait, Instrument first, Instrument second, Instrument third) => new Score(name, "E minor", gait.Tempo,
        swing: gait.Swing) { Opening = gait.Opening }
        .Harmony("""
            1   | 1   | 6   | 7   | 1   | 3   | 4   | 5   |
            1   | 1   | 6   | 7   | 1   | 6   | 4 7 | 1   |
            3   | 7   | 4   | 1   | 6   | 7   | 4   | 5   |
            1   | 1   | 6   | 6   | 4   | 4   | 7   | 5   |
            1   | 1   | 6   | 7   | 1   | 6   | 4 7 | 1   |
            """, low: 55)

        .Tune("tune", first, 4, 1, Charge + Turn, level: 1, force: 0.8f)
        .Tune("tune", second, 4, 9, Charge + Landing, level: 2, force: 0.9f)
        .Tune("tune", third, 4, 17, """
            5' - 3'. 5'_ | 4' - - 2'_ 3'_ | 4'. 3'_ 1' 6     | 3' - - 0_ 1'_ |
            3' - 1'. 3'_ | 2' - - 7_ 1'_  | 1'_ 2'_ 3'_ 4'_ 6' 4' | 2' - 7 -   |
            """, force: 0.85f)
        .Tune("changes", MusicBox.Play, 5, 25, Motif.Changes("5 4 3 1") + Motif.Changes("6 4 3 1"), level: -2, force: 0.6f)
        .Tune("tune", third, 4, 33, Charge + Landing, force: 0.9f)
        .Tune("shine", Bell.Hand, 4, 33, Charge + Landing, level: -7, force: 0.6f)

        .Tune("second", FeltPiano.Play, 4, 9, """
            3 - 5 -      | 3 - - 5_ 6_     | 6 - 3 -      | 4 - 2 4_ 5_      |
            3 - 1 -      | 1 - 3 5_ 6_     | 6 - 4 -      | 3_ 5_ 1'_ 5_ 3 - |
            """, level: -3)
        .Tune("second", Plucked.Harp, 4, 17, """
            7 - 5 -      | 7 - 2'_ 1'_ 7   | 4 - 6 -      | 5_ 6_ 7_ 5_ 1 -  |
            6 - 1' -     | 7_ 6_ 5_ 4_ 2 - | 6 - 1' -     | 7 - 5_ 4_ 2      |
            """, level: -3)
        .Tune("bars", WoodBars.Play, 4, 17, """
            3_ 5_ 7_ 5_ 3_ 5_ 7_ 5_    | 2_ 4_ 7_ 4_ 2_ 4_ 7_ 4_    | 1_ 4_ 6_ 4_ 1_ 4_ 6_ 4_    | 1_ 3_ 5_ 3_ 1_ 3_ 5_ 3_ |
            1_ 3_ 6_ 3_ 1_ 3_ 6_ 3_    | 2_ 4_ 7_ 4_ 2_ 4_ 7_ 4_    | 1_ 4_ 6_ 4_ 1_ 4_ 6_ 4_    | 2_ 5_ 7_ 5_ 4_ 2_ 7,_ 2_ |
            """, level: -6, force: 0.55f)
        .Tune("tune", Plucked.Harp, 3, 25, """
            0 - - -      | 5_ 1' 6_ 2'. 1'_ | 1' - - 0    | 6_ 1' 6_ 3'. 1'_  |
            6 - - 0      | 4_ 6 4_ 1'. 6_   | 7_ 2' 7_ 4'. 2'_ | 5'_ 4'_ 2'_ 7_ 5_ 7_ 2' |
            """, level: 0, force: 0.8f)
        .Tune("second", FeltPiano.Play, 4, 33, """
            3 - 5 -      | 3 - - 5_ 6_     | 6 - 3 -      | 4 - 2 4_ 5_      |
            3 - 1 -      | 1 - 3 5_ 6_     | 6 - 4 -      | 3_ 5_ 1'_ 5_ 3 - |
            """, level: -3)

        .Figure("bass", Plucked.Bass, 1, 24, "r_ r_ o_ r_ r_ o_ r_ n_", level: -1)
        .Figure("bass", Plucked.Bass, 25, 32, "r - - r_ r_", level: -1)
        .Figure("bass", Plucked.Bass, 33, 40, "r_ r_ o_ r_ r_ o_ r_ n_", level: -1)
        .Figure("harp", Plucked.Short, 1, 24, "0_ Abc_ 0_ abc_ 0_ Abc_ abc_ 0_ | 0_ Abc_ 0_ abc_ Abc_ 0_ abc_ abc_", level: -6)
        .Figure("harp", Plucked.Short, 33, 40, "0_ Abc_ 0_ abc_ 0_ Abc_ abc= abc= abc_", level: -6)

        .Beat(Drums.Felt, 1, 24, "X 0_ x_ x 0 | X 0_ x_ x_ x_ 0", level: -6)
        .Beat(Drums.Felt, 25, 32, "X - - 0", level: -7)
        .Beat(Drums.Felt, 33, 40, "X 0_ x_ x 0 | X 0_ x_ x_ x_ 0", level: -5)
        .Beat(Drums.Frame, 1, 24, "0 X 0 X_ o_", level: -7)
        .Beat(Drums.Frame, 25, 28, "o_ o_ o_ o_ o_ o_ x_ o_", level: -9)
        .Beat(Drums.Frame, 29, 32, "x_ o_ x_ o_ x_ x_ X_ x_", level: -7)
        .Beat(Drums.Frame, 33, 40, "0 X 0 X_ o_", level: -7)
        .Beat(Drums.Clack, 9, 24, "0_ 0_ 0_ x_ 0_ 0_ x_ 0_", level: -12)
        .Beat(Drums.Shaker, 1, 40, "x= o= o= o= x= o= o= o= x= o= o= o= x= o= x= o=", level: -14)
        .Fill(Drums.Frame, 8, 8, "0 0 x= x= X_ x= x= X_", level: -6)
        .MoveTo(gait.Key);

    /// <param name="Key">It must hold the five notes of all effects.</param>
    sealed record Gait(string Key, float Tempo)
    {
        /// <summary>
        /// Handed to the constructor of Score. Only the orchard sets another value, 0.6.
        /// </summary>
        public float Swing { get; init; } = 0.5f;

        /// <summary>
        /// A bar number counted from 1. The values in use, 1, 9, 17 and 33, are bars where a verse
        /// and its tune begin; another number should also be one more than a multiple of 8, or the
        /// piece would open in the middle of a phrase. With 33 the kiln starts with its third
        /// player and the bell.
        /// </summary>
        public int Opening { get; init; } = 1;
    }
}
