namespace Vantoria.Game.Ui;

/// <summary>Calculates which icons of a long list must exist: those in and near its window. The end of a range is exclusive.</summary>
public class QorCalcIconRowArea
{
    /// <summary>The icons to keep while the list is scrolled to a place.</summary>
    /// <param name="posOffset">The place at which the first row is seen.</param>
    /// <param name="yNum">Rows to keep.</param>
    /// <param name="limit">Icons in all.</param>
    /// <param name="lineOffset">Rows to keep above the window.</param>
    public void GetDrawIconIndex(out int start, out int end, int pos, int posOffset, int iconYOffset, int xNum, int yNum,
        int limit, int lineOffset = 1)
    {
        var row = Math.Max((iconYOffset == 0 ? 0 : (pos - posOffset) / iconYOffset) - lineOffset, 0);
        start = Math.Min(row * xNum, limit);
        end = Math.Min((row + yNum) * xNum, limit);
    }

    // A list can jump further than its window is high: then nothing of the old range is kept, and nothing in between is made.

    /// <summary>The icons that came in when the kept range moved.</summary>
    public void GetCreateIconIndex(out int start, out int end, int newStart, int newEnd, int oldStart, int oldEnd) =>
        (start, end) = newStart < oldStart ? (newStart, Math.Min(oldStart, newEnd)) : (Math.Max(oldEnd, newStart), newEnd);

    /// <summary>The icons that went out when the kept range moved; both numbers stay as they are when it did not.</summary>
    public void GetDeleteIconIndex(ref int start, ref int end, int newStart, int newEnd, int oldStart, int oldEnd)
    {
        if (oldStart < newStart)
            (start, end) = (oldStart, Math.Min(newStart, oldEnd));
        else if (oldStart > newStart)
            (start, end) = (Math.Max(newEnd, oldStart), oldEnd);
    }
}
