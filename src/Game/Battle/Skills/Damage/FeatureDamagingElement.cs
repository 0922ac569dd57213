using System.Numerics;

namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>
/// Strikes units with certain traits in another way than all others. A hit skill may hold several such elements: the one with the highest
/// priority comes first, and can silence the rest.
/// </summary>
public abstract partial class FeatureDamagingElement : BlowElement
{
    const int MostPriority = 10;

    public DamageMode damageMode;

    /// <summary>Run priority of the element, from 0 to 10.</summary>
    public int damagePriority;

    public bool cancelAfterOtherFeatureDamage;

    /// <summary>One of these features is enough for a match.</summary>
    public UnitFeature targetUnitFeature;

    /// <summary>A unit that can still revive matches, too.</summary>
    public bool targetRevivalHp;

    /// <summary>On a match the attack has the attribute that beats the unit.</summary>
    public bool allPositiveAttribute;

    public float attackPowerRate = 1;

    /// <summary>Critical rate added on a match, in ten-thousandths.</summary>
    public int addCriticalRate;

    /// <summary>The more traits match, the stronger the blow.</summary>
    public bool allowDuplicate;

    /// <summary>Uses a separate rate for each trait, indexed by the place of its bit.</summary>
    public bool useUniquelyRate;

    public float[] powerRatesToFeature = [];
    public float addPowerRateToRevival = 1;

    public InvalidReflectMode invalidRefrectMode;

    /// <summary>Units that don't match have a rate, and either outcome a skill that follows.</summary>
    public bool useNegativeSetting;

    public float negativePowerRate = 1;
    public string positiveSkillName = "";
    public string negativeSkillName = "";
    public Type skillUser;

    public bool useBlock = true;

    /// <summary>A critical blow goes through defence.</summary>
    public bool isPenetrableCritical;

    public UseAccuracyTypes useAccuracyTypes;

    public enum DamageMode
    {
        SuccessFeatureDamage_FailDefaultDamage = 0,
        SuccessFeatureDamage_FailNoDamage = 1,
        SuccessNoDamage_FailDefaultDamage = 2,
    }

    public enum InvalidReflectMode
    {
        None = 0,
        TargetFeatureOn = 1,
        AllOn = 2,
    }

    /// <summary>The unit that runs the follow-up skill.</summary>
    public enum Type
    {
        Target = 0,
        Owner = 1,
    }

    public enum UseAccuracyTypes
    {
        ParentSkill = 0,
        ParentBattleController = 1,
    }

    /// <summary>An element of the older attributes, which others of its skill can silence.</summary>
    protected virtual bool GivesWay => false;

    protected virtual QorExtraDamageData? ExtraDamage => null;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([positiveSkillName, negativeSkillName]);
        AddSkillsByAttribute(list);
    }

    public override int GetPriority() => Math.Clamp(damagePriority, 0, MostPriority);

    protected override void AddDamage(QorBattleController2 unit)
    {
        var skill = parentSkill!;
        var criticalRate = GetCriticalRate();
        var matches = checkUnitFeature(unit);
        if (damageMode == (matches ? DamageMode.SuccessNoDamage_FailDefaultDamage : DamageMode.SuccessFeatureDamage_FailNoDamage))
            return;

        var power = skill.atkPower;
        if (matches)
            (power, criticalRate) = (power * GetAttackPowerRate(unit), criticalRate + addCriticalRate);
        else if (useNegativeSetting)
            power *= negativePowerRate;

        var (attribute, newAttribute) = GetAttackAttribute(unit, matches && allPositiveAttribute);
        var critical = CreateCriticalData(AdjustCriticalRate(criticalRate), QorCriticalData.Type.Critical, isPenetrableCritical);
        var (goesOn, revivals) = (nonStopRevival, nonStopRevivalLimitCount);
        CreateNonStopRevival(ref goesOn, ref revivals);

        var damage = Tell(unit.AddDamage(new(GetTopOwnerBattleController(), AdjustAtkPower(power), attribute, skill.atkTarget, Transform.Position,
            skill.atkWeak, skill.atkWeakRitu, critical, GetHitRate(), reflectDamage: false, useBlock,
            invalidRefrectMode == InvalidReflectMode.AllOn || (matches && invalidRefrectMode == InvalidReflectMode.TargetFeatureOn),
            attackFeature, goesOn, revivals, BuffType.None, CreateOverwriteMinDamage(null, unit), newAttribute, ExtraDamage)
        { ShareOfMoment = skill.moment ?? 1 }));

        AfterDamage(damage);
        CancelAfterDamage();
        ExtraCritical(damage, critical, unit);
        if (useNegativeSetting)
            (skillUser == Type.Target ? unit : GetTopOwnerBattleController()).Alive()?.GoDirectSkill(matches ? positiveSkillName : negativeSkillName,
                false, false);
    }

    /// <summary>The attribute of the attack: the older kind, and the one of light and darkness, or none.</summary>
    protected abstract (AttributeType, QorNewAttributeData?) GetAttackAttribute(QorBattleController2 unit, bool isStrong);

    protected virtual void AfterDamage(QorDamageData damageData) { }

    bool checkUnitFeature(QorBattleController2 bc) => (targetUnitFeature & bc.unitFeature) != 0 || (targetRevivalHp && IsRevivalCharacter(bc));

    public static bool IsRevivalCharacter(QorBattleController2? bc) =>
        bc != null && (bc is QorRevivalEnemyBattleController { HasLives: true } || bc.GetReviveController() is { CurrentRevivalCount: > 0 });

    /// <summary>Number of traits that the unit and the element have in common.</summary>
    int GetFeatureMatchedCount(UnitFeature unitFeature) => BitOperations.PopCount((uint)(targetUnitFeature & unitFeature));

    float GetAttackPowerRate(QorBattleController2 bc)
    {
        // The effect counts for this blow only: a skill is used again and again.
        var common = attackPowerRate * GetTaleRate(bc, ofEachFeature: false);
        if (!allowDuplicate)
            return common;

        var revives = targetRevivalHp && IsRevivalCharacter(bc);
        if (!useUniquelyRate)
            return common * (GetFeatureMatchedCount(bc.unitFeature) + (revives ? 1 : 0));

        var rate = revives ? addPowerRateToRevival : 1;
        for (var i = 0; i < powerRatesToFeature.Length; i++)
        {
            var feature = (UnitFeature)(1 << i);
            if ((targetUnitFeature & feature) != 0 && bc.CheckFeature(feature))
                rate *= powerRatesToFeature[i] * GetTaleRate(bc, ofEachFeature: true);
        }
        return rate;
    }

    /// <summary>Some units wear an effect that lets blows against tales strike them harder.</summary>
    protected virtual float GetTaleRate(QorBattleController2 bc, bool ofEachFeature) => 1;

    protected static float GetTaleRate(QorBattleController2 bc) =>
        bc.GetBuffValue(BuffType.DowaPowerRateUp, out var percent) ? 1 + percent * 0.01f : 1;

    int GetHitRate() => useAccuracyTypes == UseAccuracyTypes.ParentBattleController && parentBattleController.Alive() is { } own
        ? own.GetAtkHitRitu()
        : parentSkill!.atkHitRitu;

    /// <summary>Keeps the other elements of this type from running again during this use of the skill.</summary>
    protected void CancelOthers<T>() where T : FeatureDamagingElement
    {
        foreach (var element in parentSkill!.skillElements)
        {
            if (element.Alive() is T { GivesWay: true } other && other != this)
                other.runCount = 0;
        }
    }
}
