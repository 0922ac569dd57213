using System.Collections;

namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Dot: One splash, against the first thing that it touches, and then it is dry until the next wave.</summary>
public partial class QorBC402BattleController : QorPuchiPlayerBattleController
{
    const int PlusForMaterial = 10;

    /// <summary>Seconds in which it fades at most, and in which it is back.</summary>
    const float FADE_OUT_TIME = 1, FadeInTime = 0.5f;

    /// <summary>Seconds after the throw in which contact with the ground doesn't count.</summary>
    const float _groundCollisionLockTime = 0.1f;

    bool canSplash;

    /// <summary>True with enough copies: the party finds more materials.</summary>
    public bool IsUseMaterialUpBuff() => GetNpcPlusNum() >= PlusForMaterial;

    public override bool CheckOneMoreAttack() => false;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Who is only dry is back in the next wave, also where the fallen stay down.
        if (nowMode.IsInLine())
            forceRestoreNextWave = true;
        else if (nowMode is CharaMode.Dead or CharaMode.Out)
            forceRestoreNextWave = false;
        if (nowMode is CharaMode.Shot or CharaMode.PreViewShot)
            canSplash = true;
        else if (nowMode is not (CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby or CharaMode.SecondSkill or CharaMode.FrontBackStep
            or CharaMode.Bullet or CharaMode.Transform))
        {
            canSplash = false;
        }
    }

    public override void GoTapSkill(int index)
    {
        if (!goHitAttack)
            Splash(index);
    }

    public override void GoHitSkill()
    {
        if (Battle?.CheckStageOut(Transform.Position) != false)
            return;
        base.GoHitSkill();
        Splash(skillLevel - 1);
    }

    public override IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        SetAlphaAnimation(1, FadeInTime, false);
        return base.NotifyBattleStart(battleTurn, continueFlag, delayTime);
    }

    public override void NotifyBattleWin()
    {
        base.NotifyBattleWin();
        // All units that have fought are there to cheer.
        Object.SetActive(true);
        if (nowMode != CharaMode.Dead)
            SetAlphaAnimation(1, FadeInTime, false);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetMuteki(false);
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        SplashOnGround();
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        if (Time.Now - modeStartTime >= _groundCollisionLockTime)
            SplashOnGround();
    }

    void SplashOnGround()
    {
        if (goHitAttack || !canSplash || nowMode is not (CharaMode.Shot or CharaMode.Standby or CharaMode.PreViewShot))
            return;
        SetDirMode(DirMode.Right, true);
        GoTapSkill(skillLevel - 1);
    }

    void Splash(int index)
    {
        if (!canSplash || !IsRunning() || Battle?.CheckStageOut(Transform.Position) != false)
            return;
        canSplash = false;
        Attack.Play(SplashAndDry(index));
    }

    IEnumerator SplashAndDry(int index)
    {
        SetMuteki(true);
        while (nowMode == CharaMode.HitSkill && GetSkillManager()?.IsSkillInterval() == true)
            yield return null;
        SetNowMode(CharaMode.TapSkill);
        base.GoTapSkill(index);
        yield return Wait.FrameEnd;
        if (GetSkillManager()?.nowSkillScr.Alive() is not { } splash)
            yield break;
        var fades = MathF.Min(splash.intervalTime, FADE_OUT_TIME);
        yield return Attack.WaitTime(splash.intervalTime - fades);
        SetAlphaAnimation(0, fades, false);
        yield return Attack.WaitTime(fades);
        Retire();
    }
}
