namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Somebody who found a costume in the attic.</summary>
public partial class QorFairyTailPlayerBattleController : QorPlayerBattleController2;
