namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Damson: A spoonful of jam for the party shortens the wait for the next shot.</summary>
public class QorBC502GirlsPlayerBattleController : QorGirlsPlayerBattleController;
