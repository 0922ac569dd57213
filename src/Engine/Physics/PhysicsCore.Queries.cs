/*
 * Answers the physics queries in two stages: a broad search of Jitter's tree fills the shared
 * `found`, then exact tests on its parts decide what reaches the caller's span. Rays run in
 * `RayCast`; the sphere, capsule and box queries only prepare a shape and its half extents for
 * `Cast` or `Overlap`. All three begin with `Sync`, so that moved nodes and waiting colliders are
 * in place before the search. Because `found` and the marks made with `query` are shared, one
 * query has to end before the next begins.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Vantoria.Engine.Physics;

// Rays, moved shapes and overlaps. Each sees the world as it is now, with all that game code did since the last step.
sealed partial class PhysicsCore
{
    /// <summary>
    /// Cap on the length of rays and casts. It keeps the search box finite: an infinite length
    /// times a direction component of 0 would be NaN.
    /// </summary>
    const float Endless = 100_000;

    /// <summary>Longer rays are tested along their length, instead of with a box around the whole ray.</summary>
    const float FarAside = 20;

    /// <summary>Tolerance for rays that end exactly on a surface.</summary>
    const float Touch = 1e-4f;

    /// <summary>
    /// Number of the current query. A collider whose `StartedIn` equals it is marked for this query
    /// alone, so old marks need no clearing.
    /// </summary>
    int query;

    /// <summary>Returns the number of hits, nearest first; the furthest are dropped when they don't fit.</summary>
    internal int RayCast(Vector3 from, Vector3 direction, Span<RayHit> hits, float length, int mask, TriggerHits triggers)
    {
        Sync();
        var scale = direction.Length();
        if (scale < 1e-9f || hits.IsEmpty)
            return 0;
        direction /= scale;
        length = MathF.Min(length, Endless);

        found.Clear();
        var reach = Vector3.Abs(direction) * length;
        // The left side is the sum of the two smaller extents, so it measures slant and not
        // length. A ray along an axis gives 0 and takes the box even at full length; one with
        // extents 60, 0 and 80 gives 60 and is searched as a ray. That search isn't told the
        // length, so the check on `at` below drops what lies beyond.
        if (Vector3.Dot(reach, Vector3.One) - MathF.Max(reach.X, MathF.Max(reach.Y, reach.Z)) < FarAside)
            World.DynamicTree.Query(ref found, Around(from, from + direction * length, new(Touch)));
        else
            World.DynamicTree.Query(ref found, from.J(), direction.J());
        query++;
        var n = 0;
        JVector start = from.J(), way = direction.J();
        foreach (var part in found.Parts)
        {
            // A collider of several parts is left out as a whole when the ray begins in one of them.
            var collider = OwnerOf(part);
            // A zero normal means that the ray begins inside the part. Marking needs its own pass,
            // since another part of the same collider may come earlier in `found`. Colliders of
            // one part need no mark: the zero normal drops them below.
            if (collider.Parts.Length > 1 && Wanted(collider, mask, triggers) && part.WorldBoundingBox.Contains(start)
                && part.RayCast(start, way, out var face, out _) && face == JVector.Zero)
                collider.StartedIn = query;
        }
        foreach (var part in found.Parts)
        {
            var collider = OwnerOf(part);
            if (!Wanted(collider, mask, triggers) || collider.StartedIn == query
                || !part.RayCast(start, way, out var normal, out var at) || normal == JVector.Zero || at > length + Touch)
                continue;
            // `at` may exceed the length by `Touch`; the reported distance is cut back to the
            // length.
            n = Insert(hits, n, new(collider, MathF.Min(at, length), from + direction * at, normal.V()));
        }
        // Widget colliders are found by rays only. The hits so far and their count go along, so
        // that both kinds share one span.
        return Widgets.RayCast(from, direction, length, mask, triggers, hits, n);
    }

    internal int SphereCast(Vector3 from, float radius, Vector3 direction, Span<RayHit> hits, float length,
        int mask, TriggerHits triggers, bool withOverlapped) =>
        Cast(new SupportPrimitives.Sphere(radius), JQuaternion.Identity, from, new(radius), direction, hits, length, mask, triggers, withOverlapped);

    /// <summary>
    /// `Capsule` has to stay the first argument: it sets `turn`, which the next one reads.
    /// </summary>
    internal int CapsuleCast(Vector3 a, Vector3 b, float radius, Vector3 direction, Span<RayHit> hits, float length,
        int mask, TriggerHits triggers, bool withOverlapped) =>
        Cast(Capsule(a, b, radius, out var turn), turn, (a + b) / 2, CapsuleHalf(a, b, radius), direction,
            hits, length, mask, triggers, withOverlapped);

    internal int OverlapSphere(Vector3 center, float radius, Span<Collider?> colliders, int mask, TriggerHits triggers) =>
        Overlap(new SupportPrimitives.Sphere(radius + Touch), JQuaternion.Identity, center, new(radius), colliders, mask, triggers);

    internal int OverlapCapsule(Vector3 a, Vector3 b, float radius, Span<Collider?> colliders, int mask, TriggerHits triggers) =>
        Overlap(Capsule(a, b, radius + Touch, out var turn), turn, (a + b) / 2, CapsuleHalf(a, b, radius), colliders, mask, triggers);

    /// <summary>
    /// The half diagonal bounds the box in any rotation: half sizes 1, 2 and 2 give 3 on each axis.
    /// </summary>
    internal int OverlapBox(Vector3 center, Vector3 half, Quaternion rotation, Span<Collider?> colliders, int mask, TriggerHits triggers) =>
        Overlap(new SupportPrimitives.Box((half + new Vector3(Touch)).J()), rotation.J(), center, new(half.Length()), colliders, mask, triggers);

    /// <summary>Puts a hit in its place: one for each collider, nearest first, of equal ones the older first.</summary>
    internal static int Insert(Span<RayHit> hits, int n, in RayHit hit)
    {
        for (var k = 0; k < n; k++)
        {
            if (!ReferenceEquals(hits[k].Collider, hit.Collider))
                continue;
            if (hits[k].Distance <= hit.Distance)
                return n;
            // The new hit is nearer: the old one is taken out here, and the new one finds its own
            // place below.
            hits[(k + 1)..n].CopyTo(hits[k..]);
            n--;
            break;
        }
        var i = n;
        while (i > 0 && (hits[i - 1].Distance, hits[i - 1].Collider.Age).CompareTo((hit.Distance, hit.Collider.Age)) > 0)
            i--;
        if (i == hits.Length)
            return n;
        // In a full span the last hit falls off. With room for four, distances 1, 3, 5, 7 and a
        // new 4, `i` is 2 and `kept` is 3, which leaves 1, 3, 4, 5.
        var kept = Math.Min(n, hits.Length - 1);
        hits[i..kept].CopyTo(hits[(i + 1)..]);
        hits[i] = hit;
        return kept + 1;
    }

    int Cast<TShape>(TShape shape, JQuaternion turn, Vector3 from, Vector3 half, Vector3 direction,
        Span<RayHit> hits, float length, int mask, TriggerHits triggers, bool withOverlapped)
        where TShape : struct, ISupportMappable
    {
        Sync();
        if (hits.IsEmpty)
            return 0;
        var scale = direction.Length();
        // Without a direction the cast becomes a test on the spot: length 0, with an arbitrary
        // axis only to give the sweep a valid direction.
        if (scale < 1e-9f)
            (direction, length) = (Vector3.UnitY, 0);
        else
            direction /= scale;
        length = MathF.Min(length, Endless);

        found.Clear();
        World.DynamicTree.Query(ref found, Around(from, from + direction * length, half + new Vector3(Touch)));
        query++;
        var n = 0;
        JVector start = from.J(), way = direction.J();
        if (!withOverlapped)
        {
            foreach (var part in found.Parts)
            {
                var collider = OwnerOf(part);
                if (collider.Parts.Length > 1 && Wanted(collider, mask, triggers) && Overlaps(shape, turn, start, part))
                    collider.StartedIn = query;
            }
        }
        foreach (var part in found.Parts)
        {
            var collider = OwnerOf(part);
            if (!Wanted(collider, mask, triggers) || collider.StartedIn == query
                || !part.Sweep(shape, turn, start, way, out _, out var on, out var normal, out var at) || at > length + Touch)
                continue;
            // A shape that overlaps from the start has no point of first contact, so the hit gets
            // distance 0, the start position and a normal facing back along the way.
            if (at > 0)
                n = Insert(hits, n, new(collider, MathF.Min(at, length), on.V(), -normal.V()));
            else if (withOverlapped)
                n = Insert(hits, n, new(collider, 0, from, -direction));
        }
        return n;
    }

    int Overlap<TShape>(TShape shape, JQuaternion turn, Vector3 center, Vector3 half, Span<Collider?> colliders, int mask, TriggerHits triggers)
        where TShape : struct, ISupportMappable
    {
        Sync();
        found.Clear();
        World.DynamicTree.Query(ref found, Around(center, center, half + new Vector3(Touch)));
        query++;
        var n = 0;
        var place = center.J();
        foreach (var part in found.Parts)
        {
            var collider = OwnerOf(part);
            if (collider.StartedIn == query || !Wanted(collider, mask, triggers) || !Overlaps(shape, turn, place, part))
                continue;
            // Here the mark means "already seen", so a collider of several parts is listed once.
            // It is set before the check for room, which spares the other parts of a dropped
            // collider their test.
            collider.StartedIn = query;
            var i = n;
            while (i > 0 && colliders[i - 1]!.Age > collider.Age)
                i--;
            // The list is ordered by `Age`, lowest first. A full span drops the highest, so a
            // count equal to its length may hide further colliders.
            if (i == colliders.Length)
                continue;
            var kept = Math.Min(n, colliders.Length - 1);
            colliders[i..kept].CopyTo(colliders[(i + 1)..]);
            colliders[i] = collider;
            n = kept + 1;
        }
        return n;
    }

    static bool Overlaps<TShape>(in TShape shape, in JQuaternion turn, in JVector center, RigidBodyShape part) where TShape : ISupportMappable
    {
        ref var place = ref part.RigidBody.Data;
        return NarrowPhase.Overlap(shape, part, turn, place.Orientation, center, place.Position);
    }

    /// <summary>
    /// Bit n of the mask admits layer n: mask 5 takes layers 0 and 2.
    /// </summary>
    static bool Wanted(Collider collider, int mask, TriggerHits triggers) =>
        (mask >> collider.Layer & 1) != 0 && (triggers == TriggerHits.Include || !collider.IsTrigger);

    static JBoundingBox Around(Vector3 from, Vector3 to, Vector3 half) => new((Vector3.Min(from, to) - half).J(), (Vector3.Max(from, to) + half).J());

    static SupportPrimitives.Capsule Capsule(Vector3 a, Vector3 b, float radius, out JQuaternion turn)
    {
        // The shape stands along Y, so `turn` leads Y to the line from a to b. Ends closer than
        // 1e-5 give no usable direction and keep the identity.
        var length = (b - a).Length();
        turn = length < 1e-5f ? JQuaternion.Identity : JQuaternion.CreateFromToRotation(JVector.UnitY, ((b - a) / length).J());
        return new(radius, length / 2);
    }

    /// <summary>
    /// Ends (0, 0, 0) and (0, 0, 2) with radius 0.5 give (0.5, 0.5, 1.5), measured from the middle
    /// between them.
    /// </summary>
    static Vector3 CapsuleHalf(Vector3 a, Vector3 b, float radius) => Vector3.Abs(b - a) / 2 + new Vector3(radius);
}
