namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A unit that flies on after its shot.</summary>
public partial class QorFlightPlayerBattleController : QorPlayerBattleController2;
