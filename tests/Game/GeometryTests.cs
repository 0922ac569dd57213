/*
 * Checks the geometry behind hits and aiming: lines, rays, arcs, cones and boxes, mostly in the
 * plane of Y and Z in which the battle tests its shapes. Most cases lie just inside or just
 * outside a limit, so a changed comparison shows up. The last tests need a headless run, because
 * colliders and wire shapes live in a scene.
 */
namespace Vantoria.Game.Tests;

public class GeometryTests
{
    [Theory]
    [InlineData(0, 0, 10, 0, 5, 1, true)]
    [InlineData(0, 0, 10, 0, 12, 1, false)]        // beyond the end of the line
    [InlineData(0, 0, 10, 0, -2, 1, false)]        // behind its start
    [InlineData(5, 0, 5.0005f, 0, 5, 1, true)]     // as good as a point
    [InlineData(5, 0, 5.0005f, 0, 7, 1, false)]
    [InlineData(5, 0, 10, 0, 5.5f, 1, true)]       // starts inside
    public void A_line_meets_a_sphere(float y1, float z1, float y2, float z2, float center, float radius, bool meets) =>
        Assert.Equal(meets, QorPhysics.TestLineSphere(new(0, y1, z1), new(0, y2, z2), new(0, center, 0), radius));

    [Fact]
    public void A_ray_does_not_meet_what_lies_behind_it()
    {
        // The direction is not of length 1 and the sphere is 500 away, so neither the length nor
        // the distance may limit the ray.
        Assert.True(QorPhysics.TestRaySphere(Vector3.Zero, new(0, 3, 0), new(0, 500, 0.5f), 1));
        Assert.False(QorPhysics.TestRaySphere(Vector3.Zero, new(0, -3, 0), new(0, 500, 0.5f), 1));
        // A ray without direction is only a point, which here lies inside the sphere.
        Assert.True(QorPhysics.TestRaySphere(Vector3.Zero, default, new(0, 0.5f, 0), 1));
        // The distance is squared: the point at 5 lies 2 beyond the end at 3, and 2 × 2 = 4.
        Assert.Equal(4, QorPhysics.DistPointLine(Vector3.Zero, new(0, 3, 0), new(0, 5, 0)));
    }

    /// <summary>The arc goes from up to forward, a quarter turn.</summary>
    [Theory]
    [InlineData(60, 60)]
    [InlineData(200, 90)]
    [InlineData(225, 90)]
    [InlineData(300, 0)]
    public void A_direction_is_kept_in_its_arc(float target, float kept)
    {
        // 0 degrees is up and 90 is forward. The 5 in X must be gone from the result.
        Vector3 At(float degrees) => new(5, MathF.Cos(float.DegreesToRadians(degrees)), MathF.Sin(float.DegreesToRadians(degrees)));
        var result = QorPhysics.AdustVectorAxisX(At(target), Vector3.UnitY, Vector3.UnitZ);
        Assert.Equal((0, kept), (result.X, MathF.Round(QorPhysics.AngleAxisX(Vector3.UnitY, result))));
    }

    [Fact]
    public void Lines_cross_only_inside()
    {
        Assert.True(QorPhysics.Test2DSegmentSegment(new(0, 0), new(4, 0), new(1, -1), new(1, 1), out var part, out var at));
        // The crossing is given as a share of the first line, 1 of 4, and as a point.
        Assert.Equal((0.25f, new Vector2(1, 0)), (part, at));
        // Touching at the very end is no crossing, and the share is set back to 0.
        Assert.False(QorPhysics.Test2DSegmentSegment(new(0, 0), new(4, 0), new(4, 0), new(4, 1), out part, out _));
        Assert.Equal(0, part);
    }

