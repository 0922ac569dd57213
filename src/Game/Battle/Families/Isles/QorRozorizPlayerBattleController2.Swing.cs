using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Isles;

// The way over the foe and back through it.
public partial class QorRozorizPlayerBattleController2
{
    const float HookTurnTime = 0.09f, CameraTime = 0.5f, CameraRoom = 3;

    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    const float GrownDash = 1.3f, SmallestWay = 0.01f;

    static readonly int grounds = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    /// <summary>Seconds until the hook has caught.</summary>
    public float hookShotTime;

    /// <summary>End of a pull by the line: distance beyond the hook, and degrees below its height.</summary>
    public float autoMoveTargetDistMin, autoMoveTargetDistMax;
    public float autoMoveTargetUpAngle, autoMoveTargetDownAngle;

    public float pullTime;
    public EaseType pullEaseType = EaseType.easeOutCubic;

    /// <summary>Degrees and strength with which the unit swings out from the straight way.</summary>
    public float autoJetTargetAngle, jetPower;
    public EaseType jetEaseType = EaseType.easeOutQuad;

    /// <summary>Share of the pull that is left when the unit turns back.</summary>
    public float autoAttackValue = 0.01f;

    public EaseType rotationPullEaseType = EaseType.easeInQuart;
    public float rotatoinPullEndTimeRatio = 0.65f;

    /// <summary>How far beyond the hook it comes, in which time, and after how many seconds it strikes.</summary>
    public float attackDist, attackTime, attackSkillTime;
    public EaseType attackEaseType = EaseType.easeOutCubic;

    /// <summary>Farther when it has grown by sweets.</summary>
    public bool attackDistSkillScale;

    /// <summary>The same when it comes through for the second time.</summary>
    public float dirivi2ndAttackDist = 10, dirivi2ndAttackTime = 0.3f, dirivi2ndAttackSkillTime = 0.15f;
    public EaseType dirivi2ndAttackEaseType = EaseType.easeOutCubic;

    /// <summary>
    /// The unit goes on until there is ground below. Settings: greatest distance, reduction for each step of the fall, and depth of the search.
    /// </summary>
    public bool enableLandingExtension = true;
    public float landingExtensionLength, landingForceLength = 0.5f, limitDropHeight = 10, landingHeight = 30;

    /// <summary>Does not come to rest inside of others.</summary>
    public bool enableEscapeCollider;

    /// <summary>Force of the last push.</summary>
    public float attackEndForce = 0.2f;

    public float rotatoinAttackEndTime, skillEndWaitTime;
    public EaseType rotationAttackEndEaseType = EaseType.easeOutQuad;

    /// <summary>Offset of the line's end without a target.</summary>
    public Vector3 rizirerWireOffset;

    Vector3 aheadPosition, moveTargetPosition, dashDirection;

    /// <summary>Stays where the foe was last.</summary>
    protected Vector3 HookPosition => (moveType == MoveType.Rizirer ? aheadPosition + Chase : Attack.Hook.Position) with { X = 0 };

    static Quaternion SideOf(Vector3 way) => Maths.Look(new(0, 0, way.Z < 0 ? -1 : 1));

    bool autoTarget()
    {
        var place = Transform.Position with { X = 0 };
        var distance = Rand.Range(autoMoveTargetDistMin, autoMoveTargetDistMax);
        if (moveType == MoveType.Rizirer)
        {
            FixedTargetLeftRightTransform(GetEnemyTargetPoint());
            var side = CheckRightDirection() ? 1 : -1;
            aheadPosition = place + rizirerWireOffset with { Z = side * rizirerWireOffset.Z };
            aheadPosition.Y += MathF.Max(HeightOfAim(aheadPosition, rizirerWireOffset.Z), 0);
            moveTargetPosition = place + new Vector3(0, 0, side * distance);
            return true;
        }
        if (!Attack.Hook.Catch(0, deviceTargetMode == DeviceTargetMode.WeakPoint, place,
            GetAvatar()?.GetAvatarBody().Alive()?.Object.Get<QorVadiroPlayerBodyData>()))
            return false;
        var (sin, cos) = MathF.SinCos(Rand.Range(autoMoveTargetUpAngle, autoMoveTargetDownAngle) * MathF.PI / 180);
        moveTargetPosition = HookPosition + new Vector3(0, -sin, HookPosition.Z < place.Z ? -cos : cos) * distance;
        return true;
    }

