namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Mallow: Throws the softest cushion hardest.</summary>
public class QorBC566GirlsPlayerBattleController : QorGirlsPlayerBattleController;
