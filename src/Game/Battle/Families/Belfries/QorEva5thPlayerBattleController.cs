namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Buttress: Leans on a beam, and on foes.</summary>
public partial class QorEva5thPlayerBattleController : QorEvaPlayerBattleController;
