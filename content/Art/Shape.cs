using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>A flat shape: the distance to its edge, negative inside, and the box that holds it. y points up.</summary>
internal sealed class Shape(Func<Vector2, float> distance, float left, float bottom, float right, float top)
{
    public float Left { get; } = left;

    public float Bottom { get; } = bottom;

    public float Right { get; } = right;

    public float Top { get; } = top;

    public static Shape Circle(float x, float y, float r) =>
        new(p => (p - new Vector2(x, y)).Length() - r, x - r, y - r, x + r, y + r);

    public static Shape Box(float x, float y, float w, float h, float round = 0) => new(p =>
    {
        var beyond = Vector2.Abs(p - new Vector2(x, y)) - new Vector2(w / 2 - round, h / 2 - round);
        return Vector2.Max(beyond, Vector2.Zero).Length() + Min(Max(beyond.X, beyond.Y), 0) - round;
    }, x - w / 2, y - h / 2, x + w / 2, y + h / 2);

    public static Shape Polygon(float round, params Vector2[] corners) => new(p =>
    {
        float least = (p - corners[0]).LengthSquared(), side = 1;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var edge = corners[j] - corners[i];
            var from = p - corners[i];
            least = Min(least, (from - edge * Math.Clamp(Vector2.Dot(from, edge) / edge.LengthSquared(), 0, 1)).LengthSquared());
            bool above = p.Y >= corners[i].Y, below = p.Y < corners[j].Y, left = edge.X * from.Y > edge.Y * from.X;
            if (above == below && below == left)
                side = -side;
        }
        return side * Sqrt(least) - round;
    }, corners.Min(c => c.X) - round, corners.Min(c => c.Y) - round, corners.Max(c => c.X) + round, corners.Max(c => c.Y) + round);

    /// <summary>Everything below a line of heights.</summary>
    public static Shape Hill(Func<float, float> height, float left, float right, float bottom, float top) => new(p =>
    {
        float slope = (height(p.X + 2) - height(p.X - 2)) / 4;
        return (p.Y - height(p.X)) / Sqrt(1 + slope * slope);
    }, left, bottom, right, top);

    public static Shape operator |(Shape a, Shape b) =>
        new(p => Min(a.At(p), b.At(p)), Min(a.Left, b.Left), Min(a.Bottom, b.Bottom), Max(a.Right, b.Right), Max(a.Top, b.Top));

    public float At(Vector2 p) => distance(p);

    public Shape Grown(float r) => new(p => At(p) - r, Left - r, Bottom - r, Right + r, Top + r);

    public Shape Moved(float x, float y) => new(p => At(p - new Vector2(x, y)), Left + x, Bottom + y, Right + x, Top + y);

    /// <summary>Only its edge, so wide to both sides.</summary>
    public Shape Outline(float width) => new(p => Abs(At(p)) - width, Left - width, Bottom - width, Right + width, Top + width);

    /// <summary>Turned by degrees around a point.</summary>
    public Shape Turned(float degrees, float x, float y)
    {
        var (sin, cos) = SinCos(-degrees * PI / 180);
        var middle = new Vector2(x, y);
        var reach = Max(Max(Corner(Left, Bottom), Corner(Right, Bottom)), Max(Corner(Left, Top), Corner(Right, Top)));
        return new(p =>
        {
            var q = p - middle;
            return At(new Vector2(q.X * cos - q.Y * sin, q.X * sin + q.Y * cos) + middle);
        }, x - reach, y - reach, x + reach, y + reach);

        float Corner(float cornerX, float cornerY) => (new Vector2(cornerX, cornerY) - middle).Length();
    }
}
