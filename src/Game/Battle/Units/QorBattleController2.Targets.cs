namespace Vantoria.Game.Battle.Units;

/// <summary>The unit's target, and the point at which others aim on this unit.</summary>
public partial class QorBattleController2
{
    const float FarthestTarget = 100000;

    const float PrincessRadius = 2;

    /// <summary>The enemy aimed at; 0 without one.</summary>
    internal int targetId;

    /// <summary>Position of the target when it was selected.</summary>
    internal Vector3 targetPos;
    internal float targetR;
    [Passing]
    internal float targetDist;
    internal bool isTargetPos;

    internal float nextUpdateEnemySearchTime;

    /// <summary>The way by which somebody else has thrown its foe out of its act, as far as it has followed.</summary>
    internal Vector3 Chase { get; set; }

    public virtual int GetEnemyTargetID() => targetId;

    public virtual Vector3 GetEnemyTargetPoint() => targetPos;

    public virtual float GetEnemyTargetRadius() => targetR;

    public virtual Transform? GetEnemeyTargetTransform() => UnitOf(targetId)?.GetTargetTransform();

    public void SetEnemyTargetID(int id) => targetId = id;

    /// <summary>For a moment the unit looks for no nearer one.</summary>
    internal void KeepEnemyTarget(int id)
    {
        const float moment = .3f;
        SetEnemyTargetData(id);
        nextUpdateEnemySearchTime = Time.Now + moment;
    }

    public void SetEnemyTargetData(int id)
    {
        if (UnitOf(id) is not { } target)
        {
            (targetId, isTargetPos) = (0, false);
            return;
        }
        targetId = id;
        target.GetTargetPointAndRadius(out targetPos, out targetR);
        var way = targetPos - GetTargetPoint();
        targetDist = (way with { X = 0 }).Length();
        isTargetPos = true;
    }

    /// <summary>
    /// Who gets what is left of a skill, or still on its way, when the foe for whom it was meant has fallen. Null as long as he stands.
    /// </summary>
    internal QorBattleController2? NextAfter(int foe)
    {
        var foes = GetTopBattleController().myUnitType == UnitType.Enemy ? UnitType.Player : UnitType.Enemy;
        return foe == 0 || UnitOf(foe) is { } target && (target.IsRunning() || target.myUnitType != foes)
            || !searchTargetPoint(false, foes, out _, out _, out _, out var next) ? null : UnitOf(next);
    }

    /// <summary>Aims at the next one when its target has fallen; without any where that was.</summary>
    /// <returns>It has a new target.</returns>
    internal bool AimsOnward()
    {
        if (NextAfter(targetId) is not { } next)
            return false;
        SetEnemyTargetData(next.GetID());
        return true;
    }

    /// <summary>For all that carry it to its foe: how much farther they have to go since they have asked for the last time.</summary>
    internal Vector3 ChaseSince(ref Vector3 seen)
    {
        var way = Chase - seen;
        seen = Chase;
        return way;
    }

    /// <summary>The target, or the next one when that has fallen.</summary>
    internal QorBattleController2? FindStandingTarget()
    {
        AimsOnward();
        return UnitOf(targetId);
    }

    /// <summary>Searches a target; called in every frame. What the party has called keeps the one with which it began, until that falls.</summary>
    public virtual void updateEnemySearch()
    {
        if (nowMode == CharaMode.SecondSkill)
            AimsOnward();
    }

    /// <summary>The nearest or farthest unit of a kind.</summary>
    public virtual bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        (outpos, outr, outdist, outtargetid) = (default, 0, 0, 0);
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        if (ttype == UnitType.Princess)
        {
            if (battle.princessUnit.Alive() is not { } princess)
                return false;
            (outpos, outr, outtargetid) = (princess.Transform.Position, PrincessRadius, princess.GetID());
            outdist = Vector3.Distance(outpos, Transform.Position);
            return true;
        }

        var units = ttype switch
        {
            UnitType.Player => battle.playerUnits,
            UnitType.Enemy => battle.enemyUnits,
            UnitType.Gimmick => battle.gimmickUnits,
            UnitType.Coin => battle.coinUnits,
            _ => null,
        };
        if (units == null)
            return false;

        var best = far ? 0 : FarthestTarget;
        foreach (var entry in units)
        {
            if (entry.Alive() is not { Object.Active: true } unit
                || !(ttype == UnitType.Coin ? unit is QorCoinBattleController2 { isHit: false } : unit.IsBattle()))
                continue;
            unit.GetTargetPointAndRadius(out var point, out var radius);
            var distance = Vector3.Distance(point, Transform.Position);
            var gap = distance - radius;
            if (far ? gap > best : gap < best)
                (best, outpos, outr, outdist, outtargetid) = (gap, point, radius, distance, unit.GetID());
        }
        return outtargetid != 0;
    }

    /// <summary>Its middle, in the plane of the battle also while the model comes towards the eye.</summary>
    internal Vector3 StandingPoint => Transform.Position with { Y = GetTargetPoint().Y };

    public Vector3 GetTargetPoint() => myAvatar.Alive()?.GetTargetPoint() ?? Transform.Position;

    public void GetTargetPointAndRadius(out Vector3 targetPos, out float targetR) => (targetPos, targetR) = (GetTargetPoint(), GetTargetRadius());

    public void GetTargetPointAndCameraRadius(out Vector3 targetPos, out float cameraR)
    {
        if (myAvatar.Alive() is { } avatar)
            avatar.GetTargetPointAndCameraRadius(out targetPos, out cameraR);
        else
            (targetPos, cameraR) = (Transform.Position, 1);
    }

    public float GetTargetRadius() => myAvatar.Alive()?.GetTargetRadius() ?? 1;

    /// <summary>The point at which an attack from that place aims: the nearest weak point.</summary>
    /// <param name="hidingKinds">Kinds of enemies that hide behind their weak points: there it is the middle.</param>
    public Transform GetAimTransform(Vector3 from, ICollection<int>? hidingKinds)
    {
        if (this is QorEnemyBattleController2 enemy && hidingKinds?.Contains(enemy.popEnemyID) == true)
            return GetTargetTransform();
        return GetAvatar()?.GetNearWeakPoint(from) is { } point ? point.GetTransform() : GetTargetTransform();
    }

    public Transform GetTargetTransform() => myAvatar.Alive()?.GetTargetTransform() ?? Transform;

    /// <summary>Null for 0 and for a unit that is gone.</summary>
    protected internal static QorBattleController2? UnitOf(int id) => id == 0 ? null : QorSkillPoolManager.Instance.Alive()?.GetBattleController(id);
}
