namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Bleached Brisa: The kite maker, bleached by the sun.</summary>
public partial class QorElementBowManLController : BleachedPlayerBattleController;
