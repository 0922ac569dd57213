namespace Vantoria.Game.Battle.Units;

/// <summary>A shot that flies by itself.</summary>
public partial class QorBulletBattleController2 : QorBattleController2;
