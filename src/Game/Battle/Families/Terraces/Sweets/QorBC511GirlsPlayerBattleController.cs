namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Rue: A thin long rain, in which jewels shine.</summary>
public class QorBC511GirlsPlayerBattleController : QorGirlsPlayerBattleController;
