namespace Vantoria.Game.Core;

/// <summary>
/// Tests where the physics would be too coarse or would meet the wrong colliders. The battle plays in the plane of Y and Z, so the tests
/// for it leave out X. Angles are degrees.
/// </summary>
public static class QorPhysics
{
    // Farther away nothing is hit.
    const float FarthestHit = 100000;

    /// <summary>The squared distance to the nearest point of the line.</summary>
    public static float DistPointLine(Vector3 lineStart, Vector3 lineEnd, Vector3 targetPoint)
    {
        var line = lineEnd - lineStart;
        var along = Vector3.Dot(line, targetPoint - lineStart);
        if (along <= 0)
            return Vector3.DistanceSquared(targetPoint, lineStart);
        var length = line.LengthSquared();
        if (along >= length)
            return Vector3.DistanceSquared(targetPoint, lineEnd);
        return Vector3.DistanceSquared(targetPoint, lineStart) - along * along / length;
    }

    public static bool TestSphereCapsule(Vector3 sphereCenter, float sphereR, Vector3 capsuleStart, Vector3 capsuleEnd, float capsuleR) =>
        DistPointLine(capsuleStart, capsuleEnd, sphereCenter) <= (sphereR + capsuleR) * (sphereR + capsuleR);

    static bool TestPointSphere(Vector3 point, Vector3 sphereCenter, float sphereR) =>
        Vector3.Distance(point, sphereCenter) <= sphereR;

    public static bool TestSphereSphere(Vector3 sphereCenter1, float sphereR1, Vector3 sphereCenter2, float sphereR2) =>
        Vector3.DistanceSquared(sphereCenter1, sphereCenter2) <= (sphereR1 + sphereR2) * (sphereR1 + sphereR2);

    public static bool TestLineSphere(Vector3 lineStart, Vector3 lineEnd, Vector3 sphereCenter, float sphereR)
    {
        var length = Vector3.Distance(lineStart, lineEnd);
        if (length < 0.001f)
            return TestPointSphere(lineStart, sphereCenter, sphereR);

        var toStart = lineStart - sphereCenter;
        var along = Vector3.Dot(toStart, (lineEnd - lineStart) / length);
        var outside = toStart.LengthSquared() - sphereR * sphereR;
        if (outside > 0 && along > 0)
            return false;
        var depth = along * along - outside;
        return depth >= 0 && -along - MathF.Sqrt(depth) <= length;
    }

    /// <summary>The ray has no end.</summary>
    public static bool TestRaySphere(Vector3 linePos, Vector3 lineVector, Vector3 spherePos, float sphereR)
    {
        var toStart = linePos - spherePos;
        var outside = toStart.LengthSquared() - sphereR * sphereR;
        if (outside <= 0)
            return true;
        var along = Vector3.Dot(toStart, Maths.Normal(lineVector));
        return along <= 0 && along * along >= outside;
    }

    /// <summary>The nearest solid collider.</summary>
    public static bool RaycastNoTrigger(Vector3 origin, Vector3 direction, out RayHit hitinfo, float distance, int layerMask) =>
        PhysicsWorld.RayCast(origin, direction, out hitinfo, Math.Min(distance, FarthestHit), layerMask, TriggerHits.Ignore);

    /// <inheritdoc cref="RaycastNoTrigger(Vector3, Vector3, out RayHit, float, int)"/>
    public static bool RaycastNoTrigger(
        Vector3 origin, Vector3 direction, out Vector3 hitpos, out Vector3 hitnormal, float distance, int layerMask)
    {
        var hits = RaycastNoTrigger(origin, direction, out var hit, distance, layerMask);
        (hitpos, hitnormal) = hits ? (hit.Point, hit.Normal) : (Vector3.Zero, Vector3.UnitY);
        return hits;
    }

    /// <summary>The nearest solid collider in the way of a sphere.</summary>
    public static bool SphereCastNoTrigger(
        Vector3 origin, Vector3 direction, out RayHit hitinfo, float distance, float radius, int layerMask) =>
        PhysicsWorld.SphereCast(origin, radius, direction, out hitinfo, Math.Min(distance, FarthestHit), layerMask, TriggerHits.Ignore);

