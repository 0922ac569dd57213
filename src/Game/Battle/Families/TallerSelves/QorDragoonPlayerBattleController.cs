namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Odo the Great: The gate opens and the wall charges.</summary>
public partial class QorDragoonPlayerBattleController : MasterPlayerBattleController;
