/*
 * Checks which contacts are reported, to whom and in what order. Ears write down what their object
 * hears: hits and leaves for solid colliders, meets and loses for triggers, with the name of the
 * other side. Heard returns these notes and empties them, so each call covers the time since the
 * last one. Which layers meet is kept in PhysicsWorld and is changed by two of the tests.
 */
namespace Vantoria.Engine.Tests;

public class ContactTests
{
    [Fact]
    public void Each_collider_of_a_body_begins_touches_and_parts()
    {
        using var stage = new Stage();
        stage.Box("floor", -0.5f, 0, 1, 20);
        var unit = stage.Ball("unit", 0.5f, 0);
        // A collider on a child without a body of its own belongs to the parent's body. Contacts
        // are counted by collider, so each event is heard twice.
        var second = stage.Empty("foot", 0, 2, 31, unit.Object).Add<SphereCollider>();
        var ears = unit.Object.Get<Ears>()!;
        Assert.Equal(unit.Object.Id, second.BodyId);

        stage.Steps(10);
        Assert.Equal("hits floor, hits floor", ears.Heard());
        // Two colliders touching over about ten steps make more than ten touches.
        Assert.True(ears.Touches > 10);

        unit.AddImpulse(new(0, 2, 0));
        // A push of 2 keeps the unit up for about 0.4 s; after 0.2 s it is at the top.
        stage.Steps(10);
        Assert.Equal("leaves floor, leaves floor", ears.Heard());

        stage.Steps(40);
        Assert.Equal("hits floor, hits floor", ears.Heard());
        // A collider that is switched off ends its contact silently, in contrast to the change of
        // layer further down, which is heard.
        second.Enabled = false;
        stage.Steps(5);
        Assert.Equal("", ears.Heard());

        // On a layer that the floor does not meet it falls, and hears of it.
        PhysicsWorld.IgnoreLayers(0, 19);
        unit.Object.Layer = 19;
        stage.Steps(50);
        Assert.Equal("leaves floor", ears.Heard());
        Assert.True(unit.Position.Y < -2);
    }

    [Fact]
    public void A_hit_area_switched_on_over_a_resting_enemy_hits_it()
    {
        using var stage = new Stage();
        var enemy = stage.Box("enemy", 0, 0, 2, 2, layer: 30);
        enemy.Add<RigidBody>().IsKinematic = true;
        var skill = stage.Empty("skill", 0, 0, 27);
        skill.Add<RigidBody>().IsKinematic = true;
        var area = stage.Empty("area", 0, 0, 27, skill);
        var trigger = area.Add<SphereCollider>();
        (trigger.IsTrigger, trigger.Enabled) = (true, false);
        Ears ofSkill = skill.Add<Ears>(), ofArea = area.Add<Ears>(), ofEnemy = enemy.Add<Ears>();
        // Long enough for everything to come to rest, so that switching the trigger on must find
        // the overlap although nothing moves.
        stage.Steps(80);
        Assert.Equal("", ofSkill.Heard());

        trigger.Enabled = true;
        stage.Steps(1);
        // The body above the area hears of the meeting as well as the area itself. The enemy is
        // told the name of the collider's object, not that of the body.
        Assert.Equal("meets enemy", ofSkill.Heard());
        Assert.Equal("meets enemy", ofArea.Heard());
        Assert.Equal("meets area", ofEnemy.Heard());

        trigger.Enabled = false;
        stage.Steps(2);
        Assert.Equal("", ofSkill.Heard());

        trigger.Enabled = true;
        stage.Steps(1);
        // Moving away is heard as a loss. The area's notes reach back to its first meeting, so
        // they also show that switching off added nothing.
        skill.Transform.Position = new(0, 50, 0);
        stage.Steps(1);
        Assert.Equal("meets enemy, loses enemy", ofArea.Heard());
    }

