namespace Vantoria.Game.Battle.Results;

/// <summary>The pause button.</summary>
public partial class QorBattlePauseGUI : QorBattleGUIBase;
