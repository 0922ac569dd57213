/*
 * Offers each hit, plain or by percent, to the counter system first; a hit that it answers is
 * refused and never reaches the base damage code.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Lovage: Stands very still, and answers only the strong.</summary>
public class QorGekiShizukuBattleController : QorGirlsPlayerBattleController
{
    public QorCounterSkillSystem counter = new();

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        counter.Answers(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        counter.Answers(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddPercentDamage(addDamageData);

    /// <summary>Her projectiles fly at the first attacker.</summary>
    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        // Null from Aim means that the bullet isn't one for the counter to aim, and then her
        // stance stays as it is.
        if (counter.Aim(this, bulletID) != null)
            FixedTargetLeftRightTransform(GetEnemyTargetPoint());
    }
}
