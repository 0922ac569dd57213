namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Beside a damage element: strikes units with certain traits harder.</summary>
public class QorSkillTargetUnitFeatureData : Component
{
    public UnitFeature TargetUnitFeature;
    public float m_AddAttackPowerRate = 1;

    public virtual float GetAddAttackPowerRate(QorBattleController2? battleController) =>
        battleController != null && (battleController.unitFeature & TargetUnitFeature) != 0 ? m_AddAttackPowerRate : 1;
}
