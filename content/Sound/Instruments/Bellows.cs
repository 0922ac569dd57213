/*
 * Sums three slightly detuned readings of one stored wave into a held note. Round builds the wave
 * anew for each note and Play reads it at three speeds. A second pass then sets level, slow breath
 * and fades; it must come last, as it multiplies the finished sum.
 */
using static System.MathF;
using static Vantoria.Content.Sound.Mixing;
using static Vantoria.Content.Sound.Touch;

namespace Vantoria.Content.Sound;

/// <summary>Soft reeds fed by a leather bellows. They hold the harmony like a warm room.</summary>
internal static class Bellows
{
    static readonly float[] apart = [-0.0022f, 0.0004f, 0.0027f];

    public static float[] Play(float hertz, float force, float seconds = 1)
    {
        float above = 1300 + 1300 * force, rise = Math.Min(0.22f, seconds * 0.4f), fall = 0.35f;
        var sound = new float[Samples(seconds + fall)];
        var round = Round(hertz, above);
        foreach (var detune in apart)
        {
            // Table entries to move on per sample. The added 0.01 keeps the start from falling
            // below 0, where it would be no index, and sets the readings apart, near entries 312,
            // 416 and 508.
            double step = hertz * (1 + detune) * round.Length / Rate, at = (detune + 0.01f) * 40000 % round.Length;
            for (var i = 0; i < sound.Length; i++)
            {
                var n = (int)at;
                var part = (float)(at - n);
                // The last entry blends into the first, so the period closes without a click.
                sound[i] += round[n] * (1 - part) + round[(n + 1) % round.Length] * part;
                at += step;
                if (at >= round.Length)
                    at -= round.Length;
            }
        }
        var level = 0.16f * (0.35f + 0.65f * force);
        for (var i = 0; i < sound.Length; i++)
        {
            // The pitch shifts the phase, so that the notes of a chord do not swell together.
            float t = (float)i / Rate, breath = 1 + 0.06f * Sin(2 * PI * 4.3f * t + hertz);
            sound[i] *= level * breath * Smooth(Math.Min(1, t / rise)) * Smooth(Math.Clamp((seconds + fall - t) / fall, 0, 1));
        }
        return sound;
    }

    /// <summary>One period of the reed's tremolo.</summary>
    static float[] Round(float hertz, float above)
    {
        var round = new float[1024];
        // At 440 hertz this ends after n = 20, since 21 * 440 is past 9000.
        for (var n = 1; n <= 24 && n * hertz < 9000; n++)
        {
            var level = Mellow(n * hertz, above) / Mellow(hertz, above) / n * (n % 2 == 0 ? 0.7f : 1);
            for (var i = 0; i < round.Length; i++)
                round[i] += level * Sin(2 * PI * n * i / round.Length);
        }
        return round;
    }
}
