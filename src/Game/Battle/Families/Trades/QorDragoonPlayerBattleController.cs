namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The gate opens and the wall charges.</summary>
public partial class QorDragoonPlayerBattleController : MasterPlayerBattleController;
