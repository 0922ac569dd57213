namespace Vantoria.Game.Battle.Units;

/// <summary>A shot with a path of its own.</summary>
public partial class QorExBulletBattleController : QorBattleController2;
