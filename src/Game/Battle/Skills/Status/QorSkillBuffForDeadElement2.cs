namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Also reaches units that are dead or busy.</summary>
public class QorSkillBuffForDeadElement2 : QorSkillBuffElement2
{
    protected override bool CanTake(QorBattleController2 unit) => !IsExempt(unit);
}
