namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Asks before a roll is kept and the others are gone.</summary>
public class QorSlotRedrawDecideConfirmPopUp : SlidingDialog
{
    const int Question = 2015139, QuestionForOne = 2015174;

    public QorSlotScene2 slotScene;
    public Label messageLabel;

    bool isYes;

    /// <param name="num">Number of the result, from 1.</param>
    public void ShowDialog(int num)
    {
        if (!Open())
            return;
        isYes = false;
        messageLabel.Text = Tables.GetText(Run.SlotData.HasOneRoll ? QuestionForOne : Question).Put("%p0", num.ToString());
    }

    public void TapOkButton()
    {
        if (!CanTap)
            return;
        isYes = true;
        Close();
    }

    /// <summary>Also called by the back key.</summary>
    public void TapCloseButton()
    {
        if (CanTap)
            Close();
    }

    protected override void Closed()
    {
        if (isYes)
            slotScene.StartRedrawDecide();
    }
}
