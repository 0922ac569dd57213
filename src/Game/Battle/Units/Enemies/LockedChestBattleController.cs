namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Sea Chest, Cider Crate, Padlock Clam and Kiln Safe: Its lock bears as much as itself, but a key opens it at once.</summary>
public class LockedChestBattleController : QorClashEnemyBattleController
{
    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (hit.AttackFeature == AttackFeature.InvalidClashGauge)
            ClashGaugeNowHp = Math.Min(ClashGaugeNowHp, damage);
        return base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit);
    }
}
