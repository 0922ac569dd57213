namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>The larger the foe, the higher she climbs.</summary>
public class QorBC568GirlsPlayerBattleController : QorGirlsPlayerBattleController;
