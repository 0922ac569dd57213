namespace Vantoria.Game.Core.Enums;

/// <summary>
/// Text language of the options; sent as "country_type" with the start-game request; selects the text tables (Japanese, English,
/// Korean and two Chinese variants).
/// </summary>
public enum LanguageType
{
    NONE = 0,
    JPN = 1,
    ENG = 2,
    KR = 3,
    CHINA1 = 4,
    CHINA2 = 5,
    MAX = 6,
}
