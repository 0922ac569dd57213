using static System.MathF;

namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>One of the five pictures that a drum needs. When free spins are drawn it is a number instead.</summary>
public class QorCasinoSlotSymbol : Component
{
    /// <summary>Blinks a second while the last drum is awaited, and once it has won.</summary>
    const float SlowBlink = 4, FastBlink = 7;

    /// <summary>By symbol: a turning drum changes its pictures many times a second.</summary>
    static readonly string[] pictures = [.. Enumerable.Range(0, (int)SLOT_SYMBOL.SS_NONE + 1).Select(symbol => $"symbol{symbol:00}")];

    public Sprite? spriteSymbol;

    /// <summary>Laid over the symbol, and thread around it.</summary>
    public Sprite Light, Frame;

    public Label Number;

    float blinks, began;

    internal SLOT_SYMBOL SlotSymbol { get; private set; }

    public void Show(SLOT_SYMBOL symbol)
    {
        SlotSymbol = symbol;
        Number.Enabled = false;
        if (spriteSymbol != null)
            (spriteSymbol.Enabled, spriteSymbol.SpriteName) = (true, pictures[(int)symbol]);
    }

    public void ShowNumber(int number)
    {
        spriteSymbol.Alive()?.Enabled = false;
        (Number.Enabled, Number.Text) = (true, number.ToString());
    }

    /// <summary>The line waits for the last drum.</summary>
    public void PlayReachPerform() => Blink(SlowBlink, isFramed: false);

    public void PlayHitPerform() => Blink(FastBlink, isFramed: true);

    public void StopPerform()
    {
        blinks = 0;
        Light.Enabled = Frame.Enabled = false;
    }

    protected override void FrameStep()
    {
        if (blinks > 0)
            Light.Alpha = .3f - .3f * Cos((Time.Now - began) * blinks * Tau);
    }

    void Blink(float times, bool isFramed)
    {
        (blinks, began) = (times, Time.Now);
        (Light.Enabled, Light.Alpha, Frame.Enabled) = (true, 0, isFramed);
    }
}
