/*
 * Lets CountingHits.Weigh rewrite both damage values by reference, then returns null so that the
 * hit goes on with them instead of being answered here.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Brick Heap: Takes one hit after another apart.</summary>
public class QorTowerCollapseDamageOneEnemyBattleController : BackSteppingEnemy, ICountsHits
{
    public bool isThroughConstantDamage;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        CountingHits.Weigh(ref damage, ref attributeDamage, hit, isThroughConstantDamage);
        return null;
    }
}
