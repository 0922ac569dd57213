namespace Vantoria.Game.Data.Running;

// What can be had for shells and for honeys. The prizes for medals are with the rest of the casino.
public partial class QorDynamicStatusManager
{
    internal readonly PrizeList<PointPrizeInfo> PointPrizes = new("pil", row => new(row));
    internal readonly PrizeList<FrontierPrizeInfo> FrontierPrizes = new("fpil", row => new(row));
}
