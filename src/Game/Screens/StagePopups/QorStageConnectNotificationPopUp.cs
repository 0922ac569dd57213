namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks before a chain of stages that can be played only once.</summary>
[StillToCome]
public class QorStageConnectNotificationPopUp : Component
{
    public PositionTween mTwwen;

    public void EnabledStageConnectNotificationPopUp() { }

    public void DisabledStageConnectNotificationPopUp() { }

    public void SetUpStageConnectNotificationPopUp(bool isTask) { }

    public void TapCancelButton() { }

    public void TapMaskClose() { }
}
