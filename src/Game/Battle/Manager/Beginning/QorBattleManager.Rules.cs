namespace Vantoria.Game.Battle.Manager;

// Rules for the stage and the party from master tables.
public partial class QorBattleManager
{
    public QorBattlePoisonTable poisonTable = new();

    /// <summary>Points for a hit with an equal, a stronger and a weaker attribute.</summary>
    public int AttributeNormalPoint = 5, AttributeGoodPoint = -10, AttributeBadPoint = 20;

    /// <summary>Damage rates of an old attribute against a new one.</summary>
    public float AttributeOldToNewRate50 = 0.5f;

    /// <summary>Columns that name the attributes against which a new one is strong.</summary>
    public int NewAttributeSettingDataColumnCount = QorGenericFunction.NewAttributeColumns;

    public int NewAttributeTypeNone;

    /// <summary>The lowest id of the light and dark attributes.</summary>
    public int NewAttributeTypeMinId = QorGenericFunction.FirstNewAttribute;

    internal List<QorDeckEffectData> m_DeckEffectDatas = [];
    internal readonly QorForcedAttributeBattleData m_ForcedAttributeBattleData = new();
    internal readonly QorForbidShotBattleData m_ForbidShotBattleData = new();

    /// <summary>Levels of a member above its weapon's level, by job id.</summary>
    Dictionary<int, int> characterPlusNum = [];

    public bool IsBattleStageType(BattleStageType type) => nowWaveScr.Alive()?.battleStageType == type;

    public bool IsBattleWaveType(BattleWaveType type) => nowStageScr.Alive()?.battleWaveType == type;

    /// <summary>The product of all members' effects of a type; 1 for units that the party does not command.</summary>
    public float GetDeckEffectRate(QorDeckEffectData.EffectTypes effectType, QorBattleController2? topAssailant) =>
        GetDeckEffectRate(effectType, topAssailant != null ? topAssailant.myUnitType : UnitType.None);

    public float GetDeckEffectRate(QorDeckEffectData.EffectTypes effectType, UnitType unitType)
    {
        float rate = 1;
        if (unitType == UnitType.Player)
        {
            foreach (var effect in m_DeckEffectDatas)
            {
                if (effect.EffectType == effectType)
                    rate *= effect.EffectRate;
            }
        }
        return rate;
    }

    public float GetDeckPowerfulEnemyDamageReductionbyJobId(int jobId) => ReductionOf(jobId)?.EffectRate ?? 0;

    public bool IsDeckPowerfulEnemyDamageReductionbyJobId(int jobId) => ReductionOf(jobId) is not null;

    /// <summary>The highest rate of an effect type. A reduction doesn't apply to the member that brings it, but two of a kind cover each other.</summary>
    public float GetDeckEffectHighRate(QorDeckEffectData.EffectTypes effectType, QorBattleController2? topAssailant)
    {
        var isReduction = effectType == QorDeckEffectData.EffectTypes.PowerfulEnemyDamageReduction;
        float highest = 0;
        if (topAssailant != null && topAssailant.myUnitType == UnitType.Player)
        {
            var isOwn = isReduction;
            foreach (var effect in m_DeckEffectDatas)
            {
                if (effect.EffectType != effectType)
                    continue;
                if (isOwn && effect.JobId == topAssailant.charaJob)
                    isOwn = false;
                else
                    highest = Math.Max(highest, effect.EffectRate);
            }
        }
        return highest > 0 ? highest : isReduction ? 0 : 1;
    }

    internal void UpdateDeckEffectHp()
    {
        var rate = GetDeckEffectRate(QorDeckEffectData.EffectTypes.HP, UnitType.Player);
        foreach (var unit in playerUnits)
        {
            if (unit != null)
                unit.SetDeckEffect(rate);
        }
    }

    internal bool IsExistDeckEffect(QorDeckEffectData.EffectTypes effectType) => m_DeckEffectDatas.Exists(effect => effect.EffectType == effectType);

    internal void InitializeRankType(int stageRank) => nowRankType = stageRank switch
    {
        >= ULTIMATE_BATTLE_LEVEL => BattleRankType.Ultimate,
        >= TECHNICAL_BATTLE_LEVEL => BattleRankType.Technical,
        _ => BattleRankType.Normal,
    };

    internal void InitializeForcedAttributeBattleData(int stageId, int stageRank) => m_ForcedAttributeBattleData.InitializeSet(stageId, stageRank);

    /// <param name="forcedAttributePoint">1 for a strong hit, -1 for a weak one.</param>
    public float GetAssailantForcedAttributeRate(AttributeType assailantAttributeType, AttributeType injuredAttributeType, bool attrBreak,
        out int forcedAttributePoint)
    {
        forcedAttributePoint = 0;
        var rule = m_ForcedAttributeBattleData;
        if (!rule.IsForcedAttributeBattle())
            return 1;

        forcedAttributePoint = attrBreak ? 1 : (assailantAttributeType, injuredAttributeType) switch
        {
            (AttributeType.Goo, AttributeType.Choki) or (AttributeType.Choki, AttributeType.Par) or (AttributeType.Par, AttributeType.Goo) => 1,
            (AttributeType.Choki, AttributeType.Goo) or (AttributeType.Par, AttributeType.Choki) or (AttributeType.Goo, AttributeType.Par) => -1,
            _ => 0,
        };
        return RateOf(forcedAttributePoint);
    }

    /// <param name="isNewAtkAttributeNone">The attack has no attribute at all.</param>
    /// <param name="newAttributePoint">1 for a strong hit, -1 for a weak one.</param>
    public float GetNewAttributeRate(int atkNewAttribute, int defNewAttribute, bool isNewAtkAttributeNone, bool isMulti, bool IsNewAttributeToStrong,
        bool IsNewAttributeToWeak, out int newAttributePoint)
    {
        newAttributePoint = 0;
        if (!m_ForcedAttributeBattleData.IsNewAttributeBattle() || defNewAttribute <= 0)
            return 1;
        if (atkNewAttribute == 0)
        {
            // Any attribute is as good as the next against a foe whose light or darkness is broken.
            var isEqual = isNewAtkAttributeNone || isMulti;
            newAttributePoint = isEqual ? 0 : -1;
            return isEqual ? 1 : AttributeOldToNewRate50;
        }

        if (IsNewAttributeToStrong)
            newAttributePoint = 1;
        else if (IsNewAttributeToWeak)
            newAttributePoint = -1;
        else if (!isMulti && atkNewAttribute != defNewAttribute)
            newAttributePoint = QorGenericFunction.Instance.IsGoodNewAttributeTypeAtk(atkNewAttribute, defNewAttribute) ? 1 : -1;
        return RateOf(newAttributePoint);
    }

    internal void InitializeForbidShotBattleData(int stageId) => m_ForbidShotBattleData.InitializeSet(stageId);

    QorDeckEffectData? ReductionOf(int jobId) =>
        m_DeckEffectDatas.Find(effect => effect.JobId == jobId && effect.EffectType == QorDeckEffectData.EffectTypes.PowerfulEnemyDamageReduction);

    float RateOf(int point) => point switch
    {
        > 0 => m_ForcedAttributeBattleData.GetPositiveRate(),
        < 0 => m_ForcedAttributeBattleData.GetNegativeRate(),
        _ => 1,
    };
}
