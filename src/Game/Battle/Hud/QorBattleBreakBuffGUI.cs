namespace Vantoria.Game.Battle.Hud;

/// <summary>The sign of an effect that breaks.</summary>
public class QorBattleBreakBuffGUI : Component;
