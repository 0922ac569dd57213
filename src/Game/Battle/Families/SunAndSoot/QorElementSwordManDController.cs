namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Sooty Odo: The stone mason, covered with soot.</summary>
public partial class QorElementSwordManDController : SootyPlayerBattleController;
