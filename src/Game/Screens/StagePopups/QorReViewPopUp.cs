namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks for a review in the store.</summary>
public class QorReViewPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledReViewPopUp() => throw new NotImplementedException();

    public void DisabledReViewPopUp() => throw new NotImplementedException();
}
