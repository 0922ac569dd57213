using Jitter2.LinearMath;

namespace Vantoria.Engine.Physics;

/// <summary>Contacts of spheres and capsules with each other and with boxes, in closed form.</summary>
// Jitter's general test takes ten times as long and gives slightly turned normals, which let units creep on flat ground.
static class RoundContacts
{
    internal struct Hit
    {
        public Vector3 OnA, OnB;

        /// <summary>Contact normal from a to b.</summary>
        public Vector3 Normal;
        public float Depth;
    }

    /// <summary>Finds up to three contacts; one of the two parts is round.</summary>
    internal static int Find(ConvexPart a, ConvexPart b, Span<Hit> hits)
    {
        if (b.Kind == PartKind.Box)
            return WithBox(a, b, hits);
        if (a.Kind == PartKind.Box)
        {
            var n = WithBox(b, a, hits);
            for (var i = 0; i < n; i++)
                hits[i] = new() { OnA = hits[i].OnB, OnB = hits[i].OnA, Normal = -hits[i].Normal, Depth = hits[i].Depth };
            return n;
        }

        Ends(a, out var a0, out var a1);
        Ends(b, out var b0, out var b1);
        NearestOfSegments(a0, a1, b0, b1, out var p, out var q);
        float gap = (q - p).Length(), reach = a.Radius + b.Radius;
        if (gap >= reach)
            return 0;
        var normal = gap > 1e-5f ? (q - p) / gap : Vector3.UnitY;
        hits[0] = new() { OnA = p + normal * a.Radius, OnB = q - normal * b.Radius, Normal = normal, Depth = reach - gap };
        return 1;
    }

    /// <summary>Whether two parts overlap; null for the pairs that have no short answer.</summary>
    internal static bool? Overlap(ConvexPart a, ConvexPart b)
    {
        if (a.Kind == PartKind.Box)
            (a, b) = (b, a);
        if (a.Kind == PartKind.Box || a.Kind == PartKind.Capsule && b.Kind == PartKind.Box)
            return null;
        Ends(a, out var a0, out var a1);
        if (b.Kind == PartKind.Box)
        {
            ref var body = ref b.RigidBody.Data;
            var center = JVector.ConjugatedTransform(JVector.ConjugatedTransform(a0.J() - body.Position, body.Orientation) - b.Center, b.Turn).V();
            return Vector3.Max(Vector3.Abs(center) - b.Half.V(), default).LengthSquared() <= a.Radius * a.Radius;
        }
        Ends(b, out var b0, out var b1);
        NearestOfSegments(a0, a1, b0, b1, out var p, out var q);
        var reach = a.Radius + b.Radius;
        return (q - p).LengthSquared() <= reach * reach;
    }

    /// <summary>The middles of the caps; both the same for a sphere, whose half length is 0.</summary>
    static void Ends(ConvexPart part, out Vector3 a, out Vector3 b)
    {
        ref var body = ref part.RigidBody.Data;
        var center = JVector.Transform(part.Center, body.Orientation) + body.Position;
        if (part.Kind == PartKind.Sphere)
        {
            a = b = center.V();
            return;
        }
        var along = JVector.Transform(JVector.Transform(new(0, part.HalfLength, 0), part.Turn), body.Orientation);
        a = (center - along).V();
        b = (center + along).V();
    }

    static int WithBox(ConvexPart round, ConvexPart box, Span<Hit> hits)
    {
        Ends(round, out var a, out var b);
        ref var body = ref box.RigidBody.Data;
        var half = box.Half.V();
        var turn = (body.Orientation * box.Turn).V();
        var back = Quaternion.Conjugate(turn);
        var center = (JVector.Transform(box.Center, body.Orientation) + body.Position).V();
        a = Vector3.Transform(a - center, back);

        var n = WithBall(a, half, round.Radius, hits, 0);
        if (round.Kind == PartKind.Capsule)
        {
            b = Vector3.Transform(b - center, back);
            n = WithBall(b, half, round.Radius, hits, n);
            var t = NearestOfAxis(a, b, half);
            if (t is > 0.02f and < 0.98f && n < 2)
                n = WithBall(Vector3.Lerp(a, b, t), half, round.Radius, hits, n);
        }
        foreach (ref var hit in hits[..n])
        {
            hit.OnA = Vector3.Transform(hit.OnA, turn) + center;
            hit.OnB = Vector3.Transform(hit.OnB, turn) + center;
            hit.Normal = Vector3.Transform(hit.Normal, turn);
        }
        return n;
    }

