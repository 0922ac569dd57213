/*
 * Compares the player's tickets with the price of the cheapest draw, for red tickets or free ones
 * according to the phase in front. Fill clears the matching flag in Run and sets labels and
 * pictures, and the button leaves through the base class.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>After tickets were won: how many draws they pay for.</summary>
public class QorBonusPopUp : LeadingNotice
{
    const int PointsTitle = 4000119, TicketsTitle = 4000120, DrawsText = 4000103;

    public Label TitleLabel, HaveLabel, NeedLabel, InfoLabel;

    // By kind of draw: draws for friendship points, and those for tickets.
    public Sprite[] FreeTicket = [], ChargedTicket = [];

    protected override string Screen => "Slot";

    public void TapOKButton() => Leave();

    protected override bool Fill()
    {
        // The conditional ref clears the flag of the kind shown here and leaves the other as it
        // is.
        var isCharged = Map.InFront == STAGE_PHASE.GET_RED_TICKET;
        (isCharged ? ref Run.GetBattleRedTicket : ref Run.GetBattleFreeTicket) = false;
        var have = User.getTicket(isCharged);
        var need = isCharged ? Run.SlotData.GetMinimumPremiumSlotNeedTicketCount() : Run.SlotData.GetMinimumFriendSlotNeedTicketCount();
        TitleLabel.Text = Tables.GetText(isCharged ? TicketsTitle : PointsTitle);
        (HaveLabel.Text, NeedLabel.Text) = ($"{have:N0}", $"{need:N0}");
        // Counts whole draws: 17 tickets at 5 a draw give 3. The price must not be 0.
        InfoLabel.Text = Tables.GetText(DrawsText).Replace("%d", (have / need).ToString());
        foreach (var ticket in FreeTicket)
            ticket.Enabled = !isCharged;
        foreach (var ticket in ChargedTicket)
            ticket.Enabled = isCharged;
        PlaceButtons();
        return true;
    }
}
