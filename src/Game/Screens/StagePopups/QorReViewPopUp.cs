namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks for a review in the store.</summary>
public class QorReViewPopUp : MapNotice
{
    public PositionTween tPosition;

    bool isSent;

    public void EnabledReViewPopUp() => SetShown(true);

    public void DisabledReViewPopUp() => SetShown(false);

    public void TapOKButton()
    {
        if (tPosition.Enabled || isSent)
            return;
        isSent = true;
        sManager.sNetwork.PostReView(isDone =>
        {
            isSent = false;
            if (isDone)
                Ways.CloseDrawReView();
        });
    }

    public void TapCancelButton()
    {
        if (!tPosition.Enabled && !isSent)
            Ways.CloseDrawReView();
    }
}
