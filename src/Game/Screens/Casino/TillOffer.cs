namespace Vantoria.Game.Screens.Casino;

/// <summary>One offer of the till.</summary>
public class TillOffer : Component
{
    /// <summary>Changes through the purchase.</summary>
    public Label Facts;

    public PriceButton Price;

    internal void Show(string facts, long price, long owned, bool isReady)
    {
        Facts.Text = facts;
        Price.Show(price, owned, isReady);
    }

    /// <param name="after">No more than <paramref name="now"/>: there is nothing left to buy.</param>
    internal void Show(int now, int after, int price, int owned)
    {
        Facts.Text = after > now ? $"{now:N0} → {after:N0}" : $"{now:N0}";
        if (after > now)
            Price.Show(price, owned);
        else
            Price.Rest();
    }
}
