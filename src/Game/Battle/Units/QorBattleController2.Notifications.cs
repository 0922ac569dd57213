/*
 * Receives what happens to a unit in battle and passes it on where this class has something to do:
 * to the traits, to event listeners, to the avatar or to the battle and its display. The main path
 * is NotifyChangeBuff, whose short forms lead to the one with three parameters. Queries among the
 * notifications answer false here, so a unit reacts only where a subclass overrides them.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Notifications of the battle. Most do nothing here; subclasses override them.</summary>
public partial class QorBattleController2
{
    public virtual void notifyDamage(float alldamage, float turedamage, bool dead, bool weak) => AvatarResetLookAt();

    public virtual void NotifyRecoveryHP(int useid, float recoveryValue) { }

    public virtual void NotifySpawnedBullet(int bulletID)
    {
        // Traits hear of the bullet only through this loop, so an override that leaves out the
        // base call cuts them off.
        foreach (var trait in traits)
            trait.BulletAppears(bulletID);
    }

    public virtual bool NotifyCounterBuff(QorAddDamageData addDamage, QorBattleController2? bt) => false;

    public virtual bool NotifyDamageTriggerBuff(QorAddDamageData addDamage, QorBattleController2? bt) => false;

    public virtual bool NotifyDamageTriggerBuffDead(QorAddDamageData addDamage, QorBattleController2? bt, bool dead) => false;

    /// <summary>
    /// Each short form calls the next longer one, so overriding the longest is enough to catch all
    /// three calls.
    /// </summary>
    public virtual void NotifyChangeBuff() => NotifyChangeBuff(false);

    public virtual void NotifyChangeBuff(bool isShow) => NotifyChangeBuff(isShow, null);

    /// <param name="isShow">The bar of hit points tells of new effects.</param>
    public virtual void NotifyChangeBuff(bool isShow, BuffType[]? deleteBuffs)
    {
        // Whoever wakes up while he is away comes back with open eyes.
        GetAvatar()?.Lull(GetBuff(BuffType.NonStopStun) is not null);
        // For an inactive unit changeBuffEvent is not raised either, so its listeners cannot count
        // on one call for each change.
        if (!Object.Active)
            return;
        UpdateStatusColor();
        if (QorBattleManager.Instance.Alive() is { } battle)
        {
            battle.NoteChange();
            battle.battleHpManagerGUI.Alive()?.NotifyChangeBuff(GetID(), buffStatus, isShow, deleteBuffs, BuffIconData);
        }
        // Undoes what NotifyTurnEnd did for a fallen unit under DownLock: once the lock is
        // deleted, it goes back to the layer of the dead. A unit that is running keeps its layer.
        if (deleteBuffs != null && Array.IndexOf(deleteBuffs, BuffType.DownLock) >= 0 && !IsRunning())
            GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        // Raised last, so listeners find the colour and the hit point bar already brought up to
        // date.
        changeBuffEvent.Raise(this);
    }

    public virtual void NotifyKill(int targetID, bool weak) { }

    public virtual void NotifyHitDamage(int targetID, float alldamage, float turedamage, bool weak) { }

    public virtual void NotifyStartHitStop() { }

    public virtual void NotifyEndHitStop() { }

    public virtual void NotifyBlock(NotifyBlockType notifyBlockType, Vector3 missPosition) =>
        QorBattleManager.Instance.Alive()?.NotifyBlock(this, missPosition, isMissed: notifyBlockType == NotifyBlockType.Hit);

    public virtual void NotifyInvalidatedDamageByWaitingAutoNPC(QorBattleController2? assailant) { }

    public virtual void NotifyChangeEquip() => changeEquipEvent.Raise(this);

    public virtual void NotifyRevive()
    {
        // As with bullets, an override must call the base method for the traits to learn of the
        // revival.
        foreach (var trait in traits)
            trait.Revived();
    }

    public virtual void NotifyResurrection() { }

    /// <summary>Called after a player's tap skill; <see cref="ProcessAfterTapSKillEnd"/> follows when the unit needs time.</summary>
    public virtual void NotifyTapSkillEnd(out bool needWait) => needWait = false;

    public virtual IEnumerator ProcessAfterTapSKillEnd()
    {
        // Gives a routine that ends at once, so a caller may run it even for a unit that needs no
        // time.
        yield break;
    }

    public virtual void NotifyShowHPGUI() { }

    public virtual void NotifyHideHPGUI() { }

    public virtual void NotifyReflectDamage() { }

    public virtual void NotifyBulletBackToOwner(QorBattleController2? bulletBattleController) { }

    public virtual void NotifyAvatarModelColorAnimation(AvatarModelColorAnimationType animationType) { }

    public virtual void HitBullet(QorBattleController2? pbc) { }

    public virtual void HitManual(QorBattleController2? pbc) { }

    public virtual void checkItemDrop(QorBattleController2? assailant, Vector3 hitpos, bool dead, bool isPopUp) { }

    /// <summary>True when the unit fights with another attribute than its own.</summary>
    public virtual bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController,
        out QorBattleAttributeUpDown.RelationType changeRelationType)
    {
        // None goes together with the result false; an override that returns true has to set the
        // relation itself.
        changeRelationType = QorBattleAttributeUpDown.RelationType.None;
        return false;
    }

    public virtual bool IsFailureDemeritSatanRecovery() => false;
}
