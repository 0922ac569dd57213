namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>
/// Carries its unit somewhere, holds it there and brings it back, for as long as the element runs. It can't be hit on the way, and takes coins and
/// items along.
/// </summary>
public abstract class TripElement : QorSkillBaseElement2
{
    const float AlmostThere = 0.999f;

    /// <summary>Seconds there, held, and back.</summary>
    public float movingInTime = 1, stopTime = 1, movingOutTime = 1;

    /// <summary>1 moves evenly; higher ones start fast and slow down.</summary>
    public float moveCurveSpeed = 2;

    public bool coinAndItemHitCheck = true;

    internal MovingMode nowMode;

    /// <summary>Start of the trip, and the ends of its present leg.</summary>
    internal Vector3 startPosition, startMovePos, endMovePos;

    /// <summary>Seconds of the present leg.</summary>
    float startMoveTime, endMoveTime;

    /// <summary>Seconds at a target that took the place of another one.</summary>
    float? shorterStay;

    bool isUnderWay;

    public enum MovingMode
    {
        None = 0,
        Move1 = 1,
        Stop = 2,
        Move2 = 3,
    }

    /// <summary>Seconds of a leg, and how it slows down.</summary>
    protected virtual (float Time, float Curve) GetLeg(MovingMode mode) =>
        (mode switch { MovingMode.Move1 => movingInTime, MovingMode.Stop => stopTime, _ => movingOutTime }, moveCurveSpeed);

    protected virtual bool Returns => true;

    protected virtual bool IsHeld => true;

    public override void SetupElement()
    {
        base.SetupElement();
        isUnderWay = false;
        if (IsLive && parentSkillManagerScr.Alive() is { } manager)
            Plan(manager);
    }

    public override void RunElement()
    {
        if (!IsLive || nowMode == MovingMode.None || parentSkillManagerScr.Alive() is not { } manager || manager.IsHitStop())
            return;
        if (!isUnderWay)
        {
            isUnderWay = true;
            parentBattleController.Alive()?.SetColliderHit(false);
            SetOut(manager);
            manager.TripHome = Returns ? startPosition : null;
        }

        FollowTarget();
        startMoveTime += Time.Frame;
        if (nowMode == MovingMode.Stop)
            Stay(manager.Transform);
        else
            Travel(manager.Transform);
    }

    public override void StopElement()
    {
        base.StopElement();
        Finish();
    }

    public override void EndElement()
    {
        base.EndElement();
        Finish();
    }

    /// <summary>Null when there is nowhere to go.</summary>
    protected abstract Vector3? FindEnd(QorSkillManager2 manager);

    protected void Plan(QorSkillManager2 manager)
    {
        startPosition = manager.Transform.Position;
        shorterStay = null;
        if (FindEnd(manager) is { } end)
            Begin(MovingMode.Move1, startPosition, end);
    }

    /// <summary>Called in the first frame of the trip.</summary>
    protected virtual void SetOut(QorSkillManager2 manager) { }

    /// <summary>Called in each frame of the trip.</summary>
    protected virtual void FollowTarget() { }

    protected virtual Vector3 GetPlace(float share) => Maths.Lerp(startMovePos, endMovePos, share);

    protected virtual void Begin(MovingMode mode, Vector3 from, Vector3 to) =>
        (nowMode, startMovePos, endMovePos, startMoveTime, endMoveTime) = (mode, from, to, 0, GetLeg(mode).Time);

    /// <summary>
    /// Turns to another target. The way home begins when it would have begun anyway: later, the skill would end on the way.
    /// </summary>
    /// <param name="within">Seconds in which it has to be there.</param>
    protected void GoOn(Vector3 from, Vector3 to, float? within)
    {
        var left = endMoveTime - startMoveTime + (nowMode == MovingMode.Move1 ? shorterStay ?? GetLeg(MovingMode.Stop).Time : 0);
        Begin(MovingMode.Move1, from, to);
        endMoveTime = Math.Min(endMoveTime, within ?? endMoveTime);
        shorterStay = Math.Max(left - endMoveTime, 0);
    }

    protected virtual void Finish()
    {
        if (nowMode == MovingMode.None)
            return;
        nowMode = MovingMode.None;
        if (!isUnderWay)
            return;
        parentSkillManagerScr.Alive()?.TripHome = null;
        if (parentBattleController.Alive() is { } unit && unit.IsRunning())
        {
            unit.Halt();
            unit.EndCarrying();
        }
    }

    void Stay(Transform node)
    {
        if (IsHeld)
            node.Position = endMovePos;
        if (startMoveTime < endMoveTime)
            return;
        if (Returns)
        {
            Begin(MovingMode.Move2, node.Position, startPosition);
            return;
        }
        node.Position = node.Position with { X = startPosition.X };
        Finish();
    }

    void Travel(Transform node)
    {
        var before = node.Position;
        var share = 1 - MathF.Pow(1 - (endMoveTime > 0 ? Math.Min(startMoveTime / endMoveTime, 1) : 1), GetLeg(nowMode).Curve);
        node.Position = GetPlace(share);
        if (coinAndItemHitCheck && parentBattleController.Alive() is { } owner)
            QorBattleManager.Instance.Alive()?.GeneralItemHit(before, node.Position, owner.GetTargetRadius(), owner);
        if (share <= AlmostThere)
            return;
        if (nowMode == MovingMode.Move1)
        {
            Begin(MovingMode.Stop, node.Position, node.Position);
            endMoveTime = shorterStay ?? endMoveTime;
        }
        else
        {
            Finish();
        }
    }
}
