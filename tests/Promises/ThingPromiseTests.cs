using Vantoria.Content.Preview.Promises;

namespace Vantoria.Content.Tests.Promises;

/// <summary>A sample; <c>content -- trial promises things</c> plays all.</summary>
public sealed class ThingPromiseTests
{
    /// <summary>Each is worn, cooked, forged or sent away in its own place.</summary>
    static readonly string[] things =
    [
        "Kiln Jacket", "Glasswater Gown", "Honey Mantle", "Hand Bell", "Long Needle", "Whetstone", "Feast biscuit", "Pocket Snail", "Friend's small gift",
        "Patchwork stew", "Red ticket", "Travel whistle", "Good lunch",
    ];

    [Fact]
    public void What_is_written_about_things_comes_true()
    {
        var promises = ThingPromises.Play(SharedBundles.Packed(), things).ToArray();
        Assert.DoesNotContain(promises, promise => promise.End != PromiseEnd.Kept);
        Assert.All(things, thing => Assert.Contains(promises, promise => promise.Who.StartsWith(thing, StringComparison.Ordinal)));
    }
}
