namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Dodges, and stands up again.</summary>
public class QorAvoidAndRevivalEnemyBattleController : QorRevivalEnemyBattleController;
