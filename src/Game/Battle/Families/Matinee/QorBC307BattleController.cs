namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Moon: Shines on bags of rags.</summary>
public class QorBC307BattleController : QorVadiroPlayerBattleController;
