namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Only for units that show a weak point which can still be struck.</summary>
public class QorSkillWeakNessDamageUpBuffElement2 : QorSkillBuffElement2
{
    protected override bool CanTake(QorBattleController2 unit) =>
        !IsExempt(unit) && unit.IsRunning() && !(unit.CheckEquipParts() && unit.CheckAllPartsDead())
        && QorBattleManager.Instance.Alive() is { } battle
        && battle.IsWeakPointEnemyIsDisply(unit) && battle.IsWeakPointEnemy(unit) && !battle.IsInvalidWeakPointPopEnemyId(unit);
}
