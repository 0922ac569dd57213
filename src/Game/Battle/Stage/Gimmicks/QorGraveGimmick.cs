/*
 * Answers flat and percent damage with a skill aimed at the attacker. Both damage overrides call
 * GoRevengeSkill before the base handles the hit; it sets the attacker as the target, and
 * NotifySpawnedBullet hands targetId on to the bullets.
 */
namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Strikes back at its attacker.</summary>
public class QorGraveGimmick : QorGimmickBattleController3
{
    public string revengeSkillName = "";

    /// <summary>Kinds of attackers that are answered.</summary>
    public UnitType[] targetType = [UnitType.None];

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        GoRevengeSkill(addDamageData.TopAssailantBc);
        return base.AddDamage(addDamageData);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        GoRevengeSkill(addDamageData.TopAssailantBc);
        return base.AddPercentDamage(addDamageData);
    }

    /// <summary>Aims the bullets of the revenge skill at the attacker.</summary>
    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        (UnitOf(bulletID) as QorExBulletBattleController).Alive()?.SetEnemyTargetData(targetId);
    }

    public void GoRevengeSkill(QorBattleController2? targetBC)
    {
        // No answer without an attacker, to itself, while it isn't running, or to a kind missing
        // from targetType; the default list holds just None.
        if (targetBC == null || targetBC == this || !IsRunning() || Array.IndexOf(targetType, targetBC.myUnitType) < 0)
            return;
        SetEnemyTargetData(targetBC.GetID());
        GoDirectSkill(revengeSkillName, true, false);
    }
}
