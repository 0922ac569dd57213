using System.Collections;
using Vantoria.Game.Screens.Draws.Preview;
using Vantoria.Game.Screens.StageSelect;

namespace Vantoria.Game.Screens.Shop;

/// <summary>Prizes for the honey of the planets. Each planet has shelves of its own.</summary>
public class QorFrontierPrizeExchangeScene : PrizeExchange
{
    /// <summary>Tabs in the order of the planets.</summary>
    public RoomTabs Planets;

    internal override long Owned => User.GetItemNumInfo(Honey);

    protected override int TooPoorText => 2024002;

    protected override int QuestionText => 2095890;

    protected override QorSlotScene2ItemPreView.SCENE_TYPE PreviewType => QorSlotScene2ItemPreView.SCENE_TYPE.FRONTIER_EXCHANGE;

    int Planet => Tables.GetIntFromLabel("galaxy_datas", Run.SelectGalaxyID, "planet_id_" + (Planets.Open + 1));

    int Honey => Tables.GetIntFromLabel("planet_datas", Planet, "material_id_1");

    public void TapPlanetButton(SceneObject tab)
    {
        if (IsBusy || IsWindowOpen)
            return;
        Planets.Show(Planets.IndexOf(tab));
        FillShelves();
    }

    /// <summary>The planet that was open last comes first; before the first visit, the first one.</summary>
    protected override IEnumerator Prepare()
    {
        Planets.Show(Math.Clamp(SlotMark.PlanetArea.Value, 0, Planets.Tabs.Length - 1));
        return base.Prepare();
    }

    protected override void AskOffers(NetWorkCallBack done) => QorNetWorkAPI.Instance.FrontierPrizeExchangeInfo(Run.SelectGalaxyID, done);

    // Offers without a price in the tables are skipped.
    protected override IEnumerable<Prize> Offers() => Run.FrontierPrizeInfoList.Where(offer => offer.planetID == Planet
        && offer.MaterialNum.Count > 0)
        .Select(offer =>
            new Prize(offer.eID, offer.ItemID, offer.MaterialNum[0], offer.SortID, offer.StartTime, offer.EndTime) { Left = offer.RemainingNumber });

    protected override void Exchange(Prize prize, int count, int price, NetWorkCallBack done) =>
        QorNetWorkAPI.Instance.FrontierPrizeExchange(prize.Item, prize.Entry, Planet, count, [Honey], [price], [(int)Owned - price], done);
}