    /// <summary>The line draws it in and it swings out, both in one step: one after the other they would give another way.</summary>
    IEnumerator SwingOut()
    {
        var start = Transform.Position with { X = 0 };
        var way = moveTargetPosition - start;
        var length = way.Length();
        var up = Maths.AngleAxis(way.Z < 0 ? -autoJetTargetAngle : autoJetTargetAngle, -Vector3.UnitX);
        var swing = Vector3.Transform(Maths.Normal(way), up) * (jetPower * length);
        Attack.Mover.Turn(Transform.Rotation, Maths.Look(HookPosition - moveTargetPosition),
            pullTime * rotatoinPullEndTimeRatio, rotationPullEaseType);

        var back = Maths.Normal(-way);
        for (float time = 0, left = 1; left > autoAttackValue;)
        {
            yield return null;
            time += Time.Frame;
            left = 1 - Tween.Ease(pullEaseType, time / pullTime);
            var behind = Transform.Position with { X = 0 } - moveTargetPosition;
            if (behind.Length() > SmallestWay)
                back = Maths.Normal(behind);
            Transform.Position = moveTargetPosition + back * (length * left) + swing * (Time.Frame * (1 - Tween.Ease(jetEaseType, time / pullTime)));
        }
    }

    IEnumerator Dash()
    {
        var isFirst = attackCount == 0;
        var (beyond, time, ease) = isFirst ? (attackDist, attackTime, attackEaseType)
            : (dirivi2ndAttackDist, dirivi2ndAttackTime, dirivi2ndAttackEaseType);
        if (attackDistSkillScale && powerUpSweets)
            beyond *= GrownDash;
        var start = Transform.Position with { X = 0 };
        var way = HookPosition - start;
        dashDirection = Maths.Normal(way);
        // Ground ends the way. Below a board there has to be room for all of the unit, or it would come out on top.
        var isStopped = PhysicsWorld.RayCast(HookPosition, dashDirection, out var ground, beyond, grounds);
        var room = isStopped && ground.Normal.Y < 0 ? 2 * colliderHeight * GrownScale / MathF.Max(dashDirection.Y, SmallestWay) : SmallestWay;
        var length = way.Length() + (isStopped ? MathF.Max(ground.Distance - room, 0) : beyond);
        var further = isStopped || isFirst && moveType == MoveType.Dirivi ? 0 : UntilGround(start + dashDirection * length);

        Transform.Rotation = Maths.Look(dashDirection);
        Attack.Mover.Move(start, start + dashDirection * (length + further), time * MathF.Max(1 + further / length, 1), ease);
        if (isFirst)
            Show(tapAttackSkillName, attackSkillName);
        else
            Show(tapAttack2SkillName, attack2SkillName);
        yield return Attack.WaitTime(isFirst ? attackSkillTime : dirivi2ndAttackSkillTime);
        goDeviceAttackSkill();
        yield return Attack.WaitMove();
    }

    float UntilGround(Vector3 end)
    {
        if (!enableLandingExtension || moveType == MoveType.Rizirer || Battle is not { } battle || GetSkillManager() is not { } skills
            || !battle.CalcLandingPositionFromVector(skills.skillScaleSize, skills.GetModelScale(), colliderHeight, end,
                dashDirection, -Vector3.UnitY,
                landingExtensionLength, 0, hitOther: false, landingHeight, out var ground, out var length, retry: false,
                SteepestGround, checkScreenArea: true))
        {
            return 0;
        }
        return length - landingForceLength * Math.Clamp(end.Y + dashDirection.Y * length - ground.Y, 0, limitDropHeight);
    }

    /// <summary>Turns towards the foe again.</summary>
    void EndDash()
    {
        if (enableEscapeCollider)
            Battle?.EscaleColisionCharacter(this);
        Attack.ReturnToPlane();
        GetRigidbody()?.AddImpulse(dashDirection * attackEndForce);
        var toFoe = new Vector3(0, 0, dashDirection.Z < 0 ? 1 : -1);
        Attack.Mover.Turn(Transform.Rotation, Maths.Look(toFoe), rotatoinAttackEndTime, rotationAttackEndEaseType);
        SetDir(toFoe);
    }
}
