namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorBattleWaveData
{
    public bool CheckEnemyPop(int enemyId) => enemyPops.Any(pop => pop.enemyID == enemyId);
}
