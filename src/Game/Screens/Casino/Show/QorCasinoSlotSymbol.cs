namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>One of the five pictures that a drum needs.</summary>
public class QorCasinoSlotSymbol : Component
{
    public Sprite? spriteSymbol;

    public SLOT_SYMBOL SlotSymbol { get; private set; }

    public void Show(SLOT_SYMBOL symbol)
    {
        SlotSymbol = symbol;
        if (spriteSymbol != null)
            spriteSymbol.SpriteName = $"symbol{(int)symbol:00}";
    }
}
