namespace Vantoria.Game.Battle.Hud;

/// <summary>Gauges over the heads of the units.</summary>
public partial class QorBattleHpManagerGUI : QorBattleGUIBase;
