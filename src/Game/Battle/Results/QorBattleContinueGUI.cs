namespace Vantoria.Game.Battle.Results;

/// <summary>Offers to continue a lost battle.</summary>
public partial class QorBattleContinueGUI : QorBattleGUIBase;
