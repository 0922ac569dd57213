namespace Vantoria.Game.Battle.Hud;

/// <summary>Announcements and the hand that shows how to pull.</summary>
public partial class QorBattleSystemGUI : QorBattleGUIBase;
