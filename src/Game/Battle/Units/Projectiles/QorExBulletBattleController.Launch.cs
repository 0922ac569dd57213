/*
 * Sets a shot off when its flight begins. setMoveMode turns the configured MoveType into a start
 * vector, whatever homing power, speed or spiral values that way needs, and the MoveMode that
 * updateMove follows in each frame. startMoveStatus calls it after the spawn wait and, for a
 * missile, after the flight before homing. Missiles and returning shots share Launch for their
 * random start. The vectors come from Transform.Forward, so the rotation has to be set before.
 */
namespace Vantoria.Game.Battle.Units.Projectiles;

// Start direction of the shot.
public partial class QorExBulletBattleController
{
    /// <summary>Farther from its owner a returning shot is faster and turns more sharply.</summary>
    const float FarFromOwner = 10, FarSpeed = 2, FarHoming = 0.006f;

    /// <summary>Seconds, speed and angle of a missile before homing begins.</summary>
    public float homingStartTime = 0.5f, defaultSpeed = 5, defaultAngle = -45;

    /// <summary>Degrees upwards.</summary>
    public float minLaunchRange = 30, maxLaunchRange = 120;

    public float minHoming = 0.03f, maxHoming = 0.1f;

    /// <summary>Turn rate of homing bullets, and its growth per frame.</summary>
    public float startHomingPower = 1, accelerationHomingPower;

    /// <summary>Degrees, unless the shot's own look says it.</summary>
    public float spiralStartAngle;
    public bool useRotXAsAngle;

    /// <summary>
    /// Worked out anew at each reading, so it follows the current rotation.
    /// </summary>
    Vector3 defaultVector => GetLaunchVector(defaultAngle);

    /// <summary>Forward, turned upwards by so many degrees.</summary>
    Vector3 GetLaunchVector(float angle) => Vector3.Transform(Transform.Forward, Maths.AngleAxis(-angle, Transform.Right));

    /// <summary>Begins to fly in a way.</summary>
    void setMoveMode(MoveType way)
    {
        // The three excluded types keep the vector they already have. The zero ones get theirs in
        // Steer or are placed directly.
        if (way is not (MoveType.TakoBomb or MoveType.VictoryGuest or MoveType.CommanderWeapon))
            nowMoveVector = way is MoveType.None or MoveType.TargetLock or MoveType.ArchimedeanSpiral ? Vector3.Zero : Transform.Forward;
        switch (way)
        {
            case MoveType.Homing100 or MoveType.Homing3D or MoveType.Homing3DChangeValueTargetSize:
                nowHomingPower = startHomingPower;
                break;
            case MoveType.Missile:
                Launch();
                break;
            case MoveType.BackToOwner:
                SetOffToOwner();
                break;
            case MoveType.ArchimedeanSpiral:
                SetOffInSpiral();
                break;
            case MoveType.AstrologicalPlanet:
                // Aims just once, since Straight doesn't follow the target. Without one it takes a
                // fixed way, already of length 1.
                nowMoveVector = UnitOf(targetId) is { } target ? Maths.Normal(target.Transform.Position - Transform.Position) : new(0, -0.6f, 0.8f);
                break;
        }
        nowMoveMode = way switch
        {
            MoveType.StraightZ or MoveType.Curve or MoveType.AstrologicalPlanet => MoveMode.Straight,
            MoveType.Homing100 => MoveMode.Homing,
            MoveType.Reflection => MoveMode.Reflection,
            MoveType.Bound => MoveMode.Bound,
            MoveType.Missile => MoveMode.Missile,
            MoveType.None => MoveMode.None,
            MoveType.TargetLock => MoveMode.TargetLock,
            MoveType.BackToOwner => MoveMode.BackToOwner,
            MoveType.StraightLimitZ => MoveMode.StraightLimit,
            MoveType.ArchimedeanSpiral => MoveMode.ArchimedeanSpiral,
            MoveType.Homing3D => MoveMode.Homing3D,
            MoveType.ReflectionCorrectAspect => MoveMode.ReflectionCorrectAspect,
            MoveType.Homing3DChangeValueTargetSize => MoveMode.Homing3DChangeValueTargetSize,
            // Kinds of shots that move by themselves.
            _ => MoveMode.Stop,
        };
    }

    void Launch()
    {
        // For a missile or returning shot this is the share of the turn made per fortieth of a
        // second, and 1 would face the target at once.
        nowHomingPower = Rand.Range(minHoming, maxHoming);
        nowMoveVector = GetLaunchVector(Rand.Range(minLaunchRange, maxLaunchRange));
    }

    void SetOffToOwner()
    {
        targetId = GetTopOwnerID();
        Launch();
        // Only after Launch, which reads the old Forward for its vector.
        Transform.Rotation = Maths.Look(nowMoveVector);
        var distance = Vector3.Distance(GetTopBattleController().Transform.Position, Transform.Position);
        if (distance > FarFromOwner)
        {
            // Homing grows with the whole distance, speed only with the part beyond 10: at 20
            // units that is 0.12 more power and 20 more speed.
            nowHomingPower += distance * FarHoming;
            moveSpeed += (distance - FarFromOwner) * FarSpeed;
        }
    }

    void SetOffInSpiral()
    {
        const float Degrees = 180 / MathF.PI, DeepestFall = 20;
        var owner = GetTopBattleController();
        spiralScale = owner.GetSkillManager()?.skillScaleSize ?? 1;
        spiralDirection = owner.Transform.Forward.Z;
        // Changes the field itself, so this may run only once for each shot.
        spiralRadius *= spiralScale;
        // With no ground in reach spiralLowest stays at negative infinity, and NextPlace doesn't
        // limit the height.
        if (skims > 0 && RayToLand(DeepestFall, 1 << (int)Layer.Default, out var ground))
            spiralLowest = ground.Point.Y + skims;
        if (!useRotXAsAngle)
        {
            // At 0 the spiral keeps the angle it has.
            if (spiralStartAngle != 0)
                spiralAngle = spiralStartAngle / Degrees;
            return;
        }

        var (look, ahead) = (Maths.Normal(Transform.Forward with { X = 0 }), new Vector3(0, 0, spiralDirection));
        // The angle alone doesn't tell up from down, so upward shots get half a turn more:
        // straight up is 90 degrees, or π/2, and becomes 3π/2.
        spiralAngle = Maths.Angle(look, ahead) / Degrees;
        // Level shots have no upper half.
        if (look.Y >= 0 && MathF.Round(look.Y, 2) != 0)
            spiralAngle += MathF.PI;
        // Only now, as the look above was read from this rotation.
        Transform.Rotation = Quaternion.Identity;
    }
}
