namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Quince: Lobs fruit, and knows where it grows.</summary>
public class QorBC503GirlsPlayerBattleController : QorGirlsPlayerBattleController;
