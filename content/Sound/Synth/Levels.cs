using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Measures how loud a sound is to the ear, and brings it to a level without clipping.</summary>
internal static class Levels
{
    /// <summary>Highest peak that leaves the synthesiser; packing adds a little.</summary>
    public const float Ceiling = -1.6f;

    /// <summary>Loudness of a piece of music in LUFS; silences do not count.</summary>
    public static float Loudness(float[] sound)
    {
        var blocks = Blocks(sound, 0.4f, 0.1f).Where(e => e > 1e-7).ToList();
        if (blocks.Count == 0)
            return -99;
        var gate = blocks.Average() * 0.1;
        return Units(blocks.Where(e => e > gate).Average());
    }

    /// <summary>Loudness of a short sound: its loudest fifth of a second, the time over which an ear gathers.</summary>
    public static float Punch(float[] sound) => Units(Blocks([.. sound, .. new float[Samples(0.2f)]], 0.2f, 0.02f).Max());

    /// <summary>
    /// Measures a sound: loudness, peak, offset, the jump from its last sample to its first (against the largest step inside), and its energy below
    /// 250, 1,000, 4,000 hertz and above.
    /// </summary>
    public static string Report(float[] sound, bool loop)
    {
        float step = 0;
        for (var i = 1; i < sound.Length; i++)
            step = Math.Max(step, Abs(sound[i] - sound[i - 1]));
        var jump = loop ? Abs(sound[0] - sound[^1]) : Math.Max(Abs(sound[0]), Abs(sound[^1]));
        double Energy(float[] s) => s.Sum(x => (double)x * x);
        double all = Energy(sound), low = Energy(sound.Below(250)), middle = Energy(sound.Below(1000)), high = Energy(sound.Above(4000));
        var spread = string.Join(' ', new[] { low, middle - low, all - middle - high, high }.Select(part => $"{100 * part / all,3:0}"));
        var loud = loop ? Loudness(sound) : Punch(sound);
        return $"loud {loud,6:0.0}  peak {Peak(sound),5:0.0}  offset {sound.Average(),8:0.00000}  jump {jump:0.000} of {step:0.000}  spread {spread}";
    }

    static float Units(double energy) => (float)(-0.691 + 10 * Math.Log10(Math.Max(energy, 1e-10)));

    static IEnumerable<double> Blocks(float[] sound, float seconds, float step)
    {
        var heard = Weighted(sound);
        int n = Math.Min(Samples(seconds), heard.Length), hop = Samples(step);
        var sums = new double[heard.Length + 1];
        for (var i = 0; i < heard.Length; i++)
            sums[i + 1] = sums[i] + heard[i] * heard[i];
        for (var i = 0; i + n <= heard.Length; i += hop)
            yield return (sums[i + n] - sums[i]) / n;
    }

    /// <summary>The ear's weighting: treble lifted by 4 decibels, bass taken away.</summary>
    static double[] Weighted(float[] sound)
    {
        double k = Math.Tan(Math.PI * 1681.974 / Rate), q = 0.70718, high = Math.Pow(10, 3.99984 / 20), mid = Math.Pow(high, 0.49967);
        var a0 = 1 + k / q + k * k;
        var shelf = Biquad(Array.ConvertAll(sound, x => (double)x),
            (high + mid * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - mid * k / q + k * k) / a0,
            2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
        k = Math.Tan(Math.PI * 38.1355 / Rate);
        q = 0.50033;
        a0 = 1 + k / q + k * k;
        return Biquad(shelf, 1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    static double[] Biquad(double[] x, double b0, double b1, double b2, double a1, double a2)
    {
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (var i = 0; i < x.Length; i++)
        {
            var y = b0 * x[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x[i], y1, y);
            x[i] = y;
        }
        return x;
    }

    static readonly float[][] between = [.. new[] { 0.25, 0.5, 0.75 }.Select(part => Enumerable.Range(-5, 12).Select(i =>
    {
        double t = i - part, window = Math.Cos(Math.PI * t / 13);
        return (float)(Math.Sin(Math.PI * t) / (Math.PI * t) * window * window);
    }).ToArray())];

    /// <summary>Highest peak in decibels, also between the samples.</summary>
    public static float Peak(float[] sound)
    {
        var top = sound.Length == 0 ? 0 : sound.Max(Abs);
        for (var i = 5; i < sound.Length - 7; i++)
        {
            if (Abs(sound[i]) < top * 0.6f && Abs(sound[i + 1]) < top * 0.6f)
                continue;
            foreach (var taps in between)
            {
                float x = 0;
                for (var j = 0; j < taps.Length; j++)
                    x += taps[j] * sound[i + j - 5];
                top = Math.Max(top, Abs(x));
            }
        }
        return Decibels(top);
    }

    /// <summary>Bends the level down for a few milliseconds around peaks over the ceiling.</summary>
    public static float[] Limit(float[] sound, bool loop = false)
    {
        var ceiling = Gain(Ceiling - 0.5f);
        if (sound.Max(Abs) <= ceiling)
            return sound;
        const int reach = 160;
        var n = sound.Length;
        int Wrap(int i) => loop ? (i + n) % n : Math.Clamp(i, 0, n - 1);
        var gain = new float[n];
        Array.Fill(gain, 1);
        for (var i = 0; i < n; i++)
            if (Abs(sound[i]) > ceiling)
                for (var j = -reach; j <= reach; j++)
                    gain[Wrap(i + j)] = Math.Min(gain[Wrap(i + j)], ceiling / Abs(sound[i]));
        // The average over the same window never exceeds the limit of the peak itself.
        var limited = new float[n];
        double sum = 0;
        for (var j = -reach; j <= reach; j++)
            sum += gain[Wrap(j)];
        for (var i = 0; i < n; i++)
        {
            limited[i] = sound[i] * (float)(sum / (2 * reach + 1));
            sum += gain[Wrap(i + reach + 1)] - gain[Wrap(i - reach)];
        }
        return limited;
    }
}
