/*
 * Builds flat shapes as distance functions and joins them into new ones. Makers such as Circle,
 * Polygon and Hill, and the operators, return a new Shape whose function calls those it was made
 * from, so At runs through the whole tree for a point while the shapes themselves stay unchanged.
 * At does not look at the box, so code that moves or widens an edge must carry the box along
 * itself. Oval and Hill only estimate the distance, but their zero line lies on the true edge.
 */
using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>A flat shape: the distance to its edge, negative inside, and the box that holds it. y points up.</summary>
internal sealed class Shape(Func<Vector2, float> distance, float left, float bottom, float right, float top)
{
    public float Left { get; } = left;

    public float Bottom { get; } = bottom;

    public float Right { get; } = right;

    public float Top { get; } = top;

    public Vector2 Middle => new((Left + Right) / 2, (Bottom + Top) / 2);

    public static Shape Circle(float x, float y, float r) =>
        new(p => (p - new Vector2(x, y)).Length() - r, x - r, y - r, x + r, y + r);

    /// <summary>Turned by degrees around its middle.</summary>
    public static Shape Oval(float x, float y, float rx, float ry, float turn = 0) => new Shape(p =>
    {
        var q = p - new Vector2(x, y);
        float near = (q / new Vector2(rx, ry)).Length(), slope = (q / new Vector2(rx * rx, ry * ry)).Length();
        // near - 1 has no length yet; near / slope gives it one. With rx 2 and ry 1, a point 4 to
        // the right has near 2 and slope 1, so the result is 2, the true gap. In the middle slope
        // is 0, so the shorter radius is returned without dividing.
        return slope < 1e-6f ? -Min(rx, ry) : near * (near - 1) / slope;
    }, x - rx, y - ry, x + rx, y + ry).AtAngle(turn, x, y);

    /// <inheritdoc cref="Oval"/>
    public static Shape Box(float x, float y, float w, float h, float round = 0, float turn = 0) => new Shape(p =>
    {
        // The rounding is taken off here and given back below, so w and h stay the full size. With
        // w 4, h 2, round .5 and a point 3 to the right, beyond is (1.5, -.5) and the result 1.5 -
        // .5 = 1.
        var beyond = Vector2.Abs(p - new Vector2(x, y)) - new Vector2(w / 2 - round, h / 2 - round);
        return Vector2.Max(beyond, Vector2.Zero).Length() + Min(Max(beyond.X, beyond.Y), 0) - round;
    }, x - w / 2, y - h / 2, x + w / 2, y + h / 2).AtAngle(turn, x, y);

    /// <summary>A line with round ends and two thicknesses.</summary>
    public static Shape Line(float ax, float ay, float bx, float by, float ra, float rb)
    {
        var from = new Vector2(ax, ay);
        var along = new Vector2(bx, by) - from;
        var thick = Max(ra, rb);
        return new(p =>
        {
            // If both ends are equal, the floor of 1e-6 gives t = 0 instead of NaN and leaves a
            // circle of radius ra.
            var t = Math.Clamp(Vector2.Dot(p - from, along) / Max(along.LengthSquared(), 1e-6f), 0, 1);
            return (p - from - along * t).Length() - ra - (rb - ra) * t;
        }, Min(ax, bx) - thick, Min(ay, by) - thick, Max(ax, bx) + thick, Max(ay, by) + thick);
    }

    /// <summary>A line through points, from one thickness to another.</summary>
    public static Shape Path(float ra, float rb, params Vector2[] points)
    {
        Shape? all = null;
        for (var i = 0; i + 1 < points.Length; i++)
        {
            float a = Maths.LerpFree(ra, rb, i / (points.Length - 1f)), b = Maths.LerpFree(ra, rb, (i + 1) / (points.Length - 1f));
            var line = Line(points[i].X, points[i].Y, points[i + 1].X, points[i + 1].Y, a, b);
            all = all == null ? line : all | line;
        }
        return all ?? throw new ArgumentException("A path needs two points");
    }

    public static Shape Star(float x, float y, float outer, float inner, int points, float round) =>
        Polygon(round, [.. Enumerable.Range(0, points * 2).Select(i =>
        {
            // Even corners lie on outer, the first straight up; five points give ten corners 36
            // degrees apart. Polygon adds round outside of them.
            float angle = PI / 2 + i * PI / points, r = i % 2 == 0 ? outer : inner;
            return new Vector2(x + Cos(angle) * r, y + Sin(angle) * r);
        })]);

