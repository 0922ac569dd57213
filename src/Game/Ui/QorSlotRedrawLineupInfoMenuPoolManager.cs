namespace Vantoria.Game.Ui;

/// <summary>What a redraw can give.</summary>
public class QorSlotRedrawLineupInfoMenuPoolManager : LineupPoolManager<QorSlotRedrawLineupInfoMenuPoolManager>;
