namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Gives its effect only to units with certain traits.</summary>
public class QorSkillTargetUnitFeatureBuffElement2 : QorSkillBuffElement2
{
    public UnitFeature targetUnitFeature;

    protected override bool CanTake(QorBattleController2 unit) =>
        base.CanTake(unit) && (targetUnitFeature == UnitFeature.None || unit.CheckFeature(targetUnitFeature));
}
