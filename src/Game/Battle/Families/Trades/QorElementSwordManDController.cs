namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The stone mason, covered with soot.</summary>
public partial class QorElementSwordManDController : SootyPlayerBattleController;
