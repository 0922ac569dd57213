namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Brisa Gale: Shoots in a flock.</summary>
public partial class QorCrossbowManPlayerBattleController : QorEvolvedPlayerBattleController;
