using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>
/// A tower that went looking for its bell. It can't be pushed, its quilts swallow blows whole, and it rings before it strikes. Quilts of
/// others do not stop it.
/// </summary>
public partial class QorEvaPlayerBattleController : QorPlayerBattleController2, IQuilted
{
    /// <summary>Seconds after which it no longer waits for the ground.</summary>
    const float LongestFall = 10;

    /// <summary>Greatest distance from its feet to the ground when it stands.</summary>
    const float GroundSearch = .2f;

    /// <summary>Played when it has reached its place in the line.</summary>
    public string standbySkillName = "";

    /// <summary>The cut-in before an attack, in which it rings; empty: it strikes at once.</summary>
    public string attackCutInSkillName = "";

    /// <summary>In its flight it hangs in the air like a picture of itself while it rings.</summary>
    public bool stopMotionAtCutIn = true;

    /// <summary>Sweets make the tower twice as large, times this.</summary>
    public float scaleUpRate = 1;

    /// <summary>Towards the eye, in the line and after a victory: behind others there is room for a tower.</summary>
    public Vector3 offsetShotSetPosition;
    public float winPositionX;

    /// <summary>Mass while it stands; in flight it weighs as much as any unit.</summary>
    public float evaMass = 100;

    /// <summary>Height of the collider in flight, when the tower draws its feet in; 0: as it stands.</summary>
    public float shotColliderHeight;
    public Vector3 shotColliderCenter;

    /// <summary>An item; 0 for none.</summary>
    public int mySpecialWeapon;

    /// <summary>The tower always fights as if it held its special weapon.</summary>
    public bool equipSpecialWeapon;

    /// <summary>Quilts of enemies stop its hits, too.</summary>
    public bool disabledATFieldNeutralize;

    /// <summary>Has a special attack against enemies with quilts.</summary>
    public bool enabledSuicideAttackToEvaAngel;

    /// <summary>Taps are ignored while it is invisible.</summary>
    public bool isLimitedInputTouchInScreen;

    public QorEvaATFieldSystem ATFieldSys = new();

    bool viewingCutIn;

    float originalColliderHeight;
    Vector3 originalColliderCenter;

    public QorEvaATFieldSystem ATFieldSystem => ATFieldSys;

    public int fieldLevel => skillLevel;

    public override bool IsEquippingSpecialWeapon() => HoldsOwnWeapon(mySpecialWeapon, equipSpecialWeapon);

    /// <summary>Restores the initial state when a battle begins, and again after a continue.</summary>
    public virtual void Init() => InitEveryWave();

    public virtual void InitEveryWave() => Attack.End();

    public override void GoTapSkill(int index)
    {
        Attack.End();
        Attack.Play(Strike(index, isTap: true));
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Attack.End();
        Attack.Play(Strike(index, isTap: false));
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        !IsEnabledSweetsShield() && ATFieldSys.Swallow(alldamage, attributeDamage, addDamageData) is { } swallowed ? swallowed
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    public override bool IsEnabledATField() => ATFieldSys.FieldCount > 0 || base.IsEnabledATField();

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        GetRigidbody()?.Mass = nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.Shot or CharaMode.RouletteWait
            or CharaMode.PreViewShot or CharaMode.PreViewSet ? 1 : evaMass;
        ShapeCollider();
        if (nowMode == CharaMode.RouletteWait)
            InitEveryWave();
    }

    public override void StopSkill()
    {
        base.StopSkill();
        if (nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.RouletteWait or CharaMode.PreViewSet)
            goSkill(standbySkillName, false, false);
    }

    internal override bool LeansIntoFlight => false;

    public override void SetDirMode(DirMode value, bool instant) => base.SetDirMode(value == DirMode.MoveRight ? DirMode.Right : value, instant);

    /// <summary>A tower turns at once, not step by step.</summary>
    public override float GetDirectionHokanSpeed() => dirMode is DirMode.Right or DirMode.Front or DirMode.Left ? -1 : base.GetDirectionHokanSpeed();

