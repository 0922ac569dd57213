namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>
/// Walks its companion towards the target until the next blow reaches it, over whatever lies between, and not over the edge of the ground.
/// Whoever has farther to go walks faster, and whoever is there strikes at once: nobody waits longer for a turn than need be.
/// </summary>
public class WalkUpElement : QorSkillBaseElement2
{
    /// <summary>A way over uneven ground is a little longer than it looks.</summary>
    const float Detour = .3f;

    /// <summary>Seconds that are left for a crate in the way.</summary>
    const float ClimbTime = .2f;

    /// <summary>How much faster than for the longest way, with a climb at its end.</summary>
    const float Haste = 2;

    /// <summary>Units per second that nobody falls short of.</summary>
    const float Brisk = 10;

    /// <summary>From one end of a wave to the other.</summary>
    public float longestWay = 14;

    /// <summary>Seconds until its next blow.</summary>
    float left;

    /// <summary>What stops a throw does not stop a walker: things stand a little behind the way.</summary>
    bool passesThing;

    public override void RunElement()
    {
        if (!IsLive || StandsFast || parentBattleController.Alive() is not QorPlayerBattleController2 unit
            || unit.Attack.Mover.IsMoving)
        {
            return;
        }
        if (runFrameCount > 1)
            unit.SearchingTarget();
        var pastThings = unit.WayPastThings();
        var missing = MathF.Max(unit.WayIntoReach, pastThings);
        left = runFrameCount == 1 ? keepTime : left - Time.Frame;
        PassThings(unit, pastThings >= 0);
        if (!unit.isTargetPos || missing < 0 && unit.Onward.ClimbsTo == null)
        {
            unit.GetSkillManager()?.EndInterval();
            return;
        }
        // Whoever had to climb makes up for it: he would strike from the top of a crate, and reach nobody.
        var time = left - (unit.Onward.ClimbsTo == null && unit.Onward.HasToClimb(missing) ? ClimbTime : 0);
        var speed = Math.Clamp((missing + Detour) / MathF.Max(time, Time.Frame), Brisk, Haste * longestWay / keepTime);
        unit.Onward.Step(speed * Time.Frame);
    }

    public override void EndElement()
    {
        if (parentBattleController.Alive() is not QorPlayerBattleController2 unit)
            return;
        PassThings(unit, false);
        unit.Onward.ClimbsTo = null;
    }

    void PassThings(QorBattleController2 unit, bool on)
    {
        if (passesThing == on)
            return;
        passesThing = on;
        if (on)
        {
            unit.SetColliderHit(false);
            return;
        }
        unit.Halt();
        if (!unit.IsDead())
            unit.EndCarrying();
    }
}
