namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Slippery Sidler: Dodges, and stands up again.</summary>
public class QorAvoidAndRevivalEnemyBattleController : QorRevivalEnemyBattleController;
