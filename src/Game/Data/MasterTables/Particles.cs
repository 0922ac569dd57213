using System.Text.RegularExpressions;

namespace Vantoria.Game.Data.MasterTables;

/// <summary>
/// Korean particles follow the sound before them. Behind a name that is put in later, texts have both, as in "%p0을(를)", and the right one stays.
/// </summary>
public static partial class Particles
{
    /// <summary>ㄹ, as the end of a syllable.</summary>
    const int L = 8;

    /// <summary>Ends of the digits' names, from 영 to 구.</summary>
    static readonly int[] digits = [21, L, 0, 16, 0, 0, 1, L, L, 0];

    /// <summary>Puts a name or a number in the place of its mark.</summary>
    public static string Put(this string text, string mark, string? words) => Choose(text.Replace(mark, words));

    public static string Choose(string text) => !text.Contains('(') ? text : Both().Replace(text, match =>
    {
        var end = EndOf(match.Groups["sound"].Value[0]);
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

    /// <summary>0 for a vowel. Other letters than Korean ones count as vowels.</summary>
    static int EndOf(char sound) => sound switch
    {
        >= '가' and <= '힣' => (sound - '가') % 28,
        >= '0' and <= '9' => digits[sound - '0'],
        _ => 0,
    };

    // Quotes and colour codes may stand between. A mark that is still to be replaced has no sound yet.
    [GeneratedRegex(@"(?<before>(?<!%[a-z]?)(?<sound>[\w%])(?:[’”'"")」』]|\[[0-9A-Fa-f]{6}\]|\[-\])*)(?<both>을\(를\)|이\(가\)|은\(는\)|과\(와\)|\(으\)로|\(이\))")]
    private static partial Regex Both();
}
