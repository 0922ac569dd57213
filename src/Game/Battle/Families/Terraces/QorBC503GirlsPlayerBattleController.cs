namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Lobs fruit, and knows where it grows.</summary>
public class QorBC503GirlsPlayerBattleController : QorGirlsPlayerBattleController;
