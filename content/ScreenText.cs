using System.Globalization;

namespace Vantoria.Content;

/// <summary>
/// A text on a screen: a string that stands as it is, ("Close", "閉じる") for words of our own, or the id of a text in the table.
/// </summary>
internal readonly struct ScreenText
{
    static readonly Lazy<Dictionary<int, Words>> table = new(ReadTable);

    readonly Words words;

    ScreenText(Words words, int id = 0) => (this.words, Id) = (words, id);

    /// <summary>0 for words that have no place in the table.</summary>
    public int Id { get; }

    public string English => words.En;

    public string Japanese => words.Ja;

    /// <summary>Not a number, a sign or a name that all languages share.</summary>
    public bool Differs => Translation.Knows(words);

    /// <summary>The language in which templates are written.</summary>
    public static LanguageType Language { get; set; } = LanguageType.JPN;

    public static bool InEnglish => Language == LanguageType.ENG;

    public static implicit operator ScreenText(string plain) => new((plain, plain));

    public static implicit operator ScreenText((string English, string Japanese) words) => new(words);

    public static implicit operator ScreenText(int id) =>
        new(table.Value.TryGetValue(id, out var words) ? words : throw new KeyNotFoundException($"Texts/texts.csv has no text {id}"), id);

    public override string ToString() => words.In(Language);

    /// <param name="place">Where it stands, for translators.</param>
    public string[] InAll(string place) => words.InAll(place);

    static Dictionary<int, Words> ReadTable()
    {
        var file = Path.Combine(ContentBuild.FindFolder(), "Texts", "texts.csv");
        return CsvFile.Read(File.ReadAllText(file)).Skip(1)
            .ToDictionary(row => int.Parse(row.Cells[0], CultureInfo.InvariantCulture), row => new Words(row.Cells[1], row.Cells[2]));
    }
}
