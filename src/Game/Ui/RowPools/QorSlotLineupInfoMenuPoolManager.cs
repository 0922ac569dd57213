namespace Vantoria.Game.Ui.RowPools;

/// <summary>What a draw can give.</summary>
public class QorSlotLineupInfoMenuPoolManager : LineupPoolManager<QorSlotLineupInfoMenuPoolManager>;
