namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Falls apart and gets up again.</summary>
[StillToCome]
public partial class QorMechanicEVEnemyBattleController : QorRankUpEnemyBattleController;
