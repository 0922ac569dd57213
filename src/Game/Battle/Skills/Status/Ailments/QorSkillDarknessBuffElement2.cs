namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Blinds, by chance; companions and scenery see on.</summary>
public class QorSkillDarknessBuffElement2 : QorSkillPercentBuffElement
{
    protected override bool CanTake(QorBattleController2 unit) => !IsExempt(unit) && base.CanTake(unit);
}
