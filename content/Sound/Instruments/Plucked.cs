using static System.MathF;
using static Vantoria.Content.Sound.Touch;

namespace Vantoria.Content.Sound;

/// <summary>Strings plucked with the finger: a small harp, and the large bass that a broad companion carries.</summary>
internal static class Plucked
{
    public static float[] Harp(float hertz, float force, float seconds = 1) =>
        Pluck(hertz, force, place: 0.27f, above: 3800 * (0.5f + force), ring: 1.5f * Shorter(hertz, 0.45f), level: 0.62f);

    /// <summary>Short and dry, the fingers resting on the string again.</summary>
    public static float[] Short(float hertz, float force, float seconds = 1) =>
        Pluck(hertz, force, place: 0.19f, above: 4600 * (0.5f + force), ring: 0.42f * Shorter(hertz, 0.3f), level: 0.68f);

    public static float[] Bass(float hertz, float force, float seconds = 1) =>
        Pluck(hertz, force, place: 0.33f, above: 800 * (0.6f + force), ring: 1.5f, level: 0.8f)
            .Until(Math.Max(0.12f, seconds * 0.96f), 0.07f);

    /// <param name="place">Where the finger stands on the string: overtones with a node there stay silent.</param>
    static float[] Pluck(float hertz, float force, float place, float above, float ring, float level) =>
        Ringing.Ring(hertz, Enumerable.Range(1, 26).Select(n => new Mode(
            n * Sqrt(1 + 0.00006f * n * n),
            level * (0.3f + 0.7f * force) * Abs(Sin(PI * n * place)) / Pow(n, 1.15f) * Mellow(n * hertz, above) / Mellow(hertz, above),
            ring / (1 + 0.16f * (n - 1)))), 0.0018f);
}
