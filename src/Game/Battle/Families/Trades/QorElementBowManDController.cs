namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The kite maker, covered with soot.</summary>
public partial class QorElementBowManDController : SootyPlayerBattleController;
