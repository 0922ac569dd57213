namespace Vantoria.Game.Battle.Units;

/// <summary>The place on another unit that an attack has latched on to: followed in every frame, until that unit is gone.</summary>
public sealed class Hook
{
    /// <summary>Share of the way to the target by which the unit turns in a second.</summary>
    const float TurnSpeed = 50;

    const float SmallestDistance = 0.01f;

    readonly QorBattleController2 unit;

    internal Hook(QorBattleController2 unit)
    {
        this.unit = unit;
        GetPosition = () => Position + Offset;
    }

    /// <summary>0: none.</summary>
    public int TargetId { get; private set; }

    public Transform? Target { get; private set; }

    /// <summary>Stays when the target is gone.</summary>
    public Vector3 Position { get; private set; }

    public HookRotationMode RotationMode { get; set; }

    /// <summary>False: the position stays as it was found.</summary>
    public bool IsTraced { get; set; } = true;

    /// <summary>The unit rides along, beside the target by the offset.</summary>
    public bool IsLocked { get; set; }

    public Vector3 Offset { get; set; }

    /// <summary>Kept, as the goal of a move to something that moves.</summary>
    public Func<Vector3> GetPosition { get; }

    /// <param name="id">0: the present target of a player's unit.</param>
    /// <param name="searchPosition">The weak point nearest to this position is chosen.</param>
    public bool Catch(int id, bool weakPoint, Vector3 searchPosition, QorVadiroPlayerBodyData? bodyData)
    {
        if (unit is QorPlayerBattleController2 player)
        {
            var isCaught = player.setHookTarget(weakPoint, id, searchPosition, bodyData, out var foundId, out var found, out var position);
            (TargetId, Target, Position) = (isCaught ? foundId : 0, found, position);
            return isCaught;
        }
        Target = id == 0 ? null : QorSkillPoolManager.Instance.Alive()?.GetBattleController(id)?.GetTargetTransform();
        TargetId = Target == null ? 0 : id;
        if (Target != null)
            Position = Target.Position;
        return Target != null;
    }

    public void Release()
    {
        (TargetId, Target, Position, Offset) = (0, null, Vector3.Zero, Vector3.Zero);
        (RotationMode, IsTraced, IsLocked) = (HookRotationMode.None, true, false);
    }

    internal void LateStep()
    {
        if (TargetId != 0)
            Follow();
        if (RotationMode != HookRotationMode.None)
            TurnToTarget();
    }

    void Follow()
    {
        if (Target == null || QorSkillPoolManager.Instance.Alive()?.GetBattleController(TargetId)?.IsRunning() != true)
        {
            (TargetId, Target) = (0, null);
            return;
        }
        if (IsTraced)
            Position = Target.Position;
        if (IsLocked)
            unit.Transform.Position = Position + Offset;
    }

    void TurnToTarget()
    {
        var way = Position - unit.Transform.Position;
        if (RotationMode == HookRotationMode.Ortho)
            way.X = 0;
        if (way.LengthSquared() <= SmallestDistance * SmallestDistance)
            return;
        var goal = Maths.Look(way);
        unit.Transform.Rotation = Maths.Slerp(unit.Transform.Rotation, goal, Time.Frame * TurnSpeed);
        unit.GetAvatar()?.UpdateOffsetX();
    }
}
