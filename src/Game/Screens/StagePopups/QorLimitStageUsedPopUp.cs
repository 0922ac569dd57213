namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells how long the last limited stage was played.</summary>
public class QorLimitStageUsedPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledLimitStageUsedPopUp() => throw new NotImplementedException();

    public void DisabledLimitStageUsedPopUp() => throw new NotImplementedException();

    public void UpdateLimitStageUsedPopUp() => throw new NotImplementedException();
}
