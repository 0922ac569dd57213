using static Vantoria.Game.Data.Running.QorSlotTypes;

namespace Vantoria.Game.Screens.Draws.Scene;

// Confirmation of a draw, and the check of its price.
public partial class QorSlotScene2
{
    /// <summary>Messages: too few tickets; a bell with only new items has fewer left than requested; it has none left.</summary>
    const int LackText = 4000110, FewLeftText = 20000154, NoneLeftText = 20000155;

    /// <summary>Title of the messages.</summary>
    const int Title = 2002011;

    const int Many = 10;

    /// <summary>Called when the player wants to draw: shows what is missing, or asks for confirmation.</summary>
    public void CheckSlotRun(bool _one, bool _free, bool _toll)
    {
        if (FrameManager.Alive() is not { } board || !IsIdle)
            return;
        (SlotRunOne, SlotRunFree, SlotRunToll) = (_one, _free, _toll);
        if (board.LacksLineup)
            GetLineup(board.info.slotId, AskOrTell);
        else
            AskOrTell();
    }

    /// <summary>The player means it.</summary>
    public void TapSlotOK()
    {
        var board = FrameManager!;
        // Something may have been paid elsewhere while the question stood there.
        if (!CanPay(board))
        {
            TellLack(board);
            return;
        }
        ChangeSlotMode(SlotMode.SlotRunning);
        StartRoutine(SlotRun.StartSlot(RingsOf(board)));
    }

    /// <summary>Number of draws.</summary>
    internal int RingsOf(QorSlotFrameManager board) =>
        SlotRunFree ? board.info.FirstFreeFlag : SlotRunToll ? board.info.FirstPayonlyFlag : SlotRunOne ? 1 : Many;

    internal int PriceOf(QorSlotFrameManager board) => SlotRunFree || IsForFun ? 0 : RingsOf(board) * board.useTicketCount;

    /// <summary>The player's stock of the currency.</summary>
    internal int OwnedFor(QorSlotFrameManager board) => SlotRunToll ? Run.BuyTicket : QorSlotFrameManager.getTicket(board.SlotType);

    /// <summary>Legally required information about the price.</summary>
    internal string TermsOf(QorSlotFrameManager board)
    {
        const int duplicates = 2015125, patient = 2015160;
        const int price = 3, received = 5, note = 7, period = 9;
        string[] lines = [.. PurchaseTerms.Lines(board.info.slotTextId).Select(Tables.GetText)];
        lines[price] = lines[price].Replace("%d", PriceOf(board).ToString());
        // Gold tickets bring things, and no companions.
        if (board.SlotType != (int)GoldSlot)
            lines[received] += "\n" + Tables.GetText(duplicates);
        if (board.SlotType == (int)RedrawSlotPlus)
            lines[note] = Tables.GetText(patient);
        if (board.IsTimeTold)
            lines[period] = board.TimeLabel.Text;
        return string.Join('\n', lines);
    }

    bool CanPay(QorSlotFrameManager board) => PriceOf(board) <= OwnedFor(board);

    void AskOrTell()
    {
        var board = FrameManager!;
        if (!CanPay(board))
            TellLack(board);
        else if (board.IsNewGoldSlot() && board.GetNotPossessedNum() < RingsOf(board))
            Tell(SlotRunOne ? NoneLeftText : FewLeftText);
        else
            finalMessagePopUp.ShowDialog(board);
    }

    void TellLack(QorSlotFrameManager board) => TellLack((QorSlotTypes)board.SlotType, SlotRunToll, PriceOf(board), OwnedFor(board));

    /// <param name="isBought">Only bought tickets count.</param>
    internal static void TellLack(QorSlotTypes kind, bool isBought, int price, int owned) =>
        Tell(LackText, price, TicketNameOf(kind, isBought), owned);

    static string TicketNameOf(QorSlotTypes kind, bool isBought)
    {
        const int red = 2015167, bought = 2015168, white = 2015169, gold = 2015170, navigating = 2015171;
        return Tables.GetText(kind switch
        {
            FriendSlot => white,
            GoldSlot => gold,
            NavigationSlot or NavigationSlotPlus => navigating,
            _ => isBought ? bought : red,
        });
    }

    static void Tell(int text, params object[] words) =>
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), text, Title, [.. words]);
}
