using System.Globalization;

namespace Vantoria.Content.Rows;

/// <summary>A text in the two languages in which the world is written. A <see cref="Translation"/> has it in another one.</summary>
internal readonly record struct Words(string En, string Ja)
{
    /// <summary>Between <see cref="LanguageType.NONE"/> and <see cref="LanguageType.MAX"/>.</summary>
    public static readonly LanguageType[] Languages = Enum.GetValues<LanguageType>()[1..^1];

    sealed record Sentence(Words Frame, Words[] Parts);

    Sentence? Whole { get; init; }

    public static implicit operator Words((string En, string Ja) words) => new(words.En, words.Ja);

    /// <summary>A figure, to be put into a sentence by <see cref="Around"/>.</summary>
    public static implicit operator Words(int figure) => new(figure.ToString(CultureInfo.InvariantCulture), figure.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Words around names and figures, which are marked {0}, {1} and so on: translated once, and not again with each of them. English behind a figure
    /// that may be 1 is written for <see cref="Plurals"/>.
    /// </summary>
    public static Words Around(Words frame, params Words[] parts) =>
        new(Plurals.Choose(string.Format(frame.En, [.. parts.Select(part => part.En)])),
            string.Format(frame.Ja, [.. parts.Select(part => part.Ja)])) { Whole = new(frame, parts) };

    /// <summary>Sentences one after another. Each is translated for itself.</summary>
    public static Words Joined(IEnumerable<Words> sentences) => sentences.Aggregate((text, next) => Around(("{0} {1}", "{0}{1}"), text, next));

    /// <summary>Names, gains or limits with commas between them.</summary>
    public static Words List(IEnumerable<Words> parts) => parts.Aggregate((first, next) => Around(("{0}, {1}", "{0}、{1}"), first, next));

    /// <param name="place">Where the text stands, for translators.</param>
    public string In(LanguageType language, string place = "") => language switch
    {
        LanguageType.ENG => En,
        LanguageType.NONE or LanguageType.JPN => Ja,
        _ when Whole is { } whole =>
            Particles.Choose(string.Format(whole.Frame.In(language, place), [.. whole.Parts.Select(part => part.In(language, place))])),
        _ => Translation.Of(language).Find(this, place),
    };

    /// <summary>In all languages, in their order.</summary>
    public string[] InAll(string place)
    {
        var words = this;
        return Array.ConvertAll(Languages, language => words.In(language, place));
    }

    /// <summary>Fills the columns that each language has for itself, such as name_ja and name_en.</summary>
    public void Fill(Row row, string family)
    {
        foreach (var language in Languages)
            row[family + Tongue.Of(language).Code] = In(language, row.Source.Split(", line")[0]);
    }
}
