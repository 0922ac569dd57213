namespace Vantoria.Game.Battle.Manager;

// Stages that give the player a party.
public partial class QorBattleManager
{
    readonly QorFixedDeckStageBattleData m_FixedDeckStageBattleData = new();

    public bool IsFixedDeckStage() => m_FixedDeckStageBattleData.m_Enabled;

    /// <summary>A taller self that leads a given party: the stage shows what it can do, so it begins each wave unless the player turns the wheel.</summary>
    internal QorBattleController2? GuestOfHonour => m_FixedDeckStageBattleData.FirstJob is var first && Rules.IsEvolvedJob(first)
        ? playerUnits.Find(unit => unit.Alive()?.GetJob() == first) : null;

    /// <summary>The party with the members that the stage gives.</summary>
    public int[]? AdjustFixedDeckStageNpcJobIds(int[]? npcJobIds) => m_FixedDeckStageBattleData.AdjustNpcJobIds(npcJobIds);

    public int AdjustFixedDeckStageNpcWeaponItemId(int jobId, int weaponItemId, int level) =>
        m_FixedDeckStageBattleData.AdjustNpcWeaponItemId(jobId, weaponItemId, level);

    public int AdjustFixedDeckStageNpcLevel(int level, int deckIndex) => m_FixedDeckStageBattleData.AdjustNpcLevel(level, deckIndex);

    public int AdjustFixedDeckStagePlayerLevel(int level) => m_FixedDeckStageBattleData.AdjustPlayerLevel(level);

    public QorCharacterInfo? AdjustFixedDeckStagePlayerCharacterInfo(QorCharacterInfo? playerCharacterInfo) =>
        m_FixedDeckStageBattleData.AdjustPlayerCharacterInfo(playerCharacterInfo);

    public void InitializeFixedDeckStageBattleData(int stageId) => m_FixedDeckStageBattleData.InitializeSet(stageId);

    /// <summary>The hero fights with the strength that the stage gives, in both forms.</summary>
    public void AdjustFixedDeckStagePlayerBattleControllerData()
    {
        if (!IsFixedDeckStage() || AdjustFixedDeckStagePlayerCharacterInfo(User.CharaInfo) is not { } hero)
            return;
        foreach (var name in (ReadOnlySpan<string>)["player", "playerT"])
        {
            QorAvatarManager.Instance.GetAvatar(name, false)?.GetBattleController().Alive()
                ?.SetStatus(hero.charaLevel, hero.charaHp, hero.charaAtk, hero.charaDef, 0, 0, 0);
        }
    }
}
