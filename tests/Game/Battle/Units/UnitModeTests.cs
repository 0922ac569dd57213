/*
 * Tests the life of a unit through its CharaMode: changing modes, falling and rising, leaving the
 * stage, being reset and being destroyed. SetNowMode is the centre, since it announces the change,
 * undoes temporary physics and drops effects that do not outlast the new mode. Other tests let
 * time pass, because rising, waiting, shrinking and leaving the stage happen over several frames.
 * The battle's state and data are shared through UnitRun, so some tests set or read them as well.
 */
using Vantoria.Game.Battle.Skills;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitModeTests : IDisposable
{
    readonly UnitRun run = new();

    HeadlessRun Frames => run.Rules.Run;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Only_a_new_mode_is_told_and_undoes_what_skills_changed()
    {
        var unit = run.Unit();
        List<CharaMode> left = [];
        unit.OnChangedCharaMode.Add(left.Add);
        var body = unit.myRigidbody = unit.Object.Add<RigidBody>();
        unit.AddRigidbodyDrag(3);
        unit.SetInvalidSkillSpeedLimit(0);
        // Moves the clock away from 0, so that a start time of 0 and one of Time.Now can be told
        // apart.
        Frames.Seconds(1);

        // The unit is in Standby already, so nothing happens: the start time, the added drag and
        // the listeners are left alone.
        unit.SetNowMode(CharaMode.Standby);
        Assert.Equal((0f, 3f, 0), (unit.modeStartTime, body.Drag, left.Count));

        unit.SetNowMode(CharaMode.Set);
        Assert.Equal((Time.Now, 0f, 0f, 0f), (unit.modeStartTime, body.Drag, unit.addRigidbodyDrag, unit.invalidSkillSpeedLimitTime));
        // Listeners are handed the mode that was left, not the new one.
        Assert.Equal([CharaMode.Standby], left);
    }

    [Theory]
    [InlineData(PartsType.Body, CharaMode.Win, "DefenceDown")]
    [InlineData(PartsType.Body, CharaMode.Lose, "")]
    [InlineData(PartsType.Body, CharaMode.Out, "Resurrection")]    // outlasts death
    [InlineData(PartsType.Body, CharaMode.Dead, "Guard, DefenceDown, Resurrection")]
    [InlineData(PartsType.Parts2, CharaMode.Lose, "Guard, DefenceDown, Resurrection")]    // goes with the whole unit only
    public void The_end_of_a_wave_takes_effects_away(PartsType part, CharaMode mode, string left)
    {
        run.Effects((BuffType.DefenceDown, "continue_wave 1"), (BuffType.Resurrection, "no_dead_reset 1"));
        var unit = run.Unit();
        unit.partsType = part;
        unit.Give(BuffType.Guard);
        unit.Give(BuffType.DefenceDown);
        unit.Give(BuffType.Resurrection);

        unit.SetNowMode(mode);
        // Win keeps what has continue_wave, Out what has no_dead_reset, and Lose keeps nothing.
        // Dead by itself removes none of them, and a part such as Parts2 does not drop its effects
        // on its own.
        Assert.Equal(left, string.Join(", ", unit.buffStatus.Select(buff => buff.buffType)));
    }

    [Fact]
    public void A_fallen_unit_stands_up_at_the_end_of_the_turn_unless_locked_down()
    {
        run.Effects((BuffType.Resurrection, "no_dead_reset 1"));
        QorBattleController2[] units = [run.Unit(UnitType.Player), run.Unit(UnitType.Player)];
        foreach (var unit in units)
        {
            // Both units could rise; the DownLock given to the second one below is the only
            // difference between them.
            unit.Give(BuffType.Resurrection);
            unit.hpPower = 0;
            unit.SetDeadMode();
        }
        units[1].Give(BuffType.DownLock);
        Assert.False(run.Rules.State.BattleData.isPlayerUnitsNoDead);

        foreach (var unit in units)
            unit.NotifyTurnEnd();
        // The rising takes time after the notice, and the unit reports itself as busy so that the
        // turn can wait for it.
        Assert.True(units[0].IsWaitForTurnEndProcess());
        Frames.Seconds(1.4f);
        Assert.Equal(CharaMode.Resurrection, units[0].nowMode);
        Frames.Seconds(.2f);

        // After 1.4 + .2 = 1.6 seconds the first unit stands with 1 hit point, and its
        // Resurrection is used up. battleTurn has gone up by one.
        Assert.Equal((CharaMode.Standby, 1f, 1, false),
            (units[0].nowMode, units[0].hpPower, units[0].battleTurn, units[0].GetBuff(BuffType.Resurrection) != null));
        Assert.Equal((CharaMode.Dead, 0f), (units[1].nowMode, units[1].hpPower));
    }

    [Fact]
    public void Waits_and_steps_stand_still_in_a_hit_stop()
    {
        var unit = run.Unit<SearchingUnit>();
        var skills = unit.mySkillManager = unit.Object.Add<QorSkillManager2>();
        var done = false;
        unit.StartRoutine(Wait());
        skills.zedareTimeStopFlag = true;
        Frames.Seconds(1);
        // A second is longer than the wait of .4, so neither the wait nor the search steps count
        // time during the stop.
        Assert.Equal((false, 0), (done, unit.Searches));

        skills.zedareTimeStopFlag = false;
        Frames.Seconds(.5f);
        Assert.True(done);
        // Half a second gives 25 searches, one in each .02 seconds. The stopped second is not made
        // up for, as that would give 75.
        Assert.Equal(25, unit.Searches);

        System.Collections.IEnumerator Wait()
        {
            yield return unit.WaitForSeconds(.4f);
            done = true;
        }
    }

    [Fact]
    public void What_falls_out_of_the_stage_is_gone_and_counts_against_the_mission()
    {
        var screen = new SceneObject("Screen");
        screen.Add<BoxCollider>().Size = new(10, 20, 40);
        run.Battle.Field.Stage = new SceneObject("Stage").Add<QorStage2>();
        run.Battle.Field.Stage.cameraScreenObject = screen;
        // No other component decides how this battle goes on.
        run.Battle.Enabled = false;
        var unit = run.Unit(UnitType.Player);
        // The screen box is 20 high around 0 and ends at -10, so this is 6 below its edge.
        unit.Transform.Position = new(0, -16, 0);

        // Between waves a unit outside the stage is left alone, even for a whole second.
        run.Battle.battleState = QorBattleManager.BattleState.NextWave;
        Frames.Seconds(1);
        Assert.Equal(CharaMode.Standby, unit.nowMode);

        run.Battle.battleState = QorBattleManager.BattleState.Battle;
        Frames.Seconds(.3f);
        // The unit leaves with its hit points untouched, so losing it shows in the mode and in the
        // mission's flag, not in hpPower.
        Assert.Equal((CharaMode.Out, 1f, false, false),
            (unit.nowMode, unit.hpPower, unit.Object.Active, run.Rules.State.BattleData.isPlayerUnitsNoDead));
        // A unit that is gone must count as finished, or whoever waits for its action would wait
        // for ever.
        Assert.True(unit.IsCompleteBattleAction());
    }

    [Theory]
    [InlineData(200, true)]
    [InlineData(210, false)]
    public void A_unit_is_dying_at_a_fifth_of_its_hit_points(float hp, bool isDying)
    {
        var unit = run.Unit(hp: 1000);
        unit.hpPower = hp;
        // The limit itself counts as dying: 200 / 1000 is exactly .2, while 210 gives .21.
        Assert.Equal(isDying, unit.CheckDying());
    }

    [Fact]
    public void A_used_unit_begins_anew()
    {
        var unit = run.Unit(hp: 500);
        unit.SetPowerUp(1, 2, 1);
        (unit.hpPower, unit.normalSkillIndex, unit.battleTurn) = (3, 4, 5);
        unit.ResetData();
        // Hit points return to the full 500, not to the 3 left over; the attack factor is back at
        // 1, and -1 stands for no chosen skill.
        Assert.Equal((CharaMode.None, 500f, 1f, -1, 0), (unit.nowMode, unit.hpPower, unit.GetatkPowerUp(), unit.normalSkillIndex, unit.battleTurn));
        (unit.isHPOverwritten, unit.overwriteHP) = (true, 120);
        unit.ResetData();
        // An overwritten value takes the place of the full hit points at each reset while
        // isHPOverwritten is set.
        Assert.Equal(120, unit.hpPower);
    }

    [Fact]
    public void A_unit_shrinks_before_it_goes()
    {
        QorBattleController2[] units = [run.Unit(), run.Unit()];
        units[0].DestroyWithScaleAnimation(0);
        units[1].DestroyWithScaleAnimation(.5f);
        Frames.Seconds(.3f);
        // The engine's == treats a destroyed object as null, so the comparison tells that it is
        // gone.
        Assert.True(units[0] == null);
        // After .3 of .5 seconds about .4 of the size should be left; the wide range allows for
        // the shape of the animation and the length of frames.
        Assert.InRange(units[1].Transform.LocalScale.X, .05f, .5f);
        Frames.Seconds(.3f);
        Assert.True(units[1] == null);
    }

    [Fact]
    public void Speed_is_slowed_outside_of_shots()
    {
        var unit = run.Unit();
        var body = unit.myRigidbody = unit.Object.Add<RigidBody>();
        Frames.Frames(1);
        var after = Array.ConvertAll([12f, 9.9f], speed =>
        {
            body.Velocity = new(0, 0, speed);
            // Runs a single physics step by hand. It takes a tenth off a speed that is too high,
            // 12 * .9 = 10.8, and leaves 9.9 as it is.
            unit.Object.Send("PhysicsStep");
            return body.Velocity.Z;
        });
        Assert.Equal([10.8f, 9.9f], after, Near);

        // In a shot the same speed of 12 passes without loss.
        unit.SetNowMode(CharaMode.Shot);
        Frames.Frames(1);
        body.Velocity = new(0, 0, 12);
        unit.Object.Send("PhysicsStep");
        Assert.Equal(12, body.Velocity.Z, Near);
    }

    static bool Near(float a, float b) => MathF.Abs(a - b) < .001f;

    /// <summary>
    /// Counts the calls of updateEnemySearch, a step that can be overridden, to show how often the
    /// unit's steps run.
    /// </summary>
    sealed class SearchingUnit : QorBattleController2
    {
        public int Searches { get; private set; }

        public override void updateEnemySearch() => Searches++;
    }
}
