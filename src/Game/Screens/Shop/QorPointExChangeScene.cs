/*
 * Offers prizes for a single currency, PlumoraPoint, so Owned and the price list of each prize
 * hold one entry and match at index 0.
 */
using Vantoria.Game.Screens.Draws.Preview;

namespace Vantoria.Game.Screens.Shop;

/// <summary>Prizes for the shells that sold things bring.</summary>
public class QorPointExChangeScene : PrizeExchange
{
    internal override long[] Owned => [User.PlumoraPoint];

    protected override int TooPoorText => 2023010;

    protected override int QuestionText => 2095889;

    protected override QorSlotScene2ItemPreView.SCENE_TYPE PreviewType => QorSlotScene2ItemPreView.SCENE_TYPE.POINT_EXCHANGE;

    protected override void AskOffers(NetWorkCallBack done) => QorNetWorkAPI.Instance.PointPrizeExchangeInfo(done);

    protected override IEnumerable<Prize> Offers() => Run.PointPrizes.Offers.Select(offer =>
        new Prize(offer.eID, offer.ItemID, [offer.PointCost], offer.SortID, offer.StartTime, offer.EndTime) { Left = offer.RemainingNumber });

    /// <summary>
    /// Here price covers all pieces and isn't multiplied by count: with 500 points and a price of
    /// 120, the balance sent is 380.
    /// </summary>
    protected override void Exchange(Prize prize, int count, int price, NetWorkCallBack done) =>
        QorNetWorkAPI.Instance.PointPrizeExchange(prize.Item, prize.Entry, count, price, Owned[0] - price, done);
}
