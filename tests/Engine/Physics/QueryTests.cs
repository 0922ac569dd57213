/*
 * Checks rays, moved shapes and overlap queries against colliders whose distances can be added up
 * by hand. Most stand in a row along z, and results are compared as text with name and distance,
 * so their order is checked too. Queries must see the present state of objects without a physics
 * step in between. Colliders under a UiRoot are found by rays but neither by overlaps nor by
 * bodies.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tests;

public class QueryTests
{
    /// <summary>
    /// All bits set, so no layer is left out, not even those that the default mask skips.
    /// </summary>
    const int All = -1;

    [Fact]
    public void Rays_moved_shapes_and_overlaps_find_what_stands_in_a_row()
    {
        using var stage = new Stage();
        stage.Box("box", 0, 5, 2, 2);
        stage.Box("trigger", 0, 8, 2, 2, layer: 28).Get<BoxCollider>()!.IsTrigger = true;
        stage.Box("enemy", 0, 12, 2, 2, layer: 30);
        stage.Empty("ball", 0, 16, 14).Add<SphereCollider>().Radius = 1;
        var capsule = stage.Empty("capsule", 0, 20, 14).Add<CapsuleCollider>();
        (capsule.Radius, capsule.Height, capsule.Axis) = (0.5f, 3, 2);
        var ground = stage.Empty("ground", 0, 30).Add<GroundCollider>();
        ground.Line = [new(0, 1), new(5, 1), new(10, 1)];

        // The length of 3 is deliberate: distances must come out in world units, not in multiples
        // of the direction.
        Vector3 start = default, ahead = new(0, 0, 3);
        // Boxes are met one unit before their centre. The capsule lies along z with a half height
        // of 1.5, so 20 - 1.5 = 18.5.
        Expect("box 4, trigger 7, enemy 11, ball 15, capsule 18.5, ground 30", PhysicsWorld.RayCastAll(start, ahead));
        Expect("enemy 11", PhysicsWorld.RayCastAll(start, ahead, mask: Layers.Mask(28, 30), triggers: TriggerHits.Ignore));
        Expect("", PhysicsWorld.RayCastAll(start, ahead, mask: 0));
        // A ray that starts inside the box does not report it; the trigger's face at 7 is 2 away.
        Expect("trigger 2", PhysicsWorld.RayCastAll(new(0, 0, 5), ahead, length: 5));
        // The length is inclusive: the enemy's face at 11 is exactly 1.5 away.
        Expect("enemy 1.5", PhysicsWorld.RayCastAll(new(0, 0, 9.5f), ahead, length: 1.5f));
        Expect("", PhysicsWorld.RayCastAll(new(0, 0, 32), ahead));
        Expect("", PhysicsWorld.RayCastAll(start, default));
        Expect("box 3.5, trigger 6.5, enemy 10.5, ball 14.5, capsule 18, ground 29.5", PhysicsWorld.SphereCastAll(start, 0.5f, ahead));
        // At 3.8 the sphere already reaches into the box, which is listed with distance 0. The
        // trigger follows at 7 - 0.5 - 3.8 = 2.7.
        Expect("box 0, trigger 2.7", PhysicsWorld.SphereCastAll(new(0, 0, 3.8f), 0.5f, ahead, length: 3));
        Expect("box 0", PhysicsWorld.SphereCastAll(new(0, 0, 3.8f), 0.5f, ahead, length: 0));
        Expect("box 3.5", PhysicsWorld.CapsuleCastAll(new(0, -1, 0), new(0, 1, 0), 0.5f, ahead, length: 5));

        // Unlike the listing above, the single cast passes over what it overlaps at the start and
        // gives the trigger.
        Assert.True(PhysicsWorld.SphereCast(new(0, 0, 3.8f), 0.5f, ahead, out var hit) && hit.Collider.Name == "trigger");
        Assert.True(PhysicsWorld.RayCast(start, ahead, out hit) && hit.Point == new Vector3(0, 0, 4) && hit.Normal == new Vector3(0, 0, -1));
        Assert.False(PhysicsWorld.RayCast(start, -ahead, out hit));
        // A miss clears the result, so nothing is left in it from the hit before.
        Assert.Null(hit.Collider);
        // The given array limits the result: two are counted although six stand in the way.
        Assert.Equal(2, PhysicsWorld.RayCastAll(start, ahead, new RayHit[2]));

        Assert.Equal(["trigger", "enemy"], Names(PhysicsWorld.OverlapSphere(new(0, 0, 10), 1)));     // just touching both
        // The size is given as half extents: from 10 the box reaches 11, where the enemy begins.
        Assert.Equal(["enemy"], Names(PhysicsWorld.OverlapBox(new(0, 0, 10), new(1), Quaternion.Identity, Layers.Mask(30))));
        Assert.Equal(["box", "trigger"], Names(PhysicsWorld.OverlapCapsule(new(0, 0, 5), new(0, 0, 8), 0.2f)));
        Assert.False(PhysicsWorld.CheckSphere(new(0, 0, 10), 0.9f));
    }

    [Fact]
    public void A_query_sees_what_was_moved_scaled_or_changed_a_moment_ago()
    {
        using var stage = new Stage();
        var o = stage.Empty("ball", 0, 0);
        var ball = o.Add<SphereCollider>();
        var body = stage.Empty("body", 0, 0);
        body.Add<RigidBody>().IsKinematic = true;
        Vector3 below = new(0, 40, 0), up = Vector3.UnitY;

        o.Transform.Position = new(0, 50, 0);
        // Each distance is the ball's centre less its scaled radius, seen from y = 40: 50 - 0.5
        // first, then radius 1 by scale, then 2 by scale and Radius together.
        Expect("ball 9.5", PhysicsWorld.RayCastAll(below, up));
        o.Transform.LocalScale = new(2);
        Expect("ball 9", PhysicsWorld.RayCastAll(below, up));
        ball.Radius = 1;
        Expect("ball 8", PhysicsWorld.RayCastAll(below, up));
        // Changing the parent keeps the ball at 50 in the world, so moving the body up by 1 brings
        // it to 51: 51 - 2 - 40 = 9.
        o.Transform.Parent = body.Transform;
        body.Transform.Position = new(0, 1, 0);
        Expect("ball 9", PhysicsWorld.RayCastAll(below, up));
        Assert.Equal(body.Id, ball.BodyId);
        // The second value is the half size, which equals the radius of 2.
        Assert.Equal(new Bounds(new(0, 51, 0), new(2)), ball.Bounds);
        // The default mask leaves this layer out.
        o.Layer = 2;
        Expect("", PhysicsWorld.RayCastAll(below, up));
        ball.Enabled = false;
        Expect("", PhysicsWorld.RayCastAll(below, up, mask: All));
        // The bounds still answer when the collider is disabled; their lowest point is 51 - 2 =
        // 49.
        Assert.Equal(new Vector3(0, 49, 0), ball.ClosestOnBounds(below));
    }

    [Fact]
    public void Widgets_are_found_by_rays_alone()
    {
        using var stage = new Stage();
        var root = stage.Empty("screen", 0, 0);
        root.Add<UiRoot>();
        // World units are easier to follow here than the screen's.
        root.Transform.LocalScale = Vector3.One;
        var button = stage.Empty("button", 0, 5, 8, root);
        var collider = button.Add<BoxCollider>();
        collider.Size = new(2, 1, 0);
        // The quarter turn makes the flat button 2 high and 1 wide, so a ray 0.9 above the centre
        // hits and one 0.9 to the side misses.
        button.Transform.LocalEuler = new(0, 0, 90);
        var unit = stage.Ball("unit", 3, 5);

        Expect("button 5", PhysicsWorld.RayCastAll(new(0, 0.9f, 0), Vector3.UnitZ, mask: Layers.Mask(8)));
        Expect("", PhysicsWorld.RayCastAll(new(0.9f, 0, 0), Vector3.UnitZ, mask: Layers.Mask(8)));
        Assert.False(PhysicsWorld.CheckSphere(new(0, 0, 5), 1));
        button.Transform.LocalPosition = new(4, 0, 6);
        Expect("button 6", PhysicsWorld.RayCastAll(new(4, 0, 0), Vector3.UnitZ, mask: All));

        // Back under the ball, which falls through the button without any contact being heard.
        button.Transform.LocalPosition = new(0, 0, 5);
        stage.Steps(60);
        Assert.True(unit.Position.Y < -1);
        Assert.Equal("", unit.Object.Get<Ears>()!.Heard());
    }

    /// <summary>
    /// Joins the hits in the order returned, so a wrong order fails as well; rounding to three
    /// places hides float noise.
    /// </summary>
    static void Expect(string expected, RayHit[] hits) =>
        Assert.Equal(expected, string.Join(", ", hits.Select(h => $"{h.Collider.Name} {MathF.Round(h.Distance, 3)}")));

    static IEnumerable<string> Names(Collider[] colliders) => colliders.Select(c => c.Name);
}
