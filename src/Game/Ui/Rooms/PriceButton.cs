namespace Vantoria.Game.Ui.Rooms;

/// <summary>
/// A button with a price. When the player can't pay it, the button is grey and the price red, but a tap still explains what is missing.
/// </summary>
public class PriceButton : Component
{
    public ImageButton Button;
    public string NormalSprite = "", LackingSprite = "";

    /// <summary>The button's action, its price, and the label shown instead when it is free.</summary>
    public Label Words, Count, Free;

    public Sprite Ticket, Back;

    /// <summary>Outline colour of the text while the price can be paid.</summary>
    public Color Lip;

    /// <summary>In place of the single price, where several things pay together.</summary>
    public MixedPrice? Mix;

    /// <param name="canPay">False when something else is missing, too.</param>
    public void Show(ReadOnlySpan<int> prices, ReadOnlySpan<long> owned, bool canPay)
    {
        if (Mix == null)
        {
            Show(prices[0], owned[0], canPay);
            return;
        }
        Show(1, canPay ? 1 : 0);
        Count.Enabled = Ticket.Enabled = false;
        Mix.Show(prices, owned);
    }

    /// <summary>Disables the button while nothing is chosen.</summary>
    public void Rest()
    {
        Show(1, 0);
        Free.Enabled = Count.Enabled = Ticket.Enabled = false;
        Back.Alpha = 0;
        PlaceWords(0);
    }

    /// <summary>Shows a price; 0 is free.</summary>
    /// <param name="isReady">False when something else is missing.</param>
    public void Show(long price, long owned, bool isReady = true)
    {
        PlaceWords(-1.1f * Back.Transform.Parent!.LocalPosition.Y);
        var lacks = price > owned;
        var rests = lacks || !isReady;
        Button.NormalSprite = rests ? LackingSprite : NormalSprite;
        (Words.Color, Words.EffectColor) = rests ? (RoomColors.Quiet, Color.White) : (Color.White, Lip);
        Back.Alpha = rests ? .16f : .34f;
        Count.Text = $"{price:N0}";
        (Count.Color, Count.EffectColor) = lacks ? (RoomColors.Worse, Color.White) : (Color.White, new(0x4A / 255f, 0x2F / 255f, 0x3A / 255f));
        Free.Enabled = price == 0;
        Count.Enabled = Ticket.Enabled = price != 0;
        // Both stand in the middle together.
        const float digit = 6.5f;
        Ticket.Transform.LocalPosition = Ticket.Transform.LocalPosition with { X = -digit * Count.Text.Length - 4 };
    }

    /// <summary>Greys the button out but still shows the price: another condition is missing.</summary>
    public void Refuse()
    {
        Button.NormalSprite = LackingSprite;
        (Words.Color, Words.EffectColor, Back.Alpha) = (RoomColors.Quiet, Color.White, .16f);
    }

    /// <summary>Alone they stand in the middle.</summary>
    void PlaceWords(float y) => Words.Transform.LocalPosition = Words.Transform.LocalPosition with { Y = y };
}
