namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// How it gets from one place to the next. Each move replaces the one before.
public partial class QorVadiroPlayerBattleController
{
    /// <summary>A unit sinks into the ground by less than this.</summary>
    const float Clearance = 0.1f;

    /// <summary>Added to every place that a move gives it.</summary>
    public float moveXOffset { get => Attack.Mover.OffsetX; set => Attack.Mover.OffsetX = value; }

    public void stopMove()
    {
        unlockHookTarget();
        Attack.Mover.StopMove();
    }

    public void startMove(Vector3 spos, Vector3 epos, float movetime, EaseType easeType)
    {
        unlockHookTarget();
        Attack.Mover.Move(spos, epos, movetime, easeType);
    }

    /// <summary>Ends on the target, wherever that goes meanwhile.</summary>
    public void startMoveHookTarget(Vector3 spos, float movetime, EaseType easeType, Vector3 offset) =>
        Follow(spos, movetime, easeType, offset, false);

    /// <summary>Moves in an arc with a round top.</summary>
    public void startMoveWithHeight(Vector3 spos, Vector3 epos, float movetime, EaseType easeType, float height, float heightTime)
    {
        startMove(spos, epos, movetime, easeType);
        Attack.Mover.SineArc(height, heightTime);
    }

    /// <summary>Moves in an arc like a thrown object.</summary>
    public void startMoveWithHeight2(Vector3 spos, Vector3 epos, float movetime, EaseType easeType, float height, float heightTime)
    {
        startMove(spos, epos, movetime, easeType);
        Attack.Mover.Arc(height, heightTime);
    }

    /// <param name="lockAfter">It keeps following the target after the move.</param>
    public void startMoveWithHeight2HookTaret(Vector3 spos, float movetime, EaseType easeType, float height, float heightTime,
        Vector3 offset, bool lockAfter)
    {
        Follow(spos, movetime, easeType, offset, lockAfter);
        Attack.Mover.Arc(height, heightTime);
    }

    /// <summary>Glides on until it stands.</summary>
    public void startSlowdownMove(Vector3 dir, float speed, float mtime, EaseType easeType) => Attack.Mover.Glide(dir * speed, mtime, easeType);

    public void startRotation(Quaternion sq, Quaternion eq, float mtime, EaseType easeType) => Attack.Mover.Turn(sq, eq, mtime, easeType);

    /// <summary>Turns a node from its present rotation towards a direction.</summary>
    public void startRotation(Transform t, Vector3 dir, float mtime, EaseType easeType) =>
        startRotation(t.Rotation, Maths.Look(dir), mtime, easeType);

    /// <summary>No ground is close below, or none that is seen.</summary>
    public bool CheckHover(float hoverCheckHeight, float hovercheckRadius)
    {
        var scale = GetSkillManager()?.GetModelScale() ?? 1;
        var (radius, feet) = (scale * hovercheckRadius, Transform.Position with { X = 0 } - new Vector3(0, scale * OriginHeight, 0));
        // A cast does not find what it touches at its start, so it begins above the ground on which the unit stands.
        return !PhysicsWorld.SphereCast(feet + new Vector3(0, radius + Clearance, 0), radius, -Vector3.UnitY, out var ground,
                Clearance + radius + hoverCheckHeight, landMask)
            || Battle?.ContainsScreen(ground.Point) == false;
    }

    void Follow(Vector3 from, float time, EaseType ease, Vector3 offset, bool lockAfter)
    {
        unlockHookTarget();
        Attack.Hook.Offset = offset;
        Attack.Mover.Follow(from, Attack.Hook.GetPosition, time, ease, lockAfter ? () => lockHookTarget(offset) : null);
    }
}
