namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Shows skills with close-up cameras. Meanwhile the unit is not checked for leaving the stage.</summary>
internal static class SkillView
{
    internal static void Set(QorPlayerBattleController2 unit, bool on)
    {
        unit.disableOutCheck = on;
        unit.GetSkillCameraComponent()?.Updateskill3DCameraRootState(on);
    }

    /// <summary>Called with each change of the unit's mode.</summary>
    internal static void Follow(QorPlayerBattleController2 unit, CharaMode before)
    {
        if (unit.nowMode.IsStriking())
            Set(unit, true);
        if (before.IsStriking())
            Set(unit, false);
    }

    internal static void Grow(QorPlayerBattleController2 unit, bool isGrown) => unit.GetSkillCameraComponent()?.AdjustSkill3DCameraScale(isGrown);
}
