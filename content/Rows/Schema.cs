/*
 * Builds the tables from schema text, one line at a time, in the order of the lines. A column
 * marked with * opens its table, so it must stand before the table's other columns. Each column
 * name passes through Expand, which asks Members what a brace stands for and calls itself until no
 * brace is left. A malformed line throws and no schema is returned.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantoria.Content.Rows;

/// <summary>
/// All tables and their columns, from schema.csv. Braces there stand for a family of columns:
/// lv{0..5} is lv0 to lv5, id_{01..10} keeps its zeros, {atk,hp} is both, {job} is one column for each job.
/// </summary>
internal sealed partial class Schema
{
    readonly Dictionary<string, TableSchema> tables = [];

    public IEnumerable<TableSchema> Tables => tables.Values;

    public TableSchema this[string table] =>
        tables.TryGetValue(table, out var found) ? found : throw new KeyNotFoundException($"schema.csv has no table {table}");

    public static Schema Read(string text, IReadOnlyCollection<int> jobs)
    {
        var schema = new Schema();
        foreach (var (line, cells) in CsvFile.Read(text).Skip(1))
        {
            // The sixth cell is not used, but it must be there.
            if (cells is not [var name, var column, var type, var refers, var bundle, _])
                throw new FormatException($"schema.csv, line {line}: six cells expected, found {cells.Length}");

            if (column.StartsWith('*'))
            {
                column = column[1..];
                // A second * line for the same table throws here, as Add refuses a known key. The
                // starred column is added first below, and Row.Key relies on that by reading cell
                // 0.
                schema.tables.Add(name, new TableSchema { Name = name, Bundle = bundle, Repeats = type == "int, repeats" });
                type = "int";
            }

            if (!Enum.TryParse<ColumnType>(type, ignoreCase: true, out var columnType))
                throw new FormatException($"schema.csv, line {line}: unknown type {type}");
            foreach (var one in Expand(column, jobs))
                schema[name].Add(new Column(one, columnType, refers));
        }
        return schema;
    }

    static IEnumerable<string> Expand(string family, IReadOnlyCollection<int> jobs)
    {
        var braces = Braces().Match(family);
        if (!braces.Success)
            return [family];

        var before = family[..braces.Index];
        var after = family[(braces.Index + braces.Length)..];
        // Resolves the first brace and leaves later ones to the recursion, so the first varies
        // slowest: a{1,2}_{x,y} gives a1_x, a1_y, a2_x, a2_y.
        return Members(braces.Groups[1].Value, jobs).SelectMany(member => Expand(before + member + after, jobs));
    }

    static IEnumerable<string> Members(string inside, IReadOnlyCollection<int> jobs)
    {
        if (inside == "job")
            return jobs.Select(job => job.ToString(CultureInfo.InvariantCulture));
        // Without exactly one ".." the text is a comma list; a single word is its own only member.
        if (inside.Split("..") is not [var first, var last])
            return inside.Split(',');

        var from = int.Parse(first, CultureInfo.InvariantCulture);
        // The first number's length sets the padding: 01..10 gives ten members, 01 to 10, while
        // 1..10 starts with 1.
        return Enumerable.Range(from, int.Parse(last, CultureInfo.InvariantCulture) - from + 1)
            .Select(n => n.ToString("D" + first.Length, CultureInfo.InvariantCulture));
    }

    [GeneratedRegex(@"\{([^}]*)\}")]
    private static partial Regex Braces();
}
