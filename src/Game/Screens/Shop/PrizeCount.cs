/*
 * Lets the player choose how many pieces of one prize to take, within what MostFor allows, and
 * passes the number to the exchange. Ask must come first, since Tell and Confirm both read the
 * prize it stores.
 */
namespace Vantoria.Game.Screens.Shop;

/// <summary>Asks for the number of pieces of a prize, and shows the price.</summary>
public class PrizeCount : CountWindow
{
    const int NoneText = 20000138;

    public PrizeExchange Exchange;
    public IconPlace Icon;
    public Label ItemName, Facts;
    public PriceTotal Total;

    Prize prize;

    internal void Ask(Prize prize)
    {
        // Stored before Open, so that Tell finds the new prize as soon as the window reports a
        // count.
        this.prize = prize;
        Icon.Show(prize.Item);
        (ItemName.Text, Facts.Text) = (Tables.GetItemNameFromID(prize.Item), prize.Facts);
        var most = prize.MostFor(Exchange.Owned);
        // If nothing can be paid for, the first value drops to 0 with the others; with 7
        // affordable the call is 1, 7, 7.
        Open(Math.Min(1, most), most, most);
    }

    protected override void Tell(int count) => Total.Show(prize.Prices, Exchange.Owned, count);

    protected override void Confirm(int count)
    {
        // A count of 0 gets a notice and the window stays open; nothing is bought.
        if (count < 1)
        {
            PrizeExchange.Say(NoneText);
            return;
        }
        CloseDialog();
        Exchange.Buy(prize, count);
    }
}
