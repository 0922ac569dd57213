namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Grinds a star.</summary>
public class QorBC567GirlsPlayerBattleController : QorGirlsPlayerBattleController;
