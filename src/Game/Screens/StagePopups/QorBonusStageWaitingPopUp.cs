namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells when a planet's bonus stage opens.</summary>
public class QorBonusStageWaitingPopUp : MapNotice
{
    public Label popupTextLabel;

    public void SetTitle(string text) => popupTextLabel.Text = text;
}
