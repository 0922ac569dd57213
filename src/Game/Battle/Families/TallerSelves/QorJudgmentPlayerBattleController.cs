namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Pell Chandler: Comes down on the guilty foe.</summary>
public partial class QorJudgmentPlayerBattleController : MasterPlayerBattleController;
