namespace Vantoria.Engine.Ui.Lists;

/// <summary>Puts its children into cells, from its own position right and down.</summary>
public class Grid : CellLayout
{
    static readonly List<Transform> cells = [];

    public GridArrangement Arrangement;

    /// <summary>0: one line.</summary>
    public int MaxPerLine;

    public float CellWidth, CellHeight;

    public override void Reposition()
    {
        CollectCells(cells);
        for (var i = 0; i < cells.Count; i++)
        {
            var (line, place) = MaxPerLine > 0 ? Math.DivRem(i, MaxPerLine) : (0, i);
            var (x, y) = Arrangement == GridArrangement.Horizontal ? (place, line) : (line, place);
            cells[i].LocalPosition = new(x * CellWidth, -y * CellHeight, cells[i].LocalPosition.Z);
        }
    }
}

/// <summary>The direction in which a grid fills a line.</summary>
public enum GridArrangement
{
    Horizontal,
    Vertical,
}
