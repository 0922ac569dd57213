namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Pip: Rolls its cup.</summary>
public class QorBC401BattleController : QorPuchiPlayerBattleController;
