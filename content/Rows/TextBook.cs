using System.Globalization;

namespace Vantoria.Content.Rows;

/// <summary>Puts every text into the table in which the client looks for its id.</summary>
internal sealed class TextBook(TableSet tables)
{
    /// <summary>The client takes the first range that holds an id, so the order counts.</summary>
    public static readonly (string Table, int From, int To)[] Ranges =
    [
        ("PatchErrorData", 2000000000, int.MaxValue),
        ("text_startup_data", 800000000, 899999999),
        ("text_event_data", 600000000, 799999999),
        ("text_item_data", 1, 9999),
        ("text_item_data", 1000000000, 1999999999),
        ("textdata", 0, 1999999999),
    ];

    /// <summary>Hundredths of the size at which labels draw a text.</summary>
    const int OrdinarySize = 2400;

    static string TableOf(int id) => Array.Find(Ranges, range => id >= range.From && id <= range.To).Table;

    public void Add(int id, Words words, string source) => Add(tables[TableOf(id)], id, words, source);

    public static void Add(WorldTable table, int id, Words words, string source)
    {
        var row = table.Add(id, source);
        row["mText_JPN"] = words.Ja;
        // Until they are translated, the other languages show English: an empty cell would show nothing.
        foreach (var column in (ReadOnlySpan<string>)["mText_ENG", "mText_KR", "mText_CN", "mText_TW"])
            row[column] = words.En;
        foreach (var column in (ReadOnlySpan<string>)["mSize_JPN", "mSize_ENG", "mSize_KR"])
            row[column] = OrdinarySize;
    }

    public bool Has(int id) => TableOf(id) is { } table && tables[table].Has(id);

    /// <summary>Rows of id, English, Japanese and a note for translators.</summary>
    public void ReadTexts(string file, string text)
    {
        foreach (var (line, cells) in CsvFile.Read(text).Skip(1))
        {
            // A comma without quotes would cut the English text and put its rest in place of the Japanese.
            if (cells.Length != 4)
                throw new FormatException($"{file}, line {line}: {cells.Length} cells in place of 4; texts with commas need double quotes");
            Add(int.Parse(cells[0], CultureInfo.InvariantCulture), (cells[1], cells[2]), $"{file}, line {line}");
        }
    }

    /// <summary>Rows of id, value and note. 10-19 as an id gives ten rows the same value.</summary>
    public void ReadValues(string file, string text)
    {
        foreach (var (line, cells) in CsvFile.Read(text).Skip(1))
        {
            var ids = Array.ConvertAll(cells[0].Split('-'), id => int.Parse(id, CultureInfo.InvariantCulture));
            for (var id = ids[0]; id <= ids[^1]; id++)
                Add(id, (cells[1], cells[1]), $"{file}, line {line}");
        }
    }
}
