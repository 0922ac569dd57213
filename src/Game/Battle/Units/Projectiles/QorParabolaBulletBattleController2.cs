namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A shot thrown in an arc.</summary>
public partial class QorParabolaBulletBattleController2 : QorBattleController2;
