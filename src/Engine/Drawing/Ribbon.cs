/*
 * Turns a run of points into a strip of quads, one for each gap between neighbours. Fill measures
 * the whole length, then walks the points again, asks WidthAt and ColorAt for the look at the
 * share of the length covered so far, and joins each pair of edge points to the pair before it.
 */
using Vantoria.Engine.Animation;

namespace Vantoria.Engine.Drawing;

/// <summary>How a band through points looks that always faces the camera: lines and trails share it.</summary>
readonly ref struct Ribbon(Color startColor, Color endColor, Gradient? colors, float startWidth, float endWidth, Curve? width, bool tiles)
{
    readonly Color startColor = startColor, endColor = endColor;
    readonly Gradient? colors = colors;
    readonly float startWidth = startWidth, endWidth = endWidth;
    readonly Curve? width = width;

    public void Fill(QuadList quads, in View view, ReadOnlySpan<Vector3> points)
    {
        if (points.Length < 2)
            return;
        float whole = 0;
        for (var i = 1; i < points.Length; i++)
            whole += Vector3.Distance(points[i - 1], points[i]);
        // With all points in one place, the division by the length below would give NaN.
        if (whole == 0)
            return;

        float gone = 0;
        var (left, right, color, u) = (default(Vector3), default(Vector3), 0u, 0f);
        for (var i = 0; i < points.Length; i++)
        {
            if (i > 0)
                gone += Vector3.Distance(points[i - 1], points[i]);
            float t = gone / whole, half = WidthAt(t) / 2;
            // An inner point takes its direction from both neighbours, so the quads on either side
            // share one edge; an end has only one neighbour.
            var way = points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)];
            var toEye = view.Camera.Orthographic ? -view.Camera.Transform.Forward : view.Eye - points[i];
            var side = Maths.Normal(Vector3.Cross(way, toEye)) * half;
            var (nextLeft, nextRight, nextColor) = (points[i] + side, points[i] - side, MeshVertex.Pack(ColorAt(t)));
            // Tiled, the picture repeats once per startWidth of length, whatever the curve says:
            // length 6 at width 2 runs u from 0 to 3. Otherwise u runs from 0 to 1.
            var nextU = tiles ? gone / Math.Max(startWidth, 0.001f) : t;
            if (i > 0)
            {
                var quad = quads.Add();
                quad[0] = new QuadCorner(right, new Vector2(u, 0), color);
                quad[1] = new QuadCorner(left, new Vector2(u, 1), color);
                quad[2] = new QuadCorner(nextLeft, new Vector2(nextU, 1), nextColor);
                quad[3] = new QuadCorner(nextRight, new Vector2(nextU, 0), nextColor);
            }
            (left, right, color, u) = (nextLeft, nextRight, nextColor, nextU);
        }
    }

    // Templates hold an empty curve or gradient where none was set.
    float WidthAt(float t) => width is { Keys.Length: > 0 } ? width.At(t) * startWidth : float.Lerp(startWidth, endWidth, t);

    Color ColorAt(float t) => colors is { Keys.Length: > 0 } ? colors.At(t) : new Color(
        float.Lerp(startColor.R, endColor.R, t), float.Lerp(startColor.G, endColor.G, t),
        float.Lerp(startColor.B, endColor.B, t), float.Lerp(startColor.A, endColor.A, t));
}
