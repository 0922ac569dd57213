/*
 * Runs stage gimmicks through whole turns, hits and restarts in one simulated battle. The
 * constructor sets up a running battle with a princess, a shooting member and one enemy; the
 * helpers then build a gimmick, strike it in the member's name, or let it take a turn. Gimmicks
 * work through routines and physics, so nearly every test lets simulated time pass between an
 * action and its check. Saved state goes through Resume, Recovery and LateRecovery under a key,
 * which must be the same on both sides.
 */
using System.Collections;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle;

/// <summary>Stages with a will of their own.</summary>
public sealed class GimmickRuleTests : IDisposable
{
    readonly UnitRun run = new();
    /// <summary>
    /// Created anew for each test, as xUnit builds one instance per test, and released in Dispose.
    /// </summary>
    readonly QorPlayerBattleController2 member;

    public GimmickRuleTests()
    {
        run.Battle.isInBattleTime = true;
        run.Battle.battleState = QorBattleManager.BattleState.Battle;
        run.Rules.State.BattleData.AddWaveData();
        run.Battle.Field.Princess = run.Rules.Run.Make<QorPrincessBattleController2>();
        // The skill manager and its unit point at each other, so both links are made while the
        // unit is being built.
        member = run.Rules.Run.Make<QorPlayerBattleController2>(unit =>
            unit.mySkillManager = unit.Object.With<QorSkillManager2>(skills => skills.myBattleController = unit));
        member.myUnitType = UnitType.Player;
        member.SetStatus(1, 1000, 100, 0, 0, 0, 0);
        // The mode matters to gimmicks that judge their attacker, such as the money box, which
        // changes it between knocks.
        member.nowMode = CharaMode.Shot;
        run.Battle.playerUnits.Add(member);
        run.Battle.Field.Shooter = member;
        // The battle goes on as long as a unit stands.
        run.Battle.enemyUnits.Add(run.Unit<QorEnemyBattleController2>());
    }

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Strikes separated by a space come two frames apart, those joined by a plus come with no
    /// frame between, and a dash waits 0.6 seconds, longer than the puzzle's hitWaitTime of 0.5. In
    /// the second row the wrong 2 starts that wait and the following 1 2 3 fall into it, so no
    /// lantern goes out.
    /// </summary>
    [Theory]
    [InlineData("1 2 3", "1 2 3", true)]
    [InlineData("2 1 2 3", "", false)]          // the rest comes too soon after the mistake
    [InlineData("2 - 1 2 3", "1 2 3", true)]
    [InlineData("1+2 - 1 2 3", "1 2 3", true)]
    public void Numbers_want_to_be_struck_in_their_order(string strikes, string out_, bool isSolved)
    {
        var puzzle = Gimmick<QorOrderedObjectNumbersGimmickController>(unit => unit.hitWaitTime = 0.5f);
        for (var number = 1; number <= 3; number++)
        {
            var lantern = run.Rules.Run.Make<QorOrderedObjectNumbersGimmickBattleController>(unit =>
            {
                unit.Object.Transform.AttachTo(puzzle.Transform);
                // The lambda reads the loop variable itself, not a copy, so it has to run inside
                // Make, before the number moves on.
                unit.priorityNumber = number;
                // Zero here leaves the puzzle's own wait as the only one that can refuse a strike.
                unit.hitWaitTime = 0;
            });
            lantern.nowMode = CharaMode.Sleep;
            puzzle.gimmickObjectList.Add(lantern);
        }

        foreach (var strike in strikes.Split(' '))
        {
            if (strike == "-")
            {
                run.Rules.Run.Seconds(0.6f);
                continue;
            }
            foreach (var number in strike.Split('+'))
                Hit(puzzle.gimmickObjectList[int.Parse(number) - 1], 50);
            run.Rules.Run.Frames(2);
        }

        Assert.Equal(out_, string.Join(' ', puzzle.gimmickObjectList.Where(lantern => lantern.IsDead()).Select(lantern => lantern.priorityNumber)));
        // The expected number moves on with each right strike and stands one past the last
        // lantern, at 4, once all three are done.
        Assert.Equal(isSolved, puzzle.expectedNextPriority == 4);
    }

