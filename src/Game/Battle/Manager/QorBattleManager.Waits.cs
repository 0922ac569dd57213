using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Waits for units, skills and drops before the battle goes on.
public partial class QorBattleManager
{
    /// <summary>A skill that never reports its end must not hold the battle.</summary>
    const float LongestSkillWait = 15;

    /// <summary>Where there is nothing to wait for, it doesn't take a frame either.</summary>
    static IEnumerator Pause(float seconds)
    {
        if (seconds > 0)
            yield return Wait.Seconds(seconds);
    }

    /// <summary>Waits until the actions of all players' units are over.</summary>
    IEnumerator startWaitAllPlayerAction()
    {
        var patience = new Patience();
        foreach (var unit in playerUnits.ToArray())
        {
            while (unit.Alive()?.IsCompleteBattleAction() == false && patience.With(unit))
                yield return null;
        }
        yield return Wait.Seconds(0.2f);
    }

    IEnumerator waitPlayerGroupSkillIntervalTime()
    {
        var patience = new Patience();
        do
            yield return null;
        while (IsAnyInInterval());

        bool IsAnyInInterval()
        {
            foreach (var unit in playerUnits)
            {
                if (unit.Alive() is { } player && player.IsActive() && player.IsSkillInterval() && patience.With(player))
                    return true;
            }
            return false;
        }
    }

    /// <summary>Waits until the skill of one unit has ended.</summary>
    IEnumerator WaitForMySkillFinish(QorBattleController2 bc)
    {
        yield return SkillFinish(bc);
        yield return null;
    }

    /// <summary>Waits until the skills of all players' units have ended.</summary>
    IEnumerator WaitForPlayersSkillFinish()
    {
        var end = Time.Now + LongestSkillWait;
        foreach (var entry in playerUnits.ToArray())
        {
            while (Time.Now < end && entry.Alive() is QorPlayerBattleController2 { waitForSkillFinish: true })
                yield return null;
            if (entry.Alive() is QorPlayerBattleController2 unit)
                unit.waitForSkillFinish = false;
        }
        yield return null;
    }

    internal IEnumerator WaitAndNotifyTurnEnd()
    {
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            unit.NotifyTurnEnd();
            isInBattleTime = false;
            yield return StepsOf(unit, unit.WaitForTurnEndProcess());
        }
    }

    /// <summary>Runs a unit's own routine as long as the unit exists: the steps of a destroyed unit would never end.</summary>
    internal IEnumerator StepsOf(Component owner, IEnumerator steps)
    {
        // A unit that is out may be brought back by these very steps.
        var unit = owner as QorBattleController2;
        var mayBeOut = IsLost(unit);
        var running = StartRoutine(steps);
        var patience = new Patience();
        try
        {
            while (running is { Done: false } && owner != null && (mayBeOut || !IsLost(unit)) && !patience.IsOverFor(owner))
                yield return null;
        }
        finally
        {
            StopRoutine(running);
        }
    }

    /// <summary>Waits for the interval of the unit's skill, after which others may act.</summary>
    static IEnumerator IntervalOf(QorBattleController2? unit)
    {
        var patience = new Patience();
        while (IsInInterval(unit) && patience.With(unit))
            yield return null;
    }

    static IEnumerator AttackOf(QorBattleController2? unit)
    {
        var patience = new Patience();
        while (IsAttacking(unit) && patience.With(unit))
            yield return null;
    }

    /// <summary>Waits for the skills of all units, dead ones included.</summary>
    static IEnumerator SkillsOf(List<QorBattleController2> units)
    {
        var patience = new Patience();
        while (units.Exists(unit => IsInSkill(unit) && patience.With(unit)))
            yield return null;
    }

    static IEnumerator SkillFinish(QorBattleController2? unit)
    {
        for (var end = Time.Now + LongestSkillWait; Time.Now < end && unit.Alive()?.IsWaitForSkillFinish() == true;)
            yield return null;
    }

    static bool IsInSkill(QorBattleController2? unit) => unit.Alive()?.IsSkillInterval() == true;
    static bool IsInInterval(QorBattleController2? unit) => unit.Alive() is { } left && left.IsRunning() && left.IsSkillInterval();
    static bool IsAttacking(QorBattleController2? unit) => IsInInterval(unit) || !IsLost(unit) && unit!.Is2ndAttackMode();

    /// <summary>The unit is destroyed, or dead with an inactive object: its routines never go on.</summary>
    static bool IsLost(QorBattleController2? unit) => unit.Alive() is not { } left || left.IsDead() && !left.IsActive();
}
