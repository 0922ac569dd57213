namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Names the draws that end soon.</summary>
[StillToCome]
public class QorPremiumSlotLimitPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledPremiumSlotLimit() { }

    public void DisabledPremiumSlotLimit() { }

    public void UpdatePremiumSlotLimit() { }
}
