using System.Collections;

namespace Vantoria.Game.Battle.Units;

// How a unit lives through a battle. What it is doing is its mode, and only SetNowMode leads to another one.
// A companion: RouletteWait, Set, Pull, ShotWait, Shot; HitSkill or TapSkill; from then on Standby, and in each turn FrontBackStep and SecondSkill.
// An enemy: Enter, Standby, and in each turn SecondSkill.
// Who is beaten is Dead, and may get up through Resurrection; or not there any more: Out, DeadOut, LoseAWave.
public partial class QorBattleController2
{
    /// <summary>Layer of a unit that is locked down: unlike the dead it can still be hit.</summary>
    const int DownLockLayer = (int)Layer.PrincessAndPet;

    const float DyingShare = 0.2f;

    /// <summary>Seconds of a revival without a skill of its own.</summary>
    const float ResurrectionTime = 1.5f;

    /// <summary>Changed only by <see cref="SetNowMode"/>.</summary>
    internal CharaMode nowMode;

    internal float modeStartTime;

    public CharaMode GetNowMode() => nowMode;

    public virtual void SetNowMode(CharaMode mode)
    {
        if (mode == nowMode)
            return;
        var oldMode = nowMode;
        (nowMode, modeStartTime) = (mode, Time.Now);
        ResetInvalidSkillSpeedLimit();

        if (partsType == PartsType.Body && EndsEffects(mode))
            ResetAllSkillBuff(mode != CharaMode.Win);
        if (mode is CharaMode.None or CharaMode.Set or CharaMode.Pull or CharaMode.Dead or CharaMode.Out or CharaMode.RouletteWait
            or CharaMode.DeadOut or CharaMode.PreViewSet)
        {
            ResetRigidbodyDrag();
        }
        // A fallen unit's own skill can no longer be asked for.
        if (mode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut)
            UpdateNpcSkillButtons();
        if (EndsAttack(mode))
            attack?.End();
        battleChangeMode(oldMode);
        foreach (var trait in traits)
            trait.ModeChanged(oldMode);
    }

    /// <summary>Modes that end the unit's effects; after a victory some of them stay.</summary>
    protected virtual bool EndsEffects(CharaMode mode) => mode is CharaMode.Out or CharaMode.Lose or CharaMode.LoseAWave or CharaMode.Win;

    static bool EndsAttack(CharaMode mode) => mode.IsInLine() || mode.IsBeaten()
        || mode is CharaMode.None or CharaMode.Transform or CharaMode.Runaway or CharaMode.Win or CharaMode.Lose;

    /// <summary>Sets the mode of the unit and of all its parts.</summary>
    public void SetNowModeWithParts(CharaMode mode)
    {
        SetNowMode(mode);
        foreach (var group in PartGroups)
            group.SetNowMode(mode);
    }

    /// <summary>Called after every change of the mode.</summary>
    public virtual void battleChangeMode(CharaMode oldmode)
    {
        AvatarResetLookAt(nowMode);
        OnChangedCharaMode.Raise(oldmode);
    }

    public virtual void SetDeadMode()
    {
        foreach (var group in PartGroups)
            group.Dead(group.callDeadModeIfParentDead);
        SetNowMode(CharaMode.Dead);
        GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        SetPlayerUnitDeadForMission();
    }

    /// <summary>Takes the unit out of the battle.</summary>
    public virtual void SetOutMode(bool deadHeart)
    {
        var battle = QorBattleManager.Instance.Alive();
        var record = QorDynamicStatusManager.Instance.Alive()?.BattleData;
        if (myUnitType == UnitType.Player && battle.Alive()?.IsScoreAttackActivityBattle() == true)
            record?.ultimateInfo.AddCharacterDeadCount();

        var oldMode = nowMode;
        SetNowMode(CharaMode.Out);
        if (this is QorPlayerBattleController2 && battle != null
            && battle.princessUnit.Alive() is { PrincessOrderState: QorPrincessBattleController2.PrincessOrderStates.None })
        {
            record?.DamageToPlayerTypeTotalHp(battle.nowWaveIndex, (long)hpPower, (long)hpPower);
        }
        hpPower = 1;
        Object.SetActive(false);
        SetPlayerUnitDeadForMission();
        battle.Alive()?.NotifyOutOfField(this, oldMode, deadHeart);
    }

    /// <summary>Fails the mission to lose no unit.</summary>
    void SetPlayerUnitDeadForMission()
    {
        if (myUnitType == UnitType.Player && QorBattleManager.Instance.Alive()?.IsExWaveBattle() == false && !IsCalled()
            && QorDynamicStatusManager.Instance.Alive() is { } state)
        {
            state.BattleData.isPlayerUnitsNoDead = false;
        }
    }

    public virtual void NotifyTurnEnd()
    {
        turnEndEvent.Raise(this);
        foreach (var trait in traits)
            trait.TurnEnds();
        if (nowMode != CharaMode.Dead)
            return;
        if (GetBuff(BuffType.DownLock) != null)
            GetAvatar()?.SetColliderLayer(DownLockLayer);
        else if (GetsUp)
            StartRoutine(StartResurrection());
    }

    /// <summary>Whether it gets up when it is down at the end of a turn or a wave.</summary>
    internal virtual bool GetsUp => GetBuff(BuffType.Resurrection) != null;

