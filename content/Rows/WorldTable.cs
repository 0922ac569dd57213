/*
 * Gathers the rows of a table and writes them as CSV. Add takes rows from definitions and throws
 * on a repeated key unless the schema allows it; Merge reads hand-written CSV, reports bad headers
 * and cells as problems, and replaces rows of equal key. Both keep a list of rows and an index by
 * key in step. ToCsv writes what is there when it is called, so it belongs after all adding and
 * merging.
 */
using System.Text;

namespace Vantoria.Content.Rows;

/// <summary>The rows of one table, generated ones and hand-written ones merged by key.</summary>
internal sealed class WorldTable(TableSchema schema)
{
    /// <summary>
    /// Rows enter by TryAdd, so where keys repeat this holds the first row of a key, and the list
    /// below holds them all.
    /// </summary>
    readonly Dictionary<int, Row> byKey = [];
    readonly List<Row> rows = [];

    public TableSchema Schema { get; } = schema;

    /// <summary>By key, so that neither the order of definitions nor that of files changes a byte. Repeated keys keep their order.</summary>
    public IEnumerable<Row> Rows => rows.OrderBy(row => row.Key);

    public bool Has(int key) => byKey.ContainsKey(key);

    public Row? Find(int key) => byKey.GetValueOrDefault(key);

    /// <summary>Adds the row of a definition.</summary>
    public Row Add(int key, string source)
    {
        var row = new Row(Schema, source) { [0] = key };
        if (!byKey.TryAdd(key, row) && !Schema.Repeats)
            throw new InvalidDataException($"{source}: {Schema.Name} already has the row {key}, from {byKey[key].Source}");
        rows.Add(row);
        return row;
    }

    /// <summary>Lays hand-written rows over the generated ones. The file names the columns that it sets; an empty cell sets nothing.</summary>
    public void Merge(string file, string text, ICollection<Problem> problems)
    {
        var positions = Array.Empty<int>();
        // Keys of this call alone: a key twice in one file is a problem, but a later file may
        // replace a row that an earlier one brought.
        var own = new HashSet<int>();
        foreach (var (line, cells) in CsvFile.Read(text))
        {
            var source = $"{file}, line {line}";
            if (positions.Length == 0)
            {
                positions = Array.ConvertAll(cells, header => ReadHeader(header, source, problems));
                // An unknown first header has position -1 and ends here too, with a second
                // problem. Without a key no row can be placed, so the rest of the file is left
                // out.
                if (positions[0] != 0)
                {
                    problems.Add(new Problem(source, "-", cells[0], $"the first column must be *{Schema.Key}:int"));
                    return;
                }
                continue;
            }

            if (cells.Length != positions.Length)
            {
                problems.Add(new Problem(source, cells[0], "-", $"{cells.Length} cells under {positions.Length} columns"));
                continue;
            }

            var row = ReadRow(cells, positions, source, problems);
            if (row == null)
                continue;
            // Within a file the first row of a key stays; a later one is reported and dropped.
            if (!own.Add(row.Key) && !Schema.Repeats)
                problems.Add(new Problem(source, cells[0], Schema.Key, "the key stands in an earlier row of the file"));
            else if (!Schema.Repeats && byKey.TryGetValue(row.Key, out var generated))
            {
                // The new row takes the old one's place in both list and index. A row that Add
                // returned earlier is then no longer in the table, so don't hold on to it across a
                // merge.
                row.Override(generated);
                rows[rows.IndexOf(generated)] = row;
                byKey[row.Key] = row;
            }
            else
            {
                byKey.TryAdd(row.Key, row);
                rows.Add(row);
            }
        }
    }

    public string ToCsv()
    {
        var csv = new StringBuilder();
        for (var i = 0; i < Schema.Columns.Count; i++)
        {
            var column = Schema.Columns[i];
            // Gives a header in the form that Merge reads, such as *id:int,name:string.
            csv.Append(i == 0 ? "*" : ",").Append(column.Name).Append(':').Append(column.Type.ToString().ToLowerInvariant());
        }
        csv.Append('\n');

        foreach (var row in Rows)
        {
            for (var i = 0; i < Schema.Columns.Count; i++)
            {
                if (i > 0)
                    csv.Append(',');
                // The key is written even when it is 0, and so is a text that is set.
                var cell = row[i];
                // Most cells of the wide tables are 0, and an empty cell says the same.
                if (cell.IsSet && (i == 0 || Schema.Columns[i].Type == ColumnType.String || cell.Number != 0))
                    CsvFile.AppendCell(csv, cell.Text!);
            }
            csv.Append('\n');
        }
        return csv.ToString();
    }

    int ReadHeader(string header, string source, ICollection<Problem> problems)
    {
        var name = header.TrimStart('*').Split(':');
        var position = Schema.PositionOf(name[0]);
        if (position < 0)
            problems.Add(new Problem(source, "-", name[0], $"{Schema.Name} has no such column"));
        else if (name.Length != 2 || !name[1].Equals(Schema.Columns[position].Type.ToString(), StringComparison.OrdinalIgnoreCase))
            problems.Add(new Problem(source, "-", name[0],
                $"must be headed {name[0]}:{Schema.Columns[position].Type.ToString().ToLowerInvariant()}"));
        // After a wrong type the position is still returned, so the cells below are read by the
        // schema's type and their problems are found too.
        return position;
    }

    Row? ReadRow(string[] cells, int[] positions, string source, ICollection<Problem> problems)
    {
        var row = new Row(Schema, source);
        for (var i = 0; i < cells.Length; i++)
        {
            // Passes over unknown columns and empty cells, but an empty key goes on to the parser.
            if (positions[i] < 0 || cells[i].Length == 0 && i > 0)
                continue;
            var column = Schema.Columns[positions[i]];
            if (!Cell.TryParse(cells[i], column.Type, out var cell))
            {
                problems.Add(new Problem(source, cells[0], column.Name, $"'{cells[i]}' is no {column.Type.ToString().ToLowerInvariant()}"));
                // A row without a readable key is given up. Another bad cell stays unset and
                // reading goes on, so one run reports all bad cells of the row.
                if (i == 0)
                    return null;
                continue;
            }
            row[positions[i]] = cell;
        }
        return row;
    }
}
