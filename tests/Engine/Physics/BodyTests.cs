/*
 * Puts rigid bodies through bounces, flights, slides, lifts, joints, squeezes and sleep, and
 * compares them with simple mechanics. Each test builds its own Stage, where objects are placed by
 * y and then z, boxes by their centre, and then advances it step by step. A step is 0.02 s and a
 * ball has a radius of 0.5, so a ball at y = 0.5 rests on a floor whose top is at 0. Ears on a
 * ball collect the contacts it hears of.
 */
namespace Vantoria.Engine.Tests;

public class BodyTests
{
    [Theory]
    [InlineData(8, 0.6f)]
    [InlineData(42, 0.6f)]      // in one step further than the wall is thick
    [InlineData(42, 0)]
    public void A_kicked_ball_bounces_off_a_wall_with_its_material(float speed, float bounciness)
    {
        using var stage = new Stage();
        // The near face is at 8 - 0.25 = 7.75, so the ball's centre can get to 7.25 at most. At 42
        // it covers 0.84 a step, which would carry it through the 0.5 of the wall if only end
        // positions were tested.
        stage.Box("wall", 0, 8, height: 20, length: 0.5f);
        var ball = stage.Ball("ball", 0, 0, bounciness: bounciness);
        ball.UseGravity = false;

        ball.AddImpulse(new(3, 0, speed));
        // An impulse changes the velocity at once, before any step, and one for one, as for a mass
        // of 1.
        Assert.Equal(speed, ball.Velocity.Z);
        stage.Steps(60);

        Assert.Equal(-speed * bounciness, ball.Velocity.Z, 0.5f);
        // The part of the impulse along x comes to nothing, as the ball is held in the plane of y
        // and z.
        Assert.Equal(0, ball.Position.X);
        Assert.True(ball.Position.Z < 7.3f);
        var hit = ball.Object.Get<Ears>()!.First;
        // The contact reports the speed of the approach, from before the bounce, and a normal that
        // points from the wall to the ball.
        Assert.Equal(speed, hit.RelativeVelocity.Z, 0.01f);
        Assert.Equal(-1, hit.Normal.Z, 0.001f);
    }

    [Fact]
    public void A_shot_flies_the_arc_that_was_aimed()
    {
        using var stage = new Stage();
        var ball = stage.Ball("ball", 0, 0);
        ball.Velocity = new(0, 12, 12);
        stage.Steps(100);
        // 100 steps are 2 s, so y should be 24 - 19.62 = 4.38. Adding gravity up step by step can
        // be off by 9.81 * 0.02 * 2 / 2 = 0.196, hence the tolerance.
        Assert.Equal(12 * 2 - 9.81f * 2 * 2 / 2, ball.Position.Y, 0.2f);
        Assert.Equal(24, ball.Position.Z, 0.01f);

        // Stopped in the air, as for a hit stop, it hangs still.
        ball.UseGravity = false;
        ball.Stop();
        var place = ball.Position;
        stage.Steps(50);
        Assert.Equal(place, ball.Position);
    }