    public override float GetPowerUpScale() => 2 * scaleUpRate;

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant) => Grow(powtype, instant, scaleUpRate);

    public override Vector3 GetShotWaitPosition() =>
        nowMode == CharaMode.Win ? base.GetShotWaitPosition() : base.GetShotWaitPosition() with { X = offsetShotSetPosition.X };

    public override Vector3 GetWinTargetPosition(Vector3 pos, float moveTime) => base.GetWinTargetPosition(pos, moveTime) with { X = winPositionX };

    public override QorNpcBuff? GetSpecialBuffAbility() => !disabledATFieldNeutralize
        ? HelpsOn(BattleStageType.CollaborationEva, QorNpcBuff.Types.ATFieldNeutralize)
        : enabledSuicideAttackToEvaAngel ? HelpsOn(BattleStageType.CollaborationEva, QorNpcBuff.Types.SuicideAttackAwakedEva13th) : null;

    public override IEnumerator NotifyBattleInitialize()
    {
        Init();
        return base.NotifyBattleInitialize();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        Init();
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        Init();
    }

    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        Init();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        Init();
    }

    protected virtual string GetCutInSkillName(bool isTap) => attackCutInSkillName;

    /// <summary>All steps of an attack, from the ringing on. Most towers have only one more.</summary>
    protected virtual IEnumerator Strike(int index, bool isTap)
    {
        yield return CutIn(isTap);
        GoUsualSkill(index, isTap);
        yield return Attack.WaitBlow();
    }

    protected IEnumerator CutIn(bool isTap)
    {
        if (attackCutInSkillName == "")
            yield break;
        viewingCutIn = true;
        var speed = GetRigidbody()?.Velocity ?? Vector3.Zero;
        if (isTap)
        {
            Attack.SetGravity(false);
            if (stopMotionAtCutIn)
                GetAvatar()?.SetAnimationSpeed(0);
        }
        goSkill(GetCutInSkillName(isTap), true, false);
        yield return SkillEnd();
        EndCutIn();
        if (!isTap)
            yield break;
        Attack.SetGravity(true);
        if (GetRigidbody() is { IsKinematic: false } body)
            body.Velocity = speed;
    }

    /// <summary>The skill of its trade, without the weapon that is made for it.</summary>
    protected void GoUsualSkill(int index, bool isTap)
    {
        if (isTap)
            base.GoTapSkill(index);
        else
            base.GoNormalSkill(index, true);
    }

    protected IEnumerator SkillEnd()
    {
        while (GetSkillManager()?.CheckSkillRun() == true)
            yield return null;
    }

    protected IEnumerator WaitForLanding()
    {
        for (var left = LongestFall; left > 0
            && !PhysicsWorld.CheckSphere(Transform.Position with { X = 0 }, GroundSearch, landMask); left -= Time.Frame)
            yield return null;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += EndCutIn;
    }

    protected override void StartStep()
    {
        base.StartStep();
        if (FirstCapsule is { } capsule)
            (originalColliderHeight, originalColliderCenter) = (capsule.Height, capsule.Center);
    }

    protected override void inputTouchDownEvent(Vector2 pos)
    {
        if (!isLimitedInputTouchInScreen || nowMode != CharaMode.Shot || Battle?.ContainsScreen(Transform.Position) == true)
            base.inputTouchDownEvent(pos);
    }

    void EndCutIn()
    {
        if (viewingCutIn && stopMotionAtCutIn)
            GetAvatar()?.SetAnimationSpeed(1);
        viewingCutIn = false;
    }

    void ShapeCollider()
    {
        if (shotColliderHeight <= 0 || originalColliderHeight <= 0 || FirstCapsule is not { } capsule)
            return;
        (capsule.Height, capsule.Center) = nowMode == CharaMode.Shot ? (shotColliderHeight, shotColliderCenter)
            : (originalColliderHeight, originalColliderCenter);
    }
}
