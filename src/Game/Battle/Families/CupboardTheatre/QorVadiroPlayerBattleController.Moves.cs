namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// How it gets from one place to the next.
public partial class QorVadiroPlayerBattleController
{
    /// <summary>Added to every place that a move gives it.</summary>
    internal float moveXOffset;

    public void stopMove()
    {
        unlockHookTarget();
        StopPlaceTweens();
    }

    public void startMove(Vector3 spos, Vector3 epos, float movetime, EaseType easeType) => throw new NotImplementedException();

    /// <summary>Ends on the target, wherever that goes meanwhile.</summary>
    public void startMoveHookTarget(Vector3 spos, float movetime, EaseType easeType, Vector3 offset) => throw new NotImplementedException();

    /// <summary>In an arc that slows down as it rises and gets faster as it falls.</summary>
    public void startMoveWithHeight(Vector3 spos, Vector3 epos, float movetime, EaseType easeType, float height, float heightTime) =>
        throw new NotImplementedException();

    /// <summary>In an arc like that of a thrown thing.</summary>
    public void startMoveWithHeight2(Vector3 spos, Vector3 epos, float movetime, EaseType easeType, float height, float heightTime) =>
        throw new NotImplementedException();

    /// <param name="lockAfter">It stays with the target.</param>
    public void startMoveWithHeight2HookTaret(Vector3 spos, float movetime, EaseType easeType, float height, float heightTime, Vector3 offset, bool lockAfter) =>
        throw new NotImplementedException();

    /// <summary>Glides on until it stands.</summary>
    public void startSlowdownMove(Vector3 dir, float speed, float mtime, EaseType easeType) => throw new NotImplementedException();

    public void startRotation(Quaternion sq, Quaternion eq, float mtime, EaseType easeType) => throw new NotImplementedException();

    /// <summary>From a node's own turn towards a direction.</summary>
    public void startRotation(Transform t, Vector3 dir, float mtime, EaseType easeType) =>
        startRotation(t.Rotation, Maths.Look(dir), mtime, easeType);

    /// <summary>No ground is close below, or none that is seen.</summary>
    public bool CheckHover(float hoverCheckHeight, float hovercheckRadius)
    {
        var scale = GetSkillManager()?.GetModelScale() ?? 1;
        return !PhysicsWorld.SphereCast(Transform.Position with { X = 0 }, scale * hovercheckRadius, -Vector3.UnitY, out var ground,
                scale * FeetBelow + hoverCheckHeight, landMask)
            || Battle?.ContainsScreen(ground.Point) == false;
    }

    void StopPlaceTweens()
    {
        Tween.Stop(Object, "movePos");
        Tween.Stop(Object, "moveHeight");
    }

    void ResetMoves() => moveXOffset = 0;

    /// <summary>Of a unit's own place above its feet.</summary>
    const float FeetBelow = 0.7f;
}
