namespace Vantoria.Game.Controllers.Puchi;

/// <summary>Finds more material once it has enough copies.</summary>
public partial class QorBC402BattleController : QorPuchiPlayerBattleController;
