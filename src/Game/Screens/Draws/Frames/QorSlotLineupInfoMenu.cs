namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>An item that a draw can give.</summary>
public class QorSlotLineupInfoMenu : LineupRow;