    [Theory]
    [InlineData("boxes", false)]
    [InlineData("boxes", true)]
    [InlineData("ground", false)]
    [InlineData("ground", true)]
    [InlineData("mesh", true)]
    public void A_unit_slides_over_a_floor_of_pieces_without_losing_speed(string floor, bool isRound)
    {
        using var stage = new Stage();
        // Minimum makes the pair frictionless whatever friction the other side has, so any speed
        // lost comes from the seams between the pieces.
        var slippery = new PhysicsMaterial { Friction = 0, FrictionCombine = Combine.Minimum };
        switch (floor)
        {
            case "boxes":
                for (var i = 0; i < 40; i++)
                    stage.Box("piece", -0.5f, i, 1, 1).Get<BoxCollider>()!.Material = slippery;
                break;
            case "ground":
                var ground = stage.Empty("ground", 0, 0).Add<GroundCollider>();
                // The points are z and height: a flat line at 0 with a joint at each unit.
                ground.Line = [.. Enumerable.Range(0, 40).Select(z => new Vector2(z, 0))];
                ground.Material = slippery;
                break;
            default:
                var mesh = stage.Empty("mesh", 0, 0).Add<MeshCollider>();
                mesh.Vertices = [.. Enumerable.Range(0, 40).SelectMany(z => new Vector3[] { new(-5, 0, z), new(5, 0, z) })];
                // Two triangles join each row of two vertices to the next, wound so that their
                // normals point up: 0 2 1 and 1 2 3, then 2 4 3 and 3 4 5.
                mesh.Indices = [.. Enumerable.Range(0, 39).SelectMany(z => new[] { 0, 2, 1, 1, 2, 3 }.Select(i => i + z * 2))];
                mesh.Material = slippery;
                break;
        }
        var unit = stage.Ball("unit", 0.5f, 1);
        if (!isRound)
        {
            // The capsule takes the sphere's place. Its half height is also 0.5, so the starting
            // height suits both.
            unit.Object.Get<SphereCollider>()!.Enabled = false;
            var capsule = unit.Object.Add<CapsuleCollider>();
            (capsule.Radius, capsule.Height, capsule.Material) = (0.4f, 1, slippery);
        }
        unit.Velocity = new(0, 0, 8);

        float top = 0;
        // 200 steps at 8 units a second take the unit from z = 1 to 33, across many seams and not
        // yet past the last piece.
        for (var i = 0; i < 200; i++)
        {
            stage.Steps(1);
            // The highest point has to be kept along the way, since a hop at a seam may be over
            // again by the end.
            top = MathF.Max(top, unit.Position.Y);
        }

        Assert.Equal(8, unit.Velocity.Z, 0.1f);
        Assert.True(top < 0.55f, $"jumped to {top}");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]     // it moves its riders itself
    public void A_lift_takes_a_unit_along(bool carries)
    {
        using var stage = new Stage();
        var lift = stage.Box("lift", -0.5f, 0, 1, 4);
        var platform = lift.Add<RigidBody>();
        (platform.IsKinematic, platform.Carries) = (true, carries);
        var unit = stage.Ball("unit", 0.5f, 0);
        stage.Steps(20);

        for (var i = 0; i < 100; i++)
        {
            lift.Transform.Position += new Vector3(0, 0.04f, 0);
            // Without carrying, the test lifts the rider by the same 0.04, as a platform's own
            // code would; being moved twice or left behind would show in the distance.
            if (!carries)
                unit.Position += new Vector3(0, 0.04f, 0);
            stage.Steps(1);
            Assert.Equal(lift.Transform.Position.Y + 1, unit.Position.Y, 0.1f);
        }
        // A single hit and no leaving: the contact held during the whole ride.
        Assert.Equal("hits lift", unit.Object.Get<Ears>()!.Heard());
    }

    [Fact]
    public void Whoever_comes_down_on_a_resting_unit_moves_it_aside_and_not_into_the_ground()
    {
        const float step = 0.0625f;
        using var stage = new Stage();
        stage.Box("ground", -0.5f, 0, 1, 20);
        var unit = stage.Ball("unit", 0.5f, 0);
        stage.Steps(20);
        // The offset of 0.1 settles the side: the unit has to give way towards negative z.
        var foe = stage.Ball("foe", 3, 0.1f);
        (foe.IsKinematic, foe.Carries) = (true, false);

        // 0.0625 is exact in binary, so the loop takes 40 steps and leaves the foe at 0.5, level
        // with the unit.
        for (var high = 3f; high > 0.5f; high -= step)
        {
            foe.Object.Transform.Position -= new Vector3(0, step, 0);
            stage.Steps(1);
            Assert.Equal(0.5f, unit.Position.Y, 0.1f);
        }
        stage.Steps(50);
        // Two balls at the same height part at a distance of 1, which puts the unit near 0.1 - 1 =
        // -0.9.
        Assert.True(unit.Position.Z < -0.8f);
    }

