/*
 * Overrides the base class's chance check so that this element's own buffPercent is what gets
 * rolled.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Takes hold by chance.</summary>
public class QorSkillPercentBuffElement : QorSkillBuffElement2
{
    public float buffPercent;

    protected override bool checkBuffPercent(QorBattleController2? injuredBattleController) => checkBuffPercent(injuredBattleController, buffPercent);
}
