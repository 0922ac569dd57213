namespace Vantoria.Game.Ui.Turning;

/// <summary>A grid that knows where the next treasure of a result lands.</summary>
public partial class QorUIGridCustom : Grid
{
    /// <summary>Further lines are reached by scrolling.</summary>
    public int ShowColLine = 2;

    public int getCount() => Transform.Count;

    internal static Vector2 CellOfLast(int perLine, int shownLines)
    {
        var count = QorBattleResultManager.Instance?.treasureArray.Count ?? 0;
        // A grid of one line has no end.
        if (perLine < 1)
            return new(count - 1, 0);
        var column = count % perLine;
        return new((column == 0 ? perLine : column) - 1, Math.Min((count - 1) / perLine, shownLines - 1));
    }
}
