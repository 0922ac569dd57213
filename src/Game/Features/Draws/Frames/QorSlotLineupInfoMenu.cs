namespace Vantoria.Game.Features.Draws.Frames;

/// <summary>An item that a draw can give.</summary>
public class QorSlotLineupInfoMenu : LineupRow;
