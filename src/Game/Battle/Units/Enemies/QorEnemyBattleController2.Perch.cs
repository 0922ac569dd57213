using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Battle.Units.Enemies;

// Gravity for enemies that stand on boards. Physics doesn't pull enemies down, so one that is pushed off a board falls here.
public partial class QorEnemyBattleController2
{
    const float FallAcceleration = 25;

    /// <summary>Radius of the ground probe at the feet, and the depth to which it may overlap the ground.</summary>
    const float FeetRadius = 0.4f, FeetReach = 0.2f;

    static readonly int holds = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    /// <summary>The enemy started on a board.</summary>
    internal bool isPerched;

    float fallSpeed;

    /// <summary>What it stands on. Only a lift takes anybody up.</summary>
    RigidBody? board;
    bool isOnLift;

    void UpdatePerch()
    {
        if (!isPerched || nowMode != CharaMode.Standby || IsInHitStop() || mySkillManager.Alive()?.runMoving == true)
            return;
        // Whoever flies to and fro falls with all of its way.
        var flies = isMoveEnemy && !isFirstMoveEnemy;
        var place = flies ? Transform.Position with { Y = startY } : Transform.Position;
        fallSpeed += FallAcceleration * Time.Frame;
        var fall = fallSpeed * Time.Frame;
        if (QorPhysics.SphereCastNoTrigger(place + new Vector3(0, FeetRadius + FeetReach, 0), -Vector3.UnitY, out var hold,
            FeetReach + fall, FeetRadius, holds))
        {
            if (!ReferenceEquals(board, hold.Body))
                (board, isOnLift) = (hold.Body, hold.Body.Alive()?.Object is { } thing
                    && (thing.Get<QorFrontierPotGimmickBattleController>() != null || thing.Get<QorPotGimmick>() != null));
            (fallSpeed, fall) = (0, MathF.Max(place.Y - hold.Point.Y, isOnLift ? -FeetReach : 0));
        }
        Transform.Position -= new Vector3(0, fall, 0);
        if (flies)
            (startY, endY, rotateCenterY) = (startY - fall, endY - fall, rotateCenterY - fall);
    }
}
