namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>The question before a draw. It grows when the way to skip the reveal is offered.</summary>
public class QorFinalMessagePopUp : Component
{
    public void SetSkipButtonActive(bool active) => throw new NotImplementedException();
}
