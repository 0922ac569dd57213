namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks for a review in the store.</summary>
public class QorReViewPopUp : MapNotice
{
    bool isSent;

    public override void GoBack(TapBackButtonType type)
    {
        if (!isSent)
            Close();
    }

    public void TapOKButton()
    {
        if (IsMoving || isSent)
            return;
        isSent = true;
        QorStageSelectNetwork.PostReView(isDone =>
        {
            isSent = false;
            if (isDone)
                Close();
        });
    }
}
