namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>A costume that nobody is in.</summary>
public partial class QorFairyTailEnemyBattleController : QorEnemyBattleController2;
