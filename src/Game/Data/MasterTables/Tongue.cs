namespace Vantoria.Game.Data.MasterTables;

/// <summary>What a language needs. Code that would ask for a single language asks for one of these.</summary>
/// <param name="Code">Ends the names of columns and painted words that each language has for itself.</param>
/// <param name="Column">Of the tables of texts.</param>
/// <param name="HasBlanks">Written with blanks between its words.</param>
/// <param name="Units">Of large numbers: 万, 億 and 兆, or thousands, millions and billions.</param>
public sealed record Tongue(string Code, string Column, FontScript Script, bool HasBlanks, CountingUnits Units = CountingUnits.TenThousands)
{
    /// <summary>In the order of <see cref="LanguageType"/>.</summary>
    static readonly Tongue[] all =
    [
        new("ja", "mText_JPN", FontScript.Japanese, false), new("en", "mText_ENG", FontScript.Japanese, true, CountingUnits.Thousands),
        new("ko", "mText_KR", FontScript.Korean, true), new("zh_cn", "mText_CN", FontScript.SimplifiedChinese, false),
        new("zh_tw", "mText_TW", FontScript.TraditionalChinese, false),
    ];

    /// <summary>Languages in which the whole world can be read: a new player gets that of the device, and the title's menu goes from one to the next.</summary>
    public static readonly LanguageType[] Whole = [LanguageType.JPN, LanguageType.ENG];

    /// <summary>As pages name it.</summary>
    public string PageCode => Code.Replace('_', '-');

    /// <summary>Without a choice it is Japanese.</summary>
    public static Tongue Of(LanguageType language) => all[Math.Clamp((int)language, 1, all.Length) - 1];

    /// <summary>Of texts in the order of <see cref="LanguageType"/>, the one in this language.</summary>
    public string Choose(string[] texts) => texts[Array.IndexOf(all, this)];
}

public enum CountingUnits
{
    Thousands,
    TenThousands,
}
