using static System.MathF;

namespace Vantoria.Content.Sound;

/// <summary>A sound is an array of samples, 32,000 a second, one channel. These words put sounds together.</summary>
internal static class Mixing
{
    public const int Rate = 32000;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);
    public static float Gain(float decibels) => Pow(10, decibels / 20);
    public static float Decibels(double gain) => (float)(20 * Math.Log10(Math.Max(gain, 1e-9)));
    public static float Hertz(double pitch) => (float)(440 * Math.Pow(2, (pitch - 69) / 12));

    /// <summary>The frequency of a written note: "A4" is 440.</summary>
    public static float Hertz(string note) => Hertz(Key.Pitch(note));

    public static float[] Mix(params ReadOnlySpan<float[]> sounds)
    {
        var length = 0;
        foreach (var sound in sounds)
            length = Math.Max(length, sound.Length);
        var sum = new float[length];
        foreach (var sound in sounds)
            for (var i = 0; i < sound.Length; i++)
                sum[i] += sound[i];
        return sum;
    }

    public static float[] Later(this float[] sound, float seconds) => [.. new float[Samples(seconds)], .. sound];

    public static float[] Db(this float[] sound, float decibels)
    {
        var gain = Gain(decibels);
        return Array.ConvertAll(sound, x => x * gain);
    }

    /// <summary>Ends the sound after so many seconds, the last part of them fading.</summary>
    public static float[] Until(this float[] sound, float seconds, float fade = 0.03f)
    {
        var cut = sound[..Math.Min(sound.Length, Samples(seconds))];
        var last = Math.Min(cut.Length, Samples(fade));
        for (var i = 0; i < last; i++)
            cut[^(i + 1)] *= 0.5f - 0.5f * Cos(PI * i / last);
        return cut;
    }

    /// <summary>A level for each moment; t runs from 0 to 1.</summary>
    public static float[] Shaped(this float[] sound, Func<float, float> level)
    {
        var shaped = new float[sound.Length];
        for (var i = 0; i < sound.Length; i++)
            shaped[i] = sound[i] * level((float)i / sound.Length);
        return shaped;
    }

    /// <summary>Up within the first share of the time, down over the rest.</summary>
    public static float Swell(float t, float top) => t < top ? Smooth(t / top) : Smooth((1 - t) / (1 - top));

    public static float Smooth(float t) => t * t * (3 - 2 * t);
}
