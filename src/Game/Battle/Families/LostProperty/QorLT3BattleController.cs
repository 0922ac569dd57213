namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Somebody of the Lost Property Office.</summary>
public partial class QorLT3BattleController : QorPlayerBattleController2;
