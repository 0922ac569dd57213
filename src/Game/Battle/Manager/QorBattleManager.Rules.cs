/*
 * Holds the values by which a battle is weighed: points and rates for attributes, the effects of
 * the deck, and the data on forced attributes and forbidden shots. The public fields carry
 * defaults that can be changed from outside at run time, while the two stage data objects are made
 * with the manager and can be refilled but not replaced. Deck effects are kept in one list, which
 * GetDeckEffectDatas hands out directly, so its callers share it with the manager.
 */
namespace Vantoria.Game.Battle.Manager;

// What master tables say of the stage and of the party.
public partial class QorBattleManager
{
    /// <summary>
    /// Exists from the start, so it can be read before anything has been loaded; as the field is
    /// not readonly, the whole table can also be exchanged.
    /// </summary>
    public QorBattlePoisonTable poisonTable = new();

    /// <summary>What a hit adds with an equal, a stronger and a weaker attribute.</summary>
    public int AttributeNormalPoint = 5, AttributeGoodPoint = -10, AttributeBadPoint = 20;

    /// <summary>When an old attribute meets a new one.</summary>
    public float AttributeOldToNewRate50 = 0.5f;

    /// <summary>Columns that name the attributes against which a new one is strong.</summary>
    public int NewAttributeSettingDataColumnCount = 32;

    /// <summary>
    /// Starts at 0, which lies below the first new attribute id of 100, so with the defaults "none"
    /// cannot be mistaken for one of the new attributes.
    /// </summary>
    public int NewAttributeTypeNone;

    /// <summary>The lowest id of the light and dark attributes.</summary>
    public int NewAttributeTypeMinId = FirstNewAttribute;

    /// <summary>
    /// Gives NewAttributeTypeMinId its starting value: with it 99 is still an old attribute and 100
    /// the first new one. Changing that field at run time does not move this constant, so code that
    /// compares with one and code that compares with the other would then disagree.
    /// </summary>
    internal const int FirstNewAttribute = 100;

    /// <summary>
    /// Empty and not null at first, so it can be walked before any effect has been gathered. The
    /// field can be given a new list; whoever got the earlier one from GetDeckEffectDatas then
    /// still holds the old effects and has to ask again.
    /// </summary>
    internal List<QorDeckEffectData> m_DeckEffectDatas = [];
    /// <summary>
    /// Readonly fixes the object and not its contents: data for another stage has to be written
    /// into this same object, and anything left from the stage before stays until it is
    /// overwritten. The same holds for the next field.
    /// </summary>
    internal readonly QorForcedAttributeBattleData m_ForcedAttributeBattleData = new();
    internal readonly QorForbidShotBattleData m_ForbidShotBattleData = new();

    /// <summary>By job id what a member has above its weapon's level.</summary>
    internal Dictionary<int, int>? characterPlusNum;

    public void ApplyNpcBuff() => throw new NotImplementedException();

    internal void GetBuffAbilityDataForAreaAtData(int jobId, int areaNo, bool isFriend) => throw new NotImplementedException();

    internal void ApplyBeginnerExpBuff() => throw new NotImplementedException();

    internal void ApplySpecialStageAndSpecialNPCBuff() => throw new NotImplementedException();

    internal void ApplySpecialStageAndSpecialNPCTableBuff() => throw new NotImplementedException();

    internal List<QorNpcBuff> ConvertDeckEffectDataToNpcBuff() => throw new NotImplementedException();

    internal void ApplyPoWaitCountMinusBuff() => throw new NotImplementedException();

    internal void ApplySpecialStageAndDressBuff() => throw new NotImplementedException();

    public bool CheckHideBuffStage(int stage) => throw new NotImplementedException();

    internal void SetInstantDeathDefenseBuff() => throw new NotImplementedException();

    internal void SetInvalidReflectDamageBuff() => throw new NotImplementedException();

    public bool IsBattleStageType(BattleStageType type) => throw new NotImplementedException();

    public bool IsBattleWaveType(BattleWaveType type) => throw new NotImplementedException();

    internal void ApplyDataBuff() => throw new NotImplementedException();

    internal void ApplyForbidShotCountBuff() => throw new NotImplementedException();

    public int GetSpecialItemWeaponId(int jobId) => throw new NotImplementedException();

    public QorSpecialSkillData? GetSpecialSkillDatatoWeapon(int equipItemId) => throw new NotImplementedException();

    internal void SetNpcPlusNum() => throw new NotImplementedException();

    public int GetNpcPlusNum(int jobId) => throw new NotImplementedException();

    public void UpdateDeckEffectDatas() => throw new NotImplementedException();

    internal void AddDouwaRedRidingHoodDeckEffectData() => throw new NotImplementedException();

    public bool CheckDaughterOrPetitCharacter(int jobId) => throw new NotImplementedException();

    public float GetDeckEffectRate(QorDeckEffectData.EffectTypes effectType, QorBattleController2? topAssailant) => throw new NotImplementedException();

    public float GetDeckEffectRate(QorDeckEffectData.EffectTypes effectType, UnitType unitType) => throw new NotImplementedException();

    public float GetDeckPowerfulEnemyDamageReductionbyJobId(int jobId) => throw new NotImplementedException();

    public bool IsDeckPowerfulEnemyDamageReductionbyJobId(int jobId) => throw new NotImplementedException();

    public float GetDeckEffectHighRate(QorDeckEffectData.EffectTypes effectType, QorBattleController2? topAssailant) => throw new NotImplementedException();

    /// <summary>
    /// Returns the list itself and not a copy. A caller that adds or removes entries changes the
    /// battle's own effects, and a change made while someone walks the list with foreach makes that
    /// loop throw. Take a copy to keep a fixed state.
    /// </summary>
    public List<QorDeckEffectData> GetDeckEffectDatas() => m_DeckEffectDatas;

    internal void UpdateDeckEffectHp() => throw new NotImplementedException();

    public bool IsExistDeckEffect(QorDeckEffectData.EffectTypes effectType) => throw new NotImplementedException();

    internal void InitializeRankType(int stageRank) => throw new NotImplementedException();

    internal void InitializeForcedAttributeBattleData(int stageId, int stageRank) => throw new NotImplementedException();

    public float GetAssailantForcedAttributeRate(AttributeType assailantAttributeType, AttributeType injuredAttributeType, bool attrBreak,
        out int forcedAttributePoint) => throw new NotImplementedException();

    public float GetNewAttributeRate(int atkNewAttribute, int defNewAttribute, bool isNewAtkAttributeNone, bool isMulti, bool IsNewAttributeToStrong,
        bool IsNewAttributeToWeak, out int newAttributePoint) => throw new NotImplementedException();

    internal void InitializeForbidShotBattleData(int stageId) => throw new NotImplementedException();
}
