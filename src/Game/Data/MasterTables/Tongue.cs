using System.Globalization;

namespace Vantoria.Game.Data.MasterTables;

/// <summary>What a language needs. Code that would ask for a single language asks for one of these.</summary>
/// <param name="Columns">See <see cref="LanguageColumns"/>.</param>
/// <param name="Name">As its readers write it.</param>
/// <param name="HasBlanks">Written with blanks between its words.</param>
/// <param name="Cultures">Of devices whose owners read it.</param>
/// <param name="Units">Of large numbers: 万, 億 and 兆, or thousands, millions and billions.</param>
public sealed record Tongue((string Code, string Texts) Columns, string Name, FontScript Script, bool HasBlanks, string[] Cultures,
    CountingUnits Units = CountingUnits.TenThousands)
{
    /// <summary>In the order of <see cref="LanguageType"/>.</summary>
    static readonly Tongue[] all =
    [
        new(LanguageColumns.All[0], "日本語", FontScript.Japanese, false, ["ja"]),
        new(LanguageColumns.All[1], "English", FontScript.Japanese, true, ["en"], CountingUnits.Thousands),
        new(LanguageColumns.All[2], "한국어", FontScript.Korean, true, ["ko"]),
        new(LanguageColumns.All[3], "简体中文", FontScript.SimplifiedChinese, false, ["zh"]),
        new(LanguageColumns.All[4], "繁體中文", FontScript.TraditionalChinese, false, ["zh-Hant", "zh-CHT", "yue"]),
    ];

    /// <summary>That of the device, or English.</summary>
    public static LanguageType OfDevice => OfCulture(Device.ReadingCulture);

    /// <summary>Ends the names of columns and painted words that each language has for itself.</summary>
    public string Code => Columns.Code;

    /// <summary>Of the tables of texts.</summary>
    public string Column => Columns.Texts;

    /// <summary>As pages name it.</summary>
    public string PageCode => Code.Replace('_', '-');

    /// <summary>Without a choice it is Japanese.</summary>
    public static Tongue Of(LanguageType language) => all[Math.Clamp((int)language, 1, all.Length) - 1];

    /// <summary>Of texts in the order of <see cref="LanguageType"/>, the one in this language.</summary>
    public string Choose(string[] texts) => texts[Array.IndexOf(all, this)];

    // A country's culture belongs to that of its script, and so Hong Kong reads the same characters as Taiwan.
    internal static LanguageType OfCulture(CultureInfo culture)
    {
        for (; culture.Name != ""; culture = culture.Parent)
            if (Array.FindIndex(all, tongue => tongue.Cultures.Contains(culture.Name)) is >= 0 and var found)
                return (LanguageType)(found + 1);
        return LanguageType.ENG;
    }
}

public enum CountingUnits
{
    Thousands,
    TenThousands,
}
