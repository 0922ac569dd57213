namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Comes down on whoever is guilty.</summary>
public partial class QorJudgmentPlayerBattleController : MasterPlayerBattleController;
