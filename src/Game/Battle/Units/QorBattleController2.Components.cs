namespace Vantoria.Game.Battle.Units;

/// <summary>Rules that components add to a unit, and what is kept for an interrupted battle.</summary>
public partial class QorBattleController2
{
    /// <summary>In the order of registration; null before the first one.</summary>
    internal List<QorCharacterComponentBase>? myCharacterComponents;

    public QorBehemothShieldData? BehemothShieldData { get; set; }

    public QorLeadAttackSkillData? LeadAttackSkillData { get; set; }

    public QorATFieldData? ATFieldData { get; set; }

    public QorReduceCriticalData? ReduceCriticalData { get; set; }

    /// <summary>Null when the unit has the second form.</summary>
    public QorReducePercentDamageData? ReducePercentDamageData { get; set; }

    public QorReducePercentDamageData2? ReducePercentDamageData2 { get; set; }

    public QorHitPriorityData? HitPriorityData { get; set; }

    public QorBuffIconData? BuffIconData { get; set; }

    public QorResistBuffData? ResistBuffData { get; set; }

    public QorNewAttributeComponent? NewAttributeComponent { get; set; }

    public void RegisterCharacterComponent(QorCharacterComponentBase? component)
    {
        if (component != null)
            (myCharacterComponents ??= []).Add(component);
    }

    public void UnRegisterCharacterComponent(QorCharacterComponentBase? component)
    {
        myCharacterComponents?.Remove(component!);
        myAvatar.Alive()?.GetAvatarBody()?.UnRegisterCharacterComponent(component);
    }

    /// <summary>The model and everything that it needs are there.</summary>
    public virtual void NortifyLoaded() => throw new NotImplementedException();

    public void SetUpBodyComponents() => throw new NotImplementedException();

    public virtual QorGutsSystemComponent? GetGutsSystem() => Registered<QorGutsSystemComponent>();

    /// <summary>Null for a unit that stays down.</summary>
    public virtual QorReviveController? GetReviveController() => null;

    public virtual GiantKillingSystem? GetGiantKillingSystem() => null;

    public virtual QorAdversitySystemComponent? GetAdversitySystem() => Registered<QorAdversitySystemComponent>();

    public virtual QorSkillCameraComponent? GetSkillCameraComponent() => Registered<QorSkillCameraComponent>();

    public virtual QorBodyParticleControllComponent? GetBodyParticleControllComponent() => Registered<QorBodyParticleControllComponent>();

    public virtual QorOhineriComponent? GetOhineriSystem() => Registered<QorOhineriComponent>();

    public virtual QorIndomitableSpiritSystemComponent? GetIndomitableSpiritSystem() => Registered<QorIndomitableSpiritSystemComponent>();

    public virtual QorMaxpowerSystemComponent? GetMaxpowerSystem() => Registered<QorMaxpowerSystemComponent>();

    public virtual QorRevengeSystemComponent? GetRevengeSystem() => Registered<QorRevengeSystemComponent>();

    public virtual QorBattleNpcSkillComponent? GetBattleNpcSkillComponent() => Registered<QorBattleNpcSkillComponent>();

    public QorBodyParticleControllComponent? SearchBodyParticle() => GetBodyParticleControllComponent();

    public bool CheckBattleNpcSkill() => throw new NotImplementedException();

    public virtual SceneObject? GoBattleNpcSkill() => throw new NotImplementedException();

    public virtual void GoBattleNpcSkillRecoveryTurn() => throw new NotImplementedException();

    public int GetHitPriority() => throw new NotImplementedException();

    public bool CheckAIStatus(EnemyAI aiType, int aiParameter) => throw new NotImplementedException();

    public virtual void Resume(string key) => throw new NotImplementedException();

    public virtual void Recovery(string key) => throw new NotImplementedException();

    public virtual void RecoveryAfter() { }

    public virtual void LateRecovery(string key) => throw new NotImplementedException();

    T? Registered<T>() where T : QorCharacterComponentBase => null;
}
