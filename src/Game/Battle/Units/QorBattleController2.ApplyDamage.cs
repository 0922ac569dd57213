namespace Vantoria.Game.Battle.Units;

/// <summary>What worked-out damage takes from a unit: shields, hit points, parts, life.</summary>
public partial class QorBattleController2
{
    /// <summary>Barriers around the unit.</summary>
    internal List<QorMagicBarrierGimmick> enterMagicBarriers = [];
    internal QorFairyBarrierGimmick? enterFairyBarrier;

    public virtual QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) => throw new NotImplementedException();

    public void AddMagicBarrier(QorMagicBarrierGimmick? barrier) => throw new NotImplementedException();

    public void RemoveMagicBarrier(QorMagicBarrierGimmick? barrier) => throw new NotImplementedException();

    public void AddFairyBarrier(QorFairyBarrierGimmick? barrier) => throw new NotImplementedException();

    public void RemoveFairyBarrier(QorFairyBarrierGimmick? barrier) => throw new NotImplementedException();

    public bool IsInMagicBarrier() => throw new NotImplementedException();

    public QorMagicBarrierGimmick? GetUseMagicBarrier() => throw new NotImplementedException();

    public float MagicBarrierDamageCutRate() => throw new NotImplementedException();

    public bool IsInFairyBarrier() => throw new NotImplementedException();

    public bool IsFriend() => myAvatar.Alive()?.IsFriend() == true;

    public float GetMagicBarrierDamage(float baseDamage, QorAddDamageData addDamageData) => throw new NotImplementedException();

    public float GetFairyBarrierDamage(float baseDamage, QorAddDamageData addDamageData) => throw new NotImplementedException();

    public float GetCriticalDamageCut(float baseDamage, QorAddDamageData addDamageData) => throw new NotImplementedException();

    public float GetRedRidingHoodProtectDamage(float baseDamage, float totalProtectEffectRate, QorAddDamageData addDamageData) =>
        throw new NotImplementedException();

    public bool IsEnabledBehemothShield() => throw new NotImplementedException();

    public virtual int GetOwnBehemothShield() => 0;

    public string? GetBehemothShieldSkillName() => throw new NotImplementedException();

    public virtual bool IsEnabledATField() => false;

    public bool IsSuccessATFieldBuff(float damageValue, QorBattleController2? assailant) => throw new NotImplementedException();

    public virtual bool IsEnabledSweetsShield() => false;

    public virtual bool IsSuccessSweetsShield(float damageValue) => false;

    public virtual string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        throw new NotImplementedException();

    public virtual string? getNormalDamageSkillName() => normalDamageSkillName;

    public virtual string? getWeakDamageSkillName() => weakDamageSkillName;

    public void DamageAllSkillBuff(BuffType blockBuffType) => throw new NotImplementedException();

    public void AddAccumBuffCountOnDamage() => throw new NotImplementedException();

    public void RemoveBuffWeaknessDamageUp() => throw new NotImplementedException();

    public bool CheckAllPartsDead() => throw new NotImplementedException();

    public bool CheckEquipParts() => throw new NotImplementedException();
}
