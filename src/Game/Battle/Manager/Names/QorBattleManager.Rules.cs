/*
 * Answers what holds in this battle and what the party has for all its members. BattleRules knows
 * the rank, the attributes and the party that a stage gives, PartyEffects the deck effects, and
 * StageBonuses collects the members' bonuses. Most members just ask these objects, but two change
 * something: AdjustFixedDeckStagePlayerBattleControllerData writes the stage's strength into the
 * hero's units, and ReCreateNPCBuffList empties the bonus lists, collects anew and then refreshes
 * the menus.
 */
namespace Vantoria.Game.Battle.Manager;

// What holds in this battle and what the party has for all, under the names by which units, skills and screens ask for it.
public partial class QorBattleManager
{
    public QorBattlePoisonTable poisonTable = new();

    internal BattleRankType nowRankType => BattleRules.Rank;

    public bool IsUltimateBattle() => BattleRules.Rank == BattleRankType.Ultimate;

    /// <summary>
    /// The current wave's script holds the stage type, so the answer can change with the wave,
    /// while IsBattleWaveType asks the stage's script. Without the script in question both are
    /// false for whatever type is asked.
    /// </summary>
    public bool IsBattleStageType(BattleStageType type) => nowWaveScr.Alive()?.battleStageType == type;

    public bool IsBattleWaveType(BattleWaveType type) => nowStageScr.Alive()?.battleWaveType == type;

    /// <summary>In this battle attributes count: the old ones, or light and dark.</summary>
    internal static bool HasAttributes => Instance.Alive()?.BattleRules.HasAttributes == true;

    public bool IsForcedAttributeBattle() => BattleRules.Attributes.IsForcedAttributeBattle();

    public bool IsAttributeBattle() => BattleRules.HasOldAttributes;

    public bool IsNewAttributeBattle() => BattleRules.HasNewAttributes;

    public bool IsNoneResurrectionBattle() => BattleRules.Attributes.IsNoneResurrectionBattle();

    public float GetAssailantForcedAttributeRate(AttributeType assailantAttributeType, AttributeType injuredAttributeType, bool attrBreak,
        out int forcedAttributePoint) =>
        BattleRules.RateOfOld(assailantAttributeType, injuredAttributeType, attrBreak, out forcedAttributePoint);

    public float GetNewAttributeRate(int atkNewAttribute, int defNewAttribute, bool isNewAtkAttributeNone, bool isMulti, bool IsNewAttributeToStrong,
        bool IsNewAttributeToWeak, out int newAttributePoint) => BattleRules.RateOfNew(atkNewAttribute, defNewAttribute, isNewAtkAttributeNone,
            isMulti, IsNewAttributeToStrong, IsNewAttributeToWeak, AttributeOldToNewRate50, out newAttributePoint);

    /// <summary>
    /// IsFixedDeckStage and the Adjust methods read the same GivenParty, so this has to run before
    /// their answers are used.
    /// </summary>
    public void InitializeFixedDeckStageBattleData(int stageId) => BattleRules.GivenParty.InitializeSet(stageId);

    public bool IsFixedDeckStage() => BattleRules.GivenParty.m_Enabled;

    /// <summary>The party with the members that the stage gives.</summary>
    public int[]? AdjustFixedDeckStageNpcJobIds(int[]? npcJobIds) => BattleRules.GivenParty.AdjustNpcJobIds(npcJobIds);

    public int AdjustFixedDeckStageNpcWeaponItemId(int jobId, int weaponItemId, int level) =>
        BattleRules.GivenParty.AdjustNpcWeaponItemId(jobId, weaponItemId, level);

    public int AdjustFixedDeckStageNpcLevel(int level, int deckIndex) => BattleRules.GivenParty.AdjustNpcLevel(level, deckIndex);

    public int AdjustFixedDeckStagePlayerLevel(int level) => BattleRules.GivenParty.AdjustPlayerLevel(level);

