namespace Vantoria.Game.Controllers.Girls;

/// <summary>A singer.</summary>
public partial class QorGirlsPlayerBattleController : QorFlightPlayerBattleController;
