using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Exit of a wormhole; finds a place for the unit outside of walls.</summary>
public class QorFrontierWormholeOutGimmickBattleController : QorFrontierWormholeGimmickBattleController
{
    public OutPointType outPointType;

    /// <summary>Looks for room.</summary>
    public bool isOutPointNormalize = true;

    /// <summary>Layers in which there is none.</summary>
    public int targetLayers = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick, (int)Layer.Enemy);

    /// <summary>Runs on whoever has come out: a blow at the exit would miss those who dash off at once.</summary>
    public string guestSkillName = "";

    /// <summary>Choice of the place where units come out.</summary>
    public enum OutPointType
    {
        /// <summary>Exit on the side on which the unit went in.</summary>
        WormIn = 0,
        Center = 1,

        /// <summary>Exit on the opposite side.</summary>
        Mirror = 2,
        MirrorVerticalOnly = 3,
        MirrorHorizontalOnly = 4,
    }

    /// <param name="offset">Offset from the unit to the entrance when it went in.</param>
    public Vector3 FindExit(Vector3 offset, QorBattleController2 unit)
    {
        var way = outPointType switch
        {
            OutPointType.Center => Vector3.Zero,
            OutPointType.Mirror => offset,
            OutPointType.MirrorVerticalOnly => offset with { Y = -offset.Y },
            OutPointType.MirrorHorizontalOnly => offset with { Z = -offset.Z },
            _ => -offset,
        } with { X = 0 };
        var start = Transform.Position;
        var radius = unit.GetTargetRadius();
        if (!isOutPointNormalize || way == Vector3.Zero
            || !PhysicsWorld.SphereCast(start with { X = 0 }, radius, way, out var wall, way.Length(), targetLayers, TriggerHits.Ignore))
        {
            return start + way;
        }
        return start + Maths.Normal(way) * wall.Distance;
    }
}