    [Fact]
    public void A_lever_opens_its_door_and_both_remember_it()
    {
        var door = Gimmick<QorFrontierSwitchLinkGimmickBattleController>(unit => (unit.OnOffsetPosition, unit.OnMoveTime, unit.OffMoveTime) =
            (new(0, 4, 0), 0.5f, 0.5f));
        var lever = Gimmick<QorFrontierSwitchGimmickBattleController>(unit => (unit.syncSwitchList, unit.OnHitCount, unit.switchInterval) =
            ([door], 2, 0.3f));

        Hit(lever, 1);
        // OnHitCount is 2, so one hit must not turn the lever yet.
        Assert.False(lever.IsOn);
        Hit(lever, 1);
        run.Rules.Run.Seconds(0.25f);
        // After 0.25 of 0.5 seconds the door is about halfway up its 4 units, near 2.
        Assert.InRange(door.Transform.Position.Y, 1.5f, 2.5f);
        // Too soon after the last turn.
        Hit(lever, 1);
        Assert.True(lever.IsOn);
        run.Rules.Run.Seconds(0.4f);
        // Together 0.65 seconds have passed, more than the move needs, so the door rests at its
        // full offset.
        Assert.Equal(4, door.Transform.Position.Y, 0.01f);
        // Hits are counted, not subtracted: the lever keeps its 1000 after three of them.
        Assert.Equal(1000, lever.hpPower);

        door.Resume("door");
        // Switching off after saving makes sure that the state checked below comes from the
        // recovery.
        door.OnSwitch(false, true, true);
        door.Recovery("door");
        door.LateRecovery("door");
        // No time passes after recovery, so the door has to be put at 4 at once and not travel
        // there.
        Assert.Equal((true, 4f), (door.IsOn, door.Transform.Position.Y));
    }

