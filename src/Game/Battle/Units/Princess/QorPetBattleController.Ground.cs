namespace Vantoria.Game.Battle.Units.Princess;

// Movement of pets that run on the ground. They look ahead for walls and holes; the jumps are in their own file.
public partial class QorPetBattleController
{
    /// <summary>Steepest slope in degrees; anything steeper is a wall.</summary>
    const float SLOPE_MAX_ANGLE = 80;

    /// <summary>Largest slope in degrees onto which a pet jumps.</summary>
    const float SteepestLanding = 60;

    const float Sight = 2, FarthestGround = 100;

    /// <summary>Relative to the pet's size: half its width, its look-ahead for holes, and its middle above the ground.</summary>
    const float HalfWidth = 0.5f, HoleSight = 1.5f, Middle = 0.55f;

    /// <summary>On a ramp its side touches the ground, and its middle is this high above it at most; relative to its size.</summary>
    const float MiddleOnRamp = 1;

    /// <summary>Seconds after which a pet that cannot get on is taken to its master.</summary>
    const float LongestWait = 5;

    static readonly Collider?[] touched = new Collider?[16];

    [Passing]
    internal MoveState moveState;

    /// <summary>Height of its origin above its feet, for a pet of size 1.</summary>
    public float originHeight = HalfWidth;

    /// <summary>Layers of ground and obstacles.</summary>
    public int blockLayers = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    /// <summary>The obstacle ahead; without a collider the way is free.</summary>
    RayHit blockHitInfo;

    bool isJumping, isFalling, isHoleJumping, isRising, isWaiting;

    /// <summary>Another routine controls its height.</summary>
    [Passing]
    bool freezeHeight;

    float searchLength = 1;

    /// <summary>How far its figure stands before its place.</summary>
    [Passing]
    float aside;

    public enum MoveState
    {
        Stop = 0,
        Run = 1,
        AvoidBlock = 2,
        AvoidHole = 3,
        Wait = 4,
    }

    public enum BlockType
    {
        None = 0,
        Wall = 1,
        Slope = 2,
    }

    /// <summary>0 for level ground, 90 for a wall ahead.</summary>
    float GetHitAngle(in RayHit hit) => GetHitAngle(hit, Transform.Forward);

    static float GetHitAngle(in RayHit hit, Vector3 direction)
    {
        var angle = Maths.Angle(direction, hit.Normal);
        return hit.Normal.Y < 0 ? 270 - angle : angle - 90;
    }

    BlockType FindBlock() => FindBlock(Center with { X = 0 });

    BlockType FindBlock(Vector3 origin) =>
        !QorPhysics.RaycastNoTrigger(origin, Transform.Forward, out blockHitInfo, Sight, blockLayers) ? BlockType.None
        : GetHitAngle(blockHitInfo) < SLOPE_MAX_ANGLE ? BlockType.Slope
        : BlockType.Wall;

    bool IsInCollider() => IsInCollider(Center);

    bool IsInCollider(Vector3 origin) => PhysicsWorld.CheckSphere(origin with { X = 0 }, Size * HalfWidth, blockLayers, TriggerHits.Ignore);

    bool IsInEndWall(Vector3 place) => QorBattleManager.Instance.Alive()?.GetBoundsStageOut() is { } field
        && MathF.Abs(place.Z - field.Center.Z) + Size * HalfWidth > field.Extents.Z && IsInCollider(place);

    /// <summary>Depth of the ground below a place.</summary>
    static float GetHoleDistance(Vector3 pos) =>
        Math.Clamp(pos.Y - (QorBattleManager.Instance.Alive()?.GetBoundsStageOut()?.Min.Y ?? pos.Y - FarthestGround), 0.1f, FarthestGround);

    /// <param name="length">Distance ahead at which the ground is checked.</param>
    bool IsFrontOfHole(float length)
    {
        if (QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.NextWave)
            return false;
        var from = (Center + new Vector3(0, Size, Transform.Forward.Z * length)) with { X = 0 };
        return !IsInCollider(from)
            && !QorPhysics.SphereCastNoTrigger(from, -Vector3.UnitY, out _, GetHoleDistance(Center), Size * HalfWidth, blockLayers);
    }

    bool IsPositionOnFloor(Vector3 pos) => GroundBelow(pos, FarthestGround, out _);

    /// <summary>A place to stand beside its master.</summary>
    bool TryGetLandingPoint(out Vector3 landPos)
    {
        var place = StandCenter;
        if (GroundBelow(place, GetHoleDistance(place), out var hit) && GetHitAngle(hit) < SteepestLanding)
        {
            landPos = hit.Point + new Vector3(0, Size, 0);
            return true;
        }
        landPos = Vector3.Zero;
        return false;
    }

    float Size => GetAvatar()?.GetScale() ?? 1;

