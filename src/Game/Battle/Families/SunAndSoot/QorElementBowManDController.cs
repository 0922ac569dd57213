namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Sooty Brisa: The kite maker, covered with soot.</summary>
public partial class QorElementBowManDController : SootyPlayerBattleController;
