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

/// <summary>In trials the frames of a battle last longer, and nobody strikes less often for it.</summary>
public class SlowRateTests() : TradeField(framesPerSecond: 40)
{
    [Theory]
    [InlineData("Fray", 1.4f, 4)]    // his arm boxes both on its way there, and again on its way back
    [InlineData("Batten", 6, 3)]     // he comes down on one, and a sandbag strikes twice on its way up
    public void A_foe_and_the_next_one_are_struck_as_often(string name, float apart, int expected)
    {
        stage = 103;
        var (unit, blows) = (Begin(name), 0);
        Strengthen();
        var foes = battle.enemyUnits.Take(2).ToArray();
        foes[1].Transform.Position = Foe.Transform.Position + new Vector3(0, 0, apart);
        var left = foes.Select(foe => foe.hpPower).ToArray();
        Tap(unit, seconds: 3, eachFrame: () =>
        {
            for (var i = 0; i < foes.Length; i++)
            {
                if (foes[i].hpPower < left[i])
                    blows++;
                left[i] = foes[i].hpPower;
            }
        });
        Assert.Equal(expected, blows);
    }

    /// <summary>It turns back where its foe stands, and not where the last picture before him has shown it.</summary>
    [Fact]
    public void What_comes_home_bites_as_many_from_wherever_it_was_thrown()
    {
        stage = 101;
        var encore = Begin("Encore");
        var taken = Array.ConvertAll([1.1f, 1.4f, 1.7f, 2, 2.6f], distance =>
        {
            // Whoever was struck is back at his place.
            Seconds(1);
            return Taken(encore, distance: distance);
        });
        Assert.True(taken.Average() > .95f * taken.Max(), string.Join(' ', taken));
    }
}
