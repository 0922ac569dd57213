namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>Pools the rows of a redraw's line-up.</summary>
public class QorSlotRedrawLineupInfoMenuPoolManager : LineupPoolManager<QorSlotRedrawLineupInfoMenuPoolManager>;
