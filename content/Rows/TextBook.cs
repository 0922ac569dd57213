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

    /// <summary>Around the name of a thing and what it does.</summary>
    public static readonly Words NameAndNote = ("{0}: {1}", "{0}：{1}");

    /// <summary>Hundredths of the size at which labels draw a text.</summary>
    const int OrdinarySize = 2400;

    static string TableOf(int id) => Array.Find(Ranges, range => id >= range.From && id <= range.To).Table;

    public void Add(int id, Words words, string source) => Add(tables[TableOf(id)], id, words, source);

    /// <param name="note">For translators; without one they are told the source.</param>
    public static void Add(WorldTable table, int id, Words words, string source, string note = "")
    {
        var row = table.Add(id, source);
        foreach (var language in Words.Languages)
            row[Tongue.Of(language).Column] = words.In(language, note != "" ? note : source);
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
            var id = int.Parse(cells[0], CultureInfo.InvariantCulture);
            Add(tables[TableOf(id)], id, (cells[1], cells[2]), $"{file}, line {line}", cells[3] != "" ? cells[3] : Path.GetFileName(file));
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
