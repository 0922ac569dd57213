/*
 * Trades casino medals for prizes. AskOffers fills Run.casinoInfo, Offers turns its entries into
 * Prize objects, and Exchange sends the chosen one to the server. The till shares this screen:
 * Begin opens it again after a trip to the ticket shop, StepOut lets it use the back key first,
 * and it calls UpdateCasinoPurchase after a purchase.
 */
using System.Collections;
using Vantoria.Game.Screens.Draws.Preview;
using Vantoria.Game.Screens.Shop;

namespace Vantoria.Game.Screens.Casino;

/// <summary>Prizes for medals.</summary>
public class QorCasinoPrizeExChange : PrizeExchange
{
    public QorCasinoPurchase CasinoPurchase;
    public QorCasinoStageList CasinoStageList;

    /// <summary>
    /// Built anew at every read, so Owned[0] in Exchange is the present number of medals.
    /// </summary>
    internal override long[] Owned => [User.CasinoMedal];

    protected override int TooPoorText => 20000118;

    protected override int QuestionText => 2095888;

    protected override QorSlotScene2ItemPreView.SCENE_TYPE PreviewType => QorSlotScene2ItemPreView.SCENE_TYPE.EXCHANGE_ITEM;

    /// <summary>Told by the till.</summary>
    public void UpdateCasinoPurchase() => ShowChosen();

    protected override void Begin() => CasinoPurchase.ReturnFromShop(QorCasinoInfo.CHANGE_TYPE.PRIZE);

    /// <summary>First out of the till, then to wherever the player wants to go.</summary>
    protected override void StepOut()
    {
        // GoBack returns true when it has used the press, so the list opens only if neither window
        // did.
        if (!CasinoPurchase.GoBack() && !CasinoStageList.GoBack())
            CasinoStageList.SetUpStageList();
    }

    protected override IEnumerator GoDark() => QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);

    protected override void AskOffers(NetWorkCallBack done) => QorNetWorkAPI.Instance.CasinoInfo((int)CasinoGameType.Exchange, code =>
    {
        // The prizes are requested only after the casino data has arrived; a failure goes straight
        // to done, which would otherwise never hear of it.
        if (code == ErrorCode.s_OK)
            QorNetWorkAPI.Instance.CasinoPrizeExchangeInfo(done);
        else
            done(code);
    });

    protected override IEnumerable<Prize> Offers() => Run.casinoInfo.Prizes.Offers.Select(offer =>
        new Prize(offer.eID, offer.ItemID, [offer.MedalCost], offer.SortID, offer.StartTime, offer.EndTime) { Left = offer.RemainingNumber });

    protected override void Exchange(Prize prize, int count, int price, NetWorkCallBack done) =>
        QorNetWorkAPI.Instance.CasinoPrizeExchange(prize.Item, prize.Entry, count, price, Owned[0] - price, done);

    /// <summary>Weapons, charms, dresses and all the rest.</summary>
    protected override int ShelfOf(Prize prize) => prize.Category switch
    {
        var category when Rules.CheckWeaponCategory(category) => 0,
        (int)ItemCategory.ACCSE => 1,
        var category when Rules.CheckPrincessDressCategory(category) => 2,
        _ => 3,
    };
}
