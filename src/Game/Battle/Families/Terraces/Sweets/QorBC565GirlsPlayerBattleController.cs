namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Clover: Each leaf another luck.</summary>
public class QorBC565GirlsPlayerBattleController : QorGirlsPlayerBattleController;
