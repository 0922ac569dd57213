namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that a planet's stage has closed.</summary>
public class QorFrontierStageCloseNotifyPopup : Component
{
    public void ShowPopup() => throw new NotImplementedException();

    public void TapOKButton() => throw new NotImplementedException();
}
