namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Peony: Opens faster before the great, the more often she was given.</summary>
public class QorBC521GirlsPlayerBattleController : QorGirlsPlayerBattleController;
