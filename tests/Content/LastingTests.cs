using Vantoria.Content.Preview.Trials.Lasting;

namespace Vantoria.Content.Tests;

public class LastingTests
{
    /// <summary>Battles are compared with themselves; the command prints what is gone.</summary>
    [Theory]
    [InlineData("continue", "Tansy", "Heather", "Wisteria", "Nougat")]     // shields of their own
    [InlineData("crash", "10009")]                                         // a cat that sleeps for a while
    public void Nobody_loses_anything(params string[] words) => Assert.Equal(0, LastingTrial.Run(SharedBundles.Packed(), words));
}
