/*
 * Offers prizes for one planet of the selected galaxy at a time: the place of the open tab gives
 * the planet's ID, and that gives the IDs of its three honeys from the tables. Honeys, Owned and
 * the Prices of a prize keep the same order, because prices, balances and payments are paired by
 * position. A tab must therefore be open before offers or balances are read, which Prepare and
 * TapPlanetButton both see to.
 */
using System.Collections;
using Vantoria.Game.Screens.Draws.Preview;
using Vantoria.Game.Screens.StageSelect;

namespace Vantoria.Game.Screens.Shop;

/// <summary>Prizes for the honeys of the planets. Each planet has shelves of its own, and three kinds of honey that pay there.</summary>
public class QorFrontierPrizeExchangeScene : PrizeExchange
{
    const int Kinds = 3;

    public PlanetString Planets;

    internal override long[] Owned => Array.ConvertAll(Honeys, honey => (long)User.GetItemNumInfo(honey));

    protected override int TooPoorText => 2024002;

    protected override int QuestionText => 2095890;

    protected override QorSlotScene2ItemPreView.SCENE_TYPE PreviewType => QorSlotScene2ItemPreView.SCENE_TYPE.FRONTIER_EXCHANGE;

    int Planet => PlanetAt(Planets.Open);

    int[] Honeys => [.. Enumerable.Range(1, Kinds).Select(kind => Tables.GetIntFromLabel("planet_datas", Planet, "material_id_" + kind))];

    public void TapPlanetButton(SceneObject tab)
    {
        if (IsBusy || IsWindowOpen)
            return;
        // The tab is switched before the shelves are filled, since Offers keeps only what belongs
        // to the open planet.
        Open(Planets.IndexOf(tab));
        FillShelves();
    }

    /// <summary>The planet that was open last comes first; before the first visit, the first one.</summary>
    protected override IEnumerator Prepare()
    {
        // A remembered place outside the tabs is pulled in: with four tabs, 7 opens place 3.
        Open(Math.Clamp(SlotMark.PlanetArea.Value, 0, Planets.Tabs.Length - 1));
        return base.Prepare();
    }

    void Open(int place) => Planets.Show(place, Tables.GetText(Tables.GetIntFromLabel("planet_datas", PlanetAt(place), "planet_name")));

    /// <summary>
    /// Places count from 0 and the table labels from 1, so place 2 reads planet_id_3.
    /// </summary>
    static int PlanetAt(int place) => Tables.GetIntFromLabel("galaxy_datas", Run.SelectGalaxyID, "planet_id_" + (place + 1));

    protected override void AskOffers(NetWorkCallBack done) => QorNetWorkAPI.Instance.FrontierPrizeExchangeInfo(Run.SelectGalaxyID, done);

    // Offers without a price in the tables are skipped.
    protected override IEnumerable<Prize> Offers()
    {
        var honeys = Honeys;
        return Run.FrontierPrizes.Offers.Where(offer => offer.planetID == Planet && offer.MaterialNum.Count > 0).Select(offer =>
            new Prize(offer.eID, offer.ItemID, Array.ConvertAll(honeys, honey => AmountOf(offer, honey)), offer.SortID, offer.StartTime, offer.EndTime)
            {
                Left = offer.RemainingNumber,
            });
    }

    /// <summary>Each kind by its name: pictures don't stand in a question.</summary>
    protected override string PriceOf(Prize prize) => string.Join(" + ",
        Honeys.Zip(prize.Prices).Where(part => part.Second > 0).Select(part => $"{Tables.GetItemNameFromID(part.First)} ×{part.Second:N0}"));

    protected override void Exchange(Prize prize, int count, int price, NetWorkCallBack done)
    {
        // Kinds that cost nothing are dropped here, so the three lists below have equal length and
        // order.
        var paid = Honeys.Zip(prize.Prices, Owned).Where(part => part.Second > 0).ToArray();
        // Sends the IDs, the total paid and the balance left: at a price of 5, 3 pieces and 20
        // owned, that is 15 and 5.
        QorNetWorkAPI.Instance.FrontierPrizeExchange(prize.Item, prize.Entry, Planet, count, [.. paid.Select(part => part.First)],
            [.. paid.Select(part => part.Second * count)], [.. paid.Select(part => (int)part.Third - part.Second * count)], done);
    }

    /// <summary>
    /// A honey that the offer doesn't name costs 0 instead of being left out, which keeps the
    /// prices in step with Honeys.
    /// </summary>
    static int AmountOf(FrontierPrizeInfo offer, int honey) =>
        offer.MaterialID.IndexOf(honey) is >= 0 and var place ? offer.MaterialNum[place] : 0;
}
