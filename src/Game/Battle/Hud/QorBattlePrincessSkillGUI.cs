namespace Vantoria.Game.Battle.Hud;

/// <summary>The button of the princess's skill.</summary>
public partial class QorBattlePrincessSkillGUI : QorBattleGUIBase;
