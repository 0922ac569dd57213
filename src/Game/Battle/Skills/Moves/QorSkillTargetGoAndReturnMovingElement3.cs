namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Can follow a target that moves, stay with it, and keep its height or place on the way.</summary>
public class QorSkillTargetGoAndReturnMovingElement3 : QorSkillTargetGoAndReturnMovingElement2
{
    const float Shortest = 0.001f;

    public bool m_DisableReturn;

    /// <summary>Stays as high, or as far along the stage, as it was.</summary>
    public bool fixPosition_Y, fixPosition_Z;

    /// <summary>Stays in its own plane.</summary>
    public bool m_IsForceStartPositionX;

    /// <summary>Follows the target for so many seconds; 0 for always. When it falls, the next one is visited.</summary>
    public bool lockTarget;
    public float lockTargetTime;

    /// <summary>Seconds in which it looks where it did when it set out.</summary>
    public float directionLockTime;

    /// <summary>At the end the unit is pushed out of colliders that it overlaps.</summary>
    public bool enableEscapeCollider;

    /// <summary>Starts from the unit's position at that time, and searches for the target again.</summary>
    public bool startNowPosition, retargetAtMoveStart;

    internal Vector3 defaultPosition;

    float lockTime;

    protected override bool isForceStartPositionX => m_IsForceStartPositionX;

    protected override bool Returns => !m_DisableReturn && GetLeg(MovingMode.Move2).Time > 0;

    protected override void SetOut(QorSkillManager2 manager)
    {
        base.SetOut(manager);
        (defaultPosition, lockTime) = (manager.Transform.Position, 0);
        if (directionLockTime >= Shortest)
            parentBattleController.Alive()?.SetDirLock(directionLockTime);
        if (startNowPosition)
            startPosition = startMovePos = manager.Transform.Position;
        if (retargetAtMoveStart && FindEnd(manager) is { } end)
            endMovePos = end;
    }

    protected override void FollowTarget()
    {
        if (!lockTarget || lockTargetTime >= Shortest && lockTime > lockTargetTime)
        {
            base.FollowTarget();
            return;
        }
        if (nowMode == MovingMode.Move2)
            return;
        lockTime += Time.Frame;
        if (QorSkillPoolManager.Instance.GetBattleController(moveTargetId) is { } target && target.IsBattle())
            endMovePos = (isForceStartPositionX ? PlaceOf(target) with { X = startPosition.X } : PlaceOf(target))
                + Ahead(parentSkillManagerScr!, Offset);
        else
            VisitNext();
    }

    protected override Vector3 GetPlace(float share)
    {
        var place = base.GetPlace(share);
        return new(place.X, fixPosition_Y ? defaultPosition.Y : place.Y, fixPosition_Z ? defaultPosition.Z : place.Z);
    }

    protected override void Finish()
    {
        var wasUnderWay = nowMode != MovingMode.None;
        base.Finish();
        if (wasUnderWay && enableEscapeCollider && parentBattleController.Alive() is { } unit && unit.IsRunning())
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
    }
}
