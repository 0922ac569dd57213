/*
 * Writes a unit's state into the battle's store and reads it back under the same key prefix.
 * Resume saves; Recovery restores, and LateRecovery finishes once the rest is in place. Each of
 * the three serves the traits, then the event's listeners, then LastingFields.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>A unit's values in a snapshot of the battle.</summary>
public partial class QorBattleController2
{
    const string LeadAttackKey = "doneLeadAttack", ReviveKey = "rv_enable", CostumeKey = "costume";

    /// <param name="key">Begins the names of all values of this unit.</param>
    public virtual void Resume(string key)
    {
        // Without a store only this block is skipped; traits, listeners and lasting fields are
        // still called.
        if (QorBattleResume.Instance.Alive() is { } store)
        {
            if (LeadAttackSkillData.Alive() != null)
                store.SetBool(key + LeadAttackKey, IsDoneLeadAttackSkill());
            GetBattleNpcSkillComponent()?.Resume(key);
            if (GetAvatar()?.GetNowCostumeName() is { Length: > 0 } costume)
                store.SetString(key + CostumeKey, costume);
        }
        foreach (var trait in traits)
            trait.Resume(key);
        OnResume.Raise(key);
        LastingFields.Store(this, key);
    }

    /// <summary>Restores the values of this class; the caller restores those that all units have.</summary>
    public virtual void Recovery(string key)
    {
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        // Only a stored 1 counts as done, so this must stay in step with what SetBool writes in
        // Resume.
        LeadAttackSkillData.Alive()?.m_IsDoneLeadAttackSkill = store.GetInt(key + LeadAttackKey) == 1;
        // A unit built without the revive component gets one here, so that there is something to
        // restore into.
        if (store.GetInt(key + ReviveKey) != 0)
            (GetCharacterComponent<QorReviveComponent>() ?? Object.Add<QorReviveComponent>()).Recovery(key);
        GetBattleNpcSkillComponent()?.Recovery(key);
        GetAvatar()?.ChangeCostume(store.GetString(key + CostumeKey));
        foreach (var trait in traits)
            trait.Recovery(key);
        OnRecovery.Raise(key);
        LastingFields.TakeBack(this, key);
    }

    public virtual void RecoveryAfter() { }

    /// <summary>Last of all, with everything restored.</summary>
    public virtual void LateRecovery(string key)
    {
        NotifyChangeBuff();
        // The gauge is set up again after the buffs are announced and before the traits' late
        // step.
        if (QorBattleManager.HasAttributes)
            QorBattleManager.Instance.GetBattleHpGUI(GetID())?.ReInit(this);
        foreach (var trait in traits)
            trait.LateRecovery(key);
        OnLateRecovery.Raise(key);
        LastingFields.TakeBack(this, key, isLate: true);
    }
}
