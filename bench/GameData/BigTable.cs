/*
 * Builds a template with one table of 20,000 rows and 17 columns. Each column is filled through
 * Cells, so its length agrees with dataCount.
 */
namespace Vantoria.Bench.GameData;

/// <summary>A master table as large as that of the items may grow.</summary>
static class BigTable
{
    public const int Rows = 20000;

    /// <summary>
    /// Row 2 has the id 10006, and row 200 has 7400 % 5000 + 7 = 2407 in power_lv7. Callers that
    /// look up ids must repeat the formula 10000 + row * 3.
    /// </summary>
    public static Template Template() => Author.Template("P_big", root => root.With<QorTableData>(table =>
    {
        table.tableName = "big";
        table.dataCount = Rows;
        table.tableDatas =
        [
            Ints("id", row => 10000 + row * 3),
            .. Enumerable.Range(0, 14).Select(level => Ints($"power_lv{level}", row => row * 37 % 5000 + level)),
            new() { columnName = "rate", columnType = QorTableData.FLOAT_DATA, floatDatas = Cells(row => row * 0.25f) },
            new() { columnName = "name", columnType = QorTableData.STRING_DATA, stringDatas = Cells(row => $"鐘の音 {row}") },
        ];
    }));

    static QorTableColumnData Ints(string name, Func<int, int> cell) => new() { columnName = name, intDatas = Cells(cell) };

    static T[] Cells<T>(Func<int, T> cell) => [.. Enumerable.Range(0, Rows).Select(cell)];
}
