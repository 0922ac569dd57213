namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where the target item is found.</summary>
[StillToCome]
public class QorTargetItemRootPopUp : Component
{
    public PositionTween tPosition;

    public void EnabledTargetItemRootPopUp() { }

    public void DisabledTargetItemRootPopUp() { }

    public bool SetUp() => false;
}
