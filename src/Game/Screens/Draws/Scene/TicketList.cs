namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>All kinds of tickets, and how many of each the player has.</summary>
public class TicketList : SlidingDialog
{
    public Label Red, White, Gold, Navigating, Continue, Redraw;

    /// <summary>Ticket for a redraw.</summary>
    public int RedrawTicket;

    internal void ShowDialog()
    {
        if (!Open())
            return;
        foreach (var (count, owned) in (ReadOnlySpan<(Label, int)>)[(Red, User.getTicket(true)), (White, User.getTicket(false)),
            (Gold, User.GoldTicketNum),
            (Navigating, User.NavigatingTicketNum), (Continue, User.ContinueTicketNum), (Redraw, User.GetItemNumInfo(RedrawTicket))])
            count.Text = $"{owned:N0}";
    }

    /// <summary>Called by its button, the back key, and a tap beside it.</summary>
    public void CloseDialog()
    {
        if (CanTap)
            Close();
    }
}
