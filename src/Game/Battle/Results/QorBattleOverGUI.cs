namespace Vantoria.Game.Battle.Results;

/// <summary>Shown when the party has fallen.</summary>
public partial class QorBattleOverGUI : QorBattleGUIBase;
