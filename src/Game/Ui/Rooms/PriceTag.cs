namespace Vantoria.Game.Ui.Rooms;

/// <summary>A price on a string. When the player can't pay it, the tag also shows the missing amount.</summary>
public class PriceTag : Component
{
    const int MissingText = 2095670;

    static readonly Color ink = new(0x4A / 255f, 0x2F / 255f, 0x3A / 255f);

    public Label Price, Missing;

    /// <summary>Makes way for the missing amount, which takes the whole width below it.</summary>
    public Transform Ticket;

    /// <summary>Scale of the price's label, without and with the missing amount.</summary>
    public float Alone, Above;

    /// <summary>In place of the single price, where several things pay together.</summary>
    public MixedPrice? Mix;

    public void Show(ReadOnlySpan<int> prices, ReadOnlySpan<long> owned)
    {
        if (Mix != null)
            Mix.Show(prices, owned);
        else
            Show(prices[0], owned[0]);
    }

    public void Show(long price, long owned)
    {
        const float up = 8, smallTicket = .78f;
        var lacks = owned < price;
        var place = Price.Transform;
        var size = lacks ? Above : Alone;
        (place.LocalPosition, place.LocalScale) = (place.LocalPosition with { Y = lacks ? up : 0 }, new(size, size, 1));
        (Ticket.LocalPosition, Ticket.LocalScale) = (Ticket.LocalPosition with { Y = lacks ? up : 0 }, Vector3.One * (lacks ? smallTicket : 1));
        (Price.Text, Price.Color) = ($"{price:N0}", lacks ? RoomColors.Worse : ink);
        Missing.Text = lacks ? Tables.GetText(MissingText).Replace("%d", $"{price - owned:N0}") : "";
    }
}