    public static Shape Polygon(float round, params Vector2[] corners) => new(p =>
    {
        float least = (p - corners[0]).LengthSquared(), side = 1;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var edge = corners[j] - corners[i];
            var from = p - corners[i];
            least = Min(least, (from - edge * Math.Clamp(Vector2.Dot(from, edge) / edge.LengthSquared(), 0, 1)).LengthSquared());
            // An edge flips the side only if p.Y lies between its ends and it passes to the right
            // of p. Pairing >= with < makes a corner shared by two edges count once.
            bool above = p.Y >= corners[i].Y, below = p.Y < corners[j].Y, left = edge.X * from.Y > edge.Y * from.X;
            if (above == below && below == left)
                side = -side;
        }
        return side * Sqrt(least) - round;
    }, corners.Min(c => c.X) - round, corners.Min(c => c.Y) - round, corners.Max(c => c.X) + round, corners.Max(c => c.Y) + round);

    /// <summary>Everything below a line of heights.</summary>
    public static Shape Hill(Func<float, float> height, float left, float right, float bottom, float top) => new(p =>
    {
        // The root turns the upright gap into one across the slope: at slope .75, a gap of 5
        // becomes 5 / 1.25 = 4.
        var slope = (height(p.X + 2) - height(p.X - 2)) / 4;
        return (p.Y - height(p.X)) / Sqrt(1 + slope * slope);
    }, left, bottom, right, top);

    public static Shape operator |(Shape a, Shape b) =>
        new(p => Min(a.At(p), b.At(p)), Min(a.Left, b.Left), Min(a.Bottom, b.Bottom), Max(a.Right, b.Right), Max(a.Top, b.Top));

    public static Shape operator &(Shape a, Shape b) =>
        new(p => Max(a.At(p), b.At(p)), Max(a.Left, b.Left), Max(a.Bottom, b.Bottom), Min(a.Right, b.Right), Min(a.Top, b.Top));

    public static Shape operator -(Shape a, Shape b) => new(p => Max(a.At(p), -b.At(p)), a.Left, a.Bottom, a.Right, a.Top);

    public float At(Vector2 p) => distance(p);

    /// <summary>Joined so softly that the corner between both is filled.</summary>
    public Shape Melt(Shape other, float k) => new(p =>
    {
        // Where a and b are equal, share is .5 and the distance drops by k / 4; where they differ
        // by k or more, the smaller one is left as it is. k must be above 0.
        float a = At(p), b = other.At(p), share = Math.Clamp(.5f + .5f * (b - a) / k, 0, 1);
        return b + (a - b) * share - k * share * (1 - share);
    }, Min(Left, other.Left), Min(Bottom, other.Bottom), Max(Right, other.Right), Max(Top, other.Top));

    public Shape Grown(float r) => new(p => At(p) - r, Left - r, Bottom - r, Right + r, Top + r);

    public Shape Moved(float x, float y) => new(p => At(p - new Vector2(x, y)), Left + x, Bottom + y, Right + x, Top + y);

    /// <summary>The outline of the shape, with this width to both sides.</summary>
    public Shape Outline(float width) => new(p => Abs(At(p)) - width, Left - width, Bottom - width, Right + width, Top + width);

    /// <summary>Turned by degrees around a point.</summary>
    public Shape Turned(float degrees, float x, float y)
    {
        // The point is turned back, which turns the shape forwards: against the clock, as y points
        // up.
        var (sin, cos) = SinCos(-degrees * PI / 180);
        var middle = new Vector2(x, y);
        // The farthest corner gives a square that holds the shape at any angle: a box of 6 by 8
        // around its middle reaches 5.
        var reach = Max(Max(Corner(Left, Bottom), Corner(Right, Bottom)), Max(Corner(Left, Top), Corner(Right, Top)));
        return new(p =>
        {
            var q = p - middle;
            return At(new Vector2(q.X * cos - q.Y * sin, q.X * sin + q.Y * cos) + middle);
        }, x - reach, y - reach, x + reach, y + reach);

        float Corner(float cornerX, float cornerY) => (new Vector2(cornerX, cornerY) - middle).Length();
    }

    /// <summary>
    /// Without a turn the tight box is kept, which Turned would replace by its square.
    /// </summary>
    Shape AtAngle(float degrees, float x, float y) => degrees == 0 ? this : Turned(degrees, x, y);
}
