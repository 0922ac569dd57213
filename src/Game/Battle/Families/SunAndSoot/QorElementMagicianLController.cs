namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Bleached Pell: The wick trimmer, bleached by the sun.</summary>
public partial class QorElementMagicianLController : BleachedPlayerBattleController;
