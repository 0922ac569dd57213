namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Cicely: Seeds float down on all.</summary>
public class QorBC570GirlsPlayerBattleController : QorGirlsPlayerBattleController;
