namespace Vantoria.Game.Screens.Shop.Selling;

/// <summary>Asks for the number of pieces to sell, and shows the profit.</summary>
public class QorShopSellNumberSelection : CountWindow
{
    public QorShopSell ShopSell;
    public IconPlace ItemIcon;
    public Label ItemName, HaveLabel, SaleBid, TotalSale;

    /// <summary>The worth of the same pieces in shells, when the shop buys for shells.</summary>
    public Label Shells;

    QorItemClass thing;

    /// <summary>Profit of all other marked items.</summary>
    long others;

    internal void SetNumberSelection(QorItemClass thing, long total)
    {
        this.thing = thing;
        others = total - WorkshopRates.SaleOf(thing.itemId, thing.SellNum).Coins;
        ItemIcon.Show(thing.itemId, Rules.SupporterCategoryCheck(thing.Category) ? 0 : thing.itemLevel);
        var spare = SaleChoice.SpareOf(thing);
        (ItemName.Text, HaveLabel.Text) = (Tables.GetItemNameFromID(thing.itemId), $"×{spare:N0}");
        // Starts with one piece.
        Open(Math.Max(thing.SellNum, 1), spare, spare);
    }

    protected override void Tell(int count)
    {
        var (gain, shells) = WorkshopRates.SaleOf(thing.itemId, count);
        (SaleBid.Text, TotalSale.Text) = ($"+{gain:N0}", $"+{others + gain:N0}");
        Shells.Text = QorShopSell.CanTrade ? $"+{shells:N0}" : "–";
    }

    protected override void Confirm(int count)
    {
        CloseDialog();
        ShopSell.Mark(thing, count);
    }
}
