namespace Vantoria.Game.Battle.Units.Projectiles;

// Target of the shot: a unit, a node or a position.
public partial class QorExBulletBattleController
{
    public Vector3 targetLockPosition;
    public Transform? targetTransform;

    /// <summary>Offset from the target to the point at which the bullet flies.</summary>
    public Vector3 targetLockOffset;

    /// <summary>All its skills know the target.</summary>
    public bool copyTargetInfoToSkill;

    bool isTargetLockPosition;

    Vector3 nowTargetPosition;

    public void SetTargetTransform(Transform? targetNode)
    {
        if (targetNode != null)
            (isTargetLockPosition, targetTransform, targetLockPosition) = (true, targetNode, targetNode.Position);
    }

    public void SetTargetPosition(Vector3 targetPosition) =>
        (isTargetLockPosition, targetTransform, targetLockPosition) = (true, null, targetPosition);

    /// <summary>Flies after the unit, and after the next one when it falls meanwhile.</summary>
    public void Seek(QorBattleController2 unit, Transform? node = null)
    {
        targetId = unit.GetID();
        SetTargetTransform(node.Alive() ?? unit.GetTargetTransform());
    }

    public void SetTargetOffset(Vector3 offset) => targetLockOffset = offset;

    /// <summary>The point at which the bullet flies; false when its target is gone.</summary>
    public bool getTargetLockPosition(out Vector3 pos)
    {
        pos = targetLockPosition;
        if (!isTargetLockPosition)
        {
            if (UnitOf(targetId) is not { } target || target.IsDead())
                return false;
            pos = target.GetTargetPoint();
        }
        pos = pos with { X = 0 } + targetLockOffset;
        return true;
    }

    /// <summary>The nearest of a list, when it is nearer than the one found before.</summary>
    float GetNearestTargetDistance(List<QorBattleController2> units, ref QorBattleController2? unit, float nearest)
    {
        foreach (var entry in units)
        {
            if (entry.Alive() is not { } other || other.IsDead() || other.CheckFeature(UnitFeature.HideFromSearch))
                continue;
            var distance = Vector3.Distance(other.Transform.Position, Transform.Position);
            if (distance < nearest)
                (nearest, unit) = (distance, other);
        }
        return nearest;
    }

    bool FindNewTarget()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || collisionTarget == null)
            return false;
        QorBattleController2? found = null;
        var nearest = float.PositiveInfinity;
        if (collisionTarget.CheckHitLayer((int)Layer.Player))
            nearest = GetNearestTargetDistance(battle.playerUnits, ref found, nearest);
        if (collisionTarget.CheckHitLayer((int)Layer.Gimmick))
            nearest = GetNearestTargetDistance(battle.gimmickUnits, ref found, nearest);
        if (collisionTarget.CheckHitLayer((int)Layer.Enemy))
            GetNearestTargetDistance(battle.enemyUnits, ref found, nearest);
        if (found == null)
            return false;
        targetId = found.GetID();
        return true;
    }

    /// <summary>Starts a skill at the target's current position.</summary>
    public void goTargetSkill(string? skillPath)
    {
        if (isTargetLockPosition)
            goTargetSkill(skillPath, targetLockPosition + targetLockOffset, Quaternion.Identity, 1, false);
        else if (UnitOf(targetId) is { } target)
            goTargetSkill(skillPath, target.GetTargetPoint(), Quaternion.Identity, 1, false);
    }

    /// <param name="forceExecMyself">The owner runs the skill, not the target.</param>
    public void goTargetSkill(string? skillPath, Vector3 pos, Quaternion rot, float atkPowerRate, bool forceExecMyself)
    {
        if (string.IsNullOrEmpty(skillPath))
            return;
        var host = isTargetLockPosition || forceExecMyself ? GetTopBattleController() : UnitOf(targetId);
        if (!isTargetLockPosition && (targetId == 0 || !forceExecMyself && host.Alive()?.IsBattle() != true))
            return;
        var started = host.Alive()?.GetSkillManager()?.ExecParallelAssetPoolSkill(pos, rot, GetTopOwnerID(), GetID(), skillPath,
            GetAtkPower() * atkPowerRate,
            GetAtkAttribute(), PartsType.Body, false, 1, GetAtkCriticalPower(), GetAtkHitRitu(), isTargetLockPosition ? 0 : targetId, false);
        // Somebody else runs it, who does not know in which moment it was sent.
        started.Alive()?.Get<QorSkill2>()?.moment = sentIn;
        CopyTargetInfo(started);
    }

    void CopyTargetInfo(SceneObject? started)
    {
        if (!copyTargetInfoToSkill || started.Alive()?.Get<QorSkill2>() is not { } skill)
            return;
        skill.skillTargetId = GetEnemyTargetID();
        if (targetTransform.Alive() is { } node)
            skill.SetSkillTargetNode(node);
        else
            skill.SetSkillTargetPosition(targetLockPosition);
    }
}