    Vector3 Lift => new(0, (HalfWidth - originHeight) * Size, 0);

    Vector3 Center => Transform.Position + Lift;

    Vector3 StandCenter => GetStandPosition() + Lift;

    void PlaceCenter(Vector3 place) => UpdatePosition(place - Lift);

    bool IsOnItsWay => isJumping || isHoleJumping || isFalling || isRising || isWaiting;

    bool GroundBelow(Vector3 place, float depth, out RayHit ground) =>
        QorPhysics.RaycastNoTrigger(place with { X = 0 }, -Vector3.UnitY, out ground, depth, blockLayers);

    void ForgetGround()
    {
        (moveState, blockHitInfo, searchLength) = (MoveState.Stop, default, Size * HoleSight);
        isWaiting = freezeHeight = isJumping = isFalling = isHoleJumping = isRising = dontFollow = false;
    }

    void MoveGround(QorPlayerBattleController2 master)
    {
        if (freezeHeight)
        {
            RunForward();
            return;
        }
        if (isJumping || isHoleJumping)
            return;
        if (moveState is MoveState.Stop or MoveState.Run)
        {
            moveState = FindBlock() == BlockType.Wall ? MoveState.AvoidBlock : IsFrontOfHole(searchLength) ? MoveState.AvoidHole : MoveState.Run;
        }
        switch (moveState)
        {
            case MoveState.Run:
                RunForward();
                break;
            case MoveState.AvoidBlock:
                AvoidBlock();
                break;
            case MoveState.AvoidHole:
                AvoidHole(master);
                break;
            case MoveState.Wait:
                StopMoveSkill();
                break;
        }
    }

    void RunForward()
    {
        var (here, place) = (Center, StandCenter);
        var next = new Vector3(Maths.Lerp(here.X, place.X, WayShare), here.Y, Maths.Lerp(here.Z, place.Z, WayShare));
        if (!freezeHeight)
        {
            if (blockHitInfo.Collider != null && GetHitAngle(blockHitInfo) is var slope && slope < SLOPE_MAX_ANGLE)
                next.Y += MathF.Tan(slope * MathF.PI / 180) * MathF.Abs(next.Z - here.Z);
            if (!GroundBelow(next + new Vector3(0, Size, 0), FarthestGround, out var ground) || MathF.Abs(GetHitAngle(ground)) > SLOPE_MAX_ANGLE)
            {
                // Looks farther each time, until it finds another way or is fetched.
                StopMoveSkill();
                moveState = MoveState.Stop;
                searchLength = searchLength > FarthestGround ? 0 : searchLength + Size;
                WaitForceMove(LongestWait);
                return;
            }
        }
        PlaceCenter(next);
        GoMoveSkill();
        searchLength = Size * HoleSight;
    }

    /// <summary>Keeps its feet on the ground.</summary>
    void AdjustVerticalPosition()
    {
        if (freezeHeight || IsOnItsWay)
            return;
        // It may stand in something without a top, for as long as it likes.
        if (IsInCollider() && TopOfWhatHoldsIt() is var top && Center.Y < top)
            StartRoutine(nameof(RiseOnCollider), RiseOnCollider(top));
        else if (!GroundBelow(Center, Size * Middle, out _) && !IsOnRamp(Size * Middle))
            StartRoutine(nameof(FallToGround), FallToGround());
    }

    /// <summary>What only touches its side, as the edge of a crate, does not carry it.</summary>
    bool IsOnRamp(float reach) => PhysicsWorld.CheckSphere(Center with { X = 0 }, reach, blockLayers, TriggerHits.Ignore)
        && GroundBelow(Center, Size * MiddleOnRamp, out _);

    /// <summary>Crates and boxes don't stop it: it goes round before them, where they would hide half of it.</summary>
    void StepBeforeThings()
    {
        const float before = 0.9f, speed = 5;
        var goal = IsInThing() ? before : 0;
        if (aside == 0 && goal == 0 || GetAvatar()?.GetAvatarBody()?.Transform is not { } figure)
            return;
        aside = Maths.MoveTowards(aside, goal, speed * Time.Frame);
        // It turns about its place, and not about its figure.
        figure.Position = Transform.Position with { X = Transform.Position.X + aside, Y = figure.Position.Y };
    }

    /// <summary>The wall behind the party lies on their layer, too, and is nothing that one sees.</summary>
    bool IsInThing()
    {
        var around = touched.AsSpan(0, Math.Min(PhysicsWorld.OverlapSphere(Center with { X = 0 }, Size * HalfWidth, touched, 1 << (int)Layer.Gimmick,
            TriggerHits.Ignore), touched.Length));
        var isIn = false;
        foreach (var collider in around)
            isIn |= QorSkillPoolManager.Instance.Alive()?.GetBattleController(collider!.BodyId) is QorGimmickBattleController2;
        around.Clear();
        return isIn;
    }
}
