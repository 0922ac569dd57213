namespace Vantoria.Game.Battle.Skills.Damage;

// Steps of the calculation that elements override. Elements that distinguish attributes have settings for it; for all others it has no effect.
public abstract partial class FeatureDamagingElement
{
    QorCriticalData.Type nextCriticalType;

    protected virtual ByAttribute? Settings => null;

    public override void SetupElement()
    {
        base.SetupElement();
        nextCriticalType = Settings?.critical.m_CriticalType ?? QorCriticalData.Type.Critical;
    }

    /// <summary>The unit has the attribute that the element is meant for.</summary>
    public virtual bool checkUnitAttributeType() => false;

    protected virtual float AdjustAtkPower(float atkPower) =>
        Settings is { } by && checkUnitAttributeType() ? atkPower * by.attributeAttackPowerRate : atkPower;

    protected virtual int AdjustCriticalRate(int criticalRate) =>
        Math.Min(Settings is { } by && checkUnitAttributeType() ? criticalRate + by.attributeAddCriticalRate : criticalRate, Chance.Sure);

    protected virtual void CancelAfterDamage()
    {
        if (cancelAfterOtherFeatureDamage)
            CancelOthers<QorSkillFeatureDamageElement>();
        if (Settings is { cancelAfterOtherAttributeTypeDamage: true })
            CancelOthers<QorSkillAttributeTypeDamageElement>();
    }

    protected virtual int GetCriticalRate() =>
        Settings?.critical.GetRate(nextCriticalType, parentSkill!.atkCriticalPower, GetTopOwnerBattleController(), StruckUnit)
        ?? parentSkill!.atkCriticalPower;

    protected virtual QorCriticalData CreateCriticalData(int rate, QorCriticalData.Type cType, bool isPenetration)
    {
        // A drawn kind also tells how likely the next blow of this use is critical.
        if (Settings is { } by)
            cType = nextCriticalType = by.critical.DrawType();
        return new(rate, cType, isPenetration);
    }

    protected virtual void ExtraCritical(QorDamageData damageData, QorCriticalData criticalData, QorBattleController2 battleController) =>
        Settings?.critical.StartExtraSkill(damageData, criticalData, battleController);

    protected virtual float? CreateOverwriteMinDamage(float? defaultOverwriteMinDamage, QorBattleController2 battleController) =>
        Settings?.leastDamage.Of(battleController, defaultOverwriteMinDamage) ?? defaultOverwriteMinDamage;

    protected virtual void CreateNonStopRevival(ref bool flag, ref int count) => Settings?.revivals.Overwrite(StruckUnit, ref flag, ref count);

    void AddSkillsByAttribute(List<string> list) => Settings?.critical.AddSkills(list);
}
