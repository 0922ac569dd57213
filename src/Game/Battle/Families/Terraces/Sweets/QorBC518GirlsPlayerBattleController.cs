namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Teasel: Combs the wool off the Hush.</summary>
public class QorBC518GirlsPlayerBattleController : QorGirlsPlayerBattleController;
