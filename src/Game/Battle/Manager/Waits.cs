using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Waits for units and their skills; whoever is lost or stuck holds up nobody.</summary>
internal static class Waits
{
    /// <summary>A skill that never reports its end must not hold the battle.</summary>
    public const float LongestSkillWait = 15;

    /// <summary>Where there is nothing to wait for, it doesn't take a frame either.</summary>
    public static IEnumerator Pause(float seconds)
    {
        if (seconds > 0)
            yield return Wait.Seconds(seconds);
    }

    /// <summary>Waits for the interval of the unit's skill, after which others may act.</summary>
    public static IEnumerator IntervalOf(QorBattleController2? unit)
    {
        var patience = new Patience();
        while (IsInInterval(unit) && patience.With(unit))
            yield return null;
    }

    public static IEnumerator AttackOf(QorBattleController2? unit)
    {
        var patience = new Patience();
        while (IsAttacking(unit) && patience.With(unit))
            yield return null;
    }

    /// <summary>Waits for the skills of all units, dead ones included.</summary>
    public static IEnumerator SkillsOf(List<QorBattleController2> units)
    {
        var patience = new Patience();
        while (units.Exists(unit => IsInSkill(unit) && patience.With(unit)))
            yield return null;
    }

    public static IEnumerator SkillFinish(QorBattleController2? unit)
    {
        for (var end = Time.Now + LongestSkillWait; Time.Now < end && unit.Alive()?.IsWaitForSkillFinish() == true;)
            yield return null;
    }

    /// <summary>Waits until each has done its part of the turn.</summary>
    public static IEnumerator ActionsOf(List<QorBattleController2> units)
    {
        var patience = new Patience();
        foreach (var unit in units.ToArray())
        {
            while (unit.Alive()?.IsCompleteBattleAction() == false && patience.With(unit))
                yield return null;
        }
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>Waits until a moment comes in which none of them is in its skill's interval.</summary>
    public static IEnumerator IntervalsOf(List<QorBattleController2> units)
    {
        var patience = new Patience();
        do
            yield return null;
        while (IsAnyInInterval());

        bool IsAnyInInterval()
        {
            foreach (var unit in units)
            {
                if (unit.Alive() is { } player && player.IsActive() && player.IsSkillInterval() && patience.With(player))
                    return true;
            }
            return false;
        }
    }

    /// <summary>Waits for those who have said that their skill goes on.</summary>
    public static IEnumerator SkillFinishesOf(List<QorBattleController2> units)
    {
        var end = Time.Now + LongestSkillWait;
        foreach (var entry in units.ToArray())
        {
            while (Time.Now < end && entry.Alive() is QorPlayerBattleController2 { waitForSkillFinish: true })
                yield return null;
            if (entry.Alive() is QorPlayerBattleController2 unit)
                unit.waitForSkillFinish = false;
        }
        yield return null;
    }

    /// <summary>As <see cref="SkillFinish"/>, and the frame after it.</summary>
    public static IEnumerator SkillEnd(QorBattleController2 unit)
    {
        yield return SkillFinish(unit);
        yield return null;
    }

    public static bool IsInSkill(QorBattleController2? unit) => unit.Alive()?.IsSkillInterval() == true;
    public static bool IsInInterval(QorBattleController2? unit) => unit.Alive() is { } left && left.IsRunning() && left.IsSkillInterval();
    public static bool IsAttacking(QorBattleController2? unit) => IsInInterval(unit) || !IsLost(unit) && unit!.Is2ndAttackMode();

    /// <summary>The unit is destroyed, or dead with an inactive object: its routines never go on.</summary>
    public static bool IsLost(QorBattleController2? unit) => unit.Alive() is not { } left || left.IsDead() && !left.IsActive();

    /// <summary>It has done its part of the turn.</summary>
    public static void StandBy(QorBattleController2? unit)
    {
        if (unit != null && unit.IsRunning())
            unit.SetNowMode(CharaMode.Standby);
    }
}
