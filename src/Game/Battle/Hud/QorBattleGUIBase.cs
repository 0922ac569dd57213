namespace Vantoria.Game.Battle.Hud;

/// <summary>A window of the battle, which turns with the screen.</summary>
public partial class QorBattleGUIBase : Component;
