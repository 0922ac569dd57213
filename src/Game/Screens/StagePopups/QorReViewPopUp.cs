namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks for a review in the store.</summary>
[StillToCome]
public class QorReViewPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledReViewPopUp() { }

    public void DisabledReViewPopUp() { }
}
