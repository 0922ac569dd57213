using Vantoria.Content.Preview.Promises;
using Vantoria.Content.Preview.Promises.Prizes;

namespace Vantoria.Content.Tests.Battles;

/// <summary>A sample; <c>content -- trial promises prizes</c> plays them all.</summary>
public sealed class PrizeTests
{
    [Fact]
    public void What_a_screen_announces_arrives_once_and_the_player_hears_of_it()
    {
        (string Part, string Words)[] samples =
        [
            // Its greeting speaks of medals only.
            ("feats", "Look into the Medal House"),
            ("letters", ""),
            // Something else may be told first on the day's first visit of the map.
            ("calendar", "×3"),
            // An enemy walks off there with what it carries.
            ("wins", "Market on the Ropes"),
        ];
        var played = PrizeTrial.Play(SharedBundles.Packed(), samples).ToList();

        Assert.DoesNotContain(played, promise => promise.End != PromiseEnd.Kept);
        Assert.InRange(played.Count, samples.Length, int.MaxValue);
    }
}
