namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The list from which the player takes a helper into the battle.</summary>
public partial class QorSelectBacker : Component
{
    public QorStageSelectManager sManager;

    /// <summary>Bounds the list.</summary>
    public QorRangeSpecification Range;

    public DraggablePanel DraggablePanel;

    /// <summary>The chosen helper, as the server described them.</summary>
    internal JsonTable? SelectFriendData;

    public void EnabledSelectBacker() => throw new NotImplementedException();

    public void ResetList(bool isDestroy) => throw new NotImplementedException();

    public void SetFriend() => throw new NotImplementedException();

    public void DisabledSelectBacker() => throw new NotImplementedException();

    public void StartBaseMove() => throw new NotImplementedException();

    public void StopBaseMove() => throw new NotImplementedException();

    public void ChangeScreenRotation() => throw new NotImplementedException();

    public bool CheckNPCFriendResetTime() => throw new NotImplementedException();
}
