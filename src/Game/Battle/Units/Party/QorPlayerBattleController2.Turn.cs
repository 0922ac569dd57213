using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// Changes of the unit's mode, and notifications of the battle.
public partial class QorPlayerBattleController2
{
    /// <summary>Seconds for which the gauges of the other members are shown at a shot.</summary>
    const float WatchersGaugeTime = 1.2f;

    /// <summary>Seconds from a hit or a tap until the unit looks for its next target.</summary>
    const float SkillStartTime = 0.1f;

    /// <summary>From where it touched somebody it has hardly bounced farther in a usual frame.</summary>
    const float LongestSlip = 0.2f;

    /// <summary>
    /// Companions on the field act in each turn automatically, with this share of what a tap in flight does. If that were as strong, aiming would
    /// be useless.
    /// </summary>
    public const float ShareOfTurns = .24f;

    [Passing]
    int scoreWeakHitCount;

    internal override float? Moment => nowMode == CharaMode.SecondSkill ? ShareOfTurns : 1;

    public override void ResetData()
    {
        base.ResetData();
        if (GetRigidbody() is { } body)
        {
            body.Interpolate = false;
            ResetRigidbodyDrag();
        }
        runHitAttack = goHitAttack = waitForSkillFinish = false;
        SetPowerUpSweets(false);
        WashOutDye();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (powerUpSweets && (nowMode.IsBeaten() || nowMode == CharaMode.Lose))
            StartBodyScalingOut(nowMode == CharaMode.Out);
        if (nowMode is CharaMode.Dead or CharaMode.Out && oldmode.IsBeforeShot())
            QorBattleManager.Instance.Alive()?.ShotOrder.Leave(this);
        Onward.BeginAct();
        // Nobody goes on beaming at what he has missed.
        if (oldmode == CharaMode.Shot && nowMode is CharaMode.Standby or CharaMode.HitSkill or CharaMode.TapSkill)
            GetAvatar()?.ResetFace();
        // Whoever is still on his way when the next one begins must not be drawn back to where his foe had stood.
        if (nowMode != CharaMode.Standby)
            Chase = Vector3.Zero;
        if (nowMode.IsInLine())
        {
            Onward.ClimbedFrom = null;
            TakeTreat();
        }

        switch (nowMode)
        {
            case CharaMode.None:
                StopRoutines();
                StopSkillAnimation(true);
                GoIdleSkill();
                SetDirMode(DirMode.Right, false);
                break;
            case CharaMode.Set:
                Gaze.Unlock();
                nowEnemySearchMode = SearchMode.TapSkill;
                break;
            case CharaMode.Pull:
                Gaze.Unlock();
                StartRoutine(Pull.Hold());
                break;
            case CharaMode.ShotWait:
                StartRoutine(Pull.End());
                break;
            case CharaMode.Shot:
                Flight.Expect();
                StartRoutine(Flight.Run());
                ShowPartyGauges();
                break;
            case CharaMode.HitSkill:
                StartRoutine(startHitSkill());
                break;
            case CharaMode.TapSkill:
                // Leaning back in a steep flight, what it throws ahead would go to the sky.
                FixedLeftRightTransform();
                StartRoutine(startTapSkill());
                break;
            case CharaMode.Standby:
                nowEnemySearchMode = skillLevel switch
                {
                    0 => SearchMode.NormalSkillLv1,
                    >= 1 and <= 4 => (SearchMode)skillLevel,
                    _ => SearchMode.NormalSkillLv5,
                };
                // Whoever has flown past the last foe looks back at once.
                if (!HasAllFoesBehind())
                    SetDirLock(3);
                SetDirMode(DirMode.TargetEnemy, false);
                break;
            case CharaMode.SecondSkill or CharaMode.FrontBackStep:
                if (nowMode == CharaMode.SecondSkill)
                    Onward.ExpectBlow();
                if (nowMode == CharaMode.SecondSkill && UnitOf(targetId) is { } target && IsShutOff(target))
                    (targetId, isTargetPos) = (0, false);
                FixedLeftRightDirection();
                SetDirMode(DirMode.Free, true);
                break;
            case CharaMode.Win or CharaMode.Lose or CharaMode.PreViewSet:
                Gaze.Unlock();
                // Whoever is still in flight no longer leans into it: on the way down he would stand on his head.
                if (dirMode == DirMode.MoveRight)
                    SetDirMode(DirMode.Right, false);
                break;
            case CharaMode.RouletteWait:
                Pull.ForgetLesson();
                break;
        }
        TellPet(oldmode);
    }

