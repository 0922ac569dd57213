namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Briony: The larger the foe, the higher she climbs.</summary>
public class QorBC568GirlsPlayerBattleController : QorGirlsPlayerBattleController;
