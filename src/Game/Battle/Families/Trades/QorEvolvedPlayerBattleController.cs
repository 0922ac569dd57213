namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A member in its evolved form.</summary>
public partial class QorEvolvedPlayerBattleController : QorFlightPlayerBattleController;
