namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>
/// Hurts the unit on which its skill runs. That is a hit skill, which a hit element has started there with the strength of the blow.
/// </summary>
public abstract class DamagingElement : QorSkillBaseElement2
{
    public AttackFeature attackFeature;

    /// <summary>What is left of the damage goes on after the unit has revived.</summary>
    public bool nonStopRevival;

    /// <summary>0 for any number of revivals.</summary>
    public int nonStopRevivalLimitCount;

    internal QorSkillTargetUnitFeatureData? targetUnitFeatureData;

    /// <summary>Null when there is nobody to hurt.</summary>
    protected QorBattleController2? StruckUnit => parentSkillManagerScr.Alive()?.myBattleController.Alive();

    public override void SetupElement()
    {
        base.SetupElement();
        targetUnitFeatureData = Object.Get<QorSkillTargetUnitFeatureData>();
    }

    public override void RunElement()
    {
        if (!recoveryFlag && StruckUnit is { } unit)
            AddDamage(unit);
    }

    protected abstract void AddDamage(QorBattleController2 unit);

    protected virtual bool IsReflectDamage() => false;

    protected virtual bool IsUseBlock() => !IsReflectDamage();

    protected virtual bool IsInvalidReflect() => false;

    protected float AdjustAttackPowerForTargetUnitFeature(float attackPower) =>
        attackPower * (targetUnitFeatureData.Alive()?.GetAddAttackPowerRate(StruckUnit) ?? 1);

    /// <summary>One blow, as strong as the skill was started.</summary>
    protected QorDamageData AddDamage(QorBattleController2 unit, AttributeType attribute, QorNewAttributeData? newAttribute = null)
    {
        var skill = parentSkill!;
        return unit.AddDamage(new(GetTopOwnerBattleController(), AdjustAttackPowerForTargetUnitFeature(skill.atkPower), attribute, skill.atkTarget,
            Transform.Position, skill.atkWeak, skill.atkWeakRitu, new(skill.atkCriticalPower, QorCriticalData.Type.Critical, isPenetration: false),
            skill.atkHitRitu, IsReflectDamage(), IsUseBlock(), IsInvalidReflect(), attackFeature, nonStopRevival, nonStopRevivalLimitCount,
            newAttributeData: newAttribute));
    }
}
