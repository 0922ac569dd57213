namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells when a planet's bonus stage opens.</summary>
[StillToCome]
public class QorBonusStageWaitingPopUp : Component
{
    public void SetTitle(string text) { }

    public void ShowPopup() { }

    public void ClosePopup() { }
}
