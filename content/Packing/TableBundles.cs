using Vantoria.Engine;

namespace Vantoria.Content.Packing;

/// <summary>Every table that the client downloads, as a bundle of its own: it asks for each and waits until all have come.</summary>
internal static class TableBundles
{
    public static IEnumerable<PackStep> All(TableSet tables) =>
        tables.All.Where(table => table.Schema.IsDownloaded).Select(table => new PackStep(table.Schema.Bundle,
            inputs =>
            {
                inputs.Add(table.ToCsv());
                inputs.AddProjectOf(typeof(Template));
            },
            outputs => outputs.Bundle(Template(table.Schema.Bundle, table))));

    public static Template Template(string name, WorldTable table) => Author.Template(name, root => Fill(root.Add<QorTableData>(), table));

    /// <summary>Gives the component the rows of the table.</summary>
    public static void Fill(QorTableData data, WorldTable table)
    {
        Row[] rows = [.. table.Rows];
        data.tableName = table.Schema.Name;
        data.tableKeyName = table.Schema.Key;
        data.masterKeyIndex = 0;
        data.dataCount = rows.Length;
        data.tableDatas = [.. table.Schema.Columns.Select((column, i) => new QorTableColumnData
        {
            columnName = column.Name,
            columnType = (int)column.Type,
            intDatas = column.Type == ColumnType.Int ? Array.ConvertAll(rows, row => row[i].Int) : [],
            floatDatas = column.Type == ColumnType.Float ? Array.ConvertAll(rows, row => (float)row[i].Number) : [],
            stringDatas = column.Type == ColumnType.String ? Array.ConvertAll(rows, row => row[i].Text ?? "") : [],
        })];
    }
}
