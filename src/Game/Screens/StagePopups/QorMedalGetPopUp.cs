namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows the medal of the first visit to the casino.</summary>
[StillToCome]
public class QorMedalGetPopUp : Component
{
    public PositionTween tPosition;

    public void TapOkButton() { }
}
