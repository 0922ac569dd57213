/*
 * Tests what a unit's effects and blows do to its avatar and its body. Tints and collider layers
 * are read back from a QorAvatar that Dressed adds to the unit, and they change when the unit is
 * notified or an effect is deleted. The push is read from the velocity of a RigidBody as time
 * passes.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitLookTests : IDisposable
{
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void An_effect_tints_its_unit_until_the_last_one_is_gone()
    {
        run.Effects((BuffType.Poison, "is_buff_color 50, buff_color_a 'FF00FF00, buff_color_b 'FF00FF00, buff_color_name 'poison"));
        var unit = Dressed();
        unit.Give(BuffType.Poison);
        // Giving the effect is followed by this notice, which applies the tint. Deleting the
        // effect further down needs no such call.
        unit.NotifyChangeBuff();
        Assert.True(unit.myAvatar!.CheckColorAnimation("poison"));
        unit.DeleteSkillBuff(BuffType.Poison, false);
        Assert.False(unit.myAvatar.CheckColorAnimation("poison"));

        unit.SetNowMode(CharaMode.Dead);
        unit.Give(BuffType.Poison);
        // A fallen unit is not tinted, even when the notice comes.
        unit.NotifyChangeBuff();
        Assert.False(unit.myAvatar.CheckColorAnimation("poison"));
    }

    [Fact]
    public void A_unit_locked_down_can_be_struck_until_the_lock_is_off()
    {
        // no_dead_reset lets the effect stay on a unit that is already down.
        run.Effects((BuffType.DownLock, "no_dead_reset 1"));
        var unit = Dressed();
        unit.SetDeadMode();
        Assert.Equal((int)Layer.Dead, unit.myAvatar!.GetColliderLayer());
        unit.Give(BuffType.DownLock);
        // The turn's end moves the colliders from the Dead layer to one that can be hit; removing
        // the effect moves them back at once.
        unit.NotifyTurnEnd();
        Assert.Equal((int)Layer.PrincessAndPet, unit.myAvatar.GetColliderLayer());
        unit.DeleteSkillBuff([BuffType.DownLock], false);
        Assert.Equal((int)Layer.Dead, unit.myAvatar.GetColliderLayer());
    }

    [Fact]
    public void A_second_push_comes_after_its_time()
    {
        var unit = run.Unit();
        var body = unit.Object.Add<RigidBody>();
        // Without gravity the delayed push is the only thing that moves the body.
        body.UseGravity = false;
        unit.mySkillManager = unit.Object.Add<QorSkillManager2>();
        unit.mySkillManager.myRigidbody = body;
        (unit.secondForcePower, unit.isSecondForce) = (3, true);

        unit.SkillSecondForce(true, .5f, new(0, 0, 4));
        run.Rules.Run.Seconds(.4f);
        Assert.Equal(0, body.Velocity.Z);
        run.Rules.Run.Seconds(.2f);
        Assert.InRange(body.Velocity.Z, 3, 4);
        // The power is spent so that the push comes only once, while the flag stays set. Code
        // after it cannot read the flag as a push still to come.
        Assert.Equal((0f, true), (unit.secondForcePower, unit.isSecondForce));
    }

    QorBattleController2 Dressed()
    {
        var unit = run.Unit(UnitType.Player);
        unit.myAvatar = unit.Object.Add<QorAvatar>();
        return unit;
    }
}
