namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Coot: Strikes each foe in the attribute that beats it.</summary>
public partial class QorBC317BattleController : SweetToothBattleController;
