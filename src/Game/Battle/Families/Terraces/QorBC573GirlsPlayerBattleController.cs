namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Sweeps up new bristles before each throw.</summary>
public class QorBC573GirlsPlayerBattleController : QorGirlsPlayerBattleController;
