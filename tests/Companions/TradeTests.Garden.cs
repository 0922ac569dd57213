/*
 * Tries companions who leave something on the field: a gourd, a burr and a wall. What they place
 * is a unit itself, found in m_Baloons or in battle.summonUnits, and can be struck, used up or
 * outlived. The tests place it with a timed Tap, then run its own turns through
 * startSummon2ndSkill or fell whoever it depends on.
 */
using Vantoria.Game.Battle.Families.Allotments;

namespace Vantoria.Content.Tests.Companions;

// Companions who place things in a garden.
public sealed partial class TradeTests
{
    [Fact]
    public void A_gourd_takes_what_would_fell_its_owner_and_its_juice_guards_whoever_is_near()
    {
        // The tuple is filled from left to right, so Begin has made the battle before Member looks
        // into it.
        var (gourda, pell) = ((QorMikuVadirol2018PlayerBattleController)Begin("Gourda", "Pell"), Member("Pell"));
        Tap(gourda, seconds: 3);
        pell.Transform.Position = gourda.Transform.Position;
        var gourd = gourda.m_Baloons.Foremost!;
        Assert.False(IsUnhurtBy(gourd, Foe, 1));
        Assert.NotNull(pell.GetBuff(BuffType.ReduceDamage));

        Assert.False(IsUnhurtBy(gourda, Foe, 1));
        // A blow of 1 passes the gourd by and hurts the owner, one of 1,000,000 goes to the gourd.
        // That uses it up, so the same blow hurts at the end.
        Assert.True(IsUnhurtBy(gourda, Foe, 1000000));
        Seconds(2);
        Assert.True(gourd == null && !gourda.m_Baloons.AreThere);
        Assert.False(IsUnhurtBy(gourda, Foe, 1000000));
    }

    [Fact]
    public void A_burr_stays_on_a_foe_and_the_next_one_grows()
    {
        var burr = Begin("Samara");
        burr.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 1.5f);
        Tap(burr, seconds: 2);
        var first = Assert.Single(battle.summonUnits.OfType<QorSummonBattleController2>());
        Tap(burr, seconds: 2);
        // Leaves out the first burr and whatever is no longer alive, and fails unless exactly one
        // is left.
        var second = Assert.Single(battle.summonUnits.OfType<QorSummonBattleController2>(), unit => unit != first && unit.Alive() != null);
        Assert.Equal((0, 1), (first.overwriteCount, second.overwriteCount));
        var size = second.Object.GetBelow<MeshRenderer>()!.Transform;
        Assert.True(size.LocalScale.X > 1.5f);
        // Made anew when an interrupted battle is taken up.
        second.Object.GetBelow<ClipPlayer>()!.Play("small");
        // Gives the clip time to change the size, so that the check below shows the work of
        // LateRecovery and not the size from before.
        Seconds(.5f);
        second.LateRecovery("");
        Seconds(1);
        Assert.True(size.LocalScale.X > 1.5f);

        Assert.NotEqual(0, second.attachObjectId);
        // The burr knows its foe by ID. Its own turn hurts that foe, and when the foe is felled
        // the burr goes too.
        var held = battle.enemyUnits.First(foe => foe.GetID() == second.attachObjectId);
        var before = held.hpPower;
        battle.StartRoutine(battle.startSummon2ndSkill([second]));
        Seconds(1);
        Assert.True(held.hpPower < before);
        Fell(held);
        Seconds(3);
        Assert.Null(second.Alive());
    }

    [Fact]
    public void A_wall_stands_for_three_turns()
    {
        Tap(Begin("Bracken"), seconds: 2);
        var wall = battle.summonUnits.OfType<QorSummonBattleController2>().First();
        // It has to be alive before the first, second and third turn, and gone after the third.
        for (var turn = 0; turn < 3; turn++)
        {
            Assert.NotNull(wall.Alive());
            battle.StartRoutine(battle.startSummon2ndSkill([wall]));
            Seconds(2);
        }
        Assert.Null(wall.Alive());
    }
}
