namespace Vantoria.Game.Ui.RowPools;

/// <summary>Pools the rows with results of a draw.</summary>
public class QorSlotResultItemPoolManager : DrawnItemPoolManager<QorSlotResultItemPoolManager>;
