namespace Vantoria.Game.Data.SharedRules;

/// <summary>Where tables have what a language needs for itself. The game and the server choose by the same list.</summary>
static class LanguageColumns
{
    /// <summary>In the order of LanguageType: what ends the names of columns, and the column in tables of texts.</summary>
    public static readonly (string Code, string Texts)[] All =
        [("ja", "mText_JPN"), ("en", "mText_ENG"), ("ko", "mText_KR"), ("zh_cn", "mText_CN"), ("zh_tw", "mText_TW")];

    /// <summary>Players who haven't chosen a language get Japanese.</summary>
    public static (string Code, string Texts) Of(int language) => All[Math.Clamp(language, 1, All.Length) - 1];
}
