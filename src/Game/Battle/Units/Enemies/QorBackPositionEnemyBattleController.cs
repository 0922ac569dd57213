namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Sidler: Steps back and does nothing else of its own.</summary>
public class QorBackPositionEnemyBattleController : BackSteppingEnemy;
