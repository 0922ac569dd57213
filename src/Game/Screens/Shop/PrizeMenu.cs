namespace Vantoria.Game.Screens.Shop;

/// <summary>A place on a shelf: the thing, its price on a tag, and as many notches in the wood as there are things left.</summary>
public class PrizeMenu : Component
{
    public IconPlace Icon;
    public PriceTag Tag;

    /// <summary>Covers offers that are sold out or too expensive.</summary>
    public Sprite Shade;

    public SceneObject Chosen, SoldOut, NewIcon;
    public SceneObject[] Notches = [];

    Action tapped;

    internal Prize Prize { get; private set; }

    public void TapAreaCollider() => tapped();

    internal void Show(Prize prize, long[] owned, bool isChosen, Action tapped)
    {
        const float lacking = .5f;
        (Prize, this.tapped) = (prize, tapped);
        Icon.Show(prize.Item);
        Tag.Object.SetActive(!prize.IsSoldOut);
        Tag.Show(prize.Prices, owned);
        SoldOut.SetActive(prize.IsSoldOut);
        Shade.Alpha = prize.IsSoldOut ? 1 : prize.Prices.Where((price, i) => price > owned[i]).Any() ? lacking : 0;
        Chosen.SetActive(isChosen);
        NewIcon.SetActive(prize.IsNew);
        for (var i = 0; i < Notches.Length; i++)
            Notches[i].SetActive(i < prize.Left);
    }
}
