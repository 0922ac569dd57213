namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Comes down on whoever is guilty.</summary>
public partial class QorJudgmentPlayerBattleController : MasterPlayerBattleController;
