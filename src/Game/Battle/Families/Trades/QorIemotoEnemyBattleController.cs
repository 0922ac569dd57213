namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Charms take the blows that were meant for it.</summary>
[StillToCome]
public partial class QorIemotoEnemyBattleController : QorRankUpEnemyBattleController;
