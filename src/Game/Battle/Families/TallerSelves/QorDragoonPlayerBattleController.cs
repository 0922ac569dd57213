namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>The gate opens and the wall charges.</summary>
public partial class QorDragoonPlayerBattleController : MasterPlayerBattleController;