    public override bool IsWaitForSkillFinish() => waitForSkillFinish;

    public override bool IsAlwaysLockHorizon() => true;

    public override void SetRigidbodyMaxVelocity()
    {
        if (GetRigidbody() is { } body)
            (body.MaxAngularVelocity, body.MaxDepenetrationVelocity) = (maxAngularVelocity, maxDepenetrationVelocity);
    }

    public override bool IsLanded(float height) => RayToLand(height, landMask);

    public virtual IEnumerator NotifyBattleInitialize()
    {
        LeaveOutLaterRules(IsNpc() && !IsFriend() ? Battle?.GetNpcPlusNum(charaJob) ?? 0 : 0);
        OnBattleInitialize.Raise();
        TakeTreat();
        lockTapSkill = false;
        yield break;
    }

    /// <summary>Called each time the fight begins: with a wave, and again after a continue.</summary>
    public virtual IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        GetGiantKillingSystem()?.CheckEnableWave(Battle?.enemyUnits);
        Field?.BeginWave();
        if (GetGutsSystem() is { gutsHealSkillName.Length: > 0 } guts)
            yield return guts.GutsRecovery(battleTurn, continueFlag, delayTime);
    }

    public virtual void NortifySetupNextWaveState()
    {
        foreach (var trait in traits)
            trait.NextWave();
    }

    public virtual void NotifyBattleRetry()
    {
        AbsoluteResetAllSkillBuff();
        BeginTraitsAgain();
        OnBattleRetry.Raise();
        lockTapSkill = false;
        GetGutsSystem()?.RecoveryReviveCount();
    }

    public virtual void NotifyBattleContinue(bool powerUpFlag)
    {
        foreach (var trait in traits)
            trait.BattleContinues(powerUpFlag);
        OnContinue.Raise(powerUpFlag);
        lockTapSkill = false;
        GetGutsSystem()?.RecoveryReviveCount();
    }

    public virtual void NotifyBattleDestroy()
    {
        AbsoluteResetAllSkillBuff();
        BeginTraitsAgain();
    }

    public virtual void NotifyBattleWin() { }

    public virtual void NotifyShotRouletetResult(ShotRouletteResult result) { }

    public virtual void NotifySummonedByPrincessOrder() { }

    public virtual void RestartSkillPreView() { }

    public virtual void RestartNPCLevelUp() { }

    /// <summary>What a tap has set off goes on, though <see cref="IsSkillInterval"/> doesn't tell it.</summary>
    public virtual bool IsTapSkillInterval() => false;

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        if (dead)
            ScoreAttack?.AddCharacterDeadCount();
    }

    public override void NotifyRecoveryHP(int useid, float recoveryValue)
    {
        base.NotifyRecoveryHP(useid, recoveryValue);
        Battle?.Tricks.Heals |= recoveryValue > 0;
    }

    public override void NotifyKill(int targetID, bool weak)
    {
        NoteBlow(weak);
        Battle?.ScoreAttackIncrementTapSkillParallelKillCount();
    }

    public override void NotifyHitDamage(int targetID, float alldamage, float turedamage, bool weak) => NoteBlow(weak);

    /// <summary>A blow of its own, or of whoever acts for it.</summary>
    internal void NoteBlow(bool weak)
    {
        Onward.NoteBlow();
        if (weak)
            AddScoreWeakHitCount();
    }

    /// <summary>Counts a weak-point hit for the score, once in a flight.</summary>
    public void AddScoreWeakHitCount()
    {
        if (++scoreWeakHitCount == 1)
            ScoreAttack?.AddWeakHitCount();
    }

    public void ResetScoreWeakHitCount() => scoreWeakHitCount = 0;

    public void SetMyPet(QorPetBattleController? pet) => myPet = pet;

    public QorPetBattleController? GetMyPet() => myPet.Alive();

    protected override void CreationStep()
    {
        base.CreationStep();
        isSpeedLimit = true;
    }

    protected override void StartStep()
    {
        base.StartStep();
        (fixedOldPos, fixedDirection) = (Transform.Position, Vector3.Zero);
    }

    protected override void FrameStep()
    {
        if (isSpecialSpeedLimit
            && nowMode is CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby or CharaMode.SecondSkill or CharaMode.FrontBackStep)
            LimitMovement();
        base.FrameStep();
        if (IsHitStop)
            return;

        if (goHitAttack && !runHitAttack)
        {
            runHitAttack = true;
            // In a long frame it has bounced out of reach by now, and a slow machine would lose the blow.
            if (Vector3.Distance(Transform.Position, struckAt) > LongestSlip)
                Transform.Position = struckAt;
            SetNowMode(CharaMode.HitSkill);
            GoHitSkill();
            Battle?.NotifyHitSkill();
            Battle?.battleCameraScr.Alive()?.StayAtBlow();
        }
        var position = Transform.Position;
        // Whatever moves it: a coin that somebody passes through belongs to him.
        if (nowMode.IsStriking() && position != fixedOldPos)
            CheckItemHit(fixedOldPos, position);
        (fixedDirection, fixedOldPos) = (position - fixedOldPos, position);
    }

    protected IEnumerator startHitSkill()
    {
        ScoreAttack?.AddNoTapAddHitCount();
        SetDirMode(DirMode.Right, true);
        yield return Wait.Seconds(SkillStartTime);
        var patience = new Patience();
        while (IsSkillInterval() && patience.With(this))
            yield return null;
        StandBy();
    }

    protected virtual IEnumerator startTapSkill()
    {
        SetDirMode(DirMode.Right, true);
        yield return Wait.Seconds(SkillStartTime);
        var patience = new Patience();
        while ((IsSkillInterval() || IsTapSkillInterval()) && patience.With(this))
            yield return null;
        StandBy();
    }

    protected override bool IsBusy => base.IsBusy || IsTapSkillInterval();

    protected static readonly int landMask = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick, (int)Layer.Enemy);

    /// <summary>The score of a battle that is fought for one.</summary>
    internal static UltimateInfo? ScoreAttack =>
        Battle?.IsScoreAttackActivityBattle() == true ? QorDynamicStatusManager.Instance.Alive()?.BattleData?.ultimateInfo : null;

    void StandBy()
    {
        if (IsRunning() && IsBattle())
            SetNowMode(CharaMode.Standby);
    }

    void ShowPartyGauges()
    {
        if (Battle is not { } battle || battle.battleHpManagerGUI.Alive() is not { } gauges)
            return;
        gauges.ShowAll(false);
        foreach (var unit in battle.playerUnits)
        {
            if (unit != null)
                gauges.ShowId(unit.GetID(), unit == this ? 0 : WatchersGaugeTime);
        }
    }

    void TellPet(CharaMode oldmode)
    {
        if (GetMyPet() is not { } pet)
            return;
        if (!IsRunning() && !IsResurrection())
            pet.NotifyMasterDied();
        else if (oldmode != CharaMode.Dead || nowMode != CharaMode.Transform)
            pet.NotifyMasterAlive();
    }

    /// <summary>Keeps the unit in the stage, and its way along it below the limit.</summary>
    void LimitMovement()
    {
        if (Battle is not { battleState: QorBattleManager.BattleState.Battle } battle)
            return;
        var position = battle.ClampStageOutZ(Transform.Position);
        var longest = specialSppedLimitValue * Time.Frame;
        position.Z = fixedOldPos.Z + Math.Clamp(position.Z - fixedOldPos.Z, -longest, longest);
        if (position != Transform.Position)
            Transform.Position = position;
    }
}
