namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Throws the softest cushion hardest.</summary>
public class QorBC566GirlsPlayerBattleController : QorGirlsPlayerBattleController;
