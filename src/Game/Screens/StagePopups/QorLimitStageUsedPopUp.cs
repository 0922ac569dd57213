namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells how long the last limited stage was played.</summary>
[StillToCome]
public class QorLimitStageUsedPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledLimitStageUsedPopUp() { }

    public void DisabledLimitStageUsedPopUp() { }

    public void UpdateLimitStageUsedPopUp() { }
}
