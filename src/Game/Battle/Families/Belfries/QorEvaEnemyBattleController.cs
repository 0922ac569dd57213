namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Followed the belfries, because it is cold without them. So many quilts, so many blows.</summary>
public partial class QorEvaEnemyBattleController : WrappedEnemy, IQuilted
{
    public QorEvaATFieldSystem ATFieldSys = new();

    public QorEvaATFieldSystem ATFieldSystem => ATFieldSys;

    /// <summary>Follows the stage's level.</summary>
    public int fieldLevel => Math.Clamp(QorBattleManager.Instance.Alive()?.nowStageLv ?? 1, 1, 5);
}
