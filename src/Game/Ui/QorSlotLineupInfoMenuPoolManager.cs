namespace Vantoria.Game.Ui;

/// <summary>What a draw can give.</summary>
public class QorSlotLineupInfoMenuPoolManager : LineupPoolManager<QorSlotLineupInfoMenuPoolManager>;
