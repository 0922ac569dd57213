using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// The flight: from the kick to the first hit, the tap or the standstill.
public partial class QorPlayerBattleController2
{
    /// <summary>Lines that show the way of a shot, and the launch mark, lie so high above the ground.</summary>
    const float LineHeight = 0.7f;

    /// <summary>Time in seconds before which a unit that stands still doesn't count as stopped.</summary>
    const float ShortestFlight = 0.5f;

    /// <summary>A unit that hangs somewhere without touching anything is done after this.</summary>
    const float LongestFlight = 10;

    /// <summary>What is touched sooner is the ground that the unit leaves.</summary>
    const float TakeOff = 0.1f;

    /// <summary>A flight that has bounced off something and leads to nobody ends after so many seconds: that long a tap may still save it.</summary>
    const float LastChance = 0.5f, LastChanceAmongCrates = 0.8f;

    /// <summary>Seconds of a flight from which on that time passes faster among crates: whoever still hops about there has had several chances.</summary>
    const float UsualFlight = 2;

    /// <summary>Units per second along the stage. Whoever is slower only hops on the spot, and a tap has twice as long when it would strike.</summary>
    const float Crawl = 1.5f;

    /// <summary>Somebody so near, or who would be after so many seconds, may still be struck.</summary>
    const float NearEnough = 2, Outlook = 2;

    internal float tapSkillPermissionTime;

    /// <summary>It has touched something: from now on it may come to rest.</summary>
    [Passing]
    internal bool shotEndSpeedCheck;

    float shotTime;

    [Passing]
    bool hasBounced;

    /// <summary>It has run into something that a steeper flight would have passed.</summary>
    [Passing]
    bool isBlocked;

    /// <summary>Seconds for which the flight has led to nobody.</summary>
    [Passing]
    float astray;

    /// <summary>Height at which the flight began, and how far along the stage it has come.</summary>
    [Passing]
    float startY, farthestZ;

    bool ignoreShotStopCheck;

    /// <summary>The unit stops where it reaches this line, for the tutorial to speak.</summary>
    float? tutorialStopZ;

    public void SetTutorialStopZ(float z) => tutorialStopZ = z;

    /// <summary>True when the unit has reached the tutorial's line.</summary>
    public bool CheckTutorialStopZ() => tutorialStopZ == null;

    /// <summary>Keeps the unit from being shot again for as many turns as the stage says.</summary>
    public void AddForbidShotBuff(QorForbidShotBattleData data)
    {
        SetSkillBuff(BuffType.ForbidShot, QorBuff2.RestTurnTypes.Default, 1, 0, 0, "", "", "", "", "", "", 0,
            AttributeType.None, NewAttributeType.None);
        GetBuff(BuffType.ForbidShot)?.restTurn = data.ForbidShotCount;
        NotifyChangeBuff(true);
    }

    /// <summary>True for the unit that is shot in this turn.</summary>
    public bool IsShot() => IsActive() && !IsDead() && (Is2ndAttackMode() || nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait
        or CharaMode.Shot or CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.PreViewShot or CharaMode.PreViewSet);

    /// <summary>True while the unit is out on the field, not in the line-up.</summary>
    public bool IsField() => IsActive() && !IsDead() && nowMode is not (CharaMode.None or CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait
        or CharaMode.RouletteWait or CharaMode.PreViewShot or CharaMode.PreViewSet);

    public float GetShotLineOffsetY() => ShotLimeYOffSet + LineHeight - OriginHeight * GrownScale;

    public float GetColliderHeight() =>
        (FirstCapsule is { } capsule ? capsule.Radius - capsule.Center.Y : colliderHeight) * GrownScale;

    public void LockTapSkill() => lockTapSkill = true;

    public void UnLockTapSkill() => lockTapSkill = false;

    protected override void PhysicsStep()
    {
        if (tutorialStopZ is { } line && Transform.Position.Z >= line)
        {
            tutorialStopZ = null;
            GetRigidbody()?.IsKinematic = true;
        }
        base.PhysicsStep();
        StandFirm();
        KeepPlaceOfRest();
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        FeelGround(c);
        if (nowMode == CharaMode.Shot)
            shotEndSpeedCheck = true;
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        if (nowMode != CharaMode.Shot)
            return;
        hasBounced |= Time.Now > shotTime + TakeOff;
        isBlocked |= BlocksFlight(c);
        if (!goHitAttack)
        {
            SetDirMode(DirMode.Right, true);
            if (QorSkillPoolManager.Instance.Alive()?.GetSkillManager(c.Object.Id) is { } struck)
            {
                if (struck.GetBattleController() is QorGimmickBattleController2 gimmick && (gimmick.disablePlayerHitAttack || gimmick.IsDead()))
                    return;
                BeginBlow();
            }
        }
        if (useCollisionBreake && GetRigidbody() is { IsKinematic: false } body)
            Brake(body, c);
    }

    /// <summary>It has run into something. The blow comes with the next frame, from here: a contact is no place to make objects.</summary>
    protected void BeginBlow() => (goHitAttack, struckAt) = (true, Transform.Position);