    [Fact]
    public void A_lift_takes_along_who_lies_on_it()
    {
        var lift = Gimmick<QorPotGimmick>(unit =>
        {
            (unit.YPositionVariations, unit.MoveType) = ([0, 3], QorPotGimmick.MoveTypes.Loop);
            // A kinematic body is moved by its gimmick and not by the weight of the rider.
            unit.Object.With<RigidBody>(body => body.IsKinematic = true);
            unit.Object.With<BoxCollider>(box => box.Size = new(4, 1, 4));
        });
        lift.ResetData();
        // The box reaches up to 0.5 and the ball has a radius of 1, so its centre comes to rest
        // near 1.5 after a short drop from 1.6.
        var rider = new SceneObject("Rider").At(0, 1.6f, 0);
        rider.With<RigidBody>();
        rider.With<SphereCollider>(ball => ball.Radius = 1);
        run.Rules.Run.Seconds(0.5f);

        Turn(lift);

        Assert.Equal(3, lift.Transform.Position.Y, 0.01f);
        // The rider rests 1.5 above the lift's centre, so a lift at 3 should carry it to about
        // 4.5.
        Assert.InRange(rider.Transform.Position.Y, 4.3f, 4.8f);
        // Loop with two heights returns to the first, so the second turn ends at 0.
        Turn(lift);
        Assert.Equal(0, lift.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void A_stamp_comes_down_to_the_ground_and_goes_home()
    {
        var ground = new SceneObject("Ground").At(0, -1, 0);
        // Two units high and centred at -1, the box has its upper face at 0, where the stamp must
        // stop.
        ground.With<BoxCollider>(box => box.Size = new(4, 2, 20));
        var stamp = Gimmick<QorPressedGimmick>(unit =>
        {
            unit.Object.At(0, 8, 0);
            unit.m_WaitPressedTimeSeconds = 0.5f;
        });
        run.Rules.Run.Frames(2);
        var lowest = 8f;

        // The stamp is home again when the time is up, so its lowest point has to be caught on the
        // way, frame by frame.
        stamp.StartRoutine(Watched());
        run.Rules.Run.Seconds(6);

        Assert.Equal((0f, 8f, QorPressedGimmick.State.None), (MathF.Round(lowest, 2), stamp.Transform.Position.Y, stamp.m_State));

        IEnumerator Watched()
        {
            stamp.StartRoutine(stamp.WaitForUpdatingByGimmickTurn());
            // Runs without an end of its own; the test just stops advancing time after 6 seconds.
            while (true)
            {
                lowest = Math.Min(lowest, stamp.Transform.Position.Y);
                yield return null;
            }
        }
    }

    [Fact]
    public void A_train_rides_steadily_however_far_its_points_lie_apart()
    {
        var train = Gimmick<QorCoasterGimmick>(unit =>
        {
            // The stretches are 10, 20 and 10 long. A train that took equal time for each would
            // change speed at every point.
            unit.m_Paths = [new SceneObject("Track")
                .With<TrackPath>(track => track.points = [new(0, 0, 0), new(0, 0, 10), new(0, 0, 30), new(0, 0, 40)])];
            unit.m_Speed = 20;
        });
        train.StartRoutine(train.WaitForUpdatingByGimmickTurn());
        run.Rules.Run.Seconds(1);
        // One second at speed 20 ends in the middle of the long stretch.
        Assert.Equal(20, train.Transform.Position.Z, 1f);
        run.Rules.Run.Seconds(1.1f);
        // After 2.1 seconds 42 units would be covered, so the train has to stop at the end of the
        // track, at 40.
        Assert.Equal(40, train.Transform.Position.Z, 1f);
    }

    [Fact]
    public void The_figure_on_the_pole_thanks_who_sent_it_up_and_slides_down()
    {
        var pole = Gimmick<QorPuripuriPoleGimmickBattleController2>(unit => unit.butaRoot = new SceneObject("Figure").Transform);
        // Replaces the 1000 hit points from the helper with 10, one for each step up the pole.
        pole.SetStatus(1, 10, 0, 0, 0, 0, 0);
        for (var hit = 0; hit < 9; hit++)
            Hit(pole, 500);
        run.Rules.Run.Seconds(0.3f);
        // Each of the nine hits took 1 point in spite of its damage of 500, and lifted the figure
        // by 0.7, which makes 6.3.
        Assert.Equal((1f, 6.3f), (pole.hpPower, MathF.Round(pole.butaRoot!.LocalPosition.Y, 1)));

        Hit(pole, 500);
        // The tenth hit does not kill: the points are full again, and damage is cancelled while
        // the figure is on its way.
        Assert.Equal((10f, true), (pole.hpPower, pole.isCancelDamage));
        // Falls into that time, so it must not cost a point.
        Hit(pole, 500);
        run.Rules.Run.Seconds(4.2f);
        Assert.Equal((10f, false, 0f), (pole.hpPower, pole.isCancelDamage, MathF.Round(pole.butaRoot.LocalPosition.Y, 1)));
    }

    [Fact]
    public void Who_flies_into_one_hole_comes_out_of_the_other()
    {
        var exit = Gimmick<QorFrontierWormholeOutGimmickBattleController>(unit => unit.Object.At(0, 5, 40));
        var hole = Gimmick<QorFrontierWormholeInGimmickBattleController>(unit =>
        {
            (unit.targetWormholeHoleOut, unit.warpTimeStopRange) = (exit, QorFrontierWormholeInGimmickBattleController.WarpTimeStopRange.TargetOnly);
            unit.Object.At(0, 0, 10).With<SphereCollider>(area => (area.Radius, area.IsTrigger) = (2, true));
        });
        member.Object.At(0, 1, 9);
        member.Object.With<RigidBody>(body => body.UseGravity = false);
        // The centres are about 1.4 apart and the radii add up to 2.5, so the member touches the
        // hole from the start. Without gravity it stays there.
        member.Object.With<SphereCollider>(ball => ball.Radius = 0.5f);
        run.Rules.Run.Frames(4);
        Assert.True(hole.existWarp);
        run.Rules.Run.Seconds(1.3f);
        // The member keeps its offset from the hole, (0, 1, -1), and carries it over to the exit
        // at (0, 5, 40).
        Assert.Equal(new Vector3(0, 6, 39), member.Transform.Position, (x, y) => Vector3.Distance(x, y) < 0.1f);
        Assert.Equal((false, Vector3.One), (hole.existWarp, member.Transform.LocalScale));
    }

    [Fact]
    public void A_money_box_counts_good_knocks()
    {
        var box = Gimmick<QorFrontierBonusBoxGimmickBattleController>(unit => (unit.damageCountMAX, unit.onCharaMode) =
            (2, FrontierCounter.AttackerMode.HitOnly));
        Hit(box, 900);
        member.nowMode = CharaMode.TapSkill;
        Hit(box, 900);
        // Of the knocks in Shot and in TapSkill just one counted. Damage of 900 leaves hpPower
        // alone, since this box dies by its count.
        Assert.Equal((1000f, 1, false), (box.hpPower, box.damageCount, box.IsDead()));
        member.nowMode = CharaMode.HitSkill;
        // The second knock that counts reaches damageCountMAX.
        Hit(box, 900);
        Assert.True(box.IsDead());
    }

    /// <summary>
    /// The given action sets fields while the unit is made; type, status and mode follow afterwards
    /// and would overwrite what it sets there. A test that needs other values has to set them on
    /// the result.
    /// </summary>
    T Gimmick<T>(Action<T>? set = null) where T : QorGimmickBattleController2
    {
        var gimmick = run.Rules.Run.Make(set);
        gimmick.myUnitType = UnitType.Gimmick;
        gimmick.SetStatus(1, 1000, 0, 0, 0, 0, 0);
        gimmick.nowMode = CharaMode.Standby;
        return gimmick;
    }

    /// <summary>
    /// Five seconds have to cover the whole turn, as callers check the final position right away.
    /// </summary>
    void Turn(QorGimmickBattleController2 gimmick)
    {
        gimmick.StartRoutine(gimmick.WaitForUpdatingByGimmickTurn());
        run.Rules.Run.Seconds(5);
    }

    /// <summary>
    /// The member is the attacker, so its current mode decides how a gimmick judges the hit. The
    /// damage goes in twice, as an argument and within the attack data.
    /// </summary>
    void Hit(QorBattleController2 unit, float damage) => unit.execDamage(damage, 0, false, BuffType.None, false, QorBattleDamageGUI.AnimeType.None,
        new(member, damage, AttributeType.None, PartsType.Body, default, false, 1, null, Chance.Sure, false, false, false,
            AttackFeature.None, false, 0), 0);

    /// <summary>The load alone would tip empty scales.</summary>
    [Fact]
    public void What_lies_in_the_scales_is_seen_there_after_a_crash()
    {
        var (scales, crate) = MakeScales();
        // The load has to be in the scales before they are saved.
        scales.Take(crate.weight, crate.thing);
        scales.Resume("scales");
        crate.Resume("crate");

        // A fresh pair stands for the stage after a restart; it knows only what was stored under
        // the two keys.
        var (again, other) = MakeScales();
        again.Recovery("scales");
        other.Recovery("crate");
        other.nowMode = CharaMode.Dead;
        // Runs last, because it needs the scales recovered and the crate dead to put the thing
        // back in its place.
        other.AfterRecoverySkillUse();

        Assert.Equal((2, again.near, Vector3.One), (again.load, other.thing!.Parent, other.thing.LocalScale));

        (GreatScales, SprungWeight) MakeScales()
        {
            var scales = Gimmick<GreatScales>(unit => unit.near = unit.Object.Child("Near").Transform);
            return (scales, Gimmick<SprungWeight>(unit => (unit.scales, unit.weight, unit.thing) = (scales, 2, unit.Object.Child("Thing").Transform)));
        }
    }
}
