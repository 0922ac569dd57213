namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where the target item is found.</summary>
public class QorTargetItemRootPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledTargetItemRootPopUp() => throw new NotImplementedException();

    public void DisabledTargetItemRootPopUp() => throw new NotImplementedException();

    public bool SetUp() => throw new NotImplementedException();
}
