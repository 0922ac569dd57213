namespace Vantoria.Game.Battle.Manager;

// Stages that give the player a party.
public partial class QorBattleManager
{
    public bool IsFixedDeckStage() => false;

    /// <summary>The party with the members that the stage gives.</summary>
    public int[]? AdjustFixedDeckStageNpcJobIds(int[]? npcJobIds) => npcJobIds;
}
