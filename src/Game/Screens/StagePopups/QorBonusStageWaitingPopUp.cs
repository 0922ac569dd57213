namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells when a planet's bonus stage opens.</summary>
public class QorBonusStageWaitingPopUp : Component
{
    public void SetTitle(string text) => throw new NotImplementedException();

    public void ShowPopup() => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();
}
