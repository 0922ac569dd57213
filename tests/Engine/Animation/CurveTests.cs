/*
 * Checks the values of curves and gradients at single times, both between their keys and outside
 * them, where wrap modes or the end keys decide.
 */
namespace Vantoria.Engine.Tests.Animation;

public class CurveTests
{
    static readonly Curve ramp = Curve.Line(1, 10, 3, 30);

    /// <summary>
    /// The ramp covers times 1 to 3. Loop takes 0.5 to 2.5, and PingPong mirrors 3.5 to 2.5, so
    /// both give 25; 5.5 is on the way forward again at 1.5 and gives 15. The last row shows that
    /// keys may be given out of order.
    /// </summary>
    public static TheoryData<Curve, float, float> Values => new()
    {
        { new(), 5, 0 },
        { Curve.Constant(7), -3, 7 },
        { ramp, 2, 20 },
        { ramp, 0, 10 },
        { ramp, 9, 30 },
        { new(ramp.Keys.ToArray()) { Before = WrapMode.Loop, After = WrapMode.PingPong }, 0.5f, 25 },
        { new(ramp.Keys.ToArray()) { Before = WrapMode.Loop, After = WrapMode.PingPong }, 3.5f, 25 },
        { new(ramp.Keys.ToArray()) { Before = WrapMode.Loop, After = WrapMode.PingPong }, 5.5f, 15 },
        { Curve.Smooth(0, 0, 1, 1), 0.25f, 0.15625f },
        { Curve.Of((0, 0), (1, 4), (2, 0)), 1, 4 },
        // A step holds the old value up to the next key, and two keys of one time jump there.
        { new(new(0, 1, 0, float.PositiveInfinity), new(1, 2)), 0.999f, 1 },
        { new(new(0, 1, 0, float.PositiveInfinity), new(1, 2)), 1, 2 },
        { new(new(0, 1), new(1, 1), new(1, 5), new(2, 5)), 1, 5 },
        { new(new(2, 5), new(0, 1)), 0, 1 },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void A_curve_gives_its_value_at_any_time(Curve curve, float time, float value) => Assert.Equal(value, curve.At(time), 0.0001f);

    [Fact]
    public void A_gradient_blends_between_its_colours()
    {
        // Halfway between the keys alpha is blended like the colours, from 1 to 0. Outside the
        // keys the nearest one holds, and a gradient without keys is white.
        var gradient = new Gradient((0.25f, Color.Black), (0.75f, new(1, 0, 0, 0)));

        Assert.Equal([Color.Black, new(0.5f, 0, 0, 0.5f), new(1, 0, 0, 0), Color.White],
            [gradient.At(0), gradient.At(0.5f), gradient.At(1), new Gradient().At(0.5f)]);
    }
}
