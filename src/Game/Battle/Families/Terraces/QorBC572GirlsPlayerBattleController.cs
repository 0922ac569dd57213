namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Aster: A fence instead of bruises.</summary>
public class QorBC572GirlsPlayerBattleController : QorGirlsPlayerBattleController;
