using Vantoria.Game.Screens.Casino.Reels;
using Vantoria.Game.Screens.Casino.Show;

namespace Vantoria.Content.World;

/// <summary>
/// The drums of the medal house. A result names the symbols of the lines that win, up to three, the rest filled up with 9: "899" is one line of
/// eights and pays them once. 1 is the night bell on the middle drum; it starts free spins and never stands in a line.
/// </summary>
internal static class Reels
{
    public const int NightBell = 1, None = 9;

    public const string Miss = "999";

    /// <summary>Percent of all bets that are paid back, including the guests' presents.</summary>
    public const float Payout = 95;

    /// <summary>Of the damage that drives a guest away, this part is paid once more when he goes.</summary>
    public const float GuestShare = .055f;

    /// <summary>Chances are parts of this.</summary>
    public const int Whole = 10_000;

    /// <summary>Read from the bottom of a window to its top as the drums turn; three neighbours are never alike.</summary>
    public static readonly ReelStrips Drums = new(
        Strip(8, 6, 7, 2, 8, 4, 3, 6, 7, 4, 5, 7, 8, 5, 7, 8, 6, 7, 8, 6, 5),
        Strip(5, 6, 8, 4, 7, 8, 6, 1, 8, 4, 5, 8, 7, 3, 5, 2, 6, 7, 1, 8, 7),
        Strip(5, 7, 6, 8, 4, 7, 8, 6, 4, 8, 7, 6, 2, 5, 7, 8, 6, 7, 5, 3, 8));

    /// <summary>Medals for each one bet, by symbol. A guest loses as much patience.</summary>
    public static readonly int[] Odds = [0, 0, 100, 40, 20, 10, 6, 4, 2, 0];

    /// <summary>Weights of the results, and their free spins. All other stops show nothing.</summary>
    public static readonly (string Result, int Free, int Weight)[] Chances =
    [
        ("899", 0, 1070), ("799", 0, 560), ("699", 0, 250), ("599", 0, 100), ("499", 0, 35), ("399", 0, 9), ("299", 0, 3), ("789", 0, 60),
        ("678", 0, 8), ("199", 5, 30), ("199", 10, 12), ("199", 20, 4),
    ];

    /// <summary>The result that three stops show.</summary>
    public static string Read(ReelStrips drums, int left, int middle, int right)
    {
        var hits = drums.Hits(left, middle, right);
        var won = Enumerable.Range(0, ReelStrips.Lines.Length).Where(line => (hits >> line & 1) == 1)
            .Select(line => (int)drums.At(1, middle, ReelStrips.Lines[line].Middle)).Order();
        var bells = Enumerable.Range(-1, 3).Where(row => (int)drums.At(1, middle, row) == NightBell).Select(_ => NightBell);
        return string.Concat(bells.Concat(won)).PadRight(3, (char)('0' + None));
    }

    /// <summary>All stops that show a result; the table takes some of each.</summary>
    public static ILookup<string, (int Left, int Middle, int Right)> Stops() =>
        (from left in Enumerable.Range(1, Drums.Drums[0].Count)
         from middle in Enumerable.Range(1, Drums.Drums[1].Count)
         from right in Enumerable.Range(1, Drums.Drums[2].Count)
         select (left, middle, right)).ToLookup(stop => Read(Drums, stop.left, stop.middle, stop.right));

    /// <summary>Medals for each one bet.</summary>
    static int Pay(string result) => result.Sum(digit => Odds[digit - '0']);

    /// <summary>Percent of the bets that come back in the long run: a free spin is one of the planned ones that costs nothing.</summary>
    public static float ExpectedPayout()
    {
        float won = 0, free = 0;
        foreach (var (result, spins, weight) in Chances)
            (won, free) = (won + (float)Pay(result) * weight / Whole, free + (float)spins * weight / Whole);
        return 100 * won * (1 + free) * (1 + GuestShare);
    }

    static SLOT_SYMBOL[] Strip(params int[] symbols) => Array.ConvertAll(symbols, symbol => (SLOT_SYMBOL)symbol);
}
