namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Sooty Pell: The wick trimmer, covered with soot.</summary>
public partial class QorElementMagicianDController : SootyPlayerBattleController;
