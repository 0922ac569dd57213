namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>The wick trimmer, bleached by the sun.</summary>
public partial class QorElementMagicianLController : BleachedPlayerBattleController;
