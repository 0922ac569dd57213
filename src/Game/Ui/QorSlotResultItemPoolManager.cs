namespace Vantoria.Game.Ui;

/// <summary>What a draw has given.</summary>
public class QorSlotResultItemPoolManager : DrawnItemPoolManager<QorSlotResultItemPoolManager>;
