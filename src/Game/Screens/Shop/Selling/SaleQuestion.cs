namespace Vantoria.Game.Screens.Shop.Selling;

/// <summary>Asks whether the marked items shall be sold for coins or, while that exchange is open, for points.</summary>
public class SaleQuestion : SlidingDialog
{
    public QorShopSell ShopSell;
    public Label Pieces, Coins, Points, TradesLeft;

    /// <summary>Hidden while the exchange for points is closed.</summary>
    public SceneObject[] Trade = [];

    /// <summary>Grey when more is marked than can still be swapped.</summary>
    public RestingButton TradeButton;

    /// <summary>Stands in their place.</summary>
    public SceneObject NoTrade;

    internal void Ask(SaleSum sum, bool canTrade)
    {
        (Pieces.Text, Coins.Text, Points.Text) = ($"{sum.Pieces:N0}", $"+{sum.Coins:N0}", $"+{sum.Points:N0}");
        var left = User.QZExchangeremainingNumber;
        TradesLeft.Text = $"{left:N0}";
        TradesLeft.Color = sum.Pieces > left ? RoomColors.Worse : Coins.Color;
        TradeButton.Show(sum.Pieces > left);
        foreach (var part in Trade)
            part.SetActive(canTrade);
        NoTrade.SetActive(!canTrade);
        Open();
    }

    public void TapSellButton() => Answer(QorShopSell.SELL_TYPE.COIN);

    public void TapTradeButton() => Answer(QorShopSell.SELL_TYPE.POINT);

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }

    void Answer(QorShopSell.SELL_TYPE type)
    {
        if (!CanTap || !ShopSell.CanSell(type))
            return;
        Close();
        ShopSell.Sell(type);
    }
}
