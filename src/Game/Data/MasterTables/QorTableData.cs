namespace Vantoria.Game.Data.MasterTables;

/// <summary>One master table: named, typed columns of equal length, one of them the key.</summary>
public partial class QorTableData : Component
{
    public const int INT_DATA = 0;
    public const int STRING_DATA = 1;
    public const int FLOAT_DATA = 2;
    public string tableName;
    public string tableKeyName = "id";
    public int dataCount;
    public int masterKeyIndex;
    public QorTableColumnData[] tableDatas = [];

    internal Dictionary<int, int> key2index = [];

    Dictionary<string, int> tableDataIndex = [];

    /// <summary>Builds both indexes. Of equal keys the last row counts.</summary>
    public void Init()
    {
        key2index.Clear();
        key2index.EnsureCapacity(dataCount);
        var keys = tableDatas.ElementAtOrDefault(masterKeyIndex)?.intDatas ?? [];
        for (var row = 0; row < Math.Min(dataCount, keys.Length); row++)
            key2index[keys[row]] = row;

        tableDataIndex.Clear();
        for (var column = 0; column < tableDatas.Length; column++)
            tableDataIndex[tableDatas[column].columnName] = column;
    }

    /// <summary>The server knows better what the table tells: its rows take the place of all others.</summary>
    internal void Take(JsonList told)
    {
        JsonTable[] rows = [.. told.Tables()];
        dataCount = rows.Length;
        foreach (var column in tableDatas)
        {
            column.intDatas = column.columnType == INT_DATA ? Array.ConvertAll(rows, row => row.Int(column.columnName)) : [];
            column.stringDatas = column.columnType == STRING_DATA ? Array.ConvertAll(rows, row => row.Text(column.columnName) ?? "") : [];
            column.floatDatas = column.columnType == FLOAT_DATA ? new float[rows.Length] : [];
        }
        Init();
    }

    internal void Set(int row, string label, int value)
    {
        if (Column(label) is { columnType: INT_DATA } column)
            column.intDatas[row] = value;
    }

    internal void Set(int row, string label, string value)
    {
        if (Column(label) is { columnType: STRING_DATA } column)
            column.stringDatas[row] = value;
    }

    public int GetDataCount() => dataCount;

    public int GetKeyIndex(int id) => key2index.TryGetValue(id, out var row) ? row : -1;

    public bool ContainsId(int id) => key2index.ContainsKey(id);

    public bool ContainsKey(string label) => tableDataIndex.ContainsKey(label);

    /// <summary>The first row that holds the value, or -1.</summary>
    public int ContainsIntData(string label, int data) =>
        Column(label) is { columnType: INT_DATA } column ? Array.IndexOf(column.intDatas, data, 0, dataCount) : -1;

    public int GetIntFromId(int id, string label) => key2index.TryGetValue(id, out var row) ? GetIntFromIndex(row, label) : 0;

    public float GetFloatFromId(int id, string label) => key2index.TryGetValue(id, out var row) ? GetFloatFromIndex(row, label) : 0;

    public string? GetStringFromId(int id, string label) => key2index.TryGetValue(id, out var row) ? GetStringFromIndex(row, label) : null;

    // A number is given in the type that is asked for: readers and tables do not always agree on whole numbers.
    public int GetIntFromIndex(int index, string label) => Column(label) switch
    {
        { columnType: INT_DATA } column => Cell(column.intDatas, index),
        { columnType: FLOAT_DATA } column => (int)Cell(column.floatDatas, index),
        _ => 0,
    };

    float GetFloatFromIndex(int index, string label) => Column(label) switch
    {
        { columnType: FLOAT_DATA } column => Cell(column.floatDatas, index),
        { columnType: INT_DATA } column => Cell(column.intDatas, index),
        _ => 0,
    };

    public string? GetStringFromIndex(int index, string label) =>
        Column(label) is { columnType: STRING_DATA } column ? Cell(column.stringDatas, index) : null;

    // Callers pass on the -1 of a key that was not found.
    static T? Cell<T>(T[] cells, int row) => (uint)row < (uint)cells.Length ? cells[row] : default;

    QorTableColumnData? Column(string label) => tableDataIndex.TryGetValue(label, out var column) ? tableDatas[column] : null;
}
