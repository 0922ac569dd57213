namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Bleached Tam: The ferry lad, bleached by the sun.</summary>
public partial class QorElementLanceManLController : BleachedPlayerBattleController;
