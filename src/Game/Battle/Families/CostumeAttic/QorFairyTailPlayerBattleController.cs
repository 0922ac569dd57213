namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>A companion in a costume from the attic.</summary>
public partial class QorFairyTailPlayerBattleController : QorPlayerBattleController2;