    /// <summary>Point of the axis closest to the box, from a (0) to b (1), by golden-section search: the distance has one minimum.</summary>
    static float NearestOfAxis(Vector3 a, Vector3 b, Vector3 half)
    {
        const float Section = 0.381966f;
        float from = 0, to = 1, m = Section, k = 1 - Section;
        float atM = Gap(Vector3.Lerp(a, b, m), half), atK = Gap(Vector3.Lerp(a, b, k), half);
        for (var i = 0; i < 18; i++)
        {
            if (atM <= atK)
            {
                to = k;
                (k, atK) = (m, atM);
                m = from + (to - from) * Section;
                atM = Gap(Vector3.Lerp(a, b, m), half);
            }
            else
            {
                from = m;
                (m, atM) = (k, atK);
                k = to - (to - from) * Section;
                atK = Gap(Vector3.Lerp(a, b, k), half);
            }
        }
        return (from + to) / 2;
    }

    static float Gap(Vector3 p, Vector3 half)
    {
        var q = Vector3.Abs(p) - half;
        return Vector3.Max(q, default).Length() + MathF.Min(MathF.Max(q.X, MathF.Max(q.Y, q.Z)), 0);
    }

    /// <summary>One ball against the box at the origin; returns the new count of hits.</summary>
    static int WithBall(Vector3 p, Vector3 half, float radius, Span<Hit> hits, int n)
    {
        var onBox = Vector3.Clamp(p, -half, half);
        var gap = (p - onBox).Length();
        if (gap >= radius)
            return n;

        Vector3 up;
        var depth = radius - gap;
        if (gap > 1e-5f)
        {
            up = (p - onBox) / gap;
        }
        else
        {
            // The ball's middle is inside: out by the nearest face.
            var room = half - Vector3.Abs(p);
            float way;
            if (room.X <= room.Y && room.X <= room.Z)
                (up, way) = (new(MathF.CopySign(1, p.X), 0, 0), room.X);
            else if (room.Y <= room.Z)
                (up, way) = (new(0, MathF.CopySign(1, p.Y), 0), room.Y);
            else
                (up, way) = (new(0, 0, MathF.CopySign(1, p.Z)), room.Z);
            onBox = p + up * way;
            depth = radius + way;
        }

        var hit = new Hit { OnA = p - up * radius, OnB = onBox, Normal = -up, Depth = depth };
        // Of two points at one place the solver keeps one: it has to be the deeper.
        for (var i = 0; i < n; i++)
        {
            if ((hits[i].OnB - onBox).LengthSquared() >= 0.01f)
                continue;
            if (hits[i].Depth < depth)
                hits[i] = hit;
            return n;
        }
        hits[n] = hit;
        return n + 1;
    }

    static void NearestOfSegments(Vector3 a0, Vector3 a1, Vector3 b0, Vector3 b1, out Vector3 p, out Vector3 q)
    {
        Vector3 u = a1 - a0, v = b1 - b0, w = a0 - b0;
        float a = Vector3.Dot(u, u), e = Vector3.Dot(v, v), f = Vector3.Dot(v, w), g = Vector3.Dot(u, w), s = 0, t = 0;
        if (a < 1e-9f)
        {
            t = e > 1e-9f ? Math.Clamp(f / e, 0, 1) : 0;
        }
        else if (e < 1e-9f)
        {
            s = Math.Clamp(-g / a, 0, 1);
        }
        else
        {
            float b = Vector3.Dot(u, v), d = a * e - b * b;
            // Parallel ones touch along a stretch: its middle.
            s = d > 1e-7f * a * e ? Math.Clamp((b * f - g * e) / d, 0, 1) : 0.5f;
            t = (b * s + f) / e;
            if (t < 0)
                (s, t) = (Math.Clamp(-g / a, 0, 1), 0);
            else if (t > 1)
                (s, t) = (Math.Clamp((b - g) / a, 0, 1), 1);
        }
        p = a0 + u * s;
        q = b0 + v * t;
    }
}
