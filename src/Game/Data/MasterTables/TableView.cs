namespace Vantoria.Game.Data.MasterTables;

/// <summary>Caches a value that is calculated from a master table, until the table is replaced.</summary>
internal sealed class TableView<T>(string table, Func<QorTableData, T> make) where T : class
{
    QorTableData? seen;
    T? view;

    /// <summary>Null while the table is missing.</summary>
    public T? Get()
    {
        var now = QorDataTableManager.Instance.GetTableData(table);
        if (!ReferenceEquals(now, seen))
        {
            seen = now;
            view = now == null ? null : make(now);
        }
        return view;
    }
}
