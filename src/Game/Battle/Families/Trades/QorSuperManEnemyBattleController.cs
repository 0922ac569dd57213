namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Has an answer to every blow.</summary>
[StillToCome]
public partial class QorSuperManEnemyBattleController : QorRankUpEnemyBattleController;
