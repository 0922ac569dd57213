/*
 * Makes an empty table for each one in the schema, once; an unknown name throws in the indexer,
 * while Has only answers.
 */
namespace Vantoria.Content.Rows;

/// <summary>All tables of the world.</summary>
internal sealed class TableSet
{
    readonly Dictionary<string, WorldTable> tables = [];

    public TableSet(Schema schema)
    {
        // Two tables of one name in the schema make Add throw.
        foreach (var table in schema.Tables)
            tables.Add(table.Name, new WorldTable(table));
    }

    public IEnumerable<WorldTable> All => tables.Values;

    public WorldTable this[string name] =>
        tables.TryGetValue(name, out var table) ? table : throw new KeyNotFoundException($"schema.csv has no table {name}");

    public bool Has(string name) => tables.ContainsKey(name);
}
