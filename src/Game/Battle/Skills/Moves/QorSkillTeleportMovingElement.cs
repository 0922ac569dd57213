namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Teleports the unit ahead by an offset: past a thin obstacle, but only up to a thick one.</summary>
public class QorSkillTeleportMovingElement : QorSkillBaseElement2
{
    /// <summary>Distance to an obstacle for a unit without a model.</summary>
    const float Margin = 1;

    static readonly int obstacles = Layers.Mask((int)Layer.Default, (int)Layer.Gimmick, (int)Layer.Enemy);

    /// <summary>Z is ahead of the unit.</summary>
    public Vector3 destinationOffset = Vector3.UnitZ;

    public float passableLength = 10;

    public override void RunElement()
    {
        if (IsLive && GetTopOwnerBattleController() is { } owner)
            owner.Transform.Position = GetTeleportPoint(owner);
    }

    Vector3 GetTeleportPoint(QorBattleController2 owner)
    {
        var from = owner.Transform.Position;
        var offset = owner.CheckRightDirection() ? destinationOffset : destinationOffset with { Z = -destinationOffset.Z };
        var to = from + offset;
        var ahead = offset.Z < 0 ? -1 : 1;
        var hits = PhysicsWorld.RayCastAll(from, Maths.Normal(offset), Math.Abs(offset.Z), obstacles);
        if (hits.Length == 0)
            return to;

        // Only the last one decides: the others are left behind with it.
        var last = hits.MaxBy(hit => hit.Collider.Transform.Position.Z * ahead);
        if (last.Collider.Object.GetAbove<QorBattleController2>() is { } unit && !unit.IsBattle())
            return to;
        var (bounds, margin) = (last.Collider.Bounds, owner.myAvatar.Alive()?.GetScale() ?? Margin);
        to.Z = bounds.Extents.Z * 2 < passableLength ? bounds.Center.Z + (bounds.Extents.Z + margin) * ahead : last.Point.Z - margin * ahead;
        return to;
    }
}
