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
