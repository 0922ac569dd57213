namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A ship that carries units.</summary>
public partial class QorShipBattleController2 : QorBattleController2;
