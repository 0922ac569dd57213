/*
 * Lets the player choose a number of medals, shows the resulting stock and price in gold, and
 * passes a confirmed number to the till.
 */
namespace Vantoria.Game.Screens.Casino;

/// <summary>Asks how many medals.</summary>
public class MedalCount : CountWindow
{
    public QorCasinoPurchase Till;
    public ValueChange Medals;
    public PriceTotal Total;

    internal void Ask(int most) => Open(Math.Min(1, most), most, most);

    protected override void Tell(int count)
    {
        Medals.Show(User.CasinoMedal, User.CasinoMedal + count);
        // Multiplied as long, so a large count times the rate can't overflow an int.
        Total.Show((long)count * Run.casinoInfo.ExchangeRateCoin, User.Gold);
    }

    protected override void Confirm(int count)
    {
        if (!QorCasinoPurchase.CanSell(count))
            return;
        CloseDialog();
        Till.SellMedals(count);
    }
}
