namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Something heavy drops on whom it watches.</summary>
[StillToCome]
public partial class QorCommanderEnemyBattleController : QorRankUpEnemyBattleController;
