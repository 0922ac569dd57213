namespace Vantoria.Game.Data.MasterTables;

/// <summary>What is worked out from a master table once, and again only when another table has taken its place.</summary>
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
