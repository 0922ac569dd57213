using System.Collections;

namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Made for one shot: at the first touch it does all that it can, and is gone until the next wave.</summary>
public partial class QorOdateButaPlayerBattleController2 : QorPlayerBattleController2
{
    /// <summary>Seconds after a change of mode in which it may still lie against something.</summary>
    public float groundCollisionLockTime = 0.1f;

    /// <summary>The next touch sets it off.</summary>
    bool collisionAttackFlag;

    public override void GoHitSkill()
    {
        SetDirMode(DirMode.Right, true);
        GetRigidbody()?.IsKinematic = true;
        GoTapSkill();
    }

    /// <summary>
    /// A blow at it sets it off, too, unless that has cost it a life: it gets up for its throw. On its mark it only waits: the battle would wait for
    /// that throw for ever.
    /// </summary>
    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        if (!IsAilmentTold && IsField() && !goHitAttack && GetReviveController() is not { m_StackReviveHp: > 0 })
            BeginBlow();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        collisionAttackFlag = nowMode switch
        {
            CharaMode.Shot or CharaMode.PreViewShot => true,
            // One that has missed everything lies there and waits.
            CharaMode.Standby => collisionAttackFlag,
            _ => false,
        };
        if (nowMode is CharaMode.HitSkill or CharaMode.TapSkill)
            StartRoutine(nameof(WaitForSkillAndDie), WaitForSkillAndDie());
        else if (nowMode == CharaMode.Out)
            SetNowMode(CharaMode.DeadOut);
    }

    public override void ResetData()
    {
        base.ResetData();
        collisionAttackFlag = false;
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        waitForSkillFinish = false;
        return base.NotifyBattleInitialize();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        StopWaiting();
    }

    /// <summary>One that has been shot before the battle was interrupted is spent.</summary>
    public override void RecoveryAfter()
    {
        base.RecoveryAfter();
        if (IsField())
            Retire();
    }

    public override void RestartSkillPreView()
    {
        collisionAttackFlag = false;
        if (GetRigidbody() is { } body)
            (body.IsKinematic, body.UseGravity) = (false, true);
        SetAlphaAnimation(1, 0, false);
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        Touch();
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        if (Time.Now >= modeStartTime + groundCollisionLockTime)
            Touch();
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        SetAlphaAnimation(1, 0, false);
        StopWaiting();
    }

    protected override bool EndsEffects(CharaMode mode) => mode.IsBeaten() || mode == CharaMode.Win;

    void Touch()
    {
        if (!goHitAttack && collisionAttackFlag && nowMode is CharaMode.Shot or CharaMode.Standby or CharaMode.PreViewShot)
            BeginBlow();
    }

    IEnumerator WaitForSkillAndDie()
    {
        yield return Wait.FrameEnd;
        if (GetSkillManager()?.GetRunningSkill() is not { } skill)
            yield break;
        waitForSkillFinish = true;
        yield return WaitForSeconds(skill.intervalTime);
        waitForSkillFinish = false;
        Retire();
    }

    void StopWaiting()
    {
        StopRoutine(nameof(WaitForSkillAndDie));
        waitForSkillFinish = false;
    }
}
