namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The kite maker, bleached by the sun.</summary>
public partial class QorElementBowManLController : BleachedPlayerBattleController;
