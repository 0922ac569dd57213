/*
 * Holds the angle, rotation, damping and random-number helpers to results that can be worked out
 * by hand. Angles are in degrees, and most turns are judged by where they send an axis, because
 * two different quaternions can stand for the same turn. Rand keeps its state statically, so the
 * test that seeds it saves that state first and puts it back.
 */
namespace Vantoria.Engine.Tests;

public class MathsTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(10, 20, 30)]
    [InlineData(350, 200, 100)]
    [InlineData(90, 40, 0)]         // straight down: turns about y and z are the same
    [InlineData(270, 40, 0)]
    public void Angles_come_back_from_the_rotation(float x, float y, float z)
    {
        // At x = 90 only the combined turn about y and z can be read back, so EulerOf has to give
        // all of it to y for (90, 40, 0) to return. DeltaAngle lets 359.99 and 0 count as
        // neighbours.
        var back = Maths.EulerOf(Maths.Euler(x, y, z));
        Assert.Equal(0, Maths.DeltaAngle(x, back.X), 0.1);
        Assert.Equal(0, Maths.DeltaAngle(y, back.Y), 0.1);
        Assert.Equal(0, Maths.DeltaAngle(z, back.Z), 0.1);
    }

    [Fact]
    public void Turns_are_those_of_the_left_handed_space()
    {
        Same(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, 90, 0)));
        Same(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, Maths.Look(Vector3.UnitX)));
        Same(Vector3.UnitY, Vector3.Transform(Vector3.UnitY, Maths.Look(-Vector3.UnitZ)));
        Same(-Vector3.UnitY, Vector3.Transform(Vector3.UnitZ, Maths.Look(-Vector3.UnitY)));
        // Between opposite directions the axis is not determined; any half turn about an axis
        // square to x passes.
        Same(-Vector3.UnitX, Vector3.Transform(Vector3.UnitX, Maths.FromTo(Vector3.UnitX, -Vector3.UnitX)));
        Assert.Equal(90, Maths.SignedAngle(Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY), 0.001);
        Assert.Equal(30, Maths.Angle(Maths.Euler(0, 350, 0), Maths.Euler(0, 20, 0)), 0.001);
        Assert.Equal(Quaternion.Identity, Maths.Look(default));
        Assert.Equal(0, Maths.Angle(default, Vector3.UnitX));
        // The length is blended along with the direction: halfway between 3 and 1 it is 2.
        Assert.Equal(2, Maths.Slerp(Vector3.UnitX * 3, -Vector3.UnitX, 0.5f).Length(), 0.001);

        static void Same(Vector3 expected, Vector3 actual) =>
            Assert.True(Vector3.Distance(expected, actual) < 0.0001f, $"{expected}, not {actual}");
    }

    [Fact]
    public void A_damped_value_reaches_its_goal_without_passing_it()
    {
        float value = 0, velocity = 0;
        var place = new Vector3(1, 1, 0);
        Vector3 speed = default;
        for (var i = 0; i < 200; i++)
        {
            var before = value;
            value = Maths.SmoothDamp(value, 10, ref velocity, 0.3f, dt: 0.02f);
            Assert.InRange(value, before, 10);
            place = Maths.SmoothDamp(place, default, ref speed, 0.3f, dt: 0.02f);
        }
        Assert.Equal(10, value, 0.0001);
        Assert.True(place.Length() < 0.001f);
        // One step, worked out by hand: w = 10, x = 0.2.
        velocity = 1;
        // With a decay factor of about 0.81895 and a step term of (1 + 10 * 1) * 0.02 = 0.22, the
        // value is 1 + (1 + 0.22) * 0.81895 and the velocity (1 - 10 * 0.22) * 0.81895.
        Assert.Equal(1.9991, Maths.SmoothDamp(2, 1, ref velocity, 0.2f, dt: 0.02f), 0.0001);
        Assert.Equal(-0.9827, velocity, 0.0001);
    }

    [Fact]
    public void The_same_seed_draws_the_same_numbers_within_their_limits()
    {
        var saved = Rand.State;
        Rand.Seed(7);
        var drawn = Draw();
        Rand.Seed(7);
        Assert.Equal(drawn, Draw());
        Rand.State = saved;
        Assert.Equal(10, drawn.Distinct().Count());
        // For whole numbers the upper limit is left out: the draws bring all ten values from 0 to
        // 9 and no 10.
        Assert.Equal((0, 9), (drawn.Min(), drawn.Max()));
        Assert.Equal(5, Rand.Range(5, 5));
        for (var i = 0; i < 1000; i++)
        {
            Assert.InRange(Rand.Range(-2f, 3f), -2, 3);
            Assert.InRange(Rand.InSphere.Length(), 0, 1.0001f);
            Assert.Equal(1, Rand.Rotation.Length(), 0.001);
        }

        static List<int> Draw() => [.. Enumerable.Range(0, 200).Select(_ => Rand.Range(0, 10))];
    }
}
