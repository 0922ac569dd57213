namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that a planet's stage has closed.</summary>
[StillToCome]
public class QorFrontierStageCloseNotifyPopup : Component
{
    public void ShowPopup() { }

    public void TapOKButton() { }
}
