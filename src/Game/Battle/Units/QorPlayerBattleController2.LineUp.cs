using System.Collections;

namespace Vantoria.Game.Battle.Units;

// The line-up: the places from which units are shot and at which they wait.
public partial class QorPlayerBattleController2
{
    public void SetShotPosition(Vector3 pos) => shotSetPosition = pos;

    public virtual Vector3 GetShotPosition() => shotSetPosition;

    public virtual void SetShotWaitPosition(Vector3 pos) => shotWaitPosition = pos;

    public virtual Vector3 GetShotWaitPosition() => shotWaitPosition;

    /// <summary>Walks to the launch mark in so many seconds.</summary>
    public virtual void MoveShotSetPosition(float moveTime) => throw new NotImplementedException();

    public virtual void MoveShotWaitPosition(float moveTime) => throw new NotImplementedException();

    public float GetEventMoveTime() => eventMoveTime;

    public Vector3 GetEventMovePos() => eventMovePos;

    protected virtual IEnumerator eventMoving(EventMoveType type) => throw new NotImplementedException();
}
