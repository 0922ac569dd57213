/*
 * Damage to a summoned unit may be reflected at its top assailant before the base class handles
 * it, and the unit's own hits and kills are credited to its parent if that is a player unit.
 */
namespace Vantoria.Game.Battle.Units.Party;

// Damage to the summoned unit, and reflected damage.
public partial class QorSummonBattleController2
{
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        var reflects = allowReflect && EnableReflectDamage(addDamageData.TopAssailantBc);
        if (reflects)
            ReflectDamage(addDamageData.TopAssailantBc, alldamage, true);
        // The buff is broken only by a blow that was reflected: without reflection the base gets
        // false, even if the caller passed true.
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak && reflects, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
    }

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec) =>
        ReflectAgainstDefence(assailantBC, damage, forceExec);

    public override void HpRecovery(int useid, float recoveryRitu, Vector3 hitpos, QorCriticalData? criticalData)
    {
        // While this is set, healing by share is dropped whole, as the base isn't called.
        if (!forceMuteki)
            base.HpRecovery(useid, recoveryRitu, hitpos, criticalData);
    }

    public override void HpRecoveryValue(int useid, float recoveryValue, Vector3 hitpos, QorCriticalData? criticalData)
    {
        if (!forceMuteki)
            base.HpRecoveryValue(useid, recoveryValue, hitpos, criticalData);
    }

    /// <summary>
    /// An owner that is the unit itself is left out, or the call would come back here endlessly.
    /// </summary>
    public override int GetAtkCriticalPower() =>
        isParent && TopOwner is { } owner && owner != this ? owner.GetAtkCriticalPower() : base.GetAtkCriticalPower();

    public override void NotifyKill(int targetID, bool weak) => TellParent(weak);

    public override void NotifyHitDamage(int targetID, float alldamage, float turedamage, bool weak) => TellParent(weak);

    /// <summary>
    /// Hits and kills count alike; a weak one can raise the player's score only once in a flight.
    /// </summary>
    void TellParent(bool weak)
    {
        if (GetParentBattleController() is QorPlayerBattleController2 player)
            player.NoteBlow(weak);
    }
}
