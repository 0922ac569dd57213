namespace Vantoria.Game.Battle.Results;

/// <summary>The bonus of the best unit.</summary>
public partial class QorBattleMvpBounusGUI : QorBattleGUIBase;
