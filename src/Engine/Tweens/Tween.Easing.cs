/*
 * Computes easing curves from a type and a time. Ease settles the ends and the special types
 * itself and leaves the rest to Shaped, which derives the in, out and in-out forms of a family
 * from its one "in" curve. A time that is not a number gives 0, like a time before the start.
 */
namespace Vantoria.Engine.Tweens;

public static partial class Tween
{
    /// <summary>The curve at t, which is cut to 0 to 1.</summary>
    public static float Ease(EaseType type, float t)
    {
        // The exponential and elastic curves only come near their ends; a tween must reach them.
        if (!(t > 0))
            return 0;
        if (t >= 1)
            return type == EaseType.punch ? 0 : 1;

        // The arm for easeInOutBack must come before Shaped, which would use the flatter InBack
        // for it.
        return type switch
        {
            EaseType.linear => t,
            EaseType.spring => 1 - Cube(1 - t) * MathF.Cos(2.5f * MathF.PI * t),
            EaseType.punch => MathF.Sin(6 * MathF.PI * t) * (1 - t) * (1 - t),
            EaseType.easeInOutBack => InOut(InSteepBack, t),
            _ => Shaped(type, t),
        };
    }

    static float Shaped(EaseType type, float t)
    {
        // This relies on the order of EaseType: families follow one another as listed, each as in,
        // out, in-out. The distance from the first member then picks the form: easeOutCubic is 1
        // from easeInCubic, so at 0.5 it gives 1 - 0.125 = 0.875.
        var (curve, first) = type switch
        {
            <= EaseType.easeInOutQuad => (InQuad, EaseType.easeInQuad),
            <= EaseType.easeInOutCubic => (InCubic, EaseType.easeInCubic),
            <= EaseType.easeInOutQuart => (InQuart, EaseType.easeInQuart),
            <= EaseType.easeInOutQuint => (InQuint, EaseType.easeInQuint),
            <= EaseType.easeInOutSine => (InSine, EaseType.easeInSine),
            <= EaseType.easeInOutExpo => (InExpo, EaseType.easeInExpo),
            <= EaseType.easeInOutCirc => (InCirc, EaseType.easeInCirc),
            <= EaseType.easeInOutBounce => (InBounce, EaseType.easeInBounce),
            <= EaseType.easeInOutBack => (InBack, EaseType.easeInBack),
            _ => (InElastic, EaseType.easeInElastic),
        };
        return (type - first) switch
        {
            0 => curve(t),
            1 => 1 - curve(1 - t),
            _ => InOut(curve, t),
        };
    }

    /// <summary>
    /// Two half-size copies of the curve, the second turned round, meet at 0.5. InQuad gives 0.125
    /// at 0.25 and 0.875 at 0.75.
    /// </summary>
    static float InOut(Func<float, float> curve, float t) =>
        t < 0.5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;

    static float Cube(float t) => t * t * t;

    // Kept as delegates, so that choosing one makes no garbage.
    static readonly Func<float, float> InQuad = t => t * t;
    static readonly Func<float, float> InCubic = Cube;
    static readonly Func<float, float> InQuart = t => t * t * t * t;
    static readonly Func<float, float> InQuint = t => t * t * t * t * t;
    static readonly Func<float, float> InSine = t => 1 - MathF.Cos(t * MathF.PI / 2);
    static readonly Func<float, float> InExpo = t => MathF.Pow(2, 10 * (t - 1));
    static readonly Func<float, float> InCirc = t => 1 - MathF.Sqrt(1 - t * t);
    static readonly Func<float, float> InBounce = t => 1 - Bounced(1 - t);
    /// <summary>
    /// The two factors differ by 1, so that the curve ends at 1; before that it dips below 0.
    /// </summary>
    static readonly Func<float, float> InBack = t => t * t * (2.70158f * t - 1.70158f);
    static readonly Func<float, float> InSteepBack = t => t * t * (3.5949f * t - 2.5949f);
    static readonly Func<float, float> InElastic =
        t => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f);

    static float Bounced(float u)
    {
        // Strength is Parts squared, so each arc is (u * Parts - middle)² + height. Neighbouring
        // arcs meet at 1: at u * Parts = 2 both 0.5² + 0.75 and 0.25² + 0.9375 give it.
        const float Strength = 7.5625f, Parts = 2.75f;
        var (middle, height) = (u * Parts) switch
        {
            < 1 => (0f, 0f),
            < 2 => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        u -= middle / Parts;
        return Strength * u * u + height;
    }
}
