/*
 * Turns the owner's target into a Shot: the child's place, its rotation and the data by which
 * Spawn picks an asset and hands the target over. TakeAim turns the owner, has FindMuzzle find the
 * start, replaces the target by a weak point where one is wanted, and lets AimAt limit the angle.
 * spawnNodeNameIndex and weakPointIndex can move on with each call, so TakeAim belongs to exactly
 * one spawn and is no plain query.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

// Selects a shot's target, its start and its angle.
public partial class QorSkillTargetSpawnElement2
{
    /// <summary>Smaller corrections are none.</summary>
    const float LeastCorrection = 0.01f;

    Shot TakeAim()
    {
        var target = UsesSkillTarget && parentSkill.Alive() is { } skill ? skill.GetSkillTargetPosition() : Vector3.Zero;
        var owner = parentBattleController.Alive();
        // Comes before FindMuzzle, so that a node's place is read from an owner that already faces
        // the target.
        if (changeOwnerDirection && owner != null && owner.isTargetPos)
            Turn(owner, UsesSkillTarget ? target : owner.GetEnemyTargetPoint());
        if (parentSkillManagerScr.Alive() is not { } manager)
            return new(Transform.Position, Transform.Rotation, target);

        var (position, node, eye) = FindMuzzle(manager, owner, target);
        // Without a target, Unit stays null and IsInRange false, so NameFor asks OutNames.
        if (owner == null || !owner.isTargetPos)
            return new(position + RandomOffset(), Transform.Rotation * RandomTurn(Math.Abs(rotationRandomAngle)), target);

        var unit = QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID());
        var isItem = unit != null && unit.myUnitType is UnitType.Item or UnitType.Coin;
        if (!UsesSkillTarget)
            target = owner.GetEnemyTargetPoint();
        var weakPoint = isWeakPoint && !isItem && unit != null ? ChooseWeakPoint(unit, owner.GetTargetPoint()) : null;
        if (weakPoint != null)
        {
            target = weakPoint.GetPosition();
            if (spawnToTargetPos)
                position = target + positionOffset;
            // The first turn went by the target as it was then; the weak point can lie on the
            // owner's other side.
            if (changeOwnerDirection && changeOwnerDirectionType == ChangeOwnerDirectionTypes.EnemyWeakPoint)
                Turn(owner, target);
        }
        else
        {
            position += RandomOffset();
        }
        var turn = AimAt(target, eye, position, node.Position.Z, out var isInRange);
        // The turn is local to the element, so it follows the element's rotation. The random turn
        // comes last and can go beyond the range.
        return new(position, Transform.Rotation * turn * RandomTurn(Math.Abs(rotationRandomAngle)), target)
        {
            Unit = unit,
            WeakPoint = weakPoint,
            IsItem = isItem,
            IsInRange = isInRange,
        };
    }

    void Turn(QorBattleController2 owner, Vector3 target)
    {
        owner.FixedTargetLeftRightTransform(target);
        // Objects that the skill attaches to the owner must turn with it at once.
        parentSkill.Alive()?.myObjectTracer.Alive()?.UpdateTracer();
    }

    /// <returns>Also from where it aims: the skill may have stayed where it began while its owner flies on.</returns>
    (Vector3 Position, Transform Node, Vector3 Eye) FindMuzzle(QorSkillManager2 manager, QorBattleController2? owner, Vector3 target)
    {
        var (position, node, eye) = (Transform.Position, Transform, Transform.Position);
        var name = GetSpawnNodeName();
        // A node name wins over both spawn flags. Only the start moves to the node; the eye stays
        // at the element, and positionOffset doesn't reach it either.
        if (name != "")
        {
            if (owner.Alive()?.myAvatar.Alive()?.GetNode(name) is { } found)
                (position, node) = (found.Position, found);
        }
        else if (spawnToTargetPos)
        {
            position = UsesSkillTarget ? target : owner.Alive()?.GetEnemyTargetPoint() ?? position;
        }
        else if (!spawnToSkillPos)
        {
            position = eye = WithinReach(SeenFrom(manager.Transform, parentSkill!.Transform.LocalScale), owner);
        }
        return (position + positionOffset, node, eye);
    }

    /// <summary>From behind the board above its owner's head, whatever a board stops would never come down.</summary>
    static Vector3 WithinReach(Vector3 hand, QorBattleController2? owner)
    {
        const float thickness = 0.3f;
        if (owner is not QorPlayerBattleController2 { throwsAgainstThings: true })
            return hand;
        var middle = owner.GetTargetPoint();
        var way = hand - middle;
        // A hit draws the start back along the same line: with the hand 2 away and a hit at 1.2,
        // the shot starts 1.2 from the owner's target point.
        return QorPhysics.SphereCastNoTrigger(middle, Maths.Normal(way), out var board, way.Length(), thickness, 1 << (int)Layer.Default)
            ? middle + Maths.Normal(way) * board.Distance : hand;
    }

    /// <summary>
    /// To be called once for each shot, as Loop moves the index on: three names are used as 0, 1,
    /// 2, 0.
    /// </summary>
    string GetSpawnNodeName()
    {
        if (spawnNodeNames.Count == 0)
            return "";
        if (spawnNodeType == SpawnNodeType.Random)
            spawnNodeNameIndex = Rand.Range(0, spawnNodeNames.Count);
        var name = spawnNodeNames.ElementAtOrDefault(spawnNodeNameIndex) ?? "";
        if (spawnNodeType == SpawnNodeType.Loop)
            spawnNodeNameIndex = (spawnNodeNameIndex + 1) % spawnNodeNames.Count;
        return name;
    }

    /// <summary>
    /// An ignored enemy, a missing avatar or an empty list gives null, and TakeAim keeps the usual
    /// target. ChangeTargetByTargetSelector sets weakPointIndex back to 0 with each target that it
    /// sets.
    /// </summary>
    QorAvatarWeakPoint? ChooseWeakPoint(QorBattleController2 target, Vector3 from)
    {
        if (target.myAvatar.Alive() is not { } avatar
            || (target is QorEnemyBattleController2 enemy && ignoreWeakPointPopEnemyIds.Contains(enemy.popEnemyID)))
        {
            return null;
        }
        if (targetWeakPointType == TargetWeakPointTypes.Nearest)
            return avatar.GetNearWeakPoint(from);
        if (avatar.GetWeakPointList() is not { Count: > 0 } points)
            return null;
        // Weak points are used in turn; another target may have fewer.
        weakPointIndex %= points.Count;
        return points[weakPointIndex++];
    }

    Vector3 RandomOffset() => new(Any(randamOffset.X), Any(randamOffset.Y), Any(randamOffset.Z));

    static float Any(float reach) => reach == 0 ? 0 : Rand.Range(-Math.Abs(reach), Math.Abs(reach));

    /// <summary>The turn from straight ahead, as far as the owner can.</summary>
    Quaternion AimAt(Vector3 target, Vector3 eye, Vector3 from, float muzzleZ, out bool isInRange)
    {
        // Shifts the target so that the local direction runs from the eye: with the element at Z
        // 0, the eye at 2 and the target at 7, it is 5 ahead.
        var direction = Transform.ToLocal(Transform.Position + target - eye);
        var turn = Maths.FromTo(Vector3.UnitZ, direction);
        if (Math.Abs(oneMeterHoseiAngle) >= LeastCorrection)
        {
            // A negative turn about X raises the aim. The direction is taken again afterwards, so
            // that the correction counts against the range.
            turn *= Maths.AngleAxis(-Correction(target, from, muzzleZ), Vector3.UnitX);
            direction = Vector3.Transform(Vector3.UnitZ, turn);
        }
        var isUp = direction.Y > 0;
        var limit = isUp ? upRangeAngle : downRangeAngle;
        // With a limit of 20, an aim 18 degrees up and raised by 3 is out of range and gets
        // exactly 20. A level aim uses downRangeAngle.
        isInRange = Maths.Angle(Vector3.UnitZ, direction) <= limit;
        return isInRange ? turn : Maths.AngleAxis(isUp ? -limit : limit, Vector3.UnitX);
    }

    /// <summary>Additional angle for shots that fall: it grows with the distance.</summary>
    float Correction(Vector3 target, Vector3 start, float muzzleZ)
    {
        var way = target - start;
        var share = Math.Abs(Vector3.Dot(Maths.Normal(start with { X = 0 }), Maths.Normal(way with { X = 0 })));
        if (way.Y < start.Y)
            share *= 0.5f;
        // Only Z counts as distance: 10 units at 0.5 degrees and a share of 1 give 5 degrees; 40
        // units would give 20 and stop at a limit of 15.
        return Math.Min(Math.Abs(target.Z - muzzleZ) * oneMeterHoseiAngle * share, oneMeterHoseiLimitAngle);
    }

    /// <summary>Position and rotation of a child, and its target.</summary>
    readonly record struct Shot(Vector3 Position, Quaternion Rotation, Vector3 Target)
    {
        public QorBattleController2? Unit { get; init; }

        public QorAvatarWeakPoint? WeakPoint { get; init; }

        /// <summary>
        /// NameFor looks at this before IsInRange, so the angle to an item doesn't change its
        /// asset.
        /// </summary>
        public bool IsItem { get; init; }

        public bool IsInRange { get; init; }
    }
}
