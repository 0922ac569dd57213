namespace Vantoria.Game.Net;

// Draws, tickets, the casino and exchanges.
public partial class QorNetWorkDataSave
{
    internal void SaveSlotView(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSlotRun(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSlotLineup(JsonTable reply) => throw new NotImplementedException();

    internal void SaveTicketData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoSlotPlanning(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoSlotResult(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoPurchase(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoPurchaseInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoPrizeExchange(JsonTable reply) => throw new NotImplementedException();

    internal void SaveCasinoPrizeExchangeInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SavePointPrizeExchange(JsonTable reply) => throw new NotImplementedException();

    internal void SavePointPrizeExchangeInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveFrontierPrizeExchange(JsonTable reply) => throw new NotImplementedException();

    internal void SaveFrontierPrizeExchangeInfo(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSlotRedrawLineup(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSlotRedrawRun(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSlotRedrawDecide(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSlotRedrawRedume(JsonTable reply) => throw new NotImplementedException();
}
