namespace Vantoria.Game.Controllers.Jobs;

/// <summary>A character out of a fairy tale.</summary>
public partial class QorDouwaPlayerBattleController : QorPlayerBattleController2;
