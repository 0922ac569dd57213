namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Throws its child in an arc that comes down at the owner's target after the same time, however far it is.</summary>
public class QorSkillParabolaSpawnElement2 : QorSkillSpawnElement2
{
    /// <summary>Part of the way that it covers in each second.</summary>
    public float vx_ratio = 0.35f;

    /// <summary>It may come down a little before or behind the middle: the larger the target, the farther.</summary>
    public bool isContainedOffset = true;
    public float small_size_offset = 1, middle_size_offset = 3, large_size_offset = 5;

    /// <summary>Enemies whose weak points are no targets.</summary>
    public List<int> invalidWeakPointEnemyIDList = [];

    protected override void Spawn(string name)
    {
        spawnedObject = null;
        base.Spawn(name);
        if (spawnedObject.Alive()?.Get<QorParabolaBulletBattleController2>() is not { } thrown)
            return;
        var start = thrown.Transform.Position;
        thrown.SetEnemyTargetID(parentBattleController.Alive()?.GetEnemyTargetID() ?? 0);
        thrown.StartParabolaMovement(GetParabolaForce(start, out var target), start, target, 1 / vx_ratio);
    }

    /// <summary>No push without a target.</summary>
    Vector3 GetParabolaForce(Vector3 startPos, out Vector3 outTargetPos)
    {
        outTargetPos = default;
        if (UnitOf(parentBattleController.Alive()?.GetEnemyTargetID() ?? 0) is not { } target)
            return Vector3.Zero;
        outTargetPos = AimAt(target);
        var offset = GetOffset(target);
        // The offset must not put the target behind the thrower.
        if ((outTargetPos.Z - startPos.Z) * (outTargetPos.Z + offset - startPos.Z) >= 0)
            outTargetPos.Z += offset;
        var time = 1 / vx_ratio;
        return ((outTargetPos - startPos) / time - PhysicsWorld.Gravity * (time / 2)) with { X = 0 };
    }

    Vector3 AimAt(QorBattleController2 target) =>
        (target is not QorEnemyBattleController2 enemy || !invalidWeakPointEnemyIDList.Contains(enemy.popEnemyID))
            && target.GetAvatar().Alive()?.GetWeakPointList() is [var weak, ..] ? weak.GetPosition() : target.GetTargetPoint();

    float GetOffset(QorBattleController2 target) => !isContainedOffset ? 0 : Rand.Range(-1, 2) * target.GetModelSizeType() switch
    {
        0 => small_size_offset,
        1 => middle_size_offset,
        _ => large_size_offset,
    };
}
