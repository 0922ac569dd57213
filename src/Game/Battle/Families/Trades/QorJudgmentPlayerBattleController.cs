namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Comes down on whoever is guilty.</summary>
[StillToCome]
public partial class QorJudgmentPlayerBattleController : QorEvolvedPlayerBattleController;
