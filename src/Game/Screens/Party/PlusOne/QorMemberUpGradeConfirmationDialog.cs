/*
 * Asks after the reveal whether to go on to training. It keeps no companion itself: OK calls the
 * scene's Train, which uses the one selected there, and cancel just closes the window.
 */
namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>Offers to train a companion who has just grown stronger.</summary>
public class QorMemberUpGradeConfirmationDialog : SlidingDialog
{
    const int TitleText = 2017154;

    public QorMemberPlusOneScene MemberPlusOne;
    public Label Title;

    internal void Offer(int member)
    {
        Title.Text = Tables.GetText(TitleText).Put("%s", Tables.GetItemNameFromID(member));
        Open();
    }

    public void TapOKButton()
    {
        if (!CanTap)
            return;
        Close();
        MemberPlusOne.Train();
    }

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }
}
