using static Vantoria.Game.Data.Running.QorSlotTypes;

namespace Vantoria.Game.Screens.Draws.Scene;

// The player's currencies.
public partial class QorSlotScene2
{
    const string RedrawTickets = "mst_redraw_ticket_info";

    /// <summary>Tickets of the bell in the middle, and beside them the other currencies that it takes.</summary>
    public Label TicketLabel, CoinLabel;

    /// <summary>Icons of the currencies.</summary>
    public Sprite TicketSprite, UISlicedSpriteSymbol;

    /// <summary>Coins before a pull: those in its parcels are only counted when they are out.</summary>
    long? coinsBefore;

    /// <summary>The purse was tapped.</summary>
    public void TapOpenTicketInfo()
    {
        if (CanTap)
            TicketInfo.ShowDialog();
    }

    /// <summary>Called after each draw: updates the currencies, and removes bells whose only draw is over.</summary>
    public void UpdateTicketNum()
    {
        if (SlotRunToll)
            Run.BuyTicket -= PriceOf(FrameManager!);
        if (SlotRunFree || SlotRunToll)
            FrameManager.Alive()?.FinishOneTimeSlotUpdate(SlotRunFree, SlotRunToll);
        setTopInformation();
    }

    /// <summary>The same while the player is taught.</summary>
    public void TutorialUpdateTicketNum() => setTopInformation();

    /// <summary>A pull begins.</summary>
    internal void HoldCoins() => coinsBefore = User.Gold;

    /// <summary>All parcels are open.</summary>
    internal void CountCoins()
    {
        coinsBefore = null;
        setTopInformation();
    }

    /// <summary>Shows the currency of the bell in the middle, and ties up its rope when the player can't pay.</summary>
    public void setTopInformation()
    {
        if (FrameManager.Alive() is not { } board)
            return;
        var kind = (QorSlotTypes)board.SlotType;
        TicketSprite.SpriteName = QorSlotFrameManager.getTicketImageName(board.SlotType);
        TicketLabel.Text = $"{QorSlotFrameManager.getTicket(board.SlotType):N0}";
        (UISlicedSpriteSymbol.SpriteName, var other) = kind switch
        {
            RedrawSlotPlus => ("ic_redraw_ticket01", GetSlotRedrawTicketNum(board.info.slotId)),
            _ => ("ic_coin", coinsBefore ?? User.Gold),
        };
        CoinLabel.Text = $"{other:N0}";
        Stage.IsTied = !board.CanRing;
    }

    /// <summary>The ticket that pays another roll; 0 when there is none.</summary>
    static int GetSlotRedrawTicketItemId(int slotId) => Tables.GetIntFromLabel(RedrawTickets, slotId, "ticket_id");

    public static int GetSlotRedrawTicketNum(int slotId) => Math.Max(User.GetItemNumInfo(GetSlotRedrawTicketItemId(slotId)), 0);

    /// <summary>Greatest number of redraws after the first result.</summary>
    static int GetSlotMaxRedrawNum(int slotId) => Tables.GetIntFromLabel(RedrawTickets, slotId, "max_redraw_num");
}
