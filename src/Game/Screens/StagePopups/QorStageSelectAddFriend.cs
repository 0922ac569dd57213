namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks whether the last battle's helper shall become a friend.</summary>
[StillToCome]
public class QorStageSelectAddFriend : Component
{
    public PositionTween tPosition;

    internal bool isNowCancel;
    internal bool isNowOk;

    public void EnabledAddFriend() { }

    public void DisabledAddFriend() { }

    public void SetFriendData() { }

    public void InitPanel() { }
}
