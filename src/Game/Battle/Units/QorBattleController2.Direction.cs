namespace Vantoria.Game.Battle.Units;

/// <summary>A unit's direction, and the ground below and ahead of it.</summary>
public partial class QorBattleController2
{
    internal UnitFacing Gaze => field ??= new(this);

    /// <summary>The wanted one; the model turns towards it.</summary>
    internal Vector3 direction => Gaze.Direction;

    public virtual void UpdateDirection(bool instant) => Gaze.Update(instant);

    public virtual void SetDirMode(DirMode value, bool instant)
    {
        (dirMode, Gaze.OldPosition) = (value, Transform.Position);
        if (instant)
            UpdateDirection(true);
    }

    public DirMode GetDirMode() => dirMode;

    public virtual void SetDir(Vector3 dir) => Gaze.Look(dir);

    /// <summary>Halts the rule that finds the direction; the model goes on turning towards the last one.</summary>
    public void SetDirLock(float lockTime) => Gaze.Lock(lockTime);

    public void ResetDirLockTime() => Gaze.Unlock();

    public bool CheckDirLock() => Gaze.IsLocked;

    public void ResetNextDirTime() => Gaze.DecideAnew();

    /// <summary>Share of the way that the model turns in a second; at once when negative.</summary>
    public virtual float GetDirectionHokanSpeed() => UnitFacing.TurningSpeed;

    /// <summary>Stands upright whenever it touches anything.</summary>
    public virtual bool IsAlwaysLockHorizon() => false;

    public bool CheckRightDirection() => direction.Z >= 0;

    public void SetDirectionFromTransform() => Gaze.Direction = Transform.Forward;

    public void FixedLeftRightDirection() => Gaze.TurnTo(direction.Z > 0 ? UnitFacing.Right : UnitFacing.Left);

    public void FixedLeftRightTransform() => Gaze.TurnTo(Transform.Forward.Z > 0 ? UnitFacing.Right : UnitFacing.Left);

    public void FixedLeftTransform() => Gaze.TurnTo(UnitFacing.Left);

    public void FixedRightTransform() => Gaze.TurnTo(UnitFacing.Right);

    public void FixedTargetLeftRightTransform(Vector3 targetPos) => Gaze.TurnTo(UnitFacing.SideOf(targetPos.Z - Transform.Position.Z));

    /// <summary>Also true outside of battles.</summary>
    internal bool HasFoeAhead() => HasFoeTowards(Transform.Forward.Z);

    /// <summary>Seen from where it wants to look.</summary>
    internal bool HasAllFoesBehind() => !HasFoeTowards(direction.Z) && HasFoeTowards(-direction.Z);

    /// <param name="side">Along the stage.</param>
    bool HasFoeTowards(float side) => QorBattleManager.Instance.Alive() is not { } battle || battle.enemyUnits.Exists(foe =>
        foe.Alive()?.IsRunning() == true && (foe.GetTargetPoint().Z - GetTargetPoint().Z) * side >= 0);

    public bool CheckCollision() => collisionStayCount > 0;

    public bool IsLanded() => IsLanded(Transform.WorldScale.Y * 0.5f);

    public virtual bool IsLanded(float height) => RayToLand(height, 1 << (int)Layer.Default);

    public bool RayToLand(float height, int mask) => RayToLand(height, mask, out _);

    /// <summary>Straight down in the plane of the battle.</summary>
    public bool RayToLand(float height, int mask, out RayHit hit) =>
        PhysicsWorld.RayCast(Transform.Position with { X = 0 }, -Vector3.UnitY, out hit, Transform.LocalScale.X * height, mask);

    public bool RayToForward(float length, int mask) => RayToForward(length, mask, out _);

    public bool RayToForward(float length, int mask, out RayHit hit)
    {
        var scale = Transform.LocalScale.X;
        return PhysicsWorld.SphereCast(Transform.Position, scale, Transform.Forward, out hit, scale * length, mask, TriggerHits.Ignore);
    }

    /// <summary>Layers that this unit's hits meet.</summary>
    public int GetHitLayerMask(bool hitFriend, bool hitEnemy, bool hitGimmick, bool includeWeakPoint)
    {
        const int players = 1 << (int)Layer.Player, enemies = 1 << (int)Layer.Enemy, weakPoints = 1 << (int)Layer.WeakPoint;
        var (friendMask, enemyMask) = (Layer)Object.Layer switch
        {
            Layer.PlayerBullet or Layer.StageCoin or Layer.Gimmick or Layer.PrincessAndPet or Layer.Player =>
                (players, includeWeakPoint ? enemies | weakPoints : enemies),
            Layer.Enemy => (enemies, players),
            _ => (0, enemies | players),
        };
        return (hitFriend ? friendMask : 0) | (hitEnemy ? enemyMask : 0) | (hitGimmick ? 1 << (int)Layer.Gimmick : 0);
    }
}
