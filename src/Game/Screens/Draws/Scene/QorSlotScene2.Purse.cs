using static Vantoria.Game.Data.Running.QorSlotTypes;

namespace Vantoria.Game.Screens.Draws.Scene;

// What the player has to pay with.
public partial class QorSlotScene2
{
    const string RedrawTickets = "mst_redraw_ticket_info";

    /// <summary>Tickets of the bell in the middle, and beside them the other currencies that it takes.</summary>
    public Label TicketLabel, CoinLabel;

    /// <summary>Their pictures.</summary>
    public Sprite TicketSprite, UISlicedSpriteSymbol;

    /// <summary>The purse was tapped.</summary>
    public void TapOpenTicketInfo()
    {
        if (CanTap)
            TicketInfo.ShowDialog();
    }

    /// <summary>After each draw: the purse, and the bells whose only draw is over.</summary>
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

    /// <summary>The purse shows what the bell in the middle takes, and the rope is out of reach when it can't be paid.</summary>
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
            _ => ("ic_coin", User.Gold),
        };
        CoinLabel.Text = $"{other:N0}";
        Stage.IsTied = !board.CanRing;
    }

    /// <summary>The ticket that pays another roll; 0 when there is none.</summary>
    static int GetSlotRedrawTicketItemId(int slotId) => Tables.GetIntFromLabel(RedrawTickets, slotId, "ticket_id");

    public static int GetSlotRedrawTicketNum(int slotId) => Math.Max(User.GetItemNumInfo(GetSlotRedrawTicketItemId(slotId)), 0);

    /// <summary>How often another roll may follow the first one.</summary>
    static int GetSlotMaxRedrawNum(int slotId) => Tables.GetIntFromLabel(RedrawTickets, slotId, "max_redraw_num");
}
