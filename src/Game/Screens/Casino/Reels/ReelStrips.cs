namespace Vantoria.Game.Screens.Casino.Reels;

/// <summary>The strips of the three drums, and their symbols at each stop. Stops count from 1, rows from the middle up.</summary>
internal sealed class ReelStrips(IReadOnlyList<SLOT_SYMBOL> left, IReadOnlyList<SLOT_SYMBOL> middle, IReadOnlyList<SLOT_SYMBOL> right)
{
    /// <summary>Rows of the three drums that a line runs through, from the left, in the order of the lines' bits.</summary>
    public static readonly (int Left, int Middle, int Right)[] Lines = [(0, 0, 0), (1, 1, 1), (-1, -1, -1), (1, 0, -1), (-1, 0, 1)];

    public IReadOnlyList<SLOT_SYMBOL>[] Drums { get; } = [left, middle, right];

    public static ReelStrips Load()
    {
        var table = Tables.GetTableData("mst_casino_slot_reel")!;
        return new(Strip("r1"), Strip("r2"), Strip("r3"));

        SLOT_SYMBOL[] Strip(string column) =>
            [.. Enumerable.Range(0, table.dataCount).Select(row => (SLOT_SYMBOL)table.GetIntFromIndex(row, column))];
    }

    /// <summary>Drums turn down, so the row above shows an earlier symbol of the strip.</summary>
    public SLOT_SYMBOL At(int drum, int stop, int row)
    {
        var strip = Drums[drum];
        return strip[(stop - 1 - row + strip.Count) % strip.Count];
    }

    /// <summary>A bit for each line with three of a kind.</summary>
    public int Hits(int left, int middle, int right) => Bits(line =>
        At(0, left, line.Left) == At(1, middle, line.Middle) && At(1, middle, line.Middle) == At(2, right, line.Right));

    /// <summary>A bit for each line that waits for the last drum.</summary>
    public int Reaches(int left, int middle) => Bits(line => At(0, left, line.Left) == At(1, middle, line.Middle));

    public bool ShowsNightBell(int middle) =>
        At(1, middle, 1) == SLOT_SYMBOL.SS_INTO_SYMBOL || At(1, middle, 0) == SLOT_SYMBOL.SS_INTO_SYMBOL
            || At(1, middle, -1) == SLOT_SYMBOL.SS_INTO_SYMBOL;

    /// <summary>Any place where nothing wins.</summary>
    public (int Left, int Middle, int Right) Miss()
    {
        var left = AnyOf(0, _ => true);
        var middle = AnyOf(1, stop => !ShowsNightBell(stop));
        return (left, middle, AnyOf(2, stop => Hits(left, middle, stop) == 0));
    }

    /// <summary>The first match after a random start.</summary>
    int AnyOf(int drum, Func<int, bool> fits)
    {
        var length = Drums[drum].Count;
        var first = Rand.Aside.Range(0, length);
        for (var i = 0; i < length; i++)
            if (fits((first + i) % length + 1))
                return (first + i) % length + 1;
        return first + 1;
    }

    static int Bits(Func<(int Left, int Middle, int Right), bool> holds)
    {
        var bits = 0;
        for (var i = 0; i < Lines.Length; i++)
            if (holds(Lines[i]))
                bits |= 1 << i;
        return bits;
    }
}
