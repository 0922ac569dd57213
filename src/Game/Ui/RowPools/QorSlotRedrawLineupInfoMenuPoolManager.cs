namespace Vantoria.Game.Ui.RowPools;

/// <summary>What a redraw can give.</summary>
public class QorSlotRedrawLineupInfoMenuPoolManager : LineupPoolManager<QorSlotRedrawLineupInfoMenuPoolManager>;
