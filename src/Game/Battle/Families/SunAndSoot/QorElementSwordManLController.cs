namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Bleached Odo: The stone mason, bleached by the sun.</summary>
public partial class QorElementSwordManLController : BleachedPlayerBattleController;
