namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>The stone mason, bleached by the sun.</summary>
public partial class QorElementSwordManLController : BleachedPlayerBattleController;
