namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Pell Chandler: Comes down on whoever is guilty.</summary>
public partial class QorJudgmentPlayerBattleController : MasterPlayerBattleController;
