/*
 * Keeps a pull as two points, the pulled position and its target, and takes the shot vector from
 * their difference with X held at 0: pulled to Y 1, Z 2 against a target at Y 3, Z 6, it is (0,
 * -2, -4). The touch handlers are virtual, so a subclass can answer input differently.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units;

// The pull: from the finger on the launch mark to its release.
public partial class QorPlayerBattleController2
{
    /// <summary>The pull as it stands: away from the finger.</summary>
    public Vector3 GetShotVector() => new(0, pullPos.Y - pullTargetPos.Y, pullPos.Z - pullTargetPos.Z);

    /// <summary>
    /// Raises the flag in the same step as it stores the vector and length, which are kept as
    /// given, without normalizing.
    /// </summary>
    public void SetTutorialShootVector(Vector3 v, float len) => (tutorialShootVector, tutorialShootLen, tutorialShootFlag) = (v, len, true);

    public void SetPlayerComaTransform(Transform? node) => playerComaTransform = node;

    protected virtual void inputTouchDownEvent(Vector2 pos) => throw new NotImplementedException();

    protected virtual void inputTouchMoveEvent(Vector2 pos) => throw new NotImplementedException();

    protected virtual void inputTouchUpEvent(Vector2 pos) => throw new NotImplementedException();

    protected virtual void inputTouchCancelEvent(Vector2 pos) => throw new NotImplementedException();

    protected IEnumerator startPull() => throw new NotImplementedException();

    protected IEnumerator startShotWait() => throw new NotImplementedException();

    protected void cancelPull() => throw new NotImplementedException();

    protected void calcPullTargetPos(Vector2 screenPos) => throw new NotImplementedException();
}
