namespace Vantoria.Game.Ui.Rooms;

/// <summary>Total price of the selection; red when the player cannot pay it.</summary>
public class PriceTotal : Component
{
    static readonly Color ink = new(0x4A / 255f, 0x2F / 255f, 0x3A / 255f);

    /// <summary>While a finger drags a number to and fro, the same sums come again and again.</summary>
    readonly Dictionary<long, string> texts = [];

    public Label Count;
    public Sprite Ticket;

    /// <summary>In place of the single price, where several things pay together.</summary>
    public MixedPrice? Mix;

    /// <summary>Pays the price, and is grey as long as the player can't.</summary>
    public RestingButton? Payment;

    public void Show(ReadOnlySpan<int> prices, ReadOnlySpan<long> owned, int count)
    {
        if (Mix != null)
            Mix.Show(prices, owned, count);
        else
            Show((long)count * prices[0], owned[0]);
    }

    public void Show(long price, long owned)
    {
        Count.Text = TextOf(price);
        Count.Color = price > owned ? RoomColors.Worse : ink;
        Payment.Alive()?.Show(price > owned);
        // Beside the number, however long that is.
        const float digit = 15, gap = 22;
        Ticket.Transform.LocalPosition =
            Ticket.Transform.LocalPosition with { X = Count.Transform.LocalPosition.X - gap - digit * Count.Text.Length };
    }

    string TextOf(long price)
    {
        const int most = 1000;
        if (texts.TryGetValue(price, out var text))
            return text;
        if (texts.Count == most)
            texts.Clear();
        return texts[price] = $"{price:N0}";
    }
}
