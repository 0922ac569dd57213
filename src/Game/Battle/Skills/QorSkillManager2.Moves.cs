namespace Vantoria.Game.Battle.Skills;

// Slides the whole object by an offset.
public partial class QorSkillManager2
{
    internal bool runMoving;

    /// <param name="topos">From where it stands now.</param>
    /// <param name="isWorld">Otherwise turned with the object.</param>
    /// <param name="time">Seconds.</param>
    /// <param name="curveSpeed">1 moves evenly; higher ones start fast and slow down.</param>
    /// <param name="disableCollider">The unit can't be hit on the way.</param>
    /// <param name="manualHitLayer">Physics layers of the units that the move strikes; 0 for none.</param>
    /// <param name="revivalCollider">The unit can be hit again at the end.</param>
    /// <param name="escapeCollision">The unit is pushed out of what it stands in at the end.</param>
    public void SetMovingAnimation(Vector3 topos, bool isWorld, float time, float curveSpeed, bool disableCollider, int manualHitLayer,
        bool revivalCollider, bool escapeCollision) => throw new NotImplementedException();

    public void StopMovingAnimation() => throw new NotImplementedException();

    /// <summary>Without what happens at the end of a move.</summary>
    public void StopMovingAnimationFlagOnly() => runMoving = false;
}
