/*
 * Parses a comma-separated text file into memory and answers lookups by row key and column name.
 * Read lets Cells split the text, takes the first line as column names and keeps each further line
 * twice, as text and as numbers, under one shared index. A Row holds only its table and such an
 * index, and comes back to Int or Text for each cell. An unknown key gives index -1, which both
 * read as missing, so callers can chain lookups without checks.
 */
using System.Globalization;
using System.Text;

namespace Vantoria.Server.Tables;

/// <summary>One packed table. A missing row, column or cell reads as 0 or the empty text, as in the client.</summary>
internal sealed class Table
{
    public static readonly Table Empty = new();

    readonly Dictionary<string, int> columns = [];
    readonly Dictionary<int, int> positions = [];
    readonly List<string[]> texts = [];
    readonly List<int[]> numbers = [];

    public IEnumerable<Row> Rows => Enumerable.Range(0, texts.Count).Select(i => new Row(this, i));

    public Row this[int key] => new(this, positions.GetValueOrDefault(key, -1));

    public bool Has(int key) => positions.ContainsKey(key);

    /// <summary>False for a file that is missing, empty or breaks off, as a power cut may leave it.</summary>
    public static bool IsWhole(string file)
    {
        if (!File.Exists(file))
            return false;
        using var stream = File.OpenRead(file);
        // In an empty file this stays at 0, where ReadByte returns -1, so the answer is false.
        stream.Position = Math.Max(stream.Length - 1, 0);
        return stream.ReadByte() == '\n';
    }

    public static Table Read(string file)
    {
        var table = new Table();
        var lines = Cells(File.ReadAllText(file));
        if (lines.Count == 0)
        {
            ServerLog.Write($"{file} is empty: pack the world again.");
            return Empty;
        }
        // A heading such as "*id:int" becomes "id".
        foreach (var (name, i) in lines[0].Select((name, i) => (name.Trim('*').Split(':')[0], i)))
            table.columns[name] = i;
        foreach (var cells in lines.Skip(1))
        {
            var values = Array.ConvertAll(cells, ToInt);
            // The first cell is the key. Of rows with the same key the first is found by it; later
            // ones appear only in Rows.
            table.positions.TryAdd(values[0], table.texts.Count);
            table.texts.Add(cells);
            table.numbers.Add(values);
        }
        return table;
    }

    internal int Int(int row, string column) =>
        row >= 0 && columns.TryGetValue(column, out var i) && i < numbers[row].Length ? numbers[row][i] : 0;

    internal string Text(int row, string column) =>
        row >= 0 && columns.TryGetValue(column, out var i) && i < texts[row].Length ? texts[row][i] : "";

    /// <summary>
    /// Text, decimals and numbers beyond the range of int give 0.
    /// </summary>
    static int ToInt(string cell) =>
        int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>
    /// Commas and line breaks within quotes belong to the cell: "a,""b""" is read as a,"b".
    /// </summary>
    static List<string[]> Cells(string text)
    {
        var lines = new List<string[]>();
        var line = new List<string>();
        var cell = new StringBuilder();
        var quoted = false;
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (quoted && c == '"' && i + 1 < text.Length && text[i + 1] == '"')
                cell.Append(text[++i]);
            else if (c == '"')
                quoted = !quoted;
            else if (quoted || c is not (',' or '\n'))
                cell.Append(c);
            else
            {
                line.Add(cell.ToString());
                cell.Clear();
                if (c == '\n')
                {
                    lines.Add([.. line]);
                    line.Clear();
                }
            }
        }
        // The last line may lack its line break.
        if (cell.Length > 0 || line.Count > 0)
            lines.Add([.. line, cell.ToString()]);
        return lines;
    }
}
