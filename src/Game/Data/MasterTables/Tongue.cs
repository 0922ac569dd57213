using System.Globalization;

namespace Vantoria.Game.Data.MasterTables;

/// <summary>What a language needs. Code that would ask for a single language asks for one of these.</summary>
/// <param name="Code">Ends the names of columns and painted words that each language has for itself.</param>
/// <param name="Name">As its readers write it.</param>
/// <param name="Column">Of the tables of texts.</param>
/// <param name="HasBlanks">Written with blanks between its words.</param>
/// <param name="Cultures">Of devices whose owners read it.</param>
/// <param name="Units">Of large numbers: 万, 億 and 兆, or thousands, millions and billions.</param>
public sealed record Tongue(string Code, string Name, string Column, FontScript Script, bool HasBlanks, string[] Cultures,
    CountingUnits Units = CountingUnits.TenThousands)
{
    /// <summary>In the order of <see cref="LanguageType"/>.</summary>
    static readonly Tongue[] all =
    [
        new("ja", "日本語", "mText_JPN", FontScript.Japanese, false, ["ja"]),
        new("en", "English", "mText_ENG", FontScript.Japanese, true, ["en"], CountingUnits.Thousands),
        new("ko", "한국어", "mText_KR", FontScript.Korean, true, ["ko"]),
        new("zh_cn", "简体中文", "mText_CN", FontScript.SimplifiedChinese, false, ["zh"]),
        new("zh_tw", "繁體中文", "mText_TW", FontScript.TraditionalChinese, false, ["zh-Hant", "zh-CHT", "yue"]),
    ];

    /// <summary>That of the device, or English.</summary>
    public static LanguageType OfDevice => OfCulture(Device.ReadingCulture);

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
