namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Opens faster before the great, the more often she was given.</summary>
public class QorBC521GirlsPlayerBattleController : QorGirlsPlayerBattleController;
