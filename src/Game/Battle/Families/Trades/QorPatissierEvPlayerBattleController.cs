namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Every sweet makes it a size larger.</summary>
[StillToCome]
public partial class QorPatissierEvPlayerBattleController : QorEvolvedPlayerBattleController;
