/*
 * Samples a cubic Bézier curve at evenly spaced parameters from 0 to 1.
 */
namespace Vantoria.Game.Data.SharedRules;

internal static class BezierCurve
{
    /// <summary>Points of a cubic curve, first and last included.</summary>
    public static List<Vector2> Points(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, int DIVIDE)
    {
        var count = DIVIDE < 1 ? 2 : DIVIDE;
        var points = new List<Vector2>(count);
        // A count of 1 would divide by zero below, so it yields an empty list.
        for (var i = 0; count > 1 && i < count; i++)
        {
            float t = i / (count - 1f), u = 1 - t;
            points.Add(u * u * u * p0 + 3 * t * u * u * p1 + 3 * t * t * u * p2 + t * t * t * p3);
        }
        return points;
    }
}
