namespace Vantoria.Game.Ui;

/// <summary>What a redraw has given.</summary>
public class QorSlotRedrawResultItemPoolManager : DrawnItemPoolManager<QorSlotRedrawResultItemPoolManager>;
