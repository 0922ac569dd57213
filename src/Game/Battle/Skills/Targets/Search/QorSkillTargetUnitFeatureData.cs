namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Added beside a damage element: raises its damage against units with certain traits.</summary>
public class QorSkillTargetUnitFeatureData : Component
{
    public UnitFeature TargetUnitFeature;
    public float m_AddAttackPowerRate = 1;

    public virtual float GetAddAttackPowerRate(QorBattleController2? battleController) =>
        battleController != null && (battleController.unitFeature & TargetUnitFeature) != 0 ? m_AddAttackPowerRate : 1;
}