    public virtual IEnumerator StartResurrection()
    {
        SetNowMode(CharaMode.Resurrection);
        battleTurn = Math.Max(battleTurn, 1);

        var waitTime = ResurrectionTime;
        if (GetBuff(BuffType.Resurrection) is { } buff)
        {
            EndDeathSkill();
            if (buff.ExecBuffSkill(GetSkillManager(), QorBuff2.BuffSkillType.InvalidSkill, true)?.Get<QorSkill2>() is { } skill)
                waitTime = skill.intervalTime;
            buff.StopIdleSkill();
            buff.buffIdleSkillAssetName = "";
        }
        yield return WaitForSeconds(waitTime);

        DeleteSkillBuff(BuffType.Resurrection, false);
        GetUp();
    }

    /// <summary>
    /// Before a skill with which it gets up: that of its fall may still run when it fell late in the turn, would let no other begin, and hides the
    /// unit at its end.
    /// </summary>
    protected internal void EndDeathSkill()
    {
        ForceStopSkill();
        SetDisplay(true, linkcollider: false);
    }

    /// <summary>A fallen unit stands on the field again.</summary>
    internal void GetUp()
    {
        hpPower = Math.Max(hpPower, 1);
        SetDirectionFromTransform();
        // A foe who was knocked onto it would press it through the ground.
        if (PhysicsWorld.CheckSphere(GetTargetPoint(), GetTargetRadius() / 2, Layers.Mask((int)Layer.Enemy), TriggerHits.Ignore))
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(this);
        Reappear();
        SetNowMode(CharaMode.Standby);
        if (GetAvatar() is { } avatar)
        {
            avatar.ChangeFace(QorAvatar.LooksType.Default);
            avatar.StartBlink();
            avatar.ResetCostume();
            // Whatever it got up with may have no motion of its own, and leave it lying.
            avatar.StopSkillAnimation(false);
        }
        NotifyResurrection();
    }

    /// <summary>The skill of its death may have hidden it.</summary>
    public virtual void Reappear() => SetDisplay(true, true);

    public virtual IEnumerator WaitForTurnEndProcess()
    {
        while (IsWaitForTurnEndProcess())
            yield return null;
    }

    public virtual bool IsWaitForTurnEndProcess() => nowMode == CharaMode.Resurrection || Array.Exists(traits, static trait => trait.HoldsTurn);

    /// <summary>Lies down again as before the battle was interrupted.</summary>
    public virtual void GoBattleRecoveryDeadBuff()
    {
        if (GetBuff(BuffType.DownLock) != null)
            GetAvatar()?.SetColliderLayer(DownLockLayer);
        RestartDeadSkillBuffIdle();
    }

    void RestartDeadSkillBuffIdle()
    {
        foreach (var buff in buffStatus)
            buff.GoIdleDeadSkill(GetSkillManager());
    }

    public bool IsDead() => nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut or CharaMode.Resurrection;

    public bool IsResurrection() => Object.Active && nowMode == CharaMode.Resurrection;

    /// <summary>Alive and on the stage.</summary>
    public bool IsRunning() => Object.Active && !nowMode.IsBeaten() && nowMode is not (CharaMode.Runaway or CharaMode.Resurrection);

    /// <summary>The unit is on the stage, in a mode in which it takes part in the fight.</summary>
    public bool IsBattle() => Object.Active && nowMode is CharaMode.Shot or CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby
        or CharaMode.SecondSkill or CharaMode.FrontBackStep or CharaMode.Bullet or CharaMode.Transform or CharaMode.Sleep
        or CharaMode.PreViewShot or CharaMode.PreViewSet;

    /// <summary>May start a second skill.</summary>
    public bool Check2ndSkillExec() => IsRunning() && nowMode == CharaMode.Standby;

    public bool Is2ndSkillRunning() => IsRunning() && nowMode is CharaMode.SecondSkill or CharaMode.FrontBackStep;

    /// <summary>An attack in steps goes on, and others wait.</summary>
    public virtual bool Is2ndAttackMode() => attack is { IsAwaited: true };

    public bool Is2ndAttackEnd() => !IsRunning() || !IsSkillInterval() && !Is2ndAttackMode();

    /// <summary>The next one may strike out in so many seconds. An attack in steps does not know when it ends.</summary>
    internal virtual bool LetsOthersStrike(float inSeconds) => !IsWaitForSkillFinish() && !Is2ndAttackMode()
        && GetSkillManager() is { } skills && skills.GetRunningSkill() is { leadTime: > 0 and var lead } && skills.IntervalLeft <= lead + inSeconds;

    /// <summary>Nothing of the unit's turn is left to wait for.</summary>
    public bool IsCompleteBattleAction() => !Object.Active || nowMode switch
    {
        CharaMode.Shot or CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.SecondSkill or CharaMode.FrontBackStep or CharaMode.PreViewShot
            or CharaMode.PreViewSet => false,
        CharaMode.Standby => GetSkillManager()?.CheckSkillRun() != true,
        _ => true,
    };

    /// <summary>It keeps the whole turn waiting, as reels do.</summary>
    public virtual bool IsWaitForSkillFinish() => false;

    /// <summary>A fifth of the hit points or fewer are left.</summary>
    public bool CheckDying() => GetHpPercent() <= DyingShare;

    internal static void UpdateNpcSkillButtons()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        if (battle.battleNpcSkillGUI.Alive() is { isShow: true } button)
            button.SetExecAnim();
        if (battle.battleNpcSkillGUIWindow.Alive() is { isShow: true } window)
            window.UpdateIconAndButtonDisp();
    }
}
