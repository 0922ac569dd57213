/*
 * Describes one convex part to Jitter through its farthest point in a direction, its bounding box
 * and its answer to rays. Kind chooses the formula; each is worked out in the part's own space or
 * axes, and Turn and then Center lead from there to the body's space. Boxes answer rays by their
 * own slab test in RayOnBox, while spheres and capsules leave them to Jitter.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Vantoria.Engine.Physics;

/// <summary>One box, sphere or capsule of a collider, placed in the space of its Jitter body.</summary>
sealed class ConvexPart(Collider owner) : RigidBodyShape
{
    internal readonly Collider Owner = owner;

    /// <summary>
    /// Decides which sizes count: Half for a box, Radius for a sphere, Radius and HalfLength for a
    /// capsule.
    /// </summary>
    internal PartKind Kind;
    internal JVector Half;

    /// <summary>A capsule lies along its own y.</summary>
    internal float Radius, HalfLength;
    internal JVector Center;
    internal JQuaternion Turn = JQuaternion.Identity;

    public override void SupportMap(in JVector direction, out JVector point)
    {
        var d = JVector.ConjugatedTransform(direction, Turn);
        if (Kind == PartKind.Box)
        {
            // The corner on the direction's side: half sizes (1, 2, 3) and direction (1, -1, 0)
            // give (1, -2, 3).
            point = new(MathF.CopySign(Half.X, d.X), MathF.CopySign(Half.Y, d.Y), MathF.CopySign(Half.Z, d.Z));
        }
        else
        {
            // The direction may have any length; one of almost 0 gets a fixed point, as dividing
            // by it would give no usable number.
            var length = d.Length();
            point = length < 1e-12f ? new(0, Radius, 0) : d * (Radius / length);
            // A capsule is a sphere moved to the end of its middle line that lies farther in the
            // direction.
            if (Kind == PartKind.Capsule)
                point.Y += MathF.CopySign(HalfLength, d.Y);
        }
        point = JVector.Transform(point, Turn) + Center;
    }

    public override void GetCenter(out JVector point) => point = Center;

    public override void CalculateBoundingBox(in JQuaternion orientation, in JVector position, out JBoundingBox box)
    {
        var center = JVector.Transform(Center, orientation) + position;
        JVector half;
        if (Kind == PartKind.Sphere)
        {
            half = new(Radius);
        }
        else
        {
            // Turn applies first, then the body's orientation. A capsule's box is that of its
            // middle line, widened by the radius on all sides: upright with HalfLength 2 and
            // Radius 0.5 it reaches (0.5, 2.5, 0.5).
            var m = JMatrix.CreateFromQuaternion(orientation * Turn);
            half = Kind == PartKind.Box ? Reach(m, Half) : Reach(m, new(0, HalfLength, 0)) + new JVector(Radius);
        }
        box = new(center - half, center + half);
    }

    /// <summary>
    /// Half size of the upright box around a turned one. A quarter turn about z makes (2, 1, 3) of
    /// (1, 2, 3).
    /// </summary>
    static JVector Reach(in JMatrix m, JVector half) => new(
        MathF.Abs(m.M11) * half.X + MathF.Abs(m.M12) * half.Y + MathF.Abs(m.M13) * half.Z,
        MathF.Abs(m.M21) * half.X + MathF.Abs(m.M22) * half.Y + MathF.Abs(m.M23) * half.Z,
        MathF.Abs(m.M31) * half.X + MathF.Abs(m.M32) * half.Y + MathF.Abs(m.M33) * half.Z);

    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float at)
    {
        if (Kind != PartKind.Box)
            return base.LocalRayCast(origin, direction, out normal, out at);
        // Turning keeps lengths, so the distance, counted in lengths of direction, holds in the
        // body's space too; only the normal must be turned back.
        var hit = RayOnBox(JVector.ConjugatedTransform(origin - Center, Turn).V(), JVector.ConjugatedTransform(direction, Turn).V(),
            Half.V(), out var n, out at);
        normal = JVector.Transform(n.J(), Turn);
        return hit;
    }

    /// <summary>Exact for boxes of any size, also without thickness. Inside: true with distance 0 and no normal.</summary>
    internal static bool RayOnBox(Vector3 from, Vector3 direction, Vector3 half, out Vector3 normal, out float at)
    {
        // The stretch of the ray that lies between the faces of all axes looked at so far.
        float enter = float.NegativeInfinity, leave = float.PositiveInfinity;
        var axis = 0;
        normal = default;
        at = 0;
        for (var i = 0; i < 3; i++)
        {
            float p = from[i], d = direction[i], h = half[i];
            // Parallel to these faces the ray is between them all along or never. Dividing would
            // give NaN for a flat box hit edge-on.
            if (MathF.Abs(d) < 1e-9f)
            {
                if (MathF.Abs(p) > h)
                    return false;
                continue;
            }
            // From -3 with direction 1 and half size 1, near is 2 and far is 4. Without thickness
            // both are equal, which still counts as a hit below.
            float near = (-MathF.CopySign(h, d) - p) / d, far = (MathF.CopySign(h, d) - p) / d;
            if (near > enter)
                (enter, axis) = (near, i);
            leave = MathF.Min(leave, far);
        }
        // Either the ray leaves one pair of faces before it enters another, or the box lies behind
        // it.
        if (enter > leave || leave < 0)
            return false;
        if (enter < 0)
            return true;
        at = enter;
        // The face entered last is the one hit; its normal points against the ray.
        normal[axis] = -MathF.Sign(direction[axis]);
        return true;
    }

    /// <summary>Mass belongs to the body: nothing may ask its parts for it.</summary>
    public override void CalculateMassInertia(out JSymmetricMatrix inertia, out JVector center, out float mass) =>
        throw new NotSupportedException();
}

enum PartKind
{
    Box,
    Sphere,
    Capsule,
}
