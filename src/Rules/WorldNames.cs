using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Vantoria.Rules;

/// <summary>The tables of schema.csv with their columns.</summary>
sealed class WorldNames
{
    readonly Dictionary<string, List<string>> tables = [];

    public WorldNames(SourceText schema)
    {
        foreach (var line in schema.Lines.Skip(1))
        {
            // A family of columns with a comma in its braces stands in quotes.
            var cells = Regex.Match(line.ToString(), "^([^,]+),\\*?(?:\"([^\"]+)\"|([^,]+)),");
            if (!cells.Success)
                continue;
            if (!tables.TryGetValue(cells.Groups[1].Value, out var columns))
                tables[cells.Groups[1].Value] = columns = [];
            columns.AddRange(Expand(cells.Groups[2].Value + cells.Groups[3].Value));
        }
        // Old icons ask for a picture of the item's own, which no item has.
        tables["itemdatas"].Add("mIcon");
    }

    public (Location Place, string Missing, string Nearest)? FindMistake(Name table, Name column)
    {
        var (tableName, columnName) = (table.ToString(), column.ToString());
        var possible = tables.Keys.Where(IsCalled(tableName)).ToList();
        if (possible.Count == 0)
            return (table.Place, "table " + tableName, Nearest(tableName, tables.Keys));
        var columns = possible.SelectMany(name => tables[name]).ToList();
        return columns.Any(IsCalled(columnName)) ? null
            : (column.Place, $"column {columnName}{(tableName == "*" ? "" : " in " + tableName)}", Nearest(columnName, columns));
    }

    static Func<string, bool> IsCalled(string pattern)
    {
        if (!pattern.Contains('*'))
            return name => name == pattern;
        var form = new Regex($"^{Regex.Escape(pattern).Replace("\\*", ".*")}$");
        return name => form.IsMatch(name);
    }

    /// <summary>
    /// lv{0..5} is lv0 to lv5, id_{01..10} keeps its zeros, {atk,hp} is both. Columns of jobs all look like that of the player's own character.
    /// </summary>
    static IEnumerable<string> Expand(string family)
    {
        var braces = Regex.Match(family, @"\{(?:(\d+)\.\.(\d+)|([^}]*))\}");
        if (!braces.Success)
            return [family];
        var (first, last, listed) = (braces.Groups[1].Value, braces.Groups[2].Value, braces.Groups[3].Value);
        var members = first == "" ? listed.Replace("job", "0").Split(',')
            : Enumerable.Range(int.Parse(first), int.Parse(last) - int.Parse(first) + 1).Select(n => n.ToString("D" + first.Length));
        return members.SelectMany(member => Expand(family.Substring(0, braces.Index) + member + family.Substring(braces.Index + braces.Length)));
    }

    static string Nearest(string name, IEnumerable<string> known) => known.OrderBy(other => Distance(name, other)).First();

    /// <summary>How many letters have to be added, dropped or changed.</summary>
    static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var (diagonal, left) = (row[0], row[0] = i);
            for (var j = 1; j <= b.Length; j++)
                (diagonal, row[j]) = (row[j], left = Math.Min(Math.Min(row[j], left) + 1, diagonal + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[b.Length];
    }
}
