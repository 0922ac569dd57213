namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Suggests a synthesis for which everything is there.</summary>
public class QorItemMixedOKPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledItemMixedOKPopUp() => throw new NotImplementedException();

    public void DisabledItemMixedOKPopUp() => throw new NotImplementedException();

    public bool SetUp() => throw new NotImplementedException();

    public void TapCloseButton() => throw new NotImplementedException();
}
