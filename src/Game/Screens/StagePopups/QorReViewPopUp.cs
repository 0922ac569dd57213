namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks for a review in the store.</summary>
public class QorReViewPopUp : MapNotice
{
    /// <summary>By then the player knows what there is to like.</summary>
    const int FirstIsle = 2;

    bool isSent;

    /// <summary>Whether to ask after a win on this isle: once on each, until there is a review.</summary>
    internal static bool IsDue(int isle) => User.GetPreReviewed() == 0 && isle >= FirstIsle && isle > SlotMark.ReviewAsked.Value;

    public override void GoBack(TapBackButtonType type)
    {
        if (!isSent)
            Close();
    }

    protected override bool Fill()
    {
        SlotMark.ReviewAsked.Value = Run.SelectStageID / 100;
        return true;
    }

    public void TapOKButton()
    {
        if (IsMoving || isSent)
            return;
        isSent = true;
        QorStageSelectNetwork.PostReView(isDone =>
        {
            isSent = false;
            if (!isDone)
                return;
            // The server thanks with a ticket.
            sManager.MenuPanelController.Alive()?.UpdateParamater();
            Close();
        });
    }
}
