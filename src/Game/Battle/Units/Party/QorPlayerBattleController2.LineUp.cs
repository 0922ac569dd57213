/*
 * Keeps a unit's launch and waiting places and walks it to either one. The Move methods hand the
 * stored place to Walk, which notes target and duration in fields and starts eventMoving, which
 * reads them. Places must therefore be set before a walk begins.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// The line-up: the places from which units are shot and at which they wait.
public partial class QorPlayerBattleController2
{
    Vector3 shotWaitPosition;
    [Passing]
    float eventMoveTime;
    Vector3 eventMovePos;

    public void SetShotPosition(Vector3 pos) => shotSetPosition = pos;

    public virtual Vector3 GetShotPosition() => shotSetPosition;

    public virtual void SetShotWaitPosition(Vector3 pos) => shotWaitPosition = pos;

    public virtual Vector3 GetShotWaitPosition() => shotWaitPosition;

    /// <summary>Walks to the launch mark in so many seconds.</summary>
    public virtual void MoveShotSetPosition(float moveTime) => Walk(GetShotPosition(), moveTime, EventMoveType.ShotSet);

    public virtual void MoveShotWaitPosition(float moveTime) => Walk(GetShotWaitPosition(), moveTime, EventMoveType.ShotWait);

    protected virtual IEnumerator eventMoving(EventMoveType type)
    {
        SetDirMode(DirMode.MoveLeftRight, false);
        GoRunningSkill();
        GetSkillManager()?.SetMovingAnimation(eventMovePos - Transform.Position, true, eventMoveTime, 1.5f, true, 0, true, false);
        yield return Wait.Seconds(eventMoveTime);
        // Back from a walk in the line-up the unit faces right again; other kinds of move keep
        // their direction.
        if (type is EventMoveType.ShotSet or EventMoveType.ShotWait)
            SetDirMode(DirMode.Right, false);
        StopSkill();
    }

    /// <summary>The place at the height from which units are launched.</summary>
    protected Vector3 OnLine(Vector3 place) =>
        place with { Y = LaunchMarkHeight + OriginHeight * (powerUpSweets ? Transform.LocalScale.Y : 1) - LineHeight };

    /// <summary>
    /// Falls back on the unit's own launch place when it has no mark.
    /// </summary>
    internal float LaunchMarkHeight => playerComaTransform.Alive()?.Position.Y ?? shotSetPosition.Y;

    void Walk(Vector3 to, float moveTime, EventMoveType type)
    {
        // An earlier walk left running would reach its StopSkill in the middle of the new one.
        StopRoutine(nameof(eventMoving));
        eventMoveTime = moveTime;
        eventMovePos = OnLine(to);
        StartRoutine(nameof(eventMoving), eventMoving(type));
    }
}
