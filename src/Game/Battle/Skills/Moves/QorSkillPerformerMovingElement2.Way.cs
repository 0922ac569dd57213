namespace Vantoria.Game.Battle.Skills.Moves;

// How the unit, a ball, finds its way between ground and picture.
public partial class QorSkillPerformerMovingElement2
{
    /// <summary>A way along a wall is never quite upright.</summary>
    const float Slightest = 0.001f;

    const float EdgeWidth = 0.01f;

    /// <summary>A deeper step down is the edge of a board.</summary>
    const float DeepestStep = 1;

    /// <summary>Upward part of a normal: what is steeper is a wall.</summary>
    const float LeastUpright = 0.3f;

    /// <summary>Beyond the foes, for as long as it rolls.</summary>
    float firstTurn, lastTurn;

    /// <summary>The ball's middle is where the unit is: the ground lies a radius below.</summary>
    protected override float Distance => Radius;

    /// <summary>
    /// Also on a slanting board, and where it landed on the end of one: it would roll round and round it, far from all foes. Uphill, a wall may end
    /// there.
    /// </summary>
    bool IsOnTop => isLevel || collisionVector.Y > LeastUpright && collisionVector.Z * moveDirection.Z >= 0;

    protected override bool Cast(Vector3 start, Vector3 way, float length, out RayHit hit)
    {
        // A narrow ball finds the way where the whole one is stuck between two surfaces.
        var isFound = PhysicsWorld.SphereCast(start, Radius, way, out hit, length, SurfaceLayers, TriggerHits.Ignore)
            || PhysicsWorld.SphereCast(start, Radius * 0.4f, way, out hit, length + Radius * 0.6f, SurfaceLayers, TriggerHits.Ignore);
        if (isFound)
            isLevel = Maths.Angle(Vector3.UnitY, hit.Normal) <= horizonPlaneAngle;
        return isFound;
    }

    protected override bool FindGround(Vector3 last, ref Vector3 place)
    {
        if (turnBeyondFoes <= 0 || !IsOnTop || IsStep(place))
            return base.FindGround(last, ref place);
        if (AreAllUpHere(last.Y - Radius))
        {
            // As far as it would have rolled beyond them and back: on a short board it must not strike much oftener.
            nowFitMoveLength += 2 * turnBeyondFoes;
            TurnBack(parentSkillManagerScr!, last.Z - MathF.Sign(moveDirection.Z));
            place = last;
        }
        else
        {
            // Clear of the board, around whose thin edge there is no way.
            place.Z += MathF.Sign(moveDirection.Z) * 2 * Radius;
            downSpeedCurveY.ResetTime();
            Enter(MovingMode.Down, moveMotion);
        }
        return true;
    }

    bool IsStep(Vector3 place) =>
        PhysicsWorld.RayCast(place with { X = 0 }, -Vector3.UnitY, out _, Radius + DeepestStep, SurfaceLayers, TriggerHits.Ignore);

    /// <summary>Foes stand here, and none below.</summary>
    static bool AreAllUpHere(float ground)
    {
        var isAnyHere = false;
        foreach (var foe in QorBattleManager.Instance.Alive()?.enemyUnits ?? [])
        {
            if (foe == null || !foe.IsRunning())
                continue;
            if (foe.Transform.Position.Y < ground - DeepestStep)
                return false;
            isAnyHere |= foe.Transform.Position.Y < ground + DeepestStep;
        }
        return isAnyHere;
    }

    protected override void MoveTo(QorSkillManager2 manager, Vector3 place)
    {
        var before = manager.Transform.Position;
        if (QorBattleManager.Instance.Alive()?.GetBoundsStageOut() is { } picture)
        {
            var (first, last) = (MathF.Max(picture.Min.Z, firstTurn), MathF.Min(picture.Max.Z, lastTurn));
            if (IsLeaving(before.Z, place.Z, first, last))
            {
                TurnBack(manager, (first + last) / 2);
                return;
            }
            // The lower edge carries it like ground.
            if (before.Y >= picture.Min.Y && place.Y < picture.Min.Y)
                (place.Y, isLevel, moveDirection) = (picture.Min.Y, true, new(0, 0, reverseMove ? -1 : 1));
        }
        isNearEnemy = PhysicsWorld.CheckSphere(place, Radius, Layers.Mask((int)Layer.Enemy, (int)Layer.Player, (int)Layer.Gimmick)
            & ~Layers.Mask(manager.Object.Layer), TriggerHits.Ignore);
        manager.Transform.Position = place with { X = 0 };
        nowFitMoveLength += Vector3.Distance(before, place);
    }

