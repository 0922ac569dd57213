namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Rolls its cup.</summary>
public class QorBC401BattleController : QorPuchiPlayerBattleController;
