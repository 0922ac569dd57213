namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>The larger the foe, the higher she climbs.</summary>
public class QorBC568GirlsPlayerBattleController : QorGirlsPlayerBattleController;
