using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// Waits for units, skills and drops before the battle goes on.
public partial class QorBattleManager
{
    /// <summary>Waits until the actions of all players' units are over.</summary>
    internal IEnumerator startWaitAllPlayerAction()
    {
        var patience = new Patience();
        foreach (var unit in playerUnits.ToArray())
        {
            while (unit.Alive()?.IsCompleteBattleAction() == false && patience.With(unit))
                yield return null;
        }
        yield return Wait.Seconds(0.2f);
    }

    internal IEnumerator waitPlayerGroupSkillIntervalTime()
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
    internal IEnumerator WaitForMySkillFinish(QorBattleController2 bc)
    {
        yield return SkillFinish(bc);
        yield return null;
    }

    /// <summary>Waits until the skills of all players' units have ended.</summary>
    internal IEnumerator WaitForPlayersSkillFinish()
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
}
