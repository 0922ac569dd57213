namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Painted Brick Heap: Counts hits, too, but not those of every attribute.</summary>
public class QorTowerCollapseDamageOneEnemyBattleController2 : QorExAttributeAndRevivalBattlteController, ICountsHits
{
    public bool isThroughConstantDamage;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        // Attributes first: whatever they make of a hit, it counts once.
        if (base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit) is { } refused)
            return refused;
        CountingHits.Weigh(ref damage, ref attributeDamage, hit, isThroughConstantDamage);
        return null;
    }
}
