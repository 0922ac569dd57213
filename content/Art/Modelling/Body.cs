/*
 * Gives the signed distance from a point to one of five simple shapes, and the size of the box
 * around such a shape. Distance first brings the point into the shape's own frame, then picks a
 * formula by Kind and leaves the two longer ones to Tapered and RoundCone. Measure needs no point
 * and works from the same fields.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Modelling;

internal enum BodyKind
{
    Ball,
    /// <summary>
    /// Runs from A to B with round ends, of radius R1 at A and R2 at B.
    /// </summary>
    Cone,
    Box,
    /// <summary>
    /// Lies around its own Y axis: R1 reaches to the middle of the tube, R2 is the tube's own
    /// radius.
    /// </summary>
    Ring,
    Skirt,
}

/// <summary>A simple body as the distance to its surface, negative inside.</summary>
/// <param name="B">The radii of an ellipsoid, the other end of a cone, half the size of a box, half the height and the rounding of a skirt.</param>
/// <param name="Blend">Width of the smooth transition to the earlier bodies.</param>
internal readonly record struct Body(BodyKind Kind, Vector3 A, Vector3 B, float R1, float R2, float Blend, Quaternion Turn, bool IsCut = false)
{
    public float Distance(Vector3 at)
    {
        // The conjugate undoes a unit rotation, so the formulas below can treat the body as
        // unturned.
        var q = Turn.IsIdentity ? at - A : Vector3.Transform(at - A, Quaternion.Conjugate(Turn));
        switch (Kind)
        {
            case BodyKind.Ball:
                float near = (q / B).Length(), slope = (q / (B * B)).Length();
                // Exact for a sphere, an estimate for other ellipsoids: radius 2 and q (4, 0, 0)
                // give near 2, slope 1 and distance 2. At the middle slope is 0, and the smallest
                // radius answers instead of 0 / 0.
                return slope < 1e-6f ? -Min(B.X, Min(B.Y, B.Z)) : near * (near - 1) / slope;
            case BodyKind.Box:
                // The core is smaller by R1 and grown again at the end, so rounding never pushes
                // the faces beyond B.
                var beyond = Vector3.Abs(q) - B + new Vector3(R1);
                return Vector3.Max(beyond, Vector3.Zero).Length() + Min(Max(beyond.X, Max(beyond.Y, beyond.Z)), 0) - R1;
            case BodyKind.Ring:
                return new Vector2(new Vector2(q.X, q.Z).Length() - R1, q.Y).Length() - R2;
            case BodyKind.Skirt:
                return Tapered(q, B.X - B.Y, Max(.001f, R1 - B.Y), Max(.001f, R2 - B.Y)) - B.Y;
            default:
                return RoundCone(q, B - A, R1, R2);
        }
    }

    /// <summary>Half the size of the box around it, and its thinnest measure.</summary>
    public (Vector3 Reach, float Thin) Measure()
    {
        // A cone's half size is that of its thicker end, without the way from A to B. Its thin
        // measure stays at half the thicker radius or more: .2 and .02 give .1.
        var (half, thin) = Kind switch
        {
            BodyKind.Ball => (B, Min(B.X, Min(B.Y, B.Z))),
            BodyKind.Cone => (new Vector3(Max(R1, R2)), Max(Min(R1, R2), Max(R1, R2) * .5f)),
            BodyKind.Box => (B, Min(B.X, Min(B.Y, B.Z))),
            BodyKind.Ring => (new Vector3(R1 + R2, R2, R1 + R2), R2),
            _ => (new Vector3(Max(R1, R2), B.X, Max(R1, R2)), Min(B.X, Max(R1, R2))),
        };
        // Adding the absolute turned half axes gives the upright box around the turned one.
        var reach = Vector3.Abs(Vector3.Transform(new(half.X, 0, 0), Turn)) + Vector3.Abs(Vector3.Transform(new(0, half.Y, 0), Turn))
            + Vector3.Abs(Vector3.Transform(new(0, 0, half.Z), Turn));
        return (reach, thin);
    }

    static float Tapered(Vector3 p, float half, float low, float high)
    {
        var q = new Vector2(new Vector2(p.X, p.Z).Length(), p.Y);
        Vector2 side = new(high - low, 2 * half), rim = new(high, half);
        // Worked in the half plane of radius and height: cap leads from the nearest flat end, wall
        // from the nearest point of the slanted side. The point is inside only when both say so.
        var cap = new Vector2(q.X - Min(q.X, q.Y < 0 ? low : high), Abs(q.Y) - half);
        var wall = q - rim + side * Math.Clamp(Vector2.Dot(rim - q, side) / side.LengthSquared(), 0, 1);
        return (wall.X < 0 && cap.Y < 0 ? -1 : 1) * Sqrt(Min(cap.LengthSquared(), wall.LengthSquared()));
    }

    static float RoundCone(Vector3 from, Vector3 axis, float r1, float r2)
    {
        var length2 = axis.LengthSquared();
        if (length2 < 1e-9f)
            return from.Length() - Max(r1, r2);
        // Lengths stay multiplied by length2 until per divides them out, which saves roots. With
        // axis (0, 2, 0), radii 1 and a point at height 5, z2 is 144, so the far end answers 12 /
        // 4 - 1 = 2.
        float taper = r1 - r2, a2 = length2 - taper * taper, per = 1 / length2, y = Vector3.Dot(from, axis), z = y - length2;
        float x2 = (from * length2 - axis * y).LengthSquared(), y2 = y * y * length2, z2 = z * z * length2, k = Sign(taper) * taper * taper * x2;
        if (Sign(z) * a2 * z2 > k)
            return Sqrt(x2 + z2) * per - r2;
        if (Sign(y) * a2 * y2 < k)
            return Sqrt(x2 + y2) * per - r1;
        return (Sqrt(x2 * a2 * per) + y * taper) * per - r1;
    }
}
