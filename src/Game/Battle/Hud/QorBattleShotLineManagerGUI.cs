namespace Vantoria.Game.Battle.Hud;

/// <summary>The line that shows where a shot will go.</summary>
public partial class QorBattleShotLineManagerGUI : QorBattleGUIBase;
