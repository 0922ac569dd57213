namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Loses a single hit point to each hit until it is checkmated.</summary>
public class QorCheckerKingEnemyBattleController : QorEnemyBattleController2
{
    static readonly BuffType[] CheckmateBuffList = [BuffType.Checkmate];

    /// <summary>Damage of a fixed amount counts whole.</summary>
    public bool isThroughConstantDamage;

    public virtual bool IsCheckmateAttack(QorBattleController2? bc) => bc.Alive()?.IsBuff(CheckmateBuffList) is not (null or BuffType.None);

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (!IsCheckmateAttack(this) && !(isThroughConstantDamage && hit.PercentType == PercentDamageType.Constant))
            (damage, attributeDamage) = (Math.Min(damage, 1), Math.Min(attributeDamage, 0));
        return null;
    }
}
