namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Shoots in a flock.</summary>
public partial class QorCrossbowManPlayerBattleController : QorEvolvedPlayerBattleController;
