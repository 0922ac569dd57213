namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Throws the softest cushion hardest.</summary>
public class QorBC566GirlsPlayerBattleController : QorGirlsPlayerBattleController;
