namespace Vantoria.Game.Core.Platforms;

/// <summary>Language and time zone of the device.</summary>
public static class AndroidDeviceInfo
{
    /// <summary>Language and country with three letters each, as in "jpn-JPN".</summary>
    public static string GetPreferredLanguage() => $"{Device.Language3}-{Device.Country3}";

    /// <summary>As a number of <see cref="LanguageType"/>.</summary>
    public static int GetPreferredLanguageID() => (int)LanguageOf(GetPreferredLanguage());

    /// <summary>Offset from UTC in seconds, without daylight saving.</summary>
    public static int GetTimeZoneSecondsOffset() => (int)Clock.Zone.BaseUtcOffset.TotalSeconds;

    internal static LanguageType LanguageOf(string locale) => locale switch
    {
        "zho-TWN" => LanguageType.CHINA2,
        _ when locale.StartsWith("jpn") => LanguageType.JPN,
        _ when locale.StartsWith("kor") => LanguageType.KR,
        _ when locale.StartsWith("zho") => LanguageType.CHINA1,
        _ => LanguageType.ENG,
    };
}
