namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Leans on a beam, and on foes.</summary>
public partial class QorEva5thPlayerBattleController : QorEvaPlayerBattleController;
