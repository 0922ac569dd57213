namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Each leaf another luck.</summary>
public class QorBC565GirlsPlayerBattleController : QorGirlsPlayerBattleController;
