using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Noise and filters: breath, wool, rushing air.</summary>
internal static class Air
{
    /// <summary>White noise, the same for the same seed.</summary>
    static float[] Noise(float seconds, int seed = 1)
    {
        var random = new RandState(seed);
        var sound = new float[Samples(seconds)];
        for (var i = 0; i < sound.Length; i++)
            sound[i] = random.Range(-1f, 1);
        return sound;
    }

    /// <summary>Noise around one frequency that may move; t runs from 0 to 1.</summary>
    public static float[] Rush(float seconds, Func<float, float> hertz, float width = 0.5f, int seed = 1) =>
        Noise(seconds, seed).Band(hertz, width);

    static float[] Band(this float[] sound, Func<float, float> hertz, float width)
    {
        var filter = new Filter();
        var through = new float[sound.Length];
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 32 == 0)
                filter.Tune(hertz((float)i / sound.Length), width);
            filter.Push(sound[i]);
            through[i] = filter.Band * width;
        }
        return through;
    }

    public static float[] Below(this float[] sound, float hertz) => sound.Through(hertz, f => f.Low);
    public static float[] Above(this float[] sound, float hertz) => sound.Through(hertz, f => f.High);

    static float[] Through(this float[] sound, float hertz, Func<Filter, float> output)
    {
        var filter = new Filter();
        filter.Tune(hertz, 1.414f);
        return Array.ConvertAll(sound, x =>
        {
            filter.Push(x);
            return output(filter);
        });
    }
}

/// <summary>A filter of two poles that can be tuned while sound runs through it.</summary>
internal sealed class Filter
{
    public float Low, Band, High;
    float g, k, a, memory1, memory2;

    /// <param name="width">1.414 is flat, smaller values ring at the frequency.</param>
    public void Tune(float hertz, float width)
    {
        g = Tan(PI * Math.Clamp(hertz, 10, Mixing.Rate * 0.45f) / Mixing.Rate);
        k = width;
        a = 1 / (1 + g * (g + k));
    }

    public void Push(float x)
    {
        High = (x - (g + k) * memory1 - memory2) * a;
        Band = g * High + memory1;
        Low = g * Band + memory2;
        memory1 = g * High + Band;
        memory2 = g * Band + Low;
    }
}
