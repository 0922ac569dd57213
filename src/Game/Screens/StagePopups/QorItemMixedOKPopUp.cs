namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Suggests a synthesis for which everything is there.</summary>
[StillToCome]
public class QorItemMixedOKPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledItemMixedOKPopUp() { }

    public void DisabledItemMixedOKPopUp() { }

    public bool SetUp() => false;

    public void TapCloseButton() { }
}
