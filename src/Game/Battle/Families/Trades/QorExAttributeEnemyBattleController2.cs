namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Tin Waistcoat: Some attributes hurt it more than others, and it has a single life.</summary>
public class QorExAttributeEnemyBattleController2 : QorExAttributeAndRevivalBattlteController;
