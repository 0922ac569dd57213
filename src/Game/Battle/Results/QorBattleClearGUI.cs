namespace Vantoria.Game.Battle.Results;

/// <summary>What the player has won.</summary>
public partial class QorBattleClearGUI : QorBattleGUIBase;
