namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Turns the model of its unit from one rotation to another, once or back and forth. It can't be hit meanwhile.</summary>
public abstract class TurningElement : QorSkillBaseElement2
{
    const float AlmostDone = 0.999f;

    public Method method;
    public Style style;

    /// <summary>Local angles in which it begins, unless it begins as it stands.</summary>
    public Vector3 StartRotation;
    public bool UpdateInitialPosition;

    /// <summary>Begins as it stands when the element runs, not when the skill starts.</summary>
    public bool StartPresentLocation;

    /// <summary>Seconds of a turn, and of the rest between two.</summary>
    public float RotationTime;
    public float StopTime;

    internal Quaternion StartQuaternion, EndQuaternion;

    float nowMoveTime;
    MovingMode nowMode;

    /// <summary>The next turn leads back.</summary>
    bool PingPongState;

    /// <summary>It has run in this use of the skill. The skill's own count forgets a run that was the only one.</summary>
    protected bool HasRun { get; private set; }

    public enum Method
    {
        Linear = 0,
        EaseIn = 1,
        EaseOut = 2,
        EaseInOut = 3,
    }

    public enum Style
    {
        Once = 0,
        Loop = 1,
        PingPong = 2,
        OncePingPong = 3,
    }

    public enum MovingMode
    {
        None = 0,
        Move1 = 1,
        Stop = 2,
        Move2 = 3,
    }

    public override void SetupElement()
    {
        base.SetupElement();
        HasRun = false;
        if (!IsLive || parentSkillManagerScr.Alive() is not { } manager)
            return;
        if (!StartPresentLocation)
            FindEnds(manager.Transform);
        parentBattleController.Alive()?.SetColliderHit(false);
        (PingPongState, nowMoveTime, nowMode) = (false, 0, MovingMode.Move1);
    }

    public override void RunElement()
    {
        if (recoveryFlag || nowMode == MovingMode.None || parentSkillManagerScr.Alive() is not { } manager)
            return;
        if (StartPresentLocation && !HasRun)
            FindEnds(manager.Transform);
        HasRun = true;
    }

    /// <summary>An element that runs only once turns on all the same.</summary>
    public override void UpdateElement()
    {
        base.UpdateElement();
        if (recoveryFlag || !HasRun || nowMode == MovingMode.None || parentSkillManagerScr.Alive() is not { } manager || manager.IsHitStop())
            return;

        nowMoveTime += Time.Frame;
        if (nowMode == MovingMode.Stop)
        {
            if (nowMoveTime >= StopTime)
                GoOn(manager.Transform);
            return;
        }
        var share = RotationTime > 0 ? Math.Min(nowMoveTime / RotationTime, 1) : 1;
        var (from, to) = nowMode == MovingMode.Move1 ? (StartQuaternion, EndQuaternion) : (EndQuaternion, StartQuaternion);
        manager.Transform.LocalRotation = share > AlmostDone ? to : Maths.Slerp(from, to, Ease(share));
        if (share > AlmostDone)
            GoOn(manager.Transform);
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

    /// <summary>Sets both ends; the node stands as before afterwards, or in the first of them.</summary>
    protected abstract void FindEnds(Transform node);

    /// <summary>Makes the unit hittable again, also when the skill is cancelled.</summary>
    void Finish()
    {
        if (nowMode == MovingMode.None)
            return;
        nowMode = MovingMode.None;
        if (parentBattleController.Alive() is { } unit && unit.IsRunning())
            unit.EndCarrying();
    }

    void GoOn(Transform node)
    {
        var ended = nowMode;
        nowMoveTime = 0;
        if (ended == MovingMode.Stop)
        {
            if (style == Style.PingPong)
                PingPongState = !PingPongState;
            nowMode = style == Style.OncePingPong || PingPongState ? MovingMode.Move2 : MovingMode.Move1;
            if (style == Style.Loop)
                node.LocalRotation = StartQuaternion;
        }
        else if (style == Style.Once || (style == Style.OncePingPong && ended == MovingMode.Move2))
        {
            Finish();
        }
        else
        {
            nowMode = MovingMode.Stop;
        }
    }

    float Ease(float share) => method switch
    {
        Method.EaseIn => share * share,
        Method.EaseOut => share * (2 - share),
        Method.EaseInOut => share * share * (3 - 2 * share),
        _ => share,
    };
}
