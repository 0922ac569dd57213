namespace Vantoria.Game.Battle.Hud;

/// <summary>The time until the stage is cleared.</summary>
public partial class QorBattleStageCrearTimeGUI : QorBattleGUIBase;
