namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>An item that a redraw can give.</summary>
public class QorSlotRedrawLineupInfoMenu : LineupRow;
