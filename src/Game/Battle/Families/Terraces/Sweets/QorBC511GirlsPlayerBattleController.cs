namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>A thin long rain, in which jewels shine.</summary>
public class QorBC511GirlsPlayerBattleController : QorGirlsPlayerBattleController;
