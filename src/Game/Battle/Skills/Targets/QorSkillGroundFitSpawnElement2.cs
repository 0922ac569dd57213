namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Walks along the ground and begins a skill at each step, until a wall or an edge stops it.</summary>
public class QorSkillGroundFitSpawnElement2 : ListSpawningElement
{
    /// <summary>Walls are looked for from a little behind and above, or one that it touches would not be met.</summary>
    const float ProbeBehind = 0.3f, ProbeLift = 0.5f;

    /// <summary>Height of the normal; steeper ground is a wall.</summary>
    const float SteepestGround = 0.1f;

    /// <summary>How far below the place of the skill the first ground is looked for.</summary>
    const float FirstDepth = 1;

    /// <summary>Width of a step.</summary>
    public float spawnWidth = 1;

    /// <summary>How high it climbs and how deep it descends in one step.</summary>
    public float spawnHiHeight = 3, spawnLowHeight = 10;

    /// <summary>Units are ground and walls too.</summary>
    public bool checkCharacter = true;

    /// <summary>Waits while a unit of the other side is within the radius.</summary>
    public bool stopCharacterHit;
    public float stopCharacterSphereRadius = 2;

    /// <summary>All its skills begin in one place.</summary>
    public bool dontMove;

    int groundHitLayerMask, horizonHitLayerMask, charaHitLayerMask;

    /// <summary>There was no way on.</summary>
    bool endMoveFlag;

    bool isStopped;
    Vector3 home;

    protected override bool IsReady => !endMoveFlag;

    protected override void CreationStep()
    {
        base.CreationStep();
        home = Transform.LocalPosition;
    }

    public override void SetupElement()
    {
        base.SetupElement();
        if (!IsLive || parentSkillManagerScr.Alive() is not { } manager)
            return;
        charaHitLayerMask = (Layer)manager.Object.Layer switch
        {
            Layer.PlayerBullet or Layer.Player => Layers.Mask((int)Layer.Gimmick, (int)Layer.Enemy),
            Layer.Enemy => Layers.Mask((int)Layer.Gimmick, (int)Layer.Player),
            _ => Layers.Mask((int)Layer.Enemy, (int)Layer.Player),
        };
        groundHitLayerMask = Layers.Mask((int)Layer.Default);
        if (!throughWallWithoutBullet)
            groundHitLayerMask |= Layers.Mask((int)Layer.WallWithoutBullet);
        if (checkCharacter)
            groundHitLayerMask |= charaHitLayerMask;
        horizonHitLayerMask = groundHitLayerMask;
    }

    /// <summary>The next walk begins anew.</summary>
    public override void Recycle()
    {
        base.Recycle();
        (isStopped, endMoveFlag) = (false, false);
        // An element on the skill's own node moves together with the skill.
        if (Transform != parentSkill.Alive()?.Transform)
            Transform.LocalPosition = home;
    }

    protected override void Spawn(string name)
    {
        if (!dontMove && !isStopped)
        {
            if (runFrameCount <= 1)
                checkGround(FirstDepth);
            else
                move();
        }
        if (endMoveFlag || GetTopSkillManager() is not { } manager || manager.GetBattleController() is not { } unit)
            return;
        var rotation = Transform.Forward.Z >= 0 ? Quaternion.Identity : Maths.AngleAxis(180, Vector3.UnitY);
        manager.ExecParallelAssetPoolSkill(Transform.Position, rotation, GetTopOwnerID(), manager.uniqueID, name,
            unit.GetAtkPower(), unit.GetAtkAttribute(), unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0);
    }

    void checkGround(float h)
    {
        if (QorPhysics.RaycastNoTrigger(Transform.Position, -Vector3.UnitY, out var ground, h, groundHitLayerMask))
            Transform.Position = ground.Point;
    }

    void move()
    {
        var place = Transform.Position;
        if (stopCharacterHit && PhysicsWorld.CheckSphere(place, SkillScale * stopCharacterSphereRadius, charaHitLayerMask, TriggerHits.Ignore))
            return;
        var next = place + (Transform.Forward with { X = 0 }) * spawnWidth;
        var isGround = QorPhysics.RaycastNoTrigger(next + new Vector3(0, spawnHiHeight, 0), -Vector3.UnitY, out var ground,
            Math.Abs(spawnHiHeight + spawnLowHeight), groundHitLayerMask) && ground.Normal.Y > SteepestGround;
        var height = (isGround ? spawnHiHeight : 0) + ProbeLift;
        var isWall = FindWall(height, out var wall);
        isStopped = !isGround || isWall;
        endMoveFlag = !isGround && !isWall;
        if (isGround)
            Transform.Position = (isWall ? wall.Point - new Vector3(0, height, 0) : ground.Point) with { X = 0 };
    }

    bool FindWall(float height, out RayHit wall)
    {
        var ahead = Transform.Forward with { X = 0 };
        var start = Transform.Position - ahead * ProbeBehind + new Vector3(0, height, 0);
        var way = Maths.Normal(ahead * spawnWidth);
        wall = default;
        return way != Vector3.Zero && QorPhysics.RaycastNoTrigger(start, way, out wall, Math.Abs(spawnWidth) + ProbeBehind, horizonHitLayerMask);
    }
}
