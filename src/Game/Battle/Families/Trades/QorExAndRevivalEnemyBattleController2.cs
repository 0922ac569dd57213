namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Quick-Witted Sockling: Chooses its attacks, and gets up again as often as its template says.</summary>
public class QorExAndRevivalEnemyBattleController2 : QorExEnemyBattleController2;