    /// <summary>How far one direction has to turn about X to become the other, from 0 to below 360.</summary>
    public static float AngleAxisX(Vector3 fromVector, Vector3 toVector)
    {
        var angle = Maths.Angle(fromVector with { X = 0 }, toVector with { X = 0 });
        return fromVector.Z * toVector.Y - fromVector.Y * toVector.Z > 0 ? 360 - angle : angle;
    }

    /// <summary>A direction outside the arc becomes the end of the arc that is nearer.</summary>
    public static Vector3 AdustVectorAxisX(Vector3 targetVector, Vector3 fromVector, Vector3 toVector)
    {
        var arc = AngleAxisX(fromVector, toVector);
        var turn = AngleAxisX(fromVector, targetVector);
        var nearest = turn <= arc ? targetVector : 360 - turn >= turn - arc ? toVector : fromVector;
        return nearest with { X = 0 };
    }

    /// <summary>The centre is a point in the space of the node; the radii are those of the world.</summary>
    public static bool TestSphereSphereYZ(Transform t, Vector3 center, float radius, Vector3 targetPosition, float targetRadius) =>
        Vector3.Distance(t.ToWorld(center) with { X = 0 }, targetPosition with { X = 0 }) <= radius + targetRadius;

    /// <summary>The nearest point of a box that is turned as the node; its size is that in the world. Only Y and Z count.</summary>
    static Vector3 ClosestPtPointOBB(Transform t, Vector3 center, Vector3 size, Vector3 targetPosition)
    {
        var middle = t.ToWorld(center) with { X = 0 };
        var way = (targetPosition with { X = 0 }) - middle;
        Vector3 up = t.Up, forward = t.Forward;
        return middle
            + up * Math.Clamp(Vector3.Dot(way, up), -size.Y / 2, size.Y / 2)
            + forward * Math.Clamp(Vector3.Dot(way, forward), -size.Z / 2, size.Z / 2);
    }

    /// <inheritdoc cref="ClosestPtPointOBB"/>
    public static bool TestBoxSphereYZ(Transform t, Vector3 center, Vector3 size, Vector3 targetPosition, float targetRadius)
    {
        var nearest = ClosestPtPointOBB(t, center, size, targetPosition);
        return Vector3.DistanceSquared(nearest with { X = 0 }, targetPosition with { X = 0 }) <= targetRadius * targetRadius;
    }

    /// <summary>Turns the node until it looks along the plane of the battle.</summary>
    public static void ProjectionYZ(Transform t) => t.LookAt(t.Position + (t.Forward with { X = 0 }), t.Up);

    /// <summary>Twice the signed area; positive for counterclockwise corners.</summary>
    static float Signed2DTriArea(Vector2 a, Vector2 b, Vector2 c) => (a.X - c.X) * (b.Y - c.Y) - (a.Y - c.Y) * (b.X - c.X);

    /// <summary>Whether two lines cross: where, and after which part of the first one. Lines that only touch do not cross.</summary>
    public static bool Test2DSegmentSegment(Vector2 a, Vector2 b, Vector2 c, Vector2 d, out float t, out Vector2 p)
    {
        (t, p) = (0, Vector2.Zero);
        float abd = Signed2DTriArea(a, b, d), abc = Signed2DTriArea(a, b, c);
        if (abd == 0 || abc == 0 || abd * abc >= 0)
            return false;
        var cda = Signed2DTriArea(c, d, a);
        var cdb = cda + abc - abd;
        if (cda == 0 || cdb == 0 || cda * cdb >= 0)
            return false;
        t = cda / (cda - cdb);
        p = a + t * (b - a);
        return true;
    }

    /// <summary>Whether the target lies in a cone of this width; it counts as a point. A mirrored cone also opens backwards.</summary>
    public static bool TestTargetInAngle(
        Vector3 targetPosition, float targetRadius, Vector3 center, Vector3 forward, float angle, bool isEnabledMirror)
    {
        var way = targetPosition - center;
        return Maths.Angle(forward, way) <= angle * 0.5f || isEnabledMirror && Maths.Angle(-forward, way) <= angle * 0.5f;
    }
}
