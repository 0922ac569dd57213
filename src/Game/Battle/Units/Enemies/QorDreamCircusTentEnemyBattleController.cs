/*
 * Refuses hits in WeighHit, before any damage is applied, unless a
 * QorOrderedObjectNumbersGimmickController deals them.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Big Top: Only the numbered things of its stage hurt it.</summary>
public class QorDreamCircusTentEnemyBattleController : QorEnemyBattleController2
{
    public override bool DefiesSkillsOf(QorBattleController2? unit) => true;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        // Null lets execDamage go on with the damage unchanged; a hit without an assailant fails
        // this test and is refused.
        if (hit.TopAssailantBc.Alive() is QorOrderedObjectNumbersGimmickController)
            return null;
        NotifyBlock(NotifyBlockType.MutekiUnit, hit.Hitpos);
        return QorDamageData.Refused(NotifyBlockType.MutekiUnit);
    }
}
