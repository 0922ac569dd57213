namespace Vantoria.Game.Battle.Results;

/// <summary>The pause menu.</summary>
public partial class QorBattleMenuGUI : QorBattleGUIBase;
