namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks whether the last battle's helper shall become a friend.</summary>
public class QorStageSelectAddFriend : Component
{
    public PositionTween tPosition;

    internal bool isNowCancel;
    internal bool isNowOk;

    public void EnabledAddFriend() => throw new NotImplementedException();

    public void DisabledAddFriend() => throw new NotImplementedException();

    public void SetFriendData() => throw new NotImplementedException();

    public void InitPanel() => throw new NotImplementedException();
}