    /// <summary>
    /// An angle of 90 leaves 45 to each side of the axis. Mirrored, 136 is only 44 away from the
    /// opposite direction and so inside.
    /// </summary>
    [Theory]
    [InlineData(44, false, true)]
    [InlineData(46, false, false)]
    [InlineData(136, false, false)]
    [InlineData(136, true, true)]
    public void A_cone_may_open_both_ways(float degrees, bool mirrored, bool inside)
    {
        var target = Vector3.Transform(new(0, 0, 3), Maths.AngleAxis(degrees, Vector3.UnitX));
        Assert.Equal(inside, QorPhysics.TestTargetInAngle(target, 0, Vector3.Zero, Vector3.UnitZ, 90, mirrored));
        // The tip of the cone has no direction to measure, but counts as inside.
        Assert.True(QorPhysics.TestTargetInAngle(Vector3.Zero, 0, Vector3.Zero, Vector3.UnitZ, 90, mirrored));
    }

    [Fact]
    public void A_turned_box_is_met_whatever_its_depth()
    {
        using var run = new HeadlessRun();
        var node = new SceneObject("Skill").Transform;
        node.Position = new(9, 1, 0);
        node.Rotation = Maths.AngleAxis(90, Vector3.UnitX);
        // Four high, but it lies on its side.
        Assert.True(QorPhysics.TestBoxSphereYZ(node, default, new(1, 4, 1), new(-50, 1, 2.5f), 0.6f));
        // An upright box would reach up to 3 and be hit at 2.9, but the turned one ends at 1.5.
        Assert.False(QorPhysics.TestBoxSphereYZ(node, default, new(1, 4, 1), new(-50, 3.5f, 0), 0.6f));
    }

    [Fact]
    public void Rays_go_through_triggers()
    {
        using var run = new HeadlessRun();
        run.Make<BoxCollider>(trigger => (trigger.IsTrigger, trigger.Transform.Position) = (true, new(0, 0, 2)));
        var wall = run.Make<BoxCollider>(solid => solid.Transform.Position = new(0, 0, 5));
        run.Frames(1);
        Assert.True(QorPhysics.RaycastNoTrigger(Vector3.Zero, Vector3.UnitZ, out RayHit hit, 100, 1));
        Assert.Same(wall, hit.Collider);
        // The wall is out of reach at a length of 3 and the trigger doesn't count. Without a hit
        // the normal is up, so a caller still gets a usable direction.
        Assert.False(QorPhysics.RaycastNoTrigger(Vector3.Zero, Vector3.UnitZ, out _, out var normal, 3, 1));
        Assert.Equal(Vector3.UnitY, normal);
    }

    [Fact]
    public void Wires_show_a_shape_for_one_frame()
    {
        using var run = new HeadlessRun();
        App.IsDebugBuild = true;
        var node = new SceneObject("Skill").Transform;
        (node.Position, node.LocalScale) = (new(0, 10, 0), new(2));

        // Only the first is in the space of the node with its scale.
        Assert.Equal((new(0, 8, 0), new(0, 12, 0)), Drawn(() => QorGismo.DrawWireBox(node, default, new(0, 2, 0))));
        // Unscaled: 3 along Z and the radius of 1 make 4 to each side.
        Assert.Equal((new(-1, 9, -4), new(1, 11, 4)), Drawn(() => QorGismo.DrawWireCapsule(node, default, 3, 1)));
        Assert.Equal((new(0, 8, 0), new(0, 12, 0)), Drawn(() => QorGismo.DrawWirteTriangle(node, default, new(0, 0, 9), 1, 90)));

        (Vector3 Low, Vector3 High) Drawn(Action draw)
        {
            draw();
            var points = Objects.All<LineRenderer>().SelectMany(line => Enumerable.Range(0, line.Count).Select(line.GetPoint)).ToList();
            run.Frames(1);
            Assert.Empty(Objects.All<LineRenderer>());
            return (Round(points.Aggregate(Vector3.Min)), Round(points.Aggregate(Vector3.Max)));
        }

        // Removes the tiny errors of turned coordinates, which would break the exact comparison.
        static Vector3 Round(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));
    }
}
