/*
 * Collects the components that change how a unit behaves and answers which of them apply. They
 * come from two places: those registered with the unit itself, and those of its model's body,
 * which are reached through Body and can be absent. Lookups by type go through
 * GetCharacterComponent, and the named getters are overridable shortcuts to it. Plain data
 * components are fetched from the object once by FindDataComponents and kept in properties. When
 * the model has loaded, the body's components are tied to the unit before its traits are told.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>Rules that components add to a unit.</summary>
public partial class QorBattleController2
{
    /// <summary>Components in the order of registration; null before the first one.</summary>
    List<QorCharacterComponentBase>? myCharacterComponents;

    /// <summary>
    /// This and the data properties below are filled by FindDataComponents and stay null when the
    /// object has no such component.
    /// </summary>
    QorBehemothShieldData? BehemothShieldData { get; set; }

    QorLeadAttackSkillData? LeadAttackSkillData { get; set; }

    public QorATFieldData? ATFieldData { get; set; }

    public QorReduceCriticalData? ReduceCriticalData { get; set; }

    /// <summary>Null when the unit has the second form.</summary>
    QorReducePercentDamageData? ReducePercentDamageData { get; set; }

    QorReducePercentDamageData2? ReducePercentDamageData2 { get; set; }

    public QorHitPriorityData? HitPriorityData { get; set; }

    public QorBuffIconData? BuffIconData { get; set; }

    QorResistBuffData? ResistBuffData { get; set; }

    QorNewAttributeComponent? NewAttributeComponent { get; set; }

    /// <summary>
    /// Register a component only once: the list keeps duplicates, so an AttackRate of 1.5 entered
    /// twice would count as 2.25.
    /// </summary>
    public void RegisterCharacterComponent(QorCharacterComponentBase? component)
    {
        if (component == null)
            return;
        (myCharacterComponents ??= []).Add(component);
        TakeTraits(component);
    }

    /// <summary>
    /// The component may belong to the unit or to the body, so both are asked. Null finds nothing
    /// in the unit's list, since registering refuses it.
    /// </summary>
    public void UnRegisterCharacterComponent(QorCharacterComponentBase? component)
    {
        myCharacterComponents?.Remove(component!);
        Body?.UnRegisterCharacterComponent(component);
    }

    /// <summary>Removes all components of this type.</summary>
    public void UnRegisterCharacterComponent<T>() where T : QorCharacterComponentBase
    {
        // The type test also matches classes derived from T.
        myCharacterComponents?.RemoveAll(component => component is T);
        Body?.UnRegisterCharacterComponent<T>();
    }

    /// <summary>Takes away what the player has too few copies of this unit for.</summary>
    protected void LeaveOutLaterRules(int copies) => myCharacterComponents?.RemoveAll(component => component.takesCopies > copies);

    /// <summary>The first of this kind; the unit's own before those of its model's body.</summary>
    public T? GetCharacterComponent<T>() where T : QorCharacterComponentBase
    {
        if (myCharacterComponents != null)
        {
            foreach (var component in myCharacterComponents)
            {
                // A component may be gone while it is still listed. It is passed over, so that a
                // later one of the same kind can be found.
                if (component is T found && found.Alive() != null)
                    return found;
            }
        }
        return Body?.GetCharacterComponent<T>();
    }

    /// <summary>Product of the components' attack rates. Subclasses must not apply those of their own components again.</summary>
    float GetComponentAttackRate()
    {
        // Rates multiply: 1.5 and 2 on the unit with .5 on the body give 1.5.
        return RateOf(myCharacterComponents) * RateOf(Body?.CharacterComponents);

        static float RateOf(List<QorCharacterComponentBase>? components)
        {
            float rate = 1;
            // Without a list the count is null, the comparison is false and the rate stays 1. A
            // component that is gone also counts as 1.
            for (var i = 0; i < components?.Count; i++)
                rate *= components[i].Alive()?.AttackRate ?? 1;
            return rate;
        }
    }

    /// <summary>The model and everything that it needs are there.</summary>
    public virtual void NortifyLoaded()
    {
        isNotifiedLoaded = false;
        // Must come before the loop, so that traits hear of the loading only when the body's
        // components already know their unit.
        SetUpBodyComponents();
        foreach (var trait in traits)
            trait.Loaded();
    }

    void SetUpBodyComponents()
    {
        foreach (var component in Body?.CharacterComponents ?? [])
            component.Alive()?.SetUp(this);
    }

    /// <summary>
    /// This getter and those like it search anew at each call, so their answers follow registration
    /// and a change of model. Callers must expect null.
    /// </summary>
    public virtual QorGutsSystemComponent? GetGutsSystem() => GetCharacterComponent<QorGutsSystemComponent>();

    /// <summary>Null for a unit that stays down.</summary>
    public virtual QorReviveController? GetReviveController() => GetCharacterComponent<QorReviveComponent>()?.reviveController;

    public virtual GiantKillingSystem? GetGiantKillingSystem() => GetCharacterComponent<QorGiantKillingSystemComponent>()?.GetSystem();

    public virtual QorAdversitySystemComponent? GetAdversitySystem() => GetCharacterComponent<QorAdversitySystemComponent>();

    public virtual QorSkillCameraComponent? GetSkillCameraComponent() => GetCharacterComponent<QorSkillCameraComponent>();

    public virtual QorBodyParticleControllComponent? GetBodyParticleControllComponent() => GetCharacterComponent<QorBodyParticleControllComponent>();

    public virtual QorOhineriComponent? GetOhineriSystem() => GetCharacterComponent<QorOhineriComponent>();

    public virtual QorIndomitableSpiritSystemComponent? GetIndomitableSpiritSystem() => GetCharacterComponent<QorIndomitableSpiritSystemComponent>();

    public virtual QorMaxpowerSystemComponent? GetMaxpowerSystem() => GetCharacterComponent<QorMaxpowerSystemComponent>();

    public virtual QorRevengeSystemComponent? GetRevengeSystem() => GetCharacterComponent<QorRevengeSystemComponent>();

    public virtual QorBattleNpcSkillComponent? GetBattleNpcSkillComponent() => GetCharacterComponent<QorBattleNpcSkillComponent>();

    public QorBodyParticleControllComponent? SearchBodyParticle() => GetBodyParticleControllComponent();

    public bool CheckBattleNpcSkill() => GetBattleNpcSkillComponent()?.IsEnable() == true;

    public virtual SceneObject? GoBattleNpcSkill()
    {
        if (GetBattleNpcSkillComponent() is not { } npcSkill || !npcSkill.IsEnable())
            return null;
        // The turns are set before the skill is started, and stay so whatever goSkill returns.
        npcSkill.SetSkillTurnMax();
        return goSkill(npcSkill.battleNpcSkillName, npcSkill.isMainSkill, false);
    }

    public virtual void GoBattleNpcSkillRecoveryTurn() => GetBattleNpcSkillComponent()?.SetSkillTurnRecoveryTurn();

    /// <summary>Hits strike units of higher priority first.</summary>
    public int GetHitPriority() => HitPriorityData.Alive()?.m_Priority ?? 0;

    /// <summary>
    /// Read afresh at each use, and null while there is no living model, which is why callers use
    /// it with a null check.
    /// </summary>
    QorAvatarBody? Body => myAvatar.Alive()?.GetAvatarBody();

    /// <summary>
    /// Components added to the object later are not noticed until this runs again; SetNewAttribute
    /// therefore stores its component in the property itself.
    /// </summary>
    void FindDataComponents()
    {
        BehemothShieldData = Object.Get<QorBehemothShieldData>();
        LeadAttackSkillData = Object.Get<QorLeadAttackSkillData>();
        ATFieldData = Object.Get<QorATFieldData>();
        ReduceCriticalData = Object.Get<QorReduceCriticalData>();
        // The second form is fetched first because it rules out the first: only when it is missing
        // is the older property filled, so the two are not both set here.
        ReducePercentDamageData2 = Object.Get<QorReducePercentDamageData2>();
        ReducePercentDamageData = ReducePercentDamageData2 == null ? Object.Get<QorReducePercentDamageData>() : null;
        HitPriorityData = Object.Get<QorHitPriorityData>();
        BuffIconData = Object.Get<QorBuffIconData>();
        ResistBuffData = Object.Get<QorResistBuffData>();
        NewAttributeComponent = Object.Get<QorNewAttributeComponent>();
    }
}
