namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Anise: Grinds a star.</summary>
public class QorBC567GirlsPlayerBattleController : QorGirlsPlayerBattleController;
