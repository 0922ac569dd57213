namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Names the draws that end soon.</summary>
public class QorPremiumSlotLimitPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledPremiumSlotLimit() => throw new NotImplementedException();

    public void DisabledPremiumSlotLimit() => throw new NotImplementedException();

    public void UpdatePremiumSlotLimit() => throw new NotImplementedException();
}
