namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Heather: Sweeps up new bristles before each throw.</summary>
public class QorBC573GirlsPlayerBattleController : QorGirlsPlayerBattleController;
