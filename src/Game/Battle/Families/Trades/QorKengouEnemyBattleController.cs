namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A further blade follows its cut.</summary>
[StillToCome]
public partial class QorKengouEnemyBattleController : QorRankUpEnemyBattleController;
