using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>
/// Cupola: A tower like others. With the weapon that is made for it, it is the shot itself: it goes off at the first touch, and is back in the next
/// wave.
/// </summary>
public partial class QorEva0thPlayerBattleController : QorEvaPlayerBattleController
{
    public string N2ShotSkillName = "";

    /// <summary>By skill level.</summary>
    public string[] N2AttackSkillName = new string[5];

    /// <summary>Seconds after a change of mode in which it may still lie against something.</summary>
    public float groundCollisionLockTime = .1f;

    /// <summary>The next touch sets it off.</summary>
    bool collisionAttackFlag;

    bool n2done;

    public override void InitEveryWave()
    {
        base.InitEveryWave();
        forceRestoreNextWave = IsEquippingSpecialWeapon();
    }

    public override void GoShotSkill()
    {
        if (IsEquippingSpecialWeapon())
            goSkill(N2ShotSkillName, true, false);
        else
            base.GoShotSkill();
    }

    public override void GoHitSkill()
    {
        if (IsEquippingSpecialWeapon())
            GoN2AttackSkill(skillLevel - 1);
        else
            base.GoHitSkill();
    }

    public override void GoTapSkill(int index)
    {
        if (IsEquippingSpecialWeapon())
            GoN2AttackSkill(index);
        else
            base.GoTapSkill(index);
    }

    /// <summary>A blow at it sets it off, too.</summary>
    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        if (!IsEquippingSpecialWeapon())
            base.notifyDamage(alldamage, turedamage, dead, weak);
        else if (alldamage != 0 && collisionAttackFlag)
            SetOff();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        collisionAttackFlag = IsEquippingSpecialWeapon() && nowMode is CharaMode.Shot or CharaMode.PreViewShot;
        // One that has missed everything goes off where it lies.
        if (oldmode == CharaMode.Shot && nowMode == CharaMode.Standby && IsEquippingSpecialWeapon())
            GoN2AttackSkill(skillLevel - 1);
        else if (nowMode == CharaMode.Out && IsEquippingSpecialWeapon())
            SetNowMode(CharaMode.DeadOut);
    }

    /// <summary>One that has been shot before the battle was interrupted is spent.</summary>
    public override void RecoveryAfter()
    {
        base.RecoveryAfter();
        if (IsEquippingSpecialWeapon() && IsField())
            Retire();
    }

    public override void ResetData()
    {
        base.ResetData();
        collisionAttackFlag = false;
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        (collisionAttackFlag, n2done) = (false, false);
        GetRigidbody()?.IsKinematic = false;
        SetColliderHit(true);
    }

    /// <summary>From high up it falls for longer, and strikes only when it lands.</summary>
    protected override IEnumerator Strike(int index, bool isTap)
    {
        yield return base.Strike(index, isTap);
        yield return SkillEnd();
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        checkCollisionAttack();
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        checkCollisionAttack();
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        if (!n2done)
            return;
        n2done = waitForSkillFinish = false;
        SetColliderHit(true);
    }

    void checkCollisionAttack()
    {
        if (collisionAttackFlag && Time.Now >= modeStartTime + groundCollisionLockTime)
            SetOff();
    }

    void SetOff()
    {
        if (goHitAttack)
            return;
        SetDirMode(DirMode.Right, true);
        GetRigidbody()?.IsKinematic = true;
        BeginBlow();
    }

    void GoN2AttackSkill(int index)
    {
        if (n2done)
            return;
        n2done = true;
        StartRoutine(GoOff(index));
    }

    IEnumerator GoOff(int index)
    {
        waitForSkillFinish = true;
        GetRigidbody()?.IsKinematic = true;
        goSkill(ByLevel(N2AttackSkillName, index), true, false);
        SetColliderHit(false);
        // Others may act sooner, but it must still be there when it lands.
        yield return SkillEnd();
        waitForSkillFinish = false;
        if (Battle?.battleMode == QorBattleManager.BattleMode.Game)
            Retire();
    }
}
