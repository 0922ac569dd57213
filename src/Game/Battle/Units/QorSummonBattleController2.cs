namespace Vantoria.Game.Battle.Units;

/// <summary>A being that a unit has called.</summary>
public partial class QorSummonBattleController2 : QorBattleController2;
