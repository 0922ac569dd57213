namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>
/// One hit on its way to the struck unit. Passed as a copy, so the unit may change it as it works the hit out; the critical roll, the
/// light or dark attribute and the extra options stay shared with the attacking side.
/// </summary>
public struct QorAddDamageData
{
    /// <summary>An ordinary hit.</summary>
    public QorAddDamageData(QorBattleController2? topAssailantBc, float atk, AttributeType atkAttribute, PartsType damageTarget, Vector3 hitpos,
        bool weak, float weakRitu, QorCriticalData? criticalData, int atkHitRitu, bool reflectDamage, bool useBlock, bool invalidReflect,
        AttackFeature attackFeature, bool nonStopRevival, int nonStopRevivalLimitCount, BuffType buffMetaData = BuffType.None,
        float? overwriteMinDamage = null, QorNewAttributeData? newAttributeData = null, QorExtraDamageData? extraDamageData = null)
    {
        TopAssailantBc = topAssailantBc;
        Atk = atk;
        AtkAttribute = atkAttribute;
        DamageTarget = damageTarget;
        Hitpos = hitpos;
        Weak = weak;
        WeakRitu = weakRitu;
        CriticalData = criticalData;
        AtkHitRitu = atkHitRitu;
        ReflectDamage = reflectDamage;
        UseBlock = useBlock;
        InvalidReflect = invalidReflect;
        AttackFeature = attackFeature;
        NonStopRevival = nonStopRevival;
        NonStopRevivalLimitCount = nonStopRevivalLimitCount;
        BuffMetaData = buffMetaData;
        OverwriteMinDamage = overwriteMinDamage;
        NewAttributeData = newAttributeData;
        ExtraDamageData = extraDamageData;
        PercentType = PercentDamageType.NotPercent;
    }

    /// <summary>A hit that takes a share of the unit's hit points.</summary>
    public QorAddDamageData(QorBattleController2? topAssailantBc, float atk, PercentDamageType percentType, BuffType[]? blockBuffs,
        AttributeType atkAttribute, PartsType damageTarget, Vector3 hitpos, bool weak, float weakRitu, QorCriticalData? criticalData,
        int atkHitRitu, bool useBlock, AttackFeature attackFeature, bool allowReflect, bool nonStopRevival, int nonStopRevivalLimitCount,
        BuffType buffMetaData = BuffType.None, float? overwriteMinDamage = null, QorNewAttributeData? newAttributeData = null,
        QorExtraDamageData? extraDamageData = null)
        : this(topAssailantBc, atk, atkAttribute, damageTarget, hitpos, weak, weakRitu, criticalData, atkHitRitu, reflectDamage: false, useBlock,
            invalidReflect: false, attackFeature, nonStopRevival, nonStopRevivalLimitCount, buffMetaData, overwriteMinDamage,
            newAttributeData, extraDamageData)
    {
        PercentType = percentType;
        BlockBuffs = blockBuffs;
        AllowReflect = allowReflect;
    }

    /// <summary>The unit at the root of the attacking skills; null for reflected damage and for damage that no unit does.</summary>
    public QorBattleController2? TopAssailantBc { get; }

    /// <summary>The attack's strength; of a percent damage the amount that its type reads.</summary>
    public float Atk { get; set; }

    public AttributeType AtkAttribute { get; set; }

    /// <summary>The struck part.</summary>
    public PartsType DamageTarget { get; }

    public Vector3 Hitpos { get; }

    /// <summary>A weak point was struck.</summary>
    public bool Weak { get; }

    /// <summary>The weak point's factor; 1 elsewhere.</summary>
    public float WeakRitu { get; set; }

    public QorCriticalData? CriticalData { get; set; }

    /// <summary>Hit rate, of 10000; from there on a hit never misses.</summary>
    public int AtkHitRitu { get; }

    /// <summary>Thrown back by a unit that reflects; never thrown back again.</summary>
    public bool ReflectDamage { get; }

    /// <summary>
    /// Share of its strength that a companion has in the moment of the hit. The attack is weakened already. The defence counts as much less, or
    /// many light blows would do nothing in a later turn; and so do percents.
    /// </summary>
    public float ShareOfMoment { get; init; } = 1;

    /// <summary>The unit may dodge and the hit may miss.</summary>
    public bool UseBlock { get; set; }

    public bool InvalidReflect { get; }

    public AttackFeature AttackFeature { get; set; }

    /// <summary>The remaining damage counts after the unit has revived.</summary>
    public bool NonStopRevival { get; set; }

    /// <summary>0 for any number of revivals.</summary>
    public int NonStopRevivalLimitCount { get; set; }

    /// <summary>Revivals that it has gone through.</summary>
    public int RevivalCount { get; private set; }

    /// <summary>The effect that does the damage, or that the blow leaves; none for all other hits.</summary>
    public BuffType BuffMetaData { get; set; }

    /// <summary>The unit suffers from something that it has already, like poison. What stands in front of it is no help.</summary>
    public readonly bool IsAilment => PercentType != PercentDamageType.NotPercent && BuffMetaData is not (BuffType.None or BuffType.Revenge);

    /// <summary>Least damage in place of the usual 1.</summary>
    public float? OverwriteMinDamage { get; set; }

    public QorNewAttributeData? NewAttributeData { get; private set; }

    public QorExtraDamageData? ExtraDamageData { get; }

    public PercentDamageType PercentType { get; }

    /// <summary>Effects of the unit that stop a percent damage.</summary>
    public BuffType[]? BlockBuffs { get; }

    /// <summary>A percent damage may be reflected.</summary>
    public bool AllowReflect { get; }

    /// <summary>A dark unit's revenge for hits that it has taken.</summary>
    public readonly bool IsDarkRevenge => IsRevengeOf(NewAttributeType.Yami);

    public readonly bool IsRevengeOf(NewAttributeType attribute) =>
        BuffMetaData == BuffType.Revenge && TopAssailantBc.Alive()?.newAttributeType == (int)attribute;

    public void AddRevivalCount() => RevivalCount++;

    public readonly bool CanNonStopRevival() => NonStopRevival && (NonStopRevivalLimitCount == 0 || RevivalCount < NonStopRevivalLimitCount);

    public void SetNewAttributeData(QorNewAttributeData? setData) => NewAttributeData = setData;
}
