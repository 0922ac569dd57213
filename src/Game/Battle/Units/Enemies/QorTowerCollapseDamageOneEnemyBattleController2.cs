namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Painted Brick Heap: Counts hits like the Brick Heap, but refuses those of some attributes.</summary>
public class QorTowerCollapseDamageOneEnemyBattleController2 : QorExAttributeAndRevivalBattlteController, ICountsHits
{
    public bool isThroughConstantDamage;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        // Attributes are checked first; an accepted hit counts once, whatever its damage.
        if (base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit) is { } refused)
            return refused;
        CountingHits.Weigh(ref damage, ref attributeDamage, hit, isThroughConstantDamage);
        return null;
    }
}
