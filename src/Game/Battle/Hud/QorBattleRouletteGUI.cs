namespace Vantoria.Game.Battle.Hud;

/// <summary>The wheel on which the player chooses the next shooter.</summary>
public partial class QorBattleRouletteGUI : Component;
