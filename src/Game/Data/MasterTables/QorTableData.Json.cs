/*
 * Turns a JSON list of row objects into typed columns, one cell per row. All checks on the text
 * come before the columns are replaced, and the indexes for look-ups exist only after Init.
 */
namespace Vantoria.Game.Data.MasterTables;

public partial class QorTableData
{
    /// <summary>Fills it from a list of row objects. The first row tells the columns and their types; <see cref="Init"/> comes after.</summary>
    public void EncodeJsonText(string tableKeyName, string assetText)
    {
        if (string.IsNullOrEmpty(tableKeyName))
        {
            Log.Warn("テーブルキー名が読み込めません！");
            return;
        }
        // One entry that is no object rejects the whole text.
        if (QorJsonDecoder.JsonDecode(assetText) is not JsonList list || !list.TrueForAll(row => row is JsonTable))
        {
            Log.Warn("テーブルデータが読み込めません！");
            return;
        }
        dataCount = list.Count;
        if (dataCount == 0)
        {
            Log.Warn("配列数が０です！");
            return;
        }

        JsonTable[] rows = [.. list.Tables()];
        // A name that appears only in later rows gets no column.
        tableDatas = [.. rows[0].Select(cell => MakeColumn(cell.Key, cell.Value, rows))];
        if (Array.FindIndex(tableDatas, column => column.columnName == tableKeyName) is >= 0 and var key)
            masterKeyIndex = key;
    }

    /// <summary>
    /// The first cell decides: after a whole number, a later 2.5 becomes 0; a first null makes a
    /// text column.
    /// </summary>
    static QorTableColumnData MakeColumn(string name, object? first, JsonTable[] rows) => first switch
    {
        int => new() { columnName = name, columnType = INT_DATA, intDatas = Cells(name, rows, cell => cell is int whole ? whole : 0) },
        string or null => new() { columnName = name, columnType = STRING_DATA, stringDatas = Cells(name, rows, cell => cell?.ToString()!) },
        _ => new() { columnName = name, columnType = FLOAT_DATA, floatDatas = Cells(name, rows, ToFloat) },
    };

    /// <summary>
    /// A row without the column still gets a cell, so columns keep equal length.
    /// </summary>
    static T[] Cells<T>(string column, JsonTable[] rows, Func<object?, T> read) =>
        Array.ConvertAll(rows, row => read(row.GetValueOrDefault(column)));

    /// <summary>
    /// True becomes 1; text and null become 0.
    /// </summary>
    static float ToFloat(object? cell) => cell is int or long or float or bool ? Convert.ToSingle(cell) : 0;
}