    protected override void StartOnWay(QorSkillManager2 manager, string skill)
    {
        var (place, turn) = (manager.Transform.Position, Maths.FromTo(Vector3.UnitY, collisionVector));
        var own = parentSkill!;
        if (skill != "")
        {
            manager.ExecParallelAssetPoolSkill(place, turn, GetTopOwnerID(), GetTopOwnerID(), skill, own.atkPower, own.atkAttributeType,
                own.atkCriticalPower, own.atkHitRitu, 0);
        }
        if (fitMovingSpawnAssetName == ""
            || QorPatchManager.Instance.Alive()?.GetAssetBundleObject(Object, fitMovingSpawnAssetName) is not SceneObject template
            || QorObjectPoolManager.Instance.Alive()?.CreatePooled(Object, template, place, turn)?.Get<QorBattleController2>() is not { } unit)
        {
            return;
        }
        unit.Transform.Parent = QorBattleManager.Instance.battleObjectsNode;
        unit.Object.Layer = manager.Object.Layer == (int)Layer.Player ? (int)Layer.PlayerBullet : manager.Object.Layer;
        unit.Transform.LocalScale = new(manager.skillScaleSize);
        if (unit.mySkillManager.Alive() is { } skills)
            (skills.topOwnerID, skills.skillScaleSize) = (GetTopOwnerID(), manager.skillScaleSize);
        if (parentBattleController.Alive() is not { } owner)
            return;
        (unit.atkPower, unit.hitRituPower, unit.attributeType) = (owner.GetAtkPower(), owner.GetAtkHitPower(), owner.GetAtkAttribute());
        unit.SetParentBattleController(owner);
    }

    void FindTurns()
    {
        (firstTurn, lastTurn) = (float.MinValue, float.MaxValue);
        if (turnBeyondFoes <= 0 || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        battle.calcAllEnemyBoundingBox();
        (firstTurn, lastTurn) = (battle.allEnemyBounds.Min.Z - turnBeyondFoes, battle.allEnemyBounds.Max.Z + turnBeyondFoes);
    }

    /// <summary>Also when a wall stands right at the edge: climbing it, the unit would leave the picture.</summary>
    bool IsLeaving(float before, float next, float first, float last) =>
        (next > before + Slightest && next + Radius > last - EdgeWidth && before <= last)
            || (next < before - Slightest && next - Radius < first + EdgeWidth && before >= first);

    /// <summary>Flung ahead, it comes back from the edges as well.</summary>
    void StayInPicture(QorSkillManager2 manager)
    {
        if (manager.myBattleController.Alive()?.myRigidbody.Alive() is not { IsKinematic: false } body
            || QorBattleManager.Instance.Alive()?.GetBoundsStageOut() is not { } picture)
            return;
        var place = manager.Transform.Position.Z;
        if (!IsLeaving(place, place + body.Velocity.Z * Time.PhysicsFrame, picture.Min.Z, picture.Max.Z))
            return;
        body.Velocity = body.Velocity with { Z = -body.Velocity.Z };
        TurnBack(manager, picture.Center.Z);
    }

    void TurnBack(QorSkillManager2 manager, float middle)
    {
        (reverseMove, moveDirection) = (!reverseMove, -moveDirection);
        if (manager.myBattleController.Alive() is not { } unit)
            return;
        unit.ResetDirLockTime();
        // On a wall its way leads neither left nor right.
        if (manager.Transform.Position.Z > middle)
            unit.FixedLeftTransform();
        else
            unit.FixedRightTransform();
    }
}
