namespace Vantoria.Game.Battle.Manager;

/// <summary>Timeout for one wait on a unit. A unit that never reports its end is skipped and logged, so that the battle can't hang.</summary>
sealed class Patience(float longest = Patience.LongestAction)
{
    /// <summary>Seconds; a game of cards that brings a second one takes half of it.</summary>
    public const float LongestAction = 60;

    readonly float end = Time.Now + longest;

    /// <summary>False for a unit that has been late before and is still at it.</summary>
    public bool With(QorBattleController2? unit) => unit.Alive() is { isLate: false } && !IsOverFor(unit);

    public bool IsOverFor(Component? who)
    {
        if (Time.Now < end)
            return false;
        if (who.Alive() is not { } late)
            return true;
        var unit = late as QorBattleController2;
        Log.Error($"{late.Object.Name} ({late.GetType().Name}) was not ready after {longest} seconds{Doing(unit)}. The battle goes on without it.");
        if (unit != null)
            unit.GiveUp();
        return true;
    }

    static string Doing(QorBattleController2? unit) =>
        unit == null ? "" : $" in mode {unit.nowMode} with skill {unit.GetSkillManager()?.GetRunningSkill().Alive()?.Name ?? "none"}";
}
