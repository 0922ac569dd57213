/*
 * Judges whether a count of events fits a word such as "often".
 */
namespace Vantoria.Content.Preview.Promises;

/// <summary>How often words say that something happens.</summary>
internal sealed record Odds(string Word, float Least, float Most)
{
    public static readonly Odds Seldom = new("seldom", .005f, .15f), Sometimes = new("sometimes", .04f, .65f), Often = new("often", .45f, 1),
        Always = new("always", .97f, 1), Ever = new("ever", .01f, 1);

    /// <summary>
    /// With 3 of 60 the share is .05, which fits both seldom and sometimes; 0 of 0 fits none.
    /// </summary>
    public (string, bool) Of(int happened, int times, string what) =>
        ($"{what} {happened} times of {times}, {Word}", (float)happened / times is var share && share >= Least && share <= Most);
}
