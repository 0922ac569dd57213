using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>A small hall of wood and felt: eight paths of different length that pour into each other and lose their treble.</summary>
internal sealed class Room(float seconds = 1.3f, float treble = 3800)
{
    static readonly int[] paths = [947, 1103, 1297, 1429, 1657, 1877, 2069, 2311];
    static readonly int[] scatter = [113, 271, 397];

    /// <summary>The reverberation of the hall. A loop is sent through twice, so that the echo of its end is part of its beginning.</summary>
    public float[] Answer(float[] dry, bool loop = false)
    {
        var lines = Array.ConvertAll(paths, n => new float[n]);
        var diffusers = Array.ConvertAll(scatter, n => new float[n]);
        var damped = new float[paths.Length];
        var keep = Array.ConvertAll(paths, n => Pow(10, -3f * n / (seconds * Rate)));
        float damping = Exp(-2 * PI * treble / Rate), low = 0;
        var wet = new float[dry.Length];
        Span<float> heard = stackalloc float[paths.Length];
        for (int i = 0, n = loop ? dry.Length * 2 : dry.Length; i < n; i++)
        {
            var x = dry[i % dry.Length];
            low += (x - low) * 0.03f;  // bass stays dry
            x -= low;
            for (var d = 0; d < diffusers.Length; d++)
            {
                ref var stored = ref diffusers[d][i % scatter[d]];
                var y = stored - 0.6f * x;
                stored = x + 0.6f * y;
                x = y;
            }
            float sum = 0, answer = 0;
            for (var p = 0; p < paths.Length; p++)
            {
                damped[p] += (lines[p][i % paths[p]] * keep[p] - damped[p]) * (1 - damping);
                heard[p] = damped[p];
                sum += heard[p];
                answer += p % 2 == 0 ? heard[p] : -heard[p];
            }
            for (var p = 0; p < paths.Length; p++)
                lines[p][i % paths[p]] = x + heard[p] - sum * 2 / paths.Length;
            wet[i % dry.Length] = answer * 0.35f;
        }
        return wet;
    }

    /// <summary>The sound with its answer, "amount" decibels against it; as long as the answer is heard.</summary>
    public float[] Around(float[] sound, float amount)
    {
        float[] longer = [.. sound, .. new float[Samples(seconds * 0.9f)]];
        return Mix(longer, Answer(longer).Db(amount)).Until(longer.Length / (float)Rate, seconds * 0.5f);
    }
}
