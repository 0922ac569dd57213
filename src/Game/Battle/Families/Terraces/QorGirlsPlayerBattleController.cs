namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A singer.</summary>
public partial class QorGirlsPlayerBattleController : QorFlightPlayerBattleController;
