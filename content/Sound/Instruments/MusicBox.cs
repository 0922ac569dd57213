/*
 * Mixes three layers into a note: the tine's modes at its pitch, a knock of the box fixed at 310
 * hertz, and a short burst of air for the pin.
 */
using static Vantoria.Content.Sound.Mixing;
using static Vantoria.Content.Sound.Touch;

namespace Vantoria.Content.Sound;

/// <summary>Steel tines on a small wooden box, each let go by a pin.</summary>
internal static class MusicBox
{
    static readonly Mode[] tine = [new(1, 1, 1.7f), new(2, 0.26f, 0.9f), new(3.01f, 0.16f, 0.6f), new(4.02f, 0.07f, 0.4f), new(6.27f, 0.34f, 0.20f)];

    public static float[] Play(float hertz, float force, float seconds = 1)
    {
        var level = 0.5f * (0.35f + 0.65f * force) * Kinder(hertz);
        // The shared table stays as it is, for "with" makes copies. An octave above 523 hertz the
        // modes ring 0.76 times as long.
        var ring = Ringing.Ring(hertz,
            tine.Select(m => m with { Level = m.Level * level, Seconds = m.Seconds * Shorter(hertz, 0.4f) }), 0.001f, 0.7f);
        var box = Ringing.Ring(310, [new(1, 0.05f * force, 0.06f), new(1.9f, 0.03f * force, 0.04f)]);
        var pin = Air.Rush(0.012f, _ => 5200, 0.8f, 11).Shaped(t => 0.16f * force * (1 - t));
        return Mix(ring, box, pin);
    }
}
