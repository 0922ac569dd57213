namespace Vantoria.Game.Battle.Families.SunAndSoot;

/// <summary>Sooty Tam: The ferry lad, covered with soot.</summary>
public partial class QorElementLanceManDController : SootyPlayerBattleController;
