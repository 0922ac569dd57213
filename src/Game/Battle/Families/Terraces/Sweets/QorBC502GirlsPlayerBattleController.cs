namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Damson: A spoonful of jam for everybody: nobody waits as long for the next shot.</summary>
public class QorBC502GirlsPlayerBattleController : QorGirlsPlayerBattleController;
