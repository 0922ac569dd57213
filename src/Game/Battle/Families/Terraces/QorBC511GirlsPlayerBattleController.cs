namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A thin long rain, in which jewels shine.</summary>
public class QorBC511GirlsPlayerBattleController : QorGirlsPlayerBattleController;
