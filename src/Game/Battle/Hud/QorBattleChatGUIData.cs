namespace Vantoria.Game.Battle.Hud;

/// <summary>One thing that a unit says.</summary>
public partial class QorBattleChatGUIData;
