namespace Vantoria.Game.Ui.RowPools;

/// <summary>What a draw has given.</summary>
public class QorSlotResultItemPoolManager : DrawnItemPoolManager<QorSlotResultItemPoolManager>;
