namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Grinds a star.</summary>
public class QorBC567GirlsPlayerBattleController : QorGirlsPlayerBattleController;
