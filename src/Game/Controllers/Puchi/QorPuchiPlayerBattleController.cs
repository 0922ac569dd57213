namespace Vantoria.Game.Controllers.Puchi;

/// <summary>A small companion.</summary>
public partial class QorPuchiPlayerBattleController : QorGirlsPlayerBattleController;
