namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows the medal of the first visit to the casino.</summary>
public class QorMedalGetPopUp : Component
{
    public PositionTween tPosition;

    public void TapOkButton() => throw new NotImplementedException();
}
