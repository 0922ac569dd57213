namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Moths make it stronger.</summary>
[StillToCome]
public partial class QorNightStarEnemyBattleController : QorRankUpEnemyBattleController;
