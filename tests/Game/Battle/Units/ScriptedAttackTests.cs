/*
 * Checks that a scripted attack, which takes a unit off its plane, hides it and stops the scene's
 * time, leaves no trace however it ends, and that a hit stop holds it up. The scripts are local
 * iterators handed to unit.Attack.Play, and the FieldRun lets time pass between the checks. Flyer
 * notes what the attack asks of collider and alpha, while Dreamer keeps a tap skill open for as
 * long as the test wants.
 */
using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class ScriptedAttackTests : IDisposable
{
    readonly FieldRun field = new();

    public void Dispose() => field.Dispose();

    [Theory]
    [InlineData("runs out")]
    [InlineData("the unit falls")]
    [InlineData("the wave is decided")]
    [InlineData("the unit is switched off")]
    [InlineData("a step fails")]
    [InlineData("the wave is decided", true)]
    public void However_an_attack_ends_the_unit_is_as_before(string end, bool inHitStop = false)
    {
        var unit = field.Unit<Flyer>(unit => unit.disableOutCheck = false);
        unit.SetNowMode(CharaMode.Standby);
        var body = unit.GetRigidbody()!;
        field.Run.Seconds(0.5f);
        var ended = 0;
        unit.Attack.Ended += () => ended++;

        unit.Attack.Play(Steps());
        field.Run.Seconds(0.5f);
        // The state must really have been changed first, or the checks at the end would prove
        // nothing. The flight takes 0.4 seconds, so after 0.5 the unit is near (2, 3, 8).
        Assert.True(unit.Is2ndAttackMode() && field.Battle.sceneTimeStopFlag && !body.UseGravity && unit.IsGhost && unit.Alpha == 0);
        Assert.True(unit.Transform.Position is { X: > 1, Y: > 2 });

        // The stop is still on when the attack is ended from outside, so putting things back must
        // not depend on running time.
        if (inHitStop)
            unit.GetSkillManager()!.StartHitStop(0.2f);
        if (end == "the unit falls")
            unit.SetDeadMode();
        else if (end == "the wave is decided")
            unit.EndAttack();
        else if (end == "the unit is switched off")
            unit.Object.SetActive(false);
        // The step throws 0.6 seconds after its start, of which 0.5 have passed. The exception
        // comes out of the run itself, and the unit must be restored all the same.
        if (end == "a step fails")
            Assert.ThrowsAny<Exception>(() => field.Run.Seconds(1));
        else
            field.Run.Seconds(1);

        // Exactly one end is counted, although two scripts were played: the change from Steps to
        // Fly is none.
        Assert.Equal((1, false, false), (ended, unit.Is2ndAttackMode(), field.Battle.sceneTimeStopFlag));
        // Whether the unit is a ghost counts only while it is running, so one that has fallen or
        // is switched off may stay one. X is 0 again, which is the plane of the battle.
        Assert.Equal((true, false, 1f, 0f, false),
            (body.UseGravity, unit.IsGhost && unit.IsRunning(), unit.Alpha, unit.Transform.Position.X, unit.disableOutCheck));
        Assert.Equal(0, Tween.Count(unit.Object));

        IEnumerator Steps()
        {
            unit.Attack.LeavePlane(true, true, 5);
            unit.Attack.SetVisible(false);
            unit.Attack.StopTime(true);
            // Playing a script from within another replaces it, so the iterator is not resumed
            // after its yield.
            unit.Attack.Play(Fly());
            yield return null;
            Assert.Fail("The next step has taken over.");
        }

        IEnumerator Fly()
        {
            unit.Attack.Mover.Move(unit.Transform.Position, new(2, 3, 8), 0.4f, EaseType.linear);
            // A wait of 60 seconds outlasts the test, so in those rows only the outer event can
            // end the attack.
            yield return Wait.Seconds(end is "runs out" or "a step fails" ? 0.6f : 60);
            if (end == "a step fails")
                throw new InvalidOperationException();
        }
    }

    [Fact]
    public void Steps_and_moves_stand_still_during_a_hit_stop()
    {
        var unit = field.Unit<Flyer>();
        var (waited, stepped, began) = (0f, 0f, Time.Now);
        unit.Attack.Play(Steps());
        unit.StartRoutine(Beside());

        field.Run.Seconds(0.2f);
        unit.GetSkillManager()!.StartHitStop(0.4f);
        var place = unit.Transform.Position;
        // These 0.3 seconds lie wholly within the stop of 0.4, so the place may not change at all.
        field.Run.Seconds(0.3f);
        Assert.Equal(place, unit.Transform.Position);
        field.Run.Seconds(1);
        // A wait of 0.5 and a stop of 0.4 make 0.9. Beside runs as a routine of the unit and not
        // as the attack's script, so WaitTime has to heed the stop there too.
        Assert.Equal(0.9f, waited, 2 * FieldRun.Beat);
        Assert.Equal(0.9f, stepped, 2 * FieldRun.Beat);
        Assert.Equal(10, unit.Transform.Position.Z, 1);

        IEnumerator Steps()
        {
            unit.Attack.LeavePlane(true, true);
            unit.Attack.Mover.Move(Vector3.Zero, new(0, 5, 10), 0.5f, EaseType.linear);
            yield return Wait.Seconds(0.5f);
            stepped = Time.Now - began;
        }

        IEnumerator Beside()
        {
            yield return unit.Attack.WaitTime(0.5f);
            waited = Time.Now - began;
        }
    }

    /// <summary>Found in play: one such skill held a battle for ever.</summary>
    [Fact]
    public void A_tap_skill_without_an_end_is_left_behind()
    {
        var unit = field.Unit<Dreamer>();
        unit.SetNowMode(CharaMode.TapSkill);
        // The limit lies somewhere between 30 and 70 seconds; the test does not pin it down.
        field.Run.Seconds(30);
        Assert.Equal(CharaMode.TapSkill, unit.nowMode);
        field.Run.Seconds(40);
        Assert.Equal((CharaMode.Standby, true), (unit.nowMode, unit.isLate));

        // isLate lasts only while the skill still claims its interval.
        unit.Dreams = false;
        field.Run.Frames(2);
        Assert.False(unit.isLate);
    }

    sealed class Dreamer : QorPlayerBattleController2
    {
        public bool Dreams { get; set; } = true;

        public override bool IsTapSkillInterval() => Dreams;
    }

    sealed class Flyer : QorPlayerBattleController2
    {
        public bool IsGhost { get; private set; }

        public float Alpha { get; private set; } = 1;

        /// <summary>
        /// The base is not called, so the flag shows just what was last asked for: switching hits
        /// off makes a ghost.
        /// </summary>
        public override void SetColliderHit(bool sw) => IsGhost = !sw;

        /// <summary>
        /// The time is ignored, so Alpha is the value aimed at and not one on the way.
        /// </summary>
        public override void SetAlphaAnimation(float alpha, float animeTime, bool no2) => Alpha = alpha;
    }
}
