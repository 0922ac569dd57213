/*
 * Places its children in rows, each column as wide as the widest content in it over all rows and
 * each row as high as its own tallest, by measuring every cell before the first one moves.
 */
namespace Vantoria.Engine.Ui.Lists;

/// <summary>A grid with cells as large as their content.</summary>
public class Table : CellLayout
{
    /// <summary>
    /// Scratch shared by all tables and refilled on each call; index i means the same cell in both
    /// lists, and a null content takes no room and isn't moved.
    /// </summary>
    static readonly List<Transform> cells = [];
    static readonly List<(Vector3 From, Vector3 To)?> contents = [];

    /// <summary>0: one line.</summary>
    public int Columns;

    /// <summary>Padding on each side of a cell.</summary>
    public Vector2 Padding;

    public override void Reposition()
    {
        CollectCells(cells);
        contents.Clear();
        foreach (var cell in cells)
            contents.Add(WidgetArea.Below(cell, Transform, out var from, out var to) ? (from, to) : null);

        var columns = Columns > 0 ? Columns : Math.Max(1, cells.Count);
        float top = 0;
        for (var first = 0; first < cells.Count; first += columns)
        {
            float left = 0, height = 0;
            for (var column = 0; column < columns; column++)
            {
                float width = 0;
                // With 5 cells in 2 columns, column 1 measures cells 1 and 3.
                for (var i = column; i < cells.Count; i += columns)
                    width = Math.Max(width, contents[i] is { } other ? other.To.X - other.From.X : 0);
                if (first + column < cells.Count && contents[first + column] is { } content)
                {
                    var at = cells[first + column].LocalPosition;
                    // A cell's origin needn't be its content's corner, so the offset between them
                    // is kept: at 10, content from 4, goal 2 gives 8.
                    cells[first + column].LocalPosition = new(left + Padding.X + at.X - content.From.X, top - Padding.Y + at.Y - content.To.Y, at.Z);
                    height = Math.Max(height, content.To.Y - content.From.Y);
                }
                left += width + 2 * Padding.X;
            }
            top -= height + 2 * Padding.Y;
        }
    }
}
