using Vantoria.Content.Preview.Promises;

namespace Vantoria.Content.Tests.Promises;

public sealed class CompanionPromiseTests
{
    /// <summary>One for each way in which words are played; "trial promises companions" plays those of all.</summary>
    [Theory]
    [InlineData("Bracken", "Jonquil", "Flint", "Linnet")] // for itself, for the next friend, for each foe, harder on some
    [InlineData("Tolly", "Sorrel", "Heather", "Copper Fortune")] // lives, cures, shields, only one throw in a wave
    [InlineData("Label")] // weak spots
    public void What_players_read_about_companions_comes_true(params string[] names)
    {
        var promises = CompanionPromises.Play(SharedBundles.Packed(), names).ToList();
        Assert.DoesNotContain(promises, promise => promise.End == PromiseEnd.Broken);
        Assert.All(names, name => Assert.Contains(promises, promise => promise.Who == name && promise.End == PromiseEnd.Kept));
    }
}
