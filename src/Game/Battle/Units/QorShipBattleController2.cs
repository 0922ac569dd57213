namespace Vantoria.Game.Battle.Units;

/// <summary>A ship that carries units.</summary>
public partial class QorShipBattleController2 : QorBattleController2;
