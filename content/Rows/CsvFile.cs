/*
 * Walks the text once, character by character, gathering a cell and then a row, and writes single
 * cells back with the same quoting. Reading is lazy: rows are handed out as the caller enumerates,
 * so an unclosed quote throws only after the rows before it. AppendCell adds no commas or line
 * ends; its caller must.
 */
using System.Text;

namespace Vantoria.Content.Rows;

/// <summary>Comma-separated text: double quotes where needed, one row a line.</summary>
internal static class CsvFile
{
    /// <summary>The rows with their line numbers, so that a mistake can be pointed at. Blank lines are left out.</summary>
    public static IEnumerable<(int Line, string[] Cells)> Read(string text)
    {
        var cells = new List<string>();
        var cell = new StringBuilder();
        int line = 1, start = 1;
        var quoted = false;

        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            // Counted before the quote check, so line breaks inside quoted cells count too, while
            // start keeps the row's first line.
            if (c == '\n')
                line++;

            if (quoted)
            {
                if (c != '"')
                    cell.Append(c);
                else if (i + 1 < text.Length && text[i + 1] == '"')
                    cell.Append(text[++i]);
                else
                    quoted = false;
            }
            else if (c == '"')
                quoted = true;
            else if (c == ',')
                EndCell();
            else if (c == '\n')
            {
                EndCell();
                // An empty line still yields one empty cell; a lone comma yields two and is kept.
                if (cells.Count > 1 || cells[0].Length > 0)
                    yield return (start, cells.ToArray());
                cells.Clear();
                start = line;
            }
            else if (c != '\r')
                cell.Append(c);
        }

        if (quoted)
            throw new FormatException($"line {start}: a double quote is never closed");
        // The last row may lack a line end.
        if (cells.Count > 0 || cell.Length > 0)
        {
            EndCell();
            yield return (start, cells.ToArray());
        }

        void EndCell()
        {
            cells.Add(cell.ToString());
            cell.Clear();
        }
    }

    public static void AppendCell(StringBuilder to, string cell)
    {
        // a"b becomes "a""b", which Read turns back into a"b.
        if (cell.AsSpan().IndexOfAny(",\"\n\r") < 0)
            to.Append(cell);
        else
            to.Append('"').Append(cell.Replace("\"", "\"\"")).Append('"');
    }
}
