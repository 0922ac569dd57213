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

    [Theory]
    [InlineData("Thistle", 2.6f)]
    [InlineData("Ivy", .5f)]
    [InlineData("Neep", 1.2f)]
    public void A_thrust_at_a_foe_on_the_same_ground_reaches_the_next_one_behind_it(string name, float distance)
    {
        stage = 101;
        Taken(Begin(name), distance: distance);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.hpMaxPower));
    }

    [Theory]
    [InlineData("Linnet Aloud", 14)]    // sings for two seconds, and the refrain is half of it
    [InlineData("Sorrel", -10)]         // already past the foe
    public void Who_is_tapped_in_full_flight_strikes_as_one_who_stands(string name, float speed)
    {
        var unit = Begin(name);
        var standing = Taken(unit);
        unit.GetRigidbody()!.Velocity = new(0, 0, speed);
        Assert.Equal(standing, Taken(unit), .1f * standing);
    }
}
