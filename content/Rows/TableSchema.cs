namespace Vantoria.Content.Rows;

/// <summary>Types of columns, with the numbers in the client's data.</summary>
internal enum ColumnType
{
    Int = 0,
    String = 1,
    Float = 2,
}

/// <param name="Refers">
/// The table that holds the row named by a cell; "text" for any text, "asset" for an asset path, "layout" for a stage layout; empty for a
/// plain value.
/// </param>
internal sealed record Column(string Name, ColumnType Type, string Refers);

/// <summary>The columns of one table. The first is the key.</summary>
internal sealed class TableSchema
{
    public const string ServerOnly = "server";
    public const string BuiltIn = "built-in";

    readonly Dictionary<string, int> positions = [];

    public required string Name { get; init; }

    /// <summary>The bundle that brings the table to the client, or one of the two constants.</summary>
    public required string Bundle { get; init; }

    /// <summary>Its rows are found by scanning, so a key may stand in several.</summary>
    public required bool Repeats { get; init; }

    public List<Column> Columns { get; } = [];

    public string Key => Columns[0].Name;

    public bool IsDownloaded => Bundle is not (ServerOnly or BuiltIn);

    public void Add(Column column)
    {
        if (!positions.TryAdd(column.Name, Columns.Count))
            throw new FormatException($"schema.csv: table {Name} has the column {column.Name} twice");
        Columns.Add(column);
    }

    public int PositionOf(string column) => positions.GetValueOrDefault(column, -1);
}
