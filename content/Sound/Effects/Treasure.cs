/*
 * Builds the sounds of rewards and announcements as Effect records, whose recipes run when they
 * are rendered. In the numbered series the take, counted from 0, picks the notes from the arrays
 * or, for gifts, sets the rank, while the names count from 1. Gift starts from a bell and a rising
 * line and lays more on top with each rank.
 */
using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Sounds of coins, boxes, stars, numbers, banners, and of the great bell's gifts.</summary>
internal static class Treasure
{
    /// <summary>
    /// Stars and under are read with the same index, so they must stay equally long; each note of
    /// under lies an octave below its star. Coins needs at least three entries, because its number
    /// of takes is fixed.
    /// </summary>
    static readonly string[] coins = ["B5 E6", "A5 D6", "D6 G6"], stars = ["G5", "A5", "B5", "D6", "G6"], under = ["G4", "A4", "B4", "D5", "G5"];

    /// <summary>The better the gift, the more friends come to ring for it.</summary>
    static float[] Gift(int rank)
    {
        string[] line = ["D5", "G5", "A5", "B5", "D6", "E6", "G6"];
        // Rank 1 plays three notes of the line and rank 5 all seven, the last at 0.05 + 6 * 0.07 =
        // 0.47 seconds.
        var sound = Mix(Strike(Bell.Hand, "G4"), Strike(MusicBox.Play, string.Join(' ', line.Take(2 + rank)), 0.55f, apart: 0.07f).Later(0.05f));
        // These tests are not exclusive: rank 4 gets this layer and the next two.
        if (rank >= 2)
            sound = Mix(sound, Strike(Plucked.Harp, "G3 D4 G4 B4", 0.8f, apart: 0.04f).Later(0.05f));
        if (rank >= 3)
            sound = Mix(sound, Strike(Bell.Hand, "D5 G5 E5 A5 G5", apart: 0.12f).Later(0.35f));
        // Lands on the last note of the bell motif above: 0.35 + 4 * 0.12 = 0.83.
        if (rank >= 4)
            sound = Mix(sound, Mix(Strike(Bell.Great, "G3", 0.9f), Drums.Felt(0, 1), Strike(Bell.Hand, "B5 D6 G6", apart: 0.05f)).Later(0.83f));
        // Enters one motif step later, at 0.83 + 0.12 = 0.95.
        if (rank >= 5)
            sound = Mix(sound, Mix(Strike(Bell.Hand, "D5 G5 B5 D6 G6 B5 D6 G6", apart: 0.09f),
                Strike(Bellows.Play, "G4 D5", apart: 0.4f)).Later(0.95f));
        return sound;
    }

    /// <summary>
    /// The counting loop needs its length to match its notes, 8 * 0.06 = 0.48, or the beat would
    /// stumble at the seam.
    /// </summary>
    public static IEnumerable<Effect> All() =>
    [
        .. Takes(3, "P_SE_Coin", -23, 0.5f, take => Strike(Bell.Little, coins[take], 0.55f, apart: 0.06f)),
        new("P_SE_Chest", -18, 1.8f, () => Mix(
            Drums.Clack(0, 0.9f),
            Strike(WoodBars.Play, "D4", 0.8f).Later(0.07f),
            Sweep(0.3f, 400, 1300, top: 0.5f).Later(0.08f).Db(-6),
            Strike(MusicBox.Play, "G5 B5 D6 E6 G6", apart: 0.05f).Later(0.3f),
            Strike(Bell.Hand, "G5").Later(0.5f))),
        .. Takes(stars.Length, "P_SE_Star", -19, 1.3f, take => Mix(
            Strike(Bell.Hand, stars[take], 0.75f),
            Strike(WoodBars.Play, under[take], 0.8f).Db(-4),
            Strike(Plucked.Harp, "G3", 0.6f).Db(-6))),

        new("P_SE_Gift_Ring", -18, 3, () => Mix(Strike(Bell.Great, "D4", 0.8f), Drums.Felt(0, 0.5f).Db(-6))) { Room = -9 },
        .. Takes(5, "P_SE_Gift", -17, 4, take => Gift(rank: take + 1)),

        // Under numbers that run up.
        new("P_SE_Counting", -29, 0.48f, () => Strike(WoodBars.Play, "G5 D5 A5 D5 B5 D5 A5 D5", 0.45f, apart: 0.06f)) { Loops = true },
        // The seconds of a choice run out.
        new("P_SE_Count", -22, 0.4f, () => Mix(Strike(WoodBars.Play, "D5", 0.8f), Drums.Clack(0, 0.5f).Db(-8))),

        new("P_SE_Wave", -18, 2, () => Mix(
            Drums.Felt(0, 0.9f),
            Sweep(0.5f, 400, 1600, top: 0.6f).Db(-8),
            Strike(Bell.Hand, "D4 G4 D5", 0.85f, apart: 0.11f),
            Strike(Plucked.Harp, "D3 G3 B3 D4", 0.8f, apart: 0.11f).Db(-3))),
        new("P_SE_Boss", -17, 2.4f, () => Mix(
            Drums.Felt(0, 1),
            Drums.Felt(0, 0.8f).Later(0.22f),
            Sweep(1.2f, 700, 200, top: 0.2f).Db(-6),
            Strike(Bell.Great, "E3", 0.9f),
            Strike(Plucked.Harp, "E3 B2 D3", 1, apart: 0.22f).Db(-3))) { Room = -9 },
    ];
}
