namespace Vantoria.Content.Rows;

/// <summary>One row on its way into a table. Unset cells are 0 or empty.</summary>
internal sealed class Row(TableSchema schema, string source)
{
    readonly Cell[] cells = new Cell[schema.Columns.Count];

    public int Key => cells[0].Int;

    /// <summary>The file or the definition that the row comes from, for messages.</summary>
    public string Source { get; } = source;

    public Cell this[int position]
    {
        get => cells[position];
        set => cells[position] = value;
    }

    public Cell this[string column]
    {
        get => cells[PositionOf(column)];
        set
        {
            var position = PositionOf(column);
            if (schema.Columns[position].Type == ColumnType.Float)
                value = (float)value.Number;
            cells[position] = value;
        }
    }

    /// <summary>Fills a numbered family: Fill("price_lv{0}", 0, …), Fill("item_{0:D3}", 1, …).</summary>
    public void Fill(string family, int first, IEnumerable<int> values)
    {
        foreach (var value in values)
            this[string.Format(family, first++)] = value;
    }

    /// <summary>Cells that are set here win, cell by cell.</summary>
    public void Override(Row generated)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            if (!cells[i].IsSet)
                cells[i] = generated.cells[i];
        }
    }

    int PositionOf(string column)
    {
        var position = schema.PositionOf(column);
        return position >= 0 ? position : throw new KeyNotFoundException($"{Source}: table {schema.Name} has no column {column}");
    }
}
