namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells when a planet's bonus stage opens.</summary>
public class QorBonusStageWaitingPopUp : MapNotice
{
    public PositionTween tPosition;
    public Label popupTextLabel;

    public void SetTitle(string text) => popupTextLabel.Text = text;

    public void ShowPopup()
    {
        Phases.LockMap();
        SetShown(true);
        tPosition.Play();
    }

    public void ClosePopup() => Close(tPosition);

    public void TapOkButton() => ClosePopup();
}
