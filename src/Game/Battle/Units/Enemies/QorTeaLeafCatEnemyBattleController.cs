/*
 * Turns each hit into all or nothing: a thrown assailant deals exactly the hit points left in
 * hpPower, anything else zero, and attribute damage is dropped either way.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Tea Leaf: One throw is enough, and nothing else does anything.</summary>
public class QorTeaLeafCatEnemyBattleController : QorEnemyBattleController2
{
    public override bool DefiesSkillsOf(QorBattleController2? unit) => true;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        (damage, attributeDamage) = (IsThrown(hit.TopAssailantBc) ? hpPower : 0, 0);
        return null;
    }

    /// <summary>
    /// The caller's isPopUp is ignored; the base gets false every time.
    /// </summary>
    public override void checkItemDrop(QorBattleController2? assailant, Vector3 hitpos, bool dead, bool isPopUp) =>
        base.checkItemDrop(assailant, hitpos, dead, false);
}