    protected IEnumerator startShot()
    {
        (ignoreShotStopCheck, shotEndSpeedCheck) = (false, false);
        while (IsHitStop)
            yield return null;

        if (GetRigidbody() is { } body && Battle is { } battle)
        {
            body.UseGravity = true;
            body.AddImpulse(Vector3.Transform(shootVector, Maths.AngleAxis(battle.shotHoseiAngle, -Vector3.UnitX)) * battle.shotPower);
        }
        SetDir(Vector3.UnitZ);
        SetDirMode(DirMode.MoveRight, false);
        Battle?.battleCameraScr.Alive()?.SetAutoCameraToObjectLock(Object, 100);
        (shotTime, startY, farthestZ, hasBounced, isBlocked, astray) = (Time.Now, Transform.Position.Y, Transform.Position.Z, false, false, 0);
        GetAvatar()?.SetColliderLayer((int)Layer.Player);
        Pull.ForgetLesson();

        for (var flight = 0f; ;)
        {
            if (!IsHitStop)
            {
                if (nowMode != CharaMode.Shot)
                    yield break;
                if (IsFlightOver(flight))
                {
                    EndFlight();
                    yield break;
                }
            }
            yield return null;
            farthestZ = MathF.Max(farthestZ, Transform.Position.Z);
            if (!IsHitStop)
                flight += Time.Frame;
        }
    }

    /// <summary>Height of the unit's origin above its feet: some models have it in their middle, others between the feet.</summary>
    internal float OriginHeight => colliderHeight - (FirstCapsule?.Center.Y ?? 0);

    internal virtual bool LeansIntoFlight => true;

    bool IsHitStop => GetSkillManager()?.IsHitStop() == true;

    internal float GrownScale => powerUpSweets ? GetPowerUpScale() : 1;

    internal CapsuleCollider? FirstCapsule => GetAvatar() is { myColliders: [CapsuleCollider capsule, ..] } ? capsule : null;

    void TapInFlight(Vector2 pos, QorBattleManager battle)
    {
        if (lockTapSkill || goHitAttack || Time.Now < tapSkillPermissionTime || !battle.CheckTutorialPlayerTapOperation()
            || QorInputManager.Instance.Alive()?.raycastGUI(Camera.Main, pos) == true)
        {
            return;
        }
        ignoreShotStopCheck = true;
        SetNowMode(CharaMode.TapSkill);
        GoTapSkill();
        battle.NotifyTapSkill();
    }

    /// <summary>Contacts slow the unit along the stage, most in a head-on collision and on rough ground.</summary>
    void Brake(RigidBody body, in Contact c)
    {
        if (fixedDirection.Length() <= 0.01f)
            return;
        var headOn = MathF.Min(MathF.Abs(Vector3.Dot(c.Normal, Maths.Normal(fixedDirection))), 1);
        var rough = c.Collider.Material is { IsPlain: false } material ? Math.Clamp(2 * material.Friction, 0, 1) : 1;
        var loss = Maths.Lerp(collisionBreakMinMax.X, collisionBreakMinMax.Y, headOn) * rough;
        body.Velocity *= new Vector3(1, 1, Math.Clamp(1 - loss, 0, 1));
    }

    bool IsFlightOver(float flight)
    {
        var late = Time.Now > shotTime + LongestFlight;
        if (flight <= ShortestFlight)
        {
            shotEndSpeedCheck = late;
            return false;
        }
        shotEndSpeedCheck |= late;
        if (ignoreShotStopCheck || Battle is not { } battle || battle.CheckTutorialTapPhase() || GetRigidbody() is not { } body)
            return false;
        var (chance, pace) = SlidesCrates(battle) ? (LastChanceAmongCrates, MathF.Max(flight / UsualFlight, 1)) : (LastChance, 1);
        astray = hasBounced && Straying(battle, body.Velocity.Z) is > 0 and var share ? astray + share * pace * Time.Frame : 0;
        return shotEndSpeedCheck && body.Velocity.Length() < shotEndSpeed || astray > chance;
    }

    /// <summary>Share of this moment that counts for <see cref="LastChance"/>: 0 when it leads to somebody. Where no foe is left, it flies for treasures.</summary>
    /// <param name="speed">Along the stage.</param>
    float Straying(QorBattleManager battle, float speed)
    {
        return !battle.enemyUnits.Exists(static foe => foe.Alive()?.IsRunning() == true) ? 0
            : AreFar(battle.enemyUnits) && AreFar(battle.gimmickUnits) ? 1
            : MathF.Abs(speed) < Crawl ? .5f : 0;

        bool AreFar(List<QorBattleController2> units)
        {
            foreach (var unit in units)
            {
                // A train that waits for its turn is no aim.
                if (unit.Alive()?.IsRunning() != true || unit is QorCoasterGimmick)
                    continue;
                var way = unit.GetTargetPoint().Z - Transform.Position.Z;
                var ahead = way * speed > 0 ? MathF.Abs(speed) * Outlook : 0;
                if (MathF.Abs(way) - unit.GetTargetRadius() < NearEnough + ahead)
                    return false;
            }
            return true;
        }
    }

    /// <summary>They do so only as long as somebody flies.</summary>
    static bool SlidesCrates(QorBattleManager battle) => battle.gimmickUnits.Exists(static thing => thing is QorMoveBlockGimmick);

    void EndFlight()
    {
        ScoreAttack?.AddNoTapNoHitCount();
        if (Battle is { } battle && IsSentBack(battle))
            battle.Hints.NoteSentBack();
        SetNowMode(CharaMode.Standby);
    }

    /// <summary>Companions make way when somebody else flies, and nobody can fly over what hangs high up.</summary>
    bool BlocksFlight(in Contact c)
    {
        const float steep = .7f, high = 3;
        return c.Normal.Z < -steep && c.Point.Y < startY + high
            && QorSkillPoolManager.Instance.Alive()?.GetSkillManager(c.Object.Id)?.GetBattleController() is not QorPlayerBattleController2;
    }

    /// <summary>A flat kick has run into something that stands before all foes.</summary>
    bool IsSentBack(QorBattleManager battle)
    {
        const float recoil = 1;
        return isBlocked && shootVector.Y < shootVector.Z && Transform.Position.Z < farthestZ - recoil
            && battle.enemyUnits.TrueForAll(foe => foe.Alive()?.IsRunning() != true || foe.Transform.Position.Z > farthestZ);
    }
}
