using Vantoria.Content.Preview.Promises;

namespace Vantoria.Content.Tests.Promises;

public sealed class FateTests
{
    /// <summary>One for each way in which words are played; "trial promises fate" plays those of all.</summary>
    [Theory]
    [InlineData("Crumb", "Willow")] // answers, also for a friend
    [InlineData("Mangle", "Icicle", "Gourda")] // what does not arrive
    [InlineData("The Well", "Darn")] // who gets up again
    [InlineData("Pell", "Dot")] // chance, and what comes once in a wave
    [InlineData("Ember Sweep")] // a dial
    [InlineData("Bobbin Upright")] // what comes when the turn ends
    public void What_befalls_companions_is_as_players_read_it(params string[] names)
    {
        var promises = FatePromises.Play(SharedBundles.Packed(), names).ToList();
        Assert.DoesNotContain(promises, promise => promise.End == PromiseEnd.Broken);
        Assert.All(names, name => Assert.Contains(promises, promise => promise.Who == name));
    }

    [Theory]
    [InlineData("Three-Bell Regalia")]
    [InlineData("Quiet Sea Dress")]
    [InlineData("Fitting Gown")]
    public void The_warden_can_order_what_her_dress_promises(string dress) =>
        Assert.All(DressPromises.Play(SharedBundles.Packed(), [dress]), promise => Assert.True(promise.End == PromiseEnd.Kept, promise.Seen));
}
