namespace Vantoria.Game.Battle.Units;

/// <summary>A shot with a path of its own.</summary>
public partial class QorExBulletBattleController : QorBattleController2
{
    /// <summary>Units in a second.</summary>
    public float moveSpeed = 1;

    internal bool isTargetLockPosition;
    internal Vector3 targetLockPosition;
    internal Transform? targetTransform;

    /// <summary>From the target to where the shot flies.</summary>
    internal Vector3 targetLockOffset;

    public void SetTargetTransform(Transform? targetNode)
    {
        if (targetNode != null)
            (isTargetLockPosition, targetTransform, targetLockPosition) = (true, targetNode, targetNode.Position);
    }

    public void SetTargetPosition(Vector3 targetPosition) =>
        (isTargetLockPosition, targetTransform, targetLockPosition) = (true, null, targetPosition);

    public void SetTargetOffset(Vector3 offset) => targetLockOffset = offset;
}
