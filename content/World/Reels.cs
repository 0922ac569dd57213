namespace Vantoria.Content.World;

/// <summary>
/// The drums of the medal house. A result names the symbols of the lines that win, up to three, the rest filled up with 9: "899" is one line of
/// eights and pays them once. 1 is the night bell on the middle drum; it starts free spins and never stands in a line.
/// </summary>
internal static class Reels
{
    public const int NightBell = 1, None = 9;

    /// <summary>Percent of all bets that come back.</summary>
    public const float Payout = 95;

    /// <summary>Read from the bottom of a window to its top as the drums turn; three neighbours are never alike.</summary>
    public static readonly int[][] Strips =
    [
        [8, 6, 7, 2, 8, 4, 3, 6, 7, 4, 5, 7, 8, 5, 7, 8, 6, 7, 8, 6, 5],
        [5, 6, 8, 4, 7, 8, 6, 1, 8, 4, 5, 8, 7, 3, 5, 2, 6, 7, 1, 8, 7],
        [5, 7, 6, 8, 4, 7, 8, 6, 4, 8, 7, 6, 2, 5, 7, 8, 6, 7, 5, 3, 8],
    ];

    /// <summary>Medals for each one bet, by symbol.</summary>
    public static readonly int[] Odds = [0, 0, 100, 40, 20, 10, 6, 4, 2, 0];

    /// <summary>How often among 10,000 spins; free spins behind those that start some. All others show nothing.</summary>
    public static readonly (string Result, int Free, int Weight)[] Chances =
    [
        ("899", 0, 1310), ("799", 0, 560), ("699", 0, 250), ("599", 0, 100), ("499", 0, 35), ("399", 0, 9), ("299", 0, 3), ("789", 0, 60),
        ("678", 0, 8), ("199", 5, 30), ("199", 10, 12), ("199", 20, 4),
    ];

    /// <summary>Rows of the three drums that a line runs through, from the left; 0 is the middle, 1 above, -1 below. In the order of their bits.</summary>
    public static readonly (int Left, int Middle, int Right)[] Lines = [(0, 0, 0), (1, 1, 1), (-1, -1, -1), (1, 0, -1), (-1, 0, 1)];

    /// <summary>What stands in a row of a drum that stopped at a place counted from 1.</summary>
    public static int Symbol(int drum, int stop, int row)
    {
        var strip = Strips[drum];
        return strip[(stop - 1 - row + strip.Length) % strip.Length];
    }

    /// <summary>What three stops show, as a result is written.</summary>
    public static string Read(int left, int middle, int right)
    {
        int[] won = [.. Lines.Where(line => Symbol(0, left, line.Left) == Symbol(1, middle, line.Middle)
            && Symbol(1, middle, line.Middle) == Symbol(2, right, line.Right)).Select(line => Symbol(0, left, line.Left)).Order()];
        int[] bells = [.. Enumerable.Range(-1, 3).Where(row => Symbol(1, middle, row) == NightBell).Select(_ => NightBell)];
        return string.Concat(bells.Concat(won)).PadRight(3, (char)('0' + None));
    }

    /// <summary>All stops that show a result; the table takes some of each.</summary>
    public static ILookup<string, (int Left, int Middle, int Right)> Stops() =>
        (from left in Enumerable.Range(1, Strips[0].Length)
         from middle in Enumerable.Range(1, Strips[1].Length)
         from right in Enumerable.Range(1, Strips[2].Length)
         select (left, middle, right)).ToLookup(stop => Read(stop.left, stop.middle, stop.right));

    /// <summary>Medals for each one bet.</summary>
    public static int Pay(string result) => result.Sum(digit => Odds[digit - '0']);

    /// <summary>Percent of the bets that come back in the long run: a free spin is one of the planned ones that costs nothing.</summary>
    public static float ExpectedPayout()
    {
        float won = 0, free = 0;
        foreach (var (result, spins, weight) in Chances)
            (won, free) = (won + Pay(result) * weight / 10000f, free + spins * weight / 10000f);
        return 100 * won * (1 + free);
    }
}
