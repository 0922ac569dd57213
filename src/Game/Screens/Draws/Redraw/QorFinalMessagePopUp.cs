namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Asks for confirmation of a draw and its price. The window is smaller when there is no choice to open all parcels at once.</summary>
public class QorFinalMessagePopUp : SlidingDialog
{
    const int QuestionText = 2015037, OnceText = 2015038, TollText = 2015071, AgainText = 2015162, OnlyCoinsText = 2015172, FreeText = 2015173;

    /// <summary>Smallest number of draws with that choice.</summary>
    const int Many = 10;

    /// <summary>Design units for the choice about the reveal.</summary>
    const float ChoiceHeight = 64;

    public QorSlotScene2 slotScene2;

    public Label CheckSlotLabel;

    /// <summary>Tickets before and after.</summary>
    public ValueChange ticketNum;

    public RevealChoice Reveal;

    /// <summary>Parts that shrink without the choice, and those above and below it.</summary>
    public Transform[] windowTrans = [], upTrans = [], downTrans = [];

    Vector3[] baseScale = [], upBasePos = [], downBasePos = [];

    protected override void CreationStep()
    {
        base.CreationStep();
        baseScale = Array.ConvertAll(windowTrans, part => part.LocalScale);
        upBasePos = Array.ConvertAll(upTrans, part => part.LocalPosition);
        downBasePos = Array.ConvertAll(downTrans, part => part.LocalPosition);
    }

    internal void ShowDialog(QorSlotFrameManager board)
    {
        if (!Open())
            return;
        var rings = slotScene2.RingsOf(board);
        CheckSlotLabel.Text = Question(board, rings);
        var (owned, price) = (slotScene2.OwnedFor(board), slotScene2.PriceOf(board));
        ticketNum.Object.SetActive(price > 0);
        ticketNum.Show(owned, owned - price);
        SetSkipButtonActive(rings >= Many);
        Reveal.Show();
    }

    void SetSkipButtonActive(bool active)
    {
        Reveal.Object.SetActive(active);
        var more = active ? default : new Vector3(0, -ChoiceHeight, 0);
        for (var i = 0; i < windowTrans.Length; i++)
            windowTrans[i].LocalScale = baseScale[i] + more;
        for (var i = 0; i < upTrans.Length; i++)
            upTrans[i].LocalPosition = upBasePos[i] + more / 2;
        for (var i = 0; i < downTrans.Length; i++)
            downTrans[i].LocalPosition = downBasePos[i] - more / 2;
    }

    public void TapSlotOK()
    {
        if (Leave())
            slotScene2.TapSlotOK();
    }

    /// <summary>Also called by the back key, and by a tap beside the window.</summary>
    public void TapSlotNO() => Leave();

    /// <summary>Shows the legally required information about the shop.</summary>
    public void OnClickKaiTokuBtn()
    {
        if (CanTap)
            QorKaiTokuDialogManager.Instance.Alive()?.InitTextPanel(slotScene2.TermsOf(slotScene2.FrameManager!), null);
    }

    string Question(QorSlotFrameManager board, int rings)
    {
        var text = Tables.GetText(rings == 1 ? OnceText : QuestionText)
            .Put("%s", Tables.GetText(board.info.slotTextId)).Replace("%d", board.Rings(rings));
        if (slotScene2.PriceOf(board) == 0)
            text += "\n" + Tables.GetText(FreeText);
        if (slotScene2.SlotRunToll)
            text += "\n" + Tables.GetText(TollText).Replace("%d0", Run.BuyTicket.ToString()).Replace("%d1", Run.GiftTicket.ToString());
        if (board.SlotType == (int)QorSlotTypes.RedrawSlotPlus)
            text += "\n" + Tables.GetText(AgainText);
        if (board.BringsOnlyCoins)
            text += "\n" + Tables.GetText(OnlyCoinsText);
        return text;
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
