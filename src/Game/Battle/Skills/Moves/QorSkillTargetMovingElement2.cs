namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Slides its unit so far towards the target, tilted up or down by no more than a given angle.</summary>
public class QorSkillTargetMovingElement2 : QorSkillBaseElement2
{
    const float moveCurveSpeed = 2;

    /// <summary>Distance from the place from which the party is thrown: the next one would stand in whoever is pushed there.</summary>
    const float RoomForThrows = 3;

    public float movingLength = 5;

    /// <summary>Degrees.</summary>
    public float upRangeAngle = 20, downRangeAngle = 20;

    /// <summary>Above 0 a target farther away, or beyond the angles, is not aimed at.</summary>
    public float limitDistance;

    /// <summary>Seconds.</summary>
    public float hokanTime = 1;

    /// <summary>The unit can't be hit on the way.</summary>
    public bool isDisableCollider;

    /// <summary>The unit takes coins and items along.</summary>
    public bool manualCoinAndItemHitCheck;

    /// <summary>At the end the unit is pushed out of colliders that it overlaps.</summary>
    public bool enableEscapeCollider;

    /// <summary>Large and small units move alike.</summary>
    public bool isNotCopySkillScale;

    /// <summary>Along the stage to whoever has struck the unit, on either side. It stops in front of him, and does not push him away.</summary>
    public bool towardsStriker;

    public override void RunElement()
    {
        if (!IsLive || StandsFast || parentSkill.Alive() == null || parentSkillManagerScr.Alive() is not { } manager)
            return;
        var way = Vector3.Transform(Vector3.UnitZ * movingLength * (isNotCopySkillScale ? 1 : manager.skillScaleSize), Transform.Rotation * GetAim());
        var along = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        // A blow from above would carry its unit through the floor.
        var up = downRangeAngle > 0 ? way.Y : MathF.Max(way.Y, 0);
        way = towardsStriker ? GetWayToStriker(along) : new(0, up, way.Z < 0 ? -along : along);
        manager.SetMovingAnimation(way with { Z = LeaveRoom(way.Z) }, true, hokanTime, moveCurveSpeed, isDisableCollider,
            QorSkillMovingElement2.TakenLayers(manualCoinAndItemHitCheck), true, enableEscapeCollider);
    }

    float LeaveRoom(float way)
    {
        if (parentBattleController.Alive() is not { myUnitType: UnitType.Enemy } foe
            || QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive() is not { } thrown)
        {
            return way;
        }
        var there = thrown.GetShotPosition().Z - foe.Transform.Position.Z;
        var room = MathF.Max(MathF.Abs(there) - RoomForThrows, 0);
        return way * there > 0 ? Math.Clamp(way, -room, room) : way;
    }

    Vector3 GetWayToStriker(float longest)
    {
        if (parentBattleController.Alive() is not { } unit || GetTopOwnerBattleController() is not { } striker)
            return default;
        var way = striker.StandingPoint.Z - unit.StandingPoint.Z;
        var room = MathF.Max(MathF.Abs(way) - striker.GetTargetRadius() - unit.GetTargetRadius(), 0);
        return new(0, 0, MathF.Sign(way) * MathF.Min(room, longest));
    }

    /// <summary>Rotation from straight ahead to the target, as far as the unit may tilt.</summary>
    Quaternion GetAim()
    {
        if (parentBattleController.Alive() is not { isTargetPos: true } unit)
            return Quaternion.Identity;
        var target = unit.GetEnemyTargetPoint();
        var way = Vector3.Transform(target - Transform.Position, Quaternion.Inverse(Transform.Rotation));
        var angle = Maths.Angle(Vector3.UnitZ, way);
        var most = way.Y > 0 ? upRangeAngle : downRangeAngle;
        if (limitDistance > 0 && (Vector3.Distance(unit.Transform.Position, target) > limitDistance || angle >= most))
            return Quaternion.Identity;
        return angle <= most ? Maths.FromTo(Vector3.UnitZ, way) : Maths.AngleAxis(way.Y > 0 ? -most : most, Vector3.UnitX);
    }
}
