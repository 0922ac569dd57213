namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>A fence instead of bruises.</summary>
public class QorBC572GirlsPlayerBattleController : QorGirlsPlayerBattleController;
