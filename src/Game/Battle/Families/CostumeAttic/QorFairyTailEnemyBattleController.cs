namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>An empty costume.</summary>
public partial class QorFairyTailEnemyBattleController : QorEnemyBattleController2;
