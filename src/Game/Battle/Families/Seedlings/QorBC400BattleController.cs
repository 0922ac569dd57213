namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>A hop and a bump.</summary>
public class QorBC400BattleController : QorPuchiPlayerBattleController;
