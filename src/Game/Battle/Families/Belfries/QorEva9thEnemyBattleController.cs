namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Quilted Sidler: Slips away below its quilts, and only finds targets in its search box.</summary>
public partial class QorEva9thEnemyBattleController : QorWrathEnemyBattleController, IQuilted
{
    public QorEvaATFieldSystem ATFieldSys = new();

    public QorEvaATFieldSystem ATFieldSystem => ATFieldSys;

    /// <summary>Follows the stage's level.</summary>
    public int fieldLevel => Math.Clamp(QorBattleManager.Instance.Alive()?.nowStageLv ?? 1, 1, 5);
}
