namespace Vantoria.Game.Battle.Units.Party;

// What the unit meets in its flight, and what the flight asks of it.
public partial class QorPlayerBattleController2
{
    /// <summary>Lines that show the way of a shot, and the launch mark, lie so high above the ground.</summary>
    const float LineHeight = 0.7f;

    internal Flight Flight => field ??= new(this);

    public void SetTutorialStopZ(float z) => Flight.LessonLine = z;

    /// <summary>True when the unit has reached the tutorial's line.</summary>
    public bool CheckTutorialStopZ() => Flight.LessonLine == null;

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
        Flight.StopAtLesson();
        base.PhysicsStep();
        StandFirm();
        KeepPlaceOfRest();
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        FeelGround(c);
        if (nowMode == CharaMode.Shot)
            Flight.MayRest = true;
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        if (nowMode != CharaMode.Shot)
            return;
        Flight.Touch(c);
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

    /// <summary>Height of the unit's origin above its feet: some models have it in their middle, others between the feet.</summary>
    internal float OriginHeight => colliderHeight - (FirstCapsule?.Center.Y ?? 0);

    internal virtual bool LeansIntoFlight => true;

    internal bool IsHitStop => GetSkillManager()?.IsHitStop() == true;

    internal float GrownScale => powerUpSweets ? GetPowerUpScale() : 1;

    internal CapsuleCollider? FirstCapsule => GetAvatar() is { myColliders: [CapsuleCollider capsule, ..] } ? capsule : null;

    void TapInFlight(Vector2 pos, QorBattleManager battle)
    {
        if (lockTapSkill || goHitAttack || Time.Now < Flight.TapsFrom || !battle.CheckTutorialPlayerTapOperation()
            || QorInputManager.Instance.Alive()?.raycastGUI(Camera.Main, pos) == true)
        {
            return;
        }
        Flight.Tap();
        SetNowMode(CharaMode.TapSkill);
        GoTapSkill();
        battle.NotifyTapSkill();
        battle.battleCameraScr.Alive()?.StayAtBlow();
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
}
