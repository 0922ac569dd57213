using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A door, a bridge or a lift: it has a place for each state and moves from one to the other.</summary>
public class QorFrontierSwitchLinkGimmickBattleController : QorFrontierSwitchGimmickBattleController
{
    /// <summary>Seconds before it moves, and whether also when it turns back on its way.</summary>
    public float switchChangeWaitTime;
    public ChangeWaitType changeWaitType = ChangeWaitType.NotMoveOnly;

    /// <summary>Seconds.</summary>
    public float OnMoveTime = 1, OffMoveTime = 1;

    /// <summary>Offsets from the place where it was put.</summary>
    public Vector3 OnOffsetPosition, OffOffsetPosition;

    /// <summary>Degrees.</summary>
    public Vector3 OnRotation, OffRotation;
    public Vector3 OnScale = Vector3.One, OffScale = Vector3.One;

    /// <summary>Progress of the move, from 0 (off) to 1 (on).</summary>
    float progress;

    Vector3 home;
    DescentPath? path;

    public enum ChangeWaitType
    {
        All = 0,
        NotMoveOnly = 1,
    }

    /// <summary>What flies against it may turn it, and stays before it all the same.</summary>
    internal override bool TakesBlows => false;

    protected override void CreationStep()
    {
        base.CreationStep();
        home = Transform.Position;
    }

    /// <summary>Some stand open before anybody has touched the lever.</summary>
    protected override void StartStep()
    {
        base.StartStep();
        Put(progress);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        (path ??= new(this, rollSpeed: 6)).Clear();
    }

    public override void OnSwitch(bool on, bool useSkill, bool instant)
    {
        var changes = on != switchOn;
        if (instant)
        {
            StopRoutine(nameof(Move));
            Put(on ? 1 : 0);
        }
        else if (changes)
        {
            StopRoutine(nameof(Move));
            StartRoutine(nameof(Move), Move(on));
        }
        // Starts no skills when the switch is in this state already.
        base.OnSwitch(on, useSkill && (instant || changes), instant);
    }

    IEnumerator Move(bool on)
    {
        if (changeWaitType == ChangeWaitType.All || progress is 0 or 1)
            yield return WaitForSeconds(switchChangeWaitTime);
        var (goal, time) = on ? (1, OnMoveTime) : (0, OffMoveTime);
        while (progress != goal)
        {
            yield return Wait.FrameEnd;
            if (!IsInHitStop())
                Put(time > 0 ? Math.Clamp(progress + (on ? Time.Frame : -Time.Frame) / time, 0, 1) : goal);
        }
    }

    void Put(float share)
    {
        progress = share;
        Transform.Position = home + Maths.Lerp(OffOffsetPosition, OnOffsetPosition, share);
        Transform.LocalRotation = Maths.Slerp(Maths.Euler(OffRotation.X, OffRotation.Y, OffRotation.Z),
            Maths.Euler(OnRotation.X, OnRotation.Y, OnRotation.Z), share);
        Transform.LocalScale = Maths.Lerp(OffScale, OnScale, share);
    }
}
