using static System.MathF;

namespace Vantoria.Content.Motion;

/// <summary>Puts a curve through many values with few keys.</summary>
internal static class CurveFitter
{
    /// <param name="near">Another key is set only where the curve would miss the values by more.</param>
    public static Curve Fit(float[] values, float length, bool loops, float near)
    {
        if (Array.TrueForAll(values, v => Abs(v - values[0]) < near / 2))
            return Curve.Constant(values[0]);

        var last = values.Length - 1;
        var step = length / last;
        loops &= Abs(IEEERemainder(values[last] - values[0], 360)) < near;
        var keys = new List<CurveKey> { Key(0) };
        AddBetween(0, last);
        keys.Add(Key(last));
        return new([.. keys]);

        // Where the curve between two keys misses most, there comes another one.
        void AddBetween(int from, int to)
        {
            CurveKey first = Key(from), second = Key(to);
            var worst = -1;
            var most = near;
            for (var i = from + 1; i < to; i++)
                if (Abs(Between(first, second, i * step) - values[i]) is var miss && miss > most)
                    (worst, most) = (i, miss);
            if (worst < 0)
                return;
            AddBetween(from, worst);
            keys.Add(Key(worst));
            AddBetween(worst, to);
        }

        CurveKey Key(int i)
        {
            var before = i > 0 ? values[i] - values[i - 1] : loops ? values[last] - values[last - 1] : 0;
            var after = i < last ? values[i + 1] - values[i] : loops ? values[1] - values[0] : 0;
            // A blow stops dead: such a corner keeps both slopes.
            var isCorner = Abs(after - before) > 8 * near;
            var mean = (before + after) / 2;
            return new(i * step, values[i], (isCorner ? before : mean) / step, (isCorner ? after : mean) / step);
        }
    }

    static float Between(in CurveKey a, in CurveKey b, float t)
    {
        float length = b.Time - a.Time, s = (t - a.Time) / length, r = 1 - s;
        return a.Value + s * s * (3 - 2 * s) * (b.Value - a.Value) + length * s * r * (r * a.Out - s * b.In);
    }
}
