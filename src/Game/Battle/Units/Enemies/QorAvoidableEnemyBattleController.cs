namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Dodges, and does nothing else of its own.</summary>
public class QorAvoidableEnemyBattleController : BackSteppingEnemy;
