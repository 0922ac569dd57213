namespace Vantoria.Game.Battle.Units;

/// <summary>Where a unit looks, and what lies below and before it.</summary>
public partial class QorBattleController2
{
    /// <summary>Seconds over which <see cref="DirMode.SmoothLeftRight"/> remembers movement.</summary>
    const float POS_HISTROY_TIME = 0.1f;

    /// <summary>The wanted one; the model turns towards it.</summary>
    internal Vector3 direction = Vector3.UnitZ;

    /// <summary>Where movement was last measured.</summary>
    internal Vector3 oldPosition;

    /// <summary>A point to look at, or the side that was last decided on.</summary>
    internal Vector3 dirTarget;

    internal Vector3 posHistroy;

    internal float nextDirTime;
    internal float dirLockTime;

    public virtual void UpdateDirection(bool instant) => throw new NotImplementedException();

    public virtual void SetDirMode(DirMode value, bool instant) => throw new NotImplementedException();

    public DirMode GetDirMode() => dirMode;

    public virtual void SetDir(Vector3 dir) => throw new NotImplementedException();

    public Vector3 GetDirection() => direction;

    public void SetDirTarget(Vector3 target) => dirTarget = target;

    public Vector3 GetDirTarget() => dirTarget;

    public void SetDirLock(float lockTime) => dirLockTime = Time.Now + lockTime;

    public void ResetDirLockTime() => dirLockTime = 0;

    public bool CheckDirLock() => dirLockTime >= Time.Now;

    public void ResetNextDirTime() => nextDirTime = 0;

    /// <summary>Share of the way that the model turns in a second; at once when negative.</summary>
    public virtual float GetDirectionHokanSpeed() => 10;

    /// <summary>Stands upright whenever it touches anything.</summary>
    public virtual bool IsAlwaysLockHorizon() => false;

    public bool CheckRightDirection() => direction.Z >= 0;

    public void SetDirectionFromTransform() => throw new NotImplementedException();

    public void FixedLeftRightDirection() => throw new NotImplementedException();

    public void FixedLeftRightTransform() => throw new NotImplementedException();

    public void FixedLeftTransform() => throw new NotImplementedException();

    public void FixedRightTransform() => throw new NotImplementedException();

    public void FixedTargetLeftRightTransform(Vector3 targetPos) => throw new NotImplementedException();

    public bool CheckCollision() => collisionStayCount > 0;

    public bool IsLanded() => IsLanded(Transform.WorldScale.Y * 0.5f);

    public virtual bool IsLanded(float height) => throw new NotImplementedException();

    public bool RayToLand(float height, int mask) => RayToLand(height, mask, out _);

    public bool RayToLand(float height, int mask, out RayHit hit) => throw new NotImplementedException();

    public bool RayToForward(float length, int mask) => RayToForward(length, mask, out _);

    public bool RayToForward(float length, int mask, out RayHit hit) => throw new NotImplementedException();

    /// <summary>Layers that this unit's hits meet.</summary>
    public int GetHitLayerMask(bool hitFriend, bool hitEnemy, bool hitGimmick, bool includeWeakPoint) => throw new NotImplementedException();
}
