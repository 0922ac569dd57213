namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>The stone mason, covered with soot.</summary>
public partial class QorElementSwordManDController : SootyPlayerBattleController;
