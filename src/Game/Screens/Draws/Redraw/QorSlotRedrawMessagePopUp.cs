namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Asks before a redraw ticket is spent.</summary>
public class QorSlotRedrawMessagePopUp : SlidingDialog
{
    public QorSlotScene2 slotScene2;

    /// <summary>Remaining redraws and tickets after the next one.</summary>
    public ValueChange redrawTime, ticketNum;

    public RevealChoice Reveal;

    /// <param name="rolls">Remaining redraws.</param>
    public void ShowDialog(int rolls, int tickets)
    {
        if (!Open())
            return;
        redrawTime.Show(rolls, rolls - 1);
        ticketNum.Show(tickets, tickets - 1);
        Reveal.Show();
    }

    public void TapSlotRedrawOK()
    {
        if (Leave())
            slotScene2.TapSlotRedrawOK();
    }

    /// <summary>Also called by the back key.</summary>
    public void TapSlotRedrawNO()
    {
        if (Leave())
            slotScene2.TapSlotRedrawNO();
    }

    /// <returns>False for a tap that doesn't count.</returns>
    bool Leave()
    {
        if (!CanTap)
            return false;
        RestButtons();
        Reveal.Keep(slotScene2);
        Close();
        return true;
    }
}
