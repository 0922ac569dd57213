namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Reaches units whatever they do, dead ones too.</summary>
public class QorSkillBuffForDeadElement2 : QorSkillBuffElement2
{
    protected override bool CanTake(QorBattleController2 unit) => !IsExempt(unit);
}