    [Fact]
    public void A_spring_holds_an_enemy_at_its_place_and_a_hinge_breaks()
    {
        using var stage = new Stage();
        var enemy = stage.Ball("enemy", 5, 0);
        enemy.UseGravity = false;
        var spring = enemy.Object.Add<SpringJoint>();
        (spring.Spring, spring.Damper) = (21.5f, 1.4f);
        enemy.Position = new(0, 5, 3);      // placed by the stage after it was made
        // The spring has to hold the place the enemy has by now, z = 3, and not the one where the
        // joint was added, z = 0.
        stage.Steps(1);
        enemy.AddImpulse(new(0, 0, 6));
        // In 10 s a damper of 1.4 on a mass of 1 shrinks the swing by about e^-7, far below the
        // tolerance.
        stage.Steps(500);
        Assert.Equal(3, enemy.Position.Z, 0.05f);

        // Taken as a plain force, this damper would change the speed by 20,000 times itself in one
        // step and throw the enemy away. The joint must stay stable and merely creep.
        spring.Damper = 1_000_000;
        enemy.AddImpulse(new(0, 0, 6));
        stage.Steps(50);
        Assert.Equal(3, enemy.Position.Z, 0.2f);

        var lamp = stage.Ball("lamp", 0, 12);
        // Leaves the lamp free to turn. It has to, because the anchor is fixed in the lamp, two
        // units above its centre, and must stay at (0, 2, 12) during the swing.
        lamp.Freeze = Freeze.PositionX;
        var hinge = lamp.Object.Add<HingeJoint>();
        hinge.Anchor = new(0, 2, 0);
        lamp.AddImpulse(new(0, 0, 3));
        for (var i = 0; i < 100; i++)
        {
            stage.Steps(1);
            Assert.Equal(2, Vector3.Distance(lamp.Position, new(0, 2, 12)), 0.05f);
        }
        hinge.BreakForce = 0;
        stage.Steps(100);
        // The variable is never reassigned, so the comparison is true because a broken joint is
        // destroyed and then counts as null.
        Assert.True(hinge == null && lamp.Position.Y < -5);
    }

    [Fact]
    public void The_same_fight_ends_the_same_way()
    {
        // Compares the positions exactly. Fight does not seed Rand itself, so the result rests on
        // each new Stage beginning with the same numbers.
        Assert.Equal(Fight(), Fight());

        static List<Vector3> Fight()
        {
            using var stage = new Stage();
            // Boxes 2.5 long stand 2 apart, so they overlap and leave no gaps, while their
            // differing heights make steps to bump into.
            for (var i = 0; i < 60; i++)
                stage.Box("ground", -0.5f + Rand.Value, i * 2 - 60, 1, 2.5f);
            var units = new List<RigidBody>();
            for (var i = 0; i < 40; i++)
            {
                // Neighbours are 1 apart along z and differ in height, so no two balls start
                // inside each other.
                units.Add(stage.Ball("unit", 2 + i % 5 * 1.1f, i - 20));
                units[i].Freeze = Freeze.PositionX;
                units[i].AddImpulse(new(0, Rand.Range(0f, 10f), Rand.Range(-15f, 15f)));
            }
            stage.Steps(400);
            return units.ConvertAll(u => u.Position);
        }
    }

