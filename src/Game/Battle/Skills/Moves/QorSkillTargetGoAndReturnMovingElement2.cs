namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Carries its unit to the target and back.</summary>
public class QorSkillTargetGoAndReturnMovingElement2 : TripElement
{
    /// <summary>Distance that the unit goes on past the target.</summary>
    public float extendLength;

    /// <summary>Offset from the target; Z is ahead of the unit.</summary>
    public Vector3 targetOffset;

    /// <summary>Units that have grown stay farther away.</summary>
    public bool adjustAsPowerUpScale;

    public bool m_LookAtPlayerFoot;

    /// <summary>The unit looks where it goes.</summary>
    public bool adjustDirectionLR;

    public bool aimWeakPoint;

    /// <summary>A unit that dies on the way stays where it is.</summary>
    public bool stopAtDead;

    /// <summary>While it waits at the target, others may move it.</summary>
    public bool dontFixWhenStop;

    /// <summary>Kinds of enemies whose weak points are never aimed at.</summary>
    public List<int> invalidWeakPointEnemyIDList = [622044];

    /// <summary>Without a target it stays at its place.</summary>
    public bool useSkillPositionNoTarget;

    internal int moveTargetId;

    /// <summary>The part of its owner's chase that its way has already.</summary>
    Vector3 chased;

    /// <summary>Null when it goes to the target itself.</summary>
    private protected Transform? weakPoint;

    protected virtual bool isForceStartPositionX => false;

    protected virtual Vector3 Offset => targetOffset;

    protected virtual float Extension => extendLength;

    protected override bool IsHeld => !dontFixWhenStop;

    protected override Vector3? FindEnd(QorSkillManager2 manager)
    {
        if (parentBattleController.Alive() is not { } owner)
            return null;
        (moveTargetId, chased) = (owner.GetEnemyTargetID(), owner.Chase);
        var target = QorSkillPoolManager.Instance.GetBattleController(moveTargetId);
        if (FindTarget(owner, target) is not { } end)
            return null;

        if (Extension > 0)
            end = WayToFoe.GoBeyond(end, Maths.Normal(end - startPosition) * Extension);
        if (isForceStartPositionX)
            end.X = startPosition.X;
        end += Ahead(manager,
            Offset * (adjustAsPowerUpScale && owner is QorPlayerBattleController2 { powerUpSweets: true } grown ? grown.GetPowerUpScale() : 1));
        if (adjustDirectionLR)
            owner.FixedTargetLeftRightTransform(end);
        if (m_LookAtPlayerFoot && target is QorPlayerBattleController2 player)
            end.Y -= player.GetColliderHeight();
        return end;
    }

    protected virtual Vector3? FindTarget(QorBattleController2 owner, QorBattleController2? target)
    {
        weakPoint = null;
        if (target == null)
            return useSkillPositionNoTarget ? startPosition : null;
        if (IsAimWeakPoint(target))
            weakPoint = target.myAvatar.Alive()?.GetNearWeakPoint(startPosition).Alive()?.Transform;
        return PlaceOf(target);
    }

    private protected Vector3 PlaceOf(QorBattleController2 target) => weakPoint.Alive()?.Position ?? target.StandingPoint;

    protected static Vector3 Ahead(QorSkillManager2 manager, Vector3 offset) =>
        manager.Transform.Forward.Z < 0 ? offset with { Z = -offset.Z } : offset;

    public override void RunElement()
    {
        if (stopAtDead && nowMode is MovingMode.Move1 or MovingMode.Move2 && parentBattleController.Alive()?.IsRunning() == false)
            Finish();
        else
            base.RunElement();
    }

    /// <summary>Whoever has fallen on the way leaves the blows that are still to come to the next one.</summary>
    protected override void FollowTarget()
    {
        if (nowMode == MovingMode.Move2)
            return;
        endMovePos += parentBattleController.Alive()?.ChaseSince(ref chased) ?? default;
        if (parentSkill.Alive()?.TimeToNextBlow() != null)
            VisitNext();
    }

    protected void VisitNext()
    {
        if (QorSkillPoolManager.Instance.GetBattleController(moveTargetId)?.IsBattle() == true
            || parentBattleController.Alive()?.GetEnemyTargetID() is not { } next || next == moveTargetId
            || FindEnd(parentSkillManagerScr!) is not { } end)
            return;
        GoOn(parentSkillManagerScr!.Transform.Position, end, parentSkill.Alive()?.TimeToNextBlow());
    }

    bool IsAimWeakPoint(QorBattleController2 target) =>
        aimWeakPoint && target is QorEnemyBattleController2 enemy && !invalidWeakPointEnemyIDList.Contains(enemy.popEnemyID);
}
