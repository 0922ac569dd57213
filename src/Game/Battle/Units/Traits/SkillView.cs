namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>For those whose skills are shown from near. Nobody leaves the stage while cameras show it.</summary>
internal static class SkillView
{
    internal static void Set(QorPlayerBattleController2 unit, bool on)
    {
        unit.disableOutCheck = on;
        unit.GetSkillCameraComponent()?.Updateskill3DCameraRootState(on);
    }

    /// <summary>With each change of the unit's mode.</summary>
    internal static void Follow(QorPlayerBattleController2 unit, CharaMode before)
    {
        if (AimedStrike.IsStriking(unit.nowMode))
            Set(unit, true);
        if (AimedStrike.IsStriking(before))
            Set(unit, false);
    }

    internal static void Grow(QorPlayerBattleController2 unit, bool isGrown) => unit.GetSkillCameraComponent()?.AdjustSkill3DCameraScale(isGrown);
}
