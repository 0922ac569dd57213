namespace Vantoria.Game.Battle.Hud;

/// <summary>Numbers that rise from units that are hit.</summary>
public partial class QorBattleDamageManagerGUI : QorBattleGUIBase;
