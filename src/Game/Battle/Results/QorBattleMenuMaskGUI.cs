namespace Vantoria.Game.Battle.Results;

/// <summary>Dims the battle behind the pause menu; a tap on it resumes the battle.</summary>
public partial class QorBattleMenuMaskGUI : QorBattleGUIBase;