    public QorCharacterInfo? AdjustFixedDeckStagePlayerCharacterInfo(QorCharacterInfo? playerCharacterInfo) =>
        BattleRules.GivenParty.AdjustPlayerCharacterInfo(playerCharacterInfo);

    /// <summary>The hero fights with the strength that the stage gives, in both forms.</summary>
    public void AdjustFixedDeckStagePlayerBattleControllerData()
    {
        // Leaves the units untouched when the stage gives no party or there is no character info
        // to take the strength from.
        if (!IsFixedDeckStage() || AdjustFixedDeckStagePlayerCharacterInfo(User.CharaInfo) is not { } hero)
            return;
        // Both units get the same numbers, so the strength doesn't depend on the form in which the
        // hero fights. A form without an avatar or a living controller is passed over.
        foreach (var name in (ReadOnlySpan<string>)["player", "playerT"])
        {
            QorAvatarManager.Instance.GetAvatar(name, false)?.GetBattleController().Alive()
                ?.SetStatus(hero.charaLevel, hero.charaHp, hero.charaAtk, hero.charaDef, 0, 0, 0);
        }
    }

    internal List<QorDeckEffectData> m_DeckEffectDatas => PartyEffects.All;

    /// <summary>The product of all members' effects of a type; 1 for units that the party does not command.</summary>
    public float GetDeckEffectRate(QorDeckEffectData.EffectTypes effectType, QorBattleController2? topAssailant) =>
        GetDeckEffectRate(effectType, topAssailant != null ? topAssailant.myUnitType : UnitType.None);

    public float GetDeckEffectRate(QorDeckEffectData.EffectTypes effectType, UnitType unitType) => PartyEffects.RateOf(effectType, unitType);

    /// <summary>
    /// Takes the highest effect of the type, where GetDeckEffectRate multiplies them.
    /// </summary>
    public float GetDeckEffectHighRate(QorDeckEffectData.EffectTypes effectType, QorBattleController2? topAssailant) =>
        PartyEffects.HighestRateOf(effectType, topAssailant);

    /// <summary>
    /// A job without a reduction gives 0. IsDeckPowerfulEnemyDamageReductionbyJobId looks up the
    /// same entry and tells a missing one from one whose rate is 0.
    /// </summary>
    public float GetDeckPowerfulEnemyDamageReductionbyJobId(int jobId) => PartyEffects.ReductionOf(jobId)?.EffectRate ?? 0;

    public bool IsDeckPowerfulEnemyDamageReductionbyJobId(int jobId) => PartyEffects.ReductionOf(jobId) is not null;

    public int GetNpcPlusNum(int jobId) => PartyEffects.CopiesOf(jobId);

    public float GetDressDonutPoweUpRate() => DressBonuses.DonutRate;

    public void ApplyNpcBuff() => StageBonuses.Collect();

    /// <summary>Recalculates the members' bonuses for the party.</summary>
    public void ReCreateNPCBuffList(bool isCloseMenu)
    {
        // Without battleMenuGUI_H nothing is closed or resumed, even if isCloseMenu is true; the
        // bonuses are recalculated all the same.
        if (isCloseMenu && battleMenuGUI_H.Alive() is { } open)
        {
            // The popup is closed before the menu resumes, and only if it is showing.
            if (open.FrontierBonusPopup.Alive() is { isShowPopup: true } bonuses)
                bonuses.ClosePopup();
            NortifyMenuButton(BattleMenu.MenuResume, 0);
        }
        (BattleRecord.NpcBuffs ??= []).Clear();
        (BattleRecord.PauseNpcBuffs ??= []).Clear();
        // Must follow the clearing above, or bonuses of the earlier party could remain. The ??=
        // there also creates lists that the record doesn't have yet.
        ApplyNpcBuff();
        // The menus come last, so that they are rebuilt from the new bonuses.
        battleMenuGUI_H.Alive()?.ReCreateNPCBuffList();
        battleMenuGUI_V.Alive()?.ReCreateNPCBuffList();
    }
}
