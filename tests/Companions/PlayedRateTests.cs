namespace Vantoria.Content.Tests.Companions;

/// <summary>Skills of several steps, each of which has to be over before the next one at the rate at which the game is played.</summary>
public class PlayedRateTests() : TradeField(framesPerSecond: 60)
{
    [Fact]
    public void Whoever_vanishes_comes_out_behind_the_foe()
    {
        var (vetch, farthest) = (Begin("Vetch"), float.MinValue);
        Tap(vetch, seconds: 1, eachFrame: () => farthest = MathF.Max(farthest, vetch.Transform.Position.Z));
        Assert.True(farthest > Foe.Transform.Position.Z + 1);
    }
}