    /// <summary>Neither yields sideways then, and rounding has left a trace of a push that way.</summary>
    [Fact]
    public void A_unit_stays_where_it_is_when_what_rolls_against_it_is_held()
    {
        using var stage = new Stage();
        var unit = stage.Ball("unit", 0, 0);
        // The centres are about 0.92 apart, less than the two radii, so the balls touch from the
        // first step.
        var thing = stage.Ball("thing", 0.6f, -0.7f);
        thing.Freeze = Freeze.None;
        unit.UseGravity = thing.UseGravity = false;
        // The square of 3e-21 is about 9e-42, below the normal range of a float, so a direction
        // worked out from this trace alone would be unreliable.
        thing.Velocity = new(3e-21f, 0, 1);
        stage.Steps(3);
        Assert.Contains("hits thing", unit.Object.Get<Ears>()!.Heard());

        // From here neither ball can yield along x: the unit is held there and the thing is held
        // altogether.
        thing.IsKinematic = true;
        unit.Stop();
        stage.Steps(3);

        Assert.InRange(unit.Position.Z, -1, 1);
    }

    [Fact]
    public void A_unit_squeezed_between_two_others_and_a_board_is_not_shot_off_when_one_of_them_goes()
    {
        using var stage = new Stage();
        var unit = stage.Ball("unit", 0.5f, 0);
        var below = stage.Ball("left", -0.3f, -0.55f);
        below.IsKinematic = stage.Ball("right", -0.3f, 0.55f).IsKinematic = true;
        // The underside is at 0.8 while the unit's top is at 1, and the two balls below overlap it
        // slightly, so no free place is left between them.
        stage.Box("board", 1.3f, 0, 1, 100);
        for (var i = 0; i < 250; i++)
        {
            // Keeps the unit from falling asleep, so that the squeeze is worked on in all 250
            // steps.
            unit.WakeUp();
            stage.Steps(1);
        }

        // Push stored up during the squeeze would come out now as speed.
        below.Object.SetActive(false);
        stage.Steps(2);

        Assert.InRange(unit.Velocity.Length(), 0, 6);
    }

    [Fact]
    public void A_resting_unit_sleeps_until_something_concerns_it()
    {
        using var stage = new Stage();
        var floor = stage.Box("floor", -0.5f, 0, 1, 10);
        var unit = stage.Ball("unit", 0.5f, 0);
        var ears = unit.Object.Get<Ears>()!;
        // Three ways to disturb a sleeper: a push, the floor moving away from under it, and being
        // moved itself. Each must wake it.
        foreach (var change in new Action[]
        {
            () => unit.AddImpulse(new(0, 3, 0)),
            () => floor.Transform.Position += new Vector3(0, -0.5f, 0),
            () => unit.Position += new Vector3(0, 0.5f, 0),
        })
        {
            stage.Steps(200);
            Assert.True(unit.IsSleeping);
            // Falling asleep is not heard as leaving the floor, and one hit is all that 200 steps
            // bring.
            Assert.Equal("hits floor", ears.Heard());
            change();
            stage.Steps(5);
            Assert.False(unit.IsSleeping);
            Assert.Equal("leaves floor", ears.Heard());
        }

        stage.Steps(200);
        Assert.Equal("hits floor", ears.Heard());
        floor.SetActive(false);
        stage.Steps(20);
        Assert.True(unit.Position.Y < 0);
        // Unlike a floor that moves away, one that is switched off ends the contact without a
        // word.
        Assert.Equal("", ears.Heard());
    }

    [Fact]
    public void A_push_is_felt_also_at_the_moment_of_falling_asleep()
    {
        using var stage = new Stage();
        stage.Box("floor", -0.5f, 0, 1, 100);
        // Tries each wait in turn, so that one of the pushes falls on the very step in which the
        // unit would go to sleep.
        for (var wait = 30; wait < 90; wait++)
        {
            var unit = stage.Ball("unit", 0.5f, 0);
            stage.Steps(wait);

            unit.AddImpulse(new(0, 0, 10));
            stage.Steps(5);

            Assert.True(unit.Position.Z > 0.3f, $"After {wait} steps it stays.");
            // Must be gone at once, because the next ball is made at the same starting place.
            Objects.DestroyNow(unit.Object);
        }
    }
}
