namespace Vantoria.Game.Battle.Hud;

/// <summary>The button of the skills of supporting members.</summary>
public partial class QorBattleNpcSkillGUI : QorBattleGUIBase;