    [Fact]
    public void An_area_of_the_stage_notes_who_flies_through_and_does_not_slow_him()
    {
        using var stage = new Stage();
        var area = stage.Box("area", 0, 5, 4, 2);
        area.Get<BoxCollider>()!.IsTrigger = true;
        stage.Box("scenery", 0, 5, 4, 2).Get<BoxCollider>()!.IsTrigger = true;
        var heard = area.Add<Ears>();
        var unit = stage.Ball("unit", 0, 0);
        unit.UseGravity = false;
        // In 100 steps the unit covers 10 units and so gets clear of both areas, which end at z =
        // 6.
        unit.Velocity = new(0, 0, 5);
        stage.Steps(100);

        Assert.Equal("meets unit, loses unit", heard.Heard());
        // The two areas lie in the same place and are heard in the order in which they were made.
        Assert.Equal("meets area, meets scenery, loses area, loses scenery", unit.Object.Get<Ears>()!.Heard());
        Assert.Equal(5, unit.Velocity.Z);
    }

    [Fact]
    public void Whoever_is_switched_off_by_a_contact_hears_no_more_of_it()
    {
        using var stage = new Stage();
        stage.Box("floor", -0.5f, 0, 1, 20);
        // Placed 0.05 into the floor, so that contact begins at once.
        var coin = stage.Ball("coin", 0.45f, 0);
        // The order of adding matters: the ball's own Ears stand before the Vanisher and hear the
        // hit, while those added after it get nothing, since the object is inactive by then.
        coin.Object.Add<Vanisher>();
        var late = coin.Object.Add<Ears>();
        stage.Steps(3);
        Assert.Equal("hits floor", coin.Object.Get<Ears>()!.Heard());
        Assert.Equal("", late.Heard());
    }

    [Fact]
    public void The_layer_table_says_who_meets_whom()
    {
        using var stage = new Stage();
        Assert.False(PhysicsWorld.LayersIgnored(31, 31));

        // Each line names a layer and then those it meets; text after # is skipped and both kinds
        // of line end are accepted. A pair listed one way counts both ways, so 31 meets 0, and a
        // pair not listed, such as 30 and 0, is ignored.
        PhysicsWorld.Core.ReadLayers("0 0 31   # ground\r\n31 30\n");
        Assert.False(PhysicsWorld.LayersIgnored(31, 0) || PhysicsWorld.LayersIgnored(30, 31) || PhysicsWorld.LayersIgnored(0, 0));
        Assert.True(PhysicsWorld.LayersIgnored(31, 31) && PhysicsWorld.LayersIgnored(30, 0));

        stage.Box("floor", -0.5f, 0, 1, 20);
        var friend = stage.Ball("friend", 0.5f, 0);
        var unit = stage.Ball("unit", 0.5f, -5);
        unit.Velocity = new(0, 0, 10);
        stage.Steps(50);
        // The balls ignore each other, so the unit rolls through its friend without moving it at
        // all.
        Assert.Equal(0, friend.Position.Z);
        Assert.True(unit.Position.Z > 2);
    }

    [Fact]
    public void A_skill_area_flies_with_its_unit()
    {
        using var stage = new Stage();
        var enemy = stage.Box("enemy", 0, 10, 2, 1, layer: 30);
        var unit = stage.Ball("unit", 5, 0);
        unit.UseGravity = false;
        // Given relative to the unit at y = 5, so the area flies at y = 0, level with the enemy,
        // while the unit passes above it.
        var skill = stage.Empty("skill", -5, 0, 27, unit.Object);
        skill.Add<RigidBody>().IsKinematic = true;
        skill.Add<SphereCollider>().IsTrigger = true;
        var ears = skill.Add<Ears>();
        unit.Velocity = new(0, 0, 40);

        // The area, 0.5 in radius, reaches the enemy's face at 9.5 when its centre is at 9. It
        // moves 0.8 a step, from 8.8 to 9.6, and the meeting must be heard in that same step and
        // not one later.
        while (skill.Transform.Position.Z < 9)
        {
            Assert.Equal("", ears.Heard());
            stage.Steps(1);
        }
        Assert.Equal("meets enemy", ears.Heard());

        // With a body of its own the enemy, scenery until now, falls and can be told from others.
        Assert.Equal(0, enemy.Get<BoxCollider>()!.BodyId);
        // A collider without a body has BodyId 0; from now on it is the id of the enemy's object.
        enemy.Add<RigidBody>();
        stage.Steps(40);
        Assert.Equal(enemy.Id, enemy.Get<BoxCollider>()!.BodyId);
        Assert.True(enemy.Transform.Position.Y < -1);
    }

    sealed class Vanisher : Component
    {
        protected internal override void ContactStep(Contact c) => Object.SetActive(false);
    }
}
