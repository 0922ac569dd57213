using Vantoria.Content.Preview.Promises;

namespace Vantoria.Content.Tests.Promises;

/// <summary>Some of what "trial promises" plays as a whole: whom foes and gimmicks strike, and whether their lines are true.</summary>
public class FoePromiseTests
{
    [Theory]
    [InlineData("Frost Lamp")]              // Its snowball rolls to either side,
    [InlineData("Stove Door")]              // cooks open it sooner than others,
    [InlineData("Hushed Quill Express")]    // and this one strikes back.
    [InlineData("Pole Snail")]
    public void What_is_told_of_a_foe_is_so(string name) => AreKept(FoePromises.Play(SharedBundles.Packed(), [name]));

    [Theory]
    [InlineData("Weather Vane")]
    [InlineData("Pot Rack")]    // At its fifteen ranks it is worth the kick.
    [InlineData("High Water")]
    public void What_is_told_of_a_gimmick_is_so(string name) => AreKept(GimmickPromises.Play(SharedBundles.Packed(), [name]));

    static void AreKept(IEnumerable<Promise> played)
    {
        Promise[] all = [.. played];
        Assert.NotEmpty(all);
        Assert.DoesNotContain(all, promise => promise.End != PromiseEnd.Kept);
    }
}
