namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Moon, who shines on bags of rags.</summary>
public class QorBC307BattleController : QorVadiroPlayerBattleController;
