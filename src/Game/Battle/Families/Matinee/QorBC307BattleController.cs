namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Moon: Who shines on bags of rags.</summary>
public class QorBC307BattleController : QorVadiroPlayerBattleController;
