namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Bud: A hop and a bump.</summary>
public class QorBC400BattleController : QorPuchiPlayerBattleController;
