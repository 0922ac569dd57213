using static System.MathF;
using static Vantoria.Content.Sound.Mixing;
using static Vantoria.Content.Sound.Touch;

namespace Vantoria.Content.Sound;

/// <summary>An old upright with a strip of felt before the hammers, played late in the evening.</summary>
internal static class FeltPiano
{
    public static float[] Play(float hertz, float force, float seconds = 1)
    {
        float above = 1500 * (0.45f + force) + hertz * 0.5f, level = 0.5f * (0.3f + 0.7f * force), ring = 3.4f * Shorter(hertz, 0.55f);
        // A string first gives much to the soundboard, then little: two slopes for each overtone.
        var strings = Enumerable.Range(1, 16).SelectMany(n =>
        {
            float ratio = n * Sqrt(1 + 0.00025f * n * n), loud = level / Pow(n, 0.9f) * Mellow(ratio * hertz, above) / Mellow(hertz, above);
            return new[] { new Mode(ratio, loud * 0.7f, ring * 0.28f / Sqrt(n)), new Mode(ratio * 1.0006f, loud * 0.3f, ring / Sqrt(n)) };
        });
        var hammer = Air.Rush(0.05f, t => 260, 0.8f, 9).Shaped(t => 0.10f * force * Swell(t, 0.2f));
        return Mix(Ringing.Ring(hertz, strings, 0.004f), hammer).Until(Math.Max(0.25f, seconds + 0.22f), 0.2f);
    }
}
