namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The gate opens and the wall charges.</summary>
[StillToCome]
public partial class QorDragoonPlayerBattleController : QorEvolvedPlayerBattleController;
