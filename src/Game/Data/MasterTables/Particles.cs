using System.Text.RegularExpressions;

namespace Vantoria.Game.Data.MasterTables;

/// <summary>
/// Korean particles follow the sound before them. Behind a name that is put in later, texts have both, as in "%p0을(를)", and the right one stays.
/// <see cref="Plurals"/> do the same in English.
/// </summary>
public static partial class Particles
{
    /// <summary>ㄴ and ㄹ, as the end of a syllable.</summary>
    const int N = 4, L = 8;

    /// <summary>Ends of the digits' names, from 영 to 구.</summary>
    static readonly int[] digits = [21, L, 0, 16, 0, 0, 1, L, L, 0];

    /// <summary>Puts a name or a number in the place of its mark.</summary>
    public static string Put(this string text, string mark, string? words) => Choose(text.Replace(mark, words));

    public static string Choose(string text) => !text.Contains('(') ? text : Both().Replace(Plurals.Choose(text), match =>
    {
        var end = EndOf(match.Groups["sound"].Value);
        return match.Groups["before"].Value + match.Groups["both"].Value switch
        {
            "을(를)" => end > 0 ? "을" : "를",
            "이(가)" => end > 0 ? "이" : "가",
            "은(는)" => end > 0 ? "은" : "는",
            "과(와)" => end > 0 ? "과" : "와",
            "(으)로" => end is 0 or L ? "로" : "으로",
            _ => end > 0 ? "이" : "",
        };
    });

    /// <summary>0 for a vowel.</summary>
    /// <param name="sound">A syllable, a digit or a sign, or a whole word in Latin letters.</param>
    static int EndOf(string sound) => sound[^1] switch
    {
        >= '가' and <= '힣' and var syllable => (syllable - '가') % 28,
        >= '0' and <= '9' and var digit => digits[digit - '0'],
        _ when EndsInL().IsMatch(sound) => L,
        _ => EndsInConsonant().IsMatch(sound) ? N : 0,
    };

    // Quotes and colour codes may stand between. A mark that is still to be replaced has no sound yet.
    [GeneratedRegex(@"(?<before>(?<!%[a-z]?)(?<sound>[A-Za-z]+|[\w%])(?:[’”'"")」』]|\[[0-9A-Fa-f]{6}\]|\[-\])*)(?<both>을\(를\)|이\(가\)|은\(는\)|과\(와\)|\(으\)로|\(이\))")]
    private static partial Regex Both();

    // Names are read as Korean writes them: Nicole is 니콜.
    [GeneratedRegex("le?$", RegexOptions.IgnoreCase)]
    private static partial Regex EndsInL();

    // Robin is 로빈, Jane 제인, King 킹. Behind a short vowel the hard consonants close the syllable, as in 잭 for Jack; elsewhere they get one of
    // their own, as in 마크 for Mark and 케이트 for Kate.
    [GeneratedRegex("(?:[mn]e?|ng|(?:^|[^aeouwy])[aeiouy](?:[bkpt]{1,2}|ck?))$", RegexOptions.IgnoreCase)]
    private static partial Regex EndsInConsonant();
}
