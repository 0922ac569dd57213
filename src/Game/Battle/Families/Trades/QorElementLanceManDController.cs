namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The ferry lad, covered with soot.</summary>
public partial class QorElementLanceManDController : SootyPlayerBattleController;
