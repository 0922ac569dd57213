namespace Vantoria.Game.Ui.RowPools;

/// <summary>Pools the rows with results of a redraw.</summary>
public class QorSlotRedrawResultItemPoolManager : DrawnItemPoolManager<QorSlotRedrawResultItemPoolManager>;
