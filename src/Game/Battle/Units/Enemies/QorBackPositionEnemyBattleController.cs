namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Steps back and does nothing else of its own.</summary>
public class QorBackPositionEnemyBattleController : BackSteppingEnemy;
