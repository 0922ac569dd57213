namespace Vantoria.Game.Core.Trials;

/// <summary>Shows the shapes of <see cref="QorPhysics"/> as wires for one frame. Only debug builds draw them. Nothing uses it yet.</summary>
public static class QorGismo
{
    const int CircleParts = 32;
    const float Thickness = 0.02f;

    // Shorter than any frame, so the wires are gone before the next one is drawn.
    const float OneFrame = 0.0001f;

    static Material? material;

    /// <summary>The centre is a point in the space of the node; length and radius are those of the world.</summary>
    public static void DrawWireCapsule(Transform t, Vector3 center, float length, float r)
    {
        var middle = t.ToWorld(center);
        if (length < 0.001f)
        {
            DrawSphere(Matrix4x4.Identity, middle, r);
            return;
        }
        Vector3 end = t.Forward * length, side = t.Up * r;
        DrawSphere(Matrix4x4.Identity, middle + end, r);
        DrawSphere(Matrix4x4.Identity, middle - end, r);
        DrawLine(Matrix4x4.Identity, middle + end + side, middle - end + side);
        DrawLine(Matrix4x4.Identity, middle + end - side, middle - end - side);
    }

    /// <summary>Draws a wire box in the node's local space.</summary>
    public static void DrawWireBox(Transform t, Vector3 center, Vector3 size)
    {
        var low = center - size / 2;
        // Each corner is joined to those that lie one side farther.
        for (var corner = 0; corner < 8; corner++)
            for (var side = 1; side < 8; side *= 2)
                if ((corner & side) == 0)
                    DrawLine(t.LocalToWorld, Corner(corner), Corner(corner | side));

        Vector3 Corner(int sides) => low + size * new Vector3(sides & 1, sides >> 1 & 1, sides >> 2);
    }

    /// <inheritdoc cref="DrawWireBox"/>
    public static void DrawWireSphere(Transform t, Vector3 center, float size) => DrawSphere(t.LocalToWorld, center, size);

    /// <summary>In the space of the node: opens by the angle to both sides of the direction.</summary>
    public static void DrawWirteTriangle(Transform t, Vector3 center, Vector3 dir, float dist, float angle)
    {
        var way = Maths.Normal(dir) * dist;
        DrawLine(t.LocalToWorld, center, Turned(angle), Turned(-angle), center);

        Vector3 Turned(float degrees) => center + Vector3.Transform(way, Maths.AngleAxis(degrees, Vector3.UnitX));
    }

    static void DrawSphere(Matrix4x4 space, Vector3 center, float radius)
    {
        DrawCircle(space, center, Vector3.UnitX * radius, Vector3.UnitY * radius);
        DrawCircle(space, center, Vector3.UnitY * radius, Vector3.UnitZ * radius);
        DrawCircle(space, center, Vector3.UnitZ * radius, Vector3.UnitX * radius);
    }

    static void DrawCircle(Matrix4x4 space, Vector3 center, Vector3 across, Vector3 along)
    {
        Span<Vector3> points = stackalloc Vector3[CircleParts + 1];
        for (var i = 0; i <= CircleParts; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / CircleParts);
            points[i] = center + across * cos + along * sin;
        }
        DrawLine(space, points);
    }

    static void DrawLine(Matrix4x4 space, params ReadOnlySpan<Vector3> points)
    {
        if (!App.IsDebugBuild)
            return;
        if (material == null)
            material = new(Shader.Find("Line/Fade")!);
        var line = new SceneObject(nameof(QorGismo)).With<LineRenderer>();
        (line.SharedMaterial, line.StartWidth, line.EndWidth) = (material, Thickness, Thickness);
        line.Count = points.Length;
        for (var i = 0; i < points.Length; i++)
            line.SetPoint(i, Vector3.Transform(points[i], space));
        Objects.Destroy(line.Object, OneFrame);
    }
}
