namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Goes also to where a target was that has just fallen.</summary>
public class QorSkillVerozaFakerGoAndReturnMovingElement : QorSkillTargetGoAndReturnMovingElement4
{
    bool isTargetDead;

    protected override Vector3? FindTarget(QorBattleController2 owner, QorBattleController2? target)
    {
        isTargetDead = moveTargetId != 0 && target == null;
        return base.FindTarget(owner, target) ?? (isTargetDead ? owner.GetEnemyTargetPoint() : null);
    }
}
