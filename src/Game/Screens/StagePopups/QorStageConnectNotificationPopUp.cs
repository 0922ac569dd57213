namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks before a chain of stages that can be played only once.</summary>
public class QorStageConnectNotificationPopUp : Component
{
    public PositionTween mTwwen;

    public void EnabledStageConnectNotificationPopUp() => throw new NotImplementedException();

    public void DisabledStageConnectNotificationPopUp() => throw new NotImplementedException();

    public void SetUpStageConnectNotificationPopUp(bool isTask) => throw new NotImplementedException();

    public void TapCancelButton() => throw new NotImplementedException();

    public void TapMaskClose() => throw new NotImplementedException();
}
