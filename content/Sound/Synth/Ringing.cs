using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>One way in which a struck thing trembles: its pitch against the base note, its level, and the seconds until it is a thousandth.</summary>
internal readonly record struct Mode(float Ratio, float Level, float Seconds);

/// <summary>Struck and plucked things: a sum of sines, each dying away at its own pace.</summary>
internal static class Ringing
{
    /// <param name="attack">Seconds in which the striker lets go; longer is softer.</param>
    /// <param name="beating">Each mode is a pair this many hertz apart, as in anything cast by hand.</param>
    public static float[] Ring(float hertz, IEnumerable<Mode> modes, float attack = 0.0015f, float beating = 0)
    {
        var heard = modes.Where(m => m.Ratio * hertz < 13500 && m.Level > 1e-4f).ToArray();
        var sound = new float[heard.Max(Length)];
        foreach (var mode in heard)
        {
            var frequency = mode.Ratio * hertz;
            if (beating == 0)
                Add(sound, frequency, mode, mode.Level);
            else
            {
                Add(sound, frequency - beating / 2, mode, mode.Level * 0.66f);
                Add(sound, frequency + beating / 2, mode, mode.Level * 0.34f);
            }
        }
        var soft = Samples(attack);
        for (var i = 0; i < soft && i < sound.Length; i++)
            sound[i] *= 0.5f - 0.5f * Cos(PI * i / soft);
        return sound.Until(sound.Length / (float)Rate, 0.02f);
    }

    /// <summary>A mode is followed until it has fallen to 76 decibels below full level.</summary>
    static int Length(Mode mode) => Samples(mode.Seconds * Math.Max(0.1f, (76 + Decibels(mode.Level)) / 60)) + 64;

    static void Add(float[] sound, float frequency, Mode mode, float level)
    {
        // Each sample follows from the last two: no sine is computed in the loop.
        double turn = 2 * Math.PI * frequency / Rate, fall = Math.Pow(10, -3 / (mode.Seconds * Rate));
        double a = 2 * fall * Math.Cos(turn), b = -fall * fall, before = 0, now = level * fall * Math.Sin(turn);
        var end = Math.Min(sound.Length, Length(mode));
        for (var i = 1; i < end; i++)
        {
            sound[i] += (float)now;
            (before, now) = (now, a * now + b * before);
        }
    }
}
