namespace Vantoria.Game.Ui.RowPools;

/// <summary>What a redraw has given.</summary>
public class QorSlotRedrawResultItemPoolManager : DrawnItemPoolManager<QorSlotRedrawResultItemPoolManager>;
