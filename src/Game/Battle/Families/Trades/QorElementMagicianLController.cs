namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The wick trimmer, bleached by the sun.</summary>
public partial class QorElementMagicianLController : BleachedPlayerBattleController;
