namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Shoots in a flock.</summary>
[StillToCome]
public partial class QorCrossbowManPlayerBattleController : QorEvolvedPlayerBattleController;
