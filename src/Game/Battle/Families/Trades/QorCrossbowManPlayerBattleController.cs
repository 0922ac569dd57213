namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Shoots in a flock.</summary>
public partial class QorCrossbowManPlayerBattleController : QorEvolvedPlayerBattleController;
