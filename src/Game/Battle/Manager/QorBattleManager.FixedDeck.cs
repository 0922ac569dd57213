/*
 * Reports that no stage gives a party: IsFixedDeckStage answers false whatever stage is running,
 * and AdjustFixedDeckStageNpcJobIds hands back the very array it was given, null included. The
 * battle data object is created together with the manager and its field is readonly, so a
 * reference to it stays valid for the manager's lifetime.
 */
namespace Vantoria.Game.Battle.Manager;

// Stages that give the player a party.
public partial class QorBattleManager
{
    internal readonly QorFixedDeckStageBattleData m_FixedDeckStageBattleData = new();

    public bool IsFixedDeckStage() => false;

    /// <summary>The party with the members that the stage gives.</summary>
    public int[]? AdjustFixedDeckStageNpcJobIds(int[]? npcJobIds) => npcJobIds;

    public int AdjustFixedDeckStageNpcWeaponItemId(int jobId, int weaponItemId, int level) => throw new NotImplementedException();

    public int AdjustFixedDeckStageNpcLevel(int level, int deckIndex) => throw new NotImplementedException();

    public int AdjustFixedDeckStagePlayerLevel(int level) => throw new NotImplementedException();

    public QorCharacterInfo? AdjustFixedDeckStagePlayerCharacterInfo(QorCharacterInfo? playerCharacterInfo) => throw new NotImplementedException();

    internal void InitializeFixedDeckStageBattleData(int stageId) => throw new NotImplementedException();

    internal void AdjustFixedDeckStagePlayerBattleControllerData() => throw new NotImplementedException();
}
