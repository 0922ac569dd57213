namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The wick trimmer, covered with soot.</summary>
public partial class QorElementMagicianDController : SootyPlayerBattleController;
