namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>Pools the rows of a draw's line-up.</summary>
public class QorSlotLineupInfoMenuPoolManager : LineupPoolManager<QorSlotLineupInfoMenuPoolManager>;
