/*
 * Makes a note from three modes of the bar at its pitch and a 0.03 second burst of air from
 * Mallet, whose level follows the force.
 */
using static Vantoria.Content.Sound.Mixing;
using static Vantoria.Content.Sound.Touch;

namespace Vantoria.Content.Sound;

/// <summary>Bars of rosewood over tubes, played with yarn mallets.</summary>
internal static class WoodBars
{
    static readonly Mode[] bar = [new(1, 1, 0.95f), new(3.98f, 0.34f, 0.26f), new(9.6f, 0.16f, 0.09f)];

    public static float[] Play(float hertz, float force, float seconds = 1)
    {
        float level = 0.62f * (0.3f + 0.7f * force) * Kinder(hertz), above = 5200 * (0.4f + force);
        // Dividing by Mellow of the base pitch leaves the first mode's level alone, so a soft
        // stroke dulls only the upper two: "above" runs from 2080 at force 0 to 7280 at force 1.
        var tone = Ringing.Ring(hertz, bar.Select(m => m with
        {
            Level = m.Level * level * Mellow(m.Ratio * hertz, above) / Mellow(hertz, above),
            Seconds = m.Seconds * Shorter(hertz, 0.6f),
        }), 0.0022f);
        return Mix(tone, Mallet(force * 0.10f));
    }

    /// <summary>The soft thud of yarn on wood.</summary>
    static float[] Mallet(float level) =>
        Air.Rush(0.03f, t => 1300 - 800 * t, 1.1f, 5).Shaped(t => level * 2 * Mixing.Swell(t, 0.15f));
}
