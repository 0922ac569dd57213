using static System.MathF;

namespace Vantoria.Content.Motion;

/// <summary>Progress of a change of pose at a time.</summary>
internal delegate float Ease(float t);

internal static class Eases
{
    public static readonly Ease Even = t => t;

    /// <summary>Gathers speed: falls, strikes.</summary>
    public static readonly Ease In = t => t * t;

    /// <summary>Arrives gently: jumps, throws, recoil.</summary>
    public static readonly Ease Out = t => 1 - (1 - t) * (1 - t);

    /// <summary>Leaves and arrives gently: breath, steps, wind-ups.</summary>
    public static readonly Ease Soft = t => t * t * (3 - 2 * t);

    /// <summary>Nearly all in the first third: blows.</summary>
    public static readonly Ease Snap = t => 1 - Pow(1 - t, 4);

    /// <summary>A little too far, then back.</summary>
    public static readonly Ease Over = t => 1 + 2.7f * Pow(t - 1, 3) + 1.7f * Pow(t - 1, 2);

    /// <summary>Swings twice around its goal: felt coming to rest.</summary>
    public static readonly Ease Wobble = t => 1 - Exp(-5 * t) * Cos(t * 3.5f * PI) * (1 - t);
}
