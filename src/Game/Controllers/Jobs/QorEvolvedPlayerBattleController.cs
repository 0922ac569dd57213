namespace Vantoria.Game.Controllers.Jobs;

/// <summary>A member in its evolved form.</summary>
public partial class QorEvolvedPlayerBattleController : QorFlightPlayerBattleController;
