using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Places on round things. Angles are in turns: 0 is in front, a quarter is at the toy's left.</summary>
internal static class Around
{
    /// <summary>On an upright ring.</summary>
    public static Vector3 Waist(float turn, float radius, float y) => V(Sin(turn * Tau) * radius, y, Cos(turn * Tau) * radius);

    /// <summary>On a ball; up goes from -1 to 1.</summary>
    public static Vector3 Ball(Vector3 middle, Vector3 radii, float turn, float up)
    {
        var wide = Sqrt(Max(0, 1 - up * up));
        return middle + radii * V(Sin(turn * Tau) * wide, up, Cos(turn * Tau) * wide);
    }

    /// <summary>On a wheel that faces forward; 0 is its top.</summary>
    public static Vector3 Wheel(Vector3 hub, float turn, float radius) => hub + V(Sin(turn * Tau) * radius, Cos(turn * Tau) * radius, 0);

    /// <summary>Turns an upright part so that it points along the wheel's radius.</summary>
    public static Quaternion Spoke(float turn) => Turned(0, 0, -turn * 360);

    /// <summary>On a soft line through points; the share goes from 0 to 1.</summary>
    public static Vector3 Path(ReadOnlySpan<Vector3> way, float share)
    {
        var at = share * (way.Length - 1);
        var i = Math.Min((int)at, way.Length - 2);
        Vector3 before = way[Math.Max(0, i - 1)], a = way[i], b = way[i + 1], after = way[Math.Min(way.Length - 1, i + 2)];
        var t = at - i;
        return .5f * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * t * t + (3 * a - before - 3 * b + after) * t * t * t);
    }
}
