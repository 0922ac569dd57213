using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The turns of one wave: a unit is shot, then all sides act. Who wins or loses meanwhile is seen by the frame step, which stops all this.
public partial class QorBattleManager
{
    const float HealDelay = 1;

    /// <summary>Until the players' hit points show the party's effect on them.</summary>
    const float DeckHealTime = 2.2f;

    const float BuffEventDelay = 0.5f;
    const float StageMessageTime = 2;
    const float AllCharactersTime = 0.5f;
    const float AllCharactersSize = 3;
    const float HpGaugeTime = 3;
    const float LoseDelay = 0.5f;

    /// <summary>Turns since the state began; the first one has no buffs to count down.</summary>
    int playedTurns;

    /// <summary>How long the first shot waits for the healing.</summary>
    float healTime;

    string? shotSkillName;

    /// <summary>The enemy of this stage ends the battle by herself when nobody can hinder her.</summary>
    bool IsForcedFinishStage => IsBattleStageType(BattleStageType.ToaruEndymion) && IsBattleWaveType(BattleWaveType.LadyleeTangleroad);

    bool IsPrincessOrder => princessUnit.Alive() is { m_UsingPrincessOrder: not QorPrincessBattleController2.PrincessType.None };

    internal IEnumerator startBattleState()
    {
        yield return BeginWave();
        if (!resumeRecoveryTurn)
            lastPrincessOrder = false;
        playedTurns = 0;
        m_SkipAddKickCount = false;
        while (checkNextPlayer())
        {
            yield return OpenTurn();
            yield return ChooseAndPull();
            if (nowShotPlayer.Alive() is null)
                continue;
            yield return ShootUnit();
            if (IsPrincessOrder)
            {
                yield return EndOrderedShot();
                continue;
            }
            yield return PlayAllSides();
            yield return EndTurn();
            if (m_IsBattleFinishedByForcedToaruEndymion)
            {
                m_IsBattleFinishedByForcedToaruEndymion = resultWin = false;
                break;
            }
        }
        yield return EndWithoutShooter();
    }

    /// <summary>Waits until all players' units have done what they began.</summary>
    internal IEnumerator startWaitAllPlayerAction()
    {
        foreach (var unit in playerUnits.ToArray())
        {
            while (unit.Alive()?.IsCompleteBattleAction() == false)
                yield return null;
        }
        yield return Wait.Seconds(0.2f);
    }

    internal IEnumerator waitPlayerGroupSkillIntervalTime()
    {
        do
            yield return null;
        while (IsAnyInInterval());

        bool IsAnyInInterval()
        {
            foreach (var unit in playerUnits)
            {
                if (unit.Alive() is { } player && player.IsActive() && player.IsSkillInterval())
                    return true;
            }
            return false;
        }
    }

    internal IEnumerator WaitAndNotifyTurnEnd()
    {
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            unit.NotifyTurnEnd();
            isInBattleTime = false;
            yield return StepsOf(unit, unit.WaitForTurnEndProcess());
        }
    }

    IEnumerator BeginWave()
    {
        if (nowWaveScr.Alive() is { } wave)
            yield return wave.StartBattle(nowWaveIndex);
        pauseMenuWaitFlag = runingStageGimmick = false;
        battleStageGUI.Alive()?.ShowWindow(true);
        if (IsForcedFinishStage)
        {
            DispFreeMessageToaruEndymionStage();
            yield return Wait.Seconds(StageMessageTime);
        }
        while (battleSystemGUI.Alive()?.waveGUI.Alive()?.isViewing == true)
            yield return null;
        if (IsBattleWaveType(BattleWaveType.HatsuneMiku))
            battleSystemGUI.Alive()?.waveGUI.Alive()?.subWaveLabel.Alive()?.ShowLabel(true);
        if (!firstWaveEndFlag)
        {
            StartRoutine(startPrincessBuffEvent(BuffEventDelay));
            if (totalContinueCount < 1)
                QorPrincessVoiceManager.Instance.Alive()?.PlayBattleStartVoice(1, 1);
        }

        var isContinued = continueFlag;
        healTime = 0;
        if (isContinued || battleTurn == 1 && IsExWaveBattle() && !IsWithoutHealing())
        {
            StartRoutine(startAllPlayerHealing(HealDelay));
            healTime = IsExistDeckEffect(QorDeckEffectData.EffectTypes.HP) ? DeckHealTime : 0;
            continueFlag = false;
        }
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 player)
                continue;
            StartRoutine(player.NotifyBattleStart(battleTurn, isContinued, healTime));
            player.waitForSkillFinish = false;
            player.DeleteFeature(UnitFeature.OneMoreAttack);
        }
        if (!isContinued && battleTurn == 1 && !resumeRecoveryTurn)
            WeakenEnemies();
        battleStageGUI.Alive()?.SetKickCount(BattleRecord.GetTotalShotCount(true));
        if (startTutorialWaveStart())
            yield return StartRoutine(nameof(waitTutorialWaveStart), waitTutorialWaveStart());
    }

    /// <summary>Stages that set attributes or forbid to return take the healing before the extra wave away.</summary>
    bool IsWithoutHealing() =>
        IsExistInPartySatanOrPuchiHerme() && (IsAttributeBattle() || IsNewAttributeBattle() || IsNoneResurrectionBattle())
        || IsAttributeBattle() && !m_ForcedAttributeBattleData.IsForcedAttributeResurrectionBattle();

    /// <summary>What the princesses wear takes hit points from all enemies, but never the last ones.</summary>
    void WeakenEnemies()
    {
        var share = Share(BattleRecord.PlayerPrincessBuff) + Share(BattleRecord.FriendPrincessBuff);
        if (share <= 0)
            return;
        for (var i = 0; i < enemyUnits.Count; i++)
        {
            if (enemyUnits[i].Alive() is not { } enemy)
                continue;
            // Hundredths of a percent.
            var cut = MathF.Floor(share / 100f / 100 * enemy.GetMaxHp());
            if (cut < 0 || enemy.hpPower - cut <= 0)
                continue;
            enemy.hpPower -= cut;
            BattleRecord.SubTotalHp(nowWaveIndex, (long)cut, (long)cut);
            battleStageGUI.Alive()?.AddHp(-(long)cut);
        }

        static int Share(QorPrincessEquipItems worn) =>
            worn.getMainType() == QorPrincessEquipItem.MainEffectType.EnemyHPDown ? worn.getMainValue(QorPrincessEquipItem.MainEffectType.EnemyHPDown) : 0;
    }

    IEnumerator OpenTurn()
    {
        while (pauseMenuOpenFlag)
            yield return null;
        if (battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.DispKikCount();
            if (!m_SkipAddKickCount)
                stageGui.AddKickCount();
        }
        m_SkipAddKickCount = false;
        if (battleCameraScr.Alive() is { } camera)
        {
            camera.SetAutoCameraToPlayerArea(turnChangeCameraMoveTime, false, isCameraOut);
            camera.SetAllLimmit(true);
        }
        isCameraOut = false;
        SetCameraControl(true);
        setNextPlayer();
        SetPrincessMode(CharaMode.Set);

        // A shot that the princess ordered is no turn of its own.
        if (playedTurns > 0)
        {
            if (!lastPrincessOrder)
                decrementAllSkillBuff(turnEnd: true, player: true, supporter: true, enemy: false);
            if (IsForcedFinishStage)
                DispFreeMessageToaruEndymionStage();
        }
        if (!resumeRecoveryTurn && !lastPrincessOrder)
            decrementAllSkillBuff(turnEnd: true, player: false, supporter: false, enemy: true);
        ScoreAttackInitializeTapSkillParallelKillCount();
        ResetPlayerCharacterSkillSecondForce(true);
        shotSkillName = null;
        if (healTime > 0)
        {
            yield return Wait.Seconds(healTime);
            healTime = 0;
        }
        ResumeSnapshot(false, true);
    }

    /// <summary>Ends when the princess has kicked the chosen unit, or when nobody is left to choose.</summary>
    IEnumerator ChooseAndPull()
    {
        do
        {
            if (IsPrincessOrder && nowShotPlayer == null)
            {
                // The called unit is gone before its shot; this turn's own is still to come.
                CancelPrincessOrder();
                m_SkipAddKickCount = false;
            }
            if (!IsPrincessOrder)
                OpenChoice(true);
            while (nowShotPlayer == null)
            {
                // All who waited may be gone, also while the roulette is open.
                if (!checkNextPlayer())
                    yield break;
                yield return null;
            }
            HideBattleTotalDamageManager();
            if (startTutorialPreShot())
                yield return StartRoutine(nameof(waitTutorialPreShot), waitTutorialPreShot());

            // Until it is pulled, another one may still be chosen.
            while (nowShotPlayer.Alive() is { } chosen && chosen.nowMode != CharaMode.Pull)
                yield return null;
            OpenChoice(false);
            battleShotLineManagerGUI.Alive()?.ShowWeakPoint();
            SetPrincessMode(CharaMode.Pull);
            while (nowShotPlayer.Alive() is { nowMode: CharaMode.Pull } pulled)
            {
                princessUnit.Alive()?.SetShotVector(pulled.GetShotVector());
                yield return null;
            }
            if (nowShotPlayer.Alive() is not { } letGo || letGo.nowMode == CharaMode.Set)
            {
                SetPrincessMode(CharaMode.Set);
                nowShotPlayer.Alive()?.StopSkill();
                continue;
            }
            SetPrincessMode(CharaMode.ShotWait);
            isInBattleTime = true;
            while (princessUnit.Alive()?.nowMode == CharaMode.ShotWait)
                yield return null;
            while (princessUnit.Alive()?.nowMode == CharaMode.Shot)
                yield return null;
        }
        while (nowShotPlayer == null || nowShotPlayer.nowMode == CharaMode.Set);
    }

    /// <summary>Lets the roulette and the skill buttons be shown.</summary>
    void OpenChoice(bool open) =>
        npcSkillUpdate = npcSkillFlag = rouletteFlag = rouletteUpdate = princessSkillUpdate = princessSkillFlag = open;

    void SetPrincessMode(CharaMode mode) => princessUnit.Alive()?.SetNowMode(mode);

    IEnumerator ShootUnit()
    {
        EnabledSearchGimmick = true;
        ScoreAttackJudgeNoUsePlayerAndFriendCharacter();
        var shotId = 0;
        if (nowShotPlayer.Alive() is { } shot)
        {
            shotId = shot.GetID();
            Release(shot);
            yield return null;
        }
        // Another unit may take over the flight.
        while (nowShotPlayer.Alive()?.IsShot() == true)
            yield return null;

        if (nowShotPlayer.Alive() is { } landed)
        {
            if (!string.IsNullOrEmpty(shotSkillName))
                landed.StopSkill(shotSkillName);
            landed.myAvatar.Alive()?.StopSkillAnimation("jump", false);
            battleHpManagerGUI.Alive()?.ShowId(landed.GetID(), HpGaugeTime);
        }
        battleShotLineManagerGUI.Alive()?.ResetTarget();
        if (nowShotPlayer.Alive() is { } still)
            yield return StartRoutine(nameof(WaitForMySkillFinish), WaitForMySkillFinish(still));

        battleRouletteGUI.Alive()?.DelIcon(shotId);
        ScoreAttackJudgeTapSkillParallelKill();
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            unit.NotifyTapSkillEnd(out var needWait);
            if (needWait)
                yield return StepsOf(unit, unit.ProcessAfterTapSKillEnd());
        }
        yield return m_CoroutineForAutoNPC = StartRoutine(CheckAndInterruptAutoNPCs(true));
    }

    void Release(QorPlayerBattleController2 shot)
    {
        var isOrder = IsPrincessOrder;
        shot.atkOrder = shotCount;
        shot.ResetScoreWeakHitCount();
        if (!isOrder)
        {
            CheckAndLossSkillBuffAtShot();
            if (m_ForbidShotBattleData.IsForbidShotBattle)
                shot.AddForbidShotBuff(m_ForbidShotBattleData);
            decrementAllSkillBuff(turnEnd: false, player: true, supporter: true, enemy: false);
        }
        shot.SetNowMode(CharaMode.Shot);
        shotCount++;
        if (isOrder)
        {
            battlePrincessSkillGUI.Alive()?.ClearKickCount();
        }
        else
        {
            BattleRecord.AddTotalShotCount(nowWaveIndex);
            battleShotCount++;
            battlePrincessSkillGUI.Alive()?.SubKickCount();
            if (battleNpcSkillGUI.Alive() is not null)
                BattleNpcSkillSubKickCount();
        }
        shot.GoShotSkill();
        shotSkillName = shot.mySkillManager.Alive()?.nowSkillScr.Alive()?.Name;
        battleShotLineManagerGUI.Alive()?.SetTarget(shot);
    }

    /// <summary>After a unit that the princess called nobody else acts, and the same turn goes on.</summary>
    IEnumerator EndOrderedShot()
    {
        yield return StartRoutine(nameof(startSummonSkillByNowShotPlayer), startSummonSkillByNowShotPlayer(shotCount - 1));
        yield return FadeOutAndDeletePrincessOrderUnit();
        lastPrincessOrder = runingStageGimmick = true;
        foreach (var entry in gimmickUnits.ToArray())
        {
            if (entry.Alive() is QorFrontierGimmickBattleController gimmick && gimmick.IsActive())
                yield return StepsOf(gimmick, gimmick.WaitForUpdatingByGimmickTurn());
        }
        runingStageGimmick = false;
    }

    IEnumerator PlayAllSides()
    {
        lastPrincessOrder = false;
        if (battleTurn > 1 || supporterUnits.Count > 0)
        {
            ShowAllCharacters(null);
            yield return Wait.Seconds(nextTurnCameraIntervalTime);
        }
        turnEndMinimumTime = Time.Now;
        if (petUnits.Count > 0)
        {
            yield return StartRoutine(nameof(startPetSkill), startPetSkill());
            yield return Wait.Seconds(petTosupporterIntervalTime);
        }
        if (supporterUnits.Count > 0 && IsBattleWaveType(BattleWaveType.Normal))
            yield return PlaySupporters();

        yield return StartRoutine(nameof(startPlayer2ndSkill), startPlayer2ndSkill());
        yield return Wait.Seconds(playerToEnemyIntervalTime);
        yield return StartRoutine(nameof(WaitForPlayersSkillFinish), WaitForPlayersSkillFinish());
        yield return m_CoroutineForAutoNPC = StartRoutine(CheckAndInterruptAutoNPCs(false));
        if (supporterUnits.Count > 0 && IsBattleWaveType(BattleWaveType.Lupin) && battleTurn >= 2)
            yield return PlaySupporters();

        if (nowStageScr.Alive()?.waitAllPlayerActionForEnemyTurn == true)
            yield return StartRoutine(nameof(startWaitAllPlayerAction), startWaitAllPlayerAction());
        yield return StartRoutine(nameof(startEnemy2ndSkill), startEnemy2ndSkill());

        if (nowWaveScr.Alive() is { } wave)
        {
            if (wave.waitAllPlayerActionForGimmickTurn)
                yield return StartRoutine(nameof(startWaitAllPlayerAction), startWaitAllPlayerAction());
            runingStageGimmick = true;
            yield return wave.StartGimmickTurn(battleTurn, nowWaveIndex);
            runingStageGimmick = false;
        }
        yield return StartRoutine(nameof(startGimmick2ndSkill), startGimmick2ndSkill());
    }

    IEnumerator PlaySupporters()
    {
        yield return StartRoutine(nameof(startSupporter2ndSkill), startSupporter2ndSkill());
        yield return Wait.Seconds(supporterToPlayerIntervalTime);
    }

    IEnumerator EndTurn()
    {
        // What a fallen unit drops needs its time.
        while (Time.Now < turnEndMinimumTime)
            yield return null;
        yield return StartRoutine(nameof(waitPlayerGroupSkillIntervalTime), waitPlayerGroupSkillIntervalTime());
        yield return StartRoutine(nameof(WaitAndNotifyTurnEnd), WaitAndNotifyTurnEnd());
        if (IsForcedFinishStage)
            yield return processForCertainVadirolIndexEndymion();
        yield return Wait.Seconds(turnEndIntervalTime);
        resumeRecoveryTurn = false;
        battleTurn++;
        playedTurns++;
    }

    /// <summary>Nobody is left who could be shot: lost, except where the battle only counts what was reached.</summary>
    IEnumerator EndWithoutShooter()
    {
        yield return Wait.Seconds(LoseDelay);
        if (resultWin)
            yield break;
        while (pauseMenuOpenFlag)
            yield return null;
        var next = Run.SelectBattleType switch
        {
            QorDynamicStatusManager.BattleType.TreasureShip or QorDynamicStatusManager.BattleType.ExTreasureShip
                or QorDynamicStatusManager.BattleType.DamageTrial => BattleState.Win,
            QorDynamicStatusManager.BattleType.TowerCollapse => BattleRecord.CheckWaveClear(nowWaveIndex) ? BattleState.Win : BattleState.NextWave,
            QorDynamicStatusManager.BattleType.CheckerBasters when QorGenericFunction.Instance.CheckEvasionCheckerBastersStage(nowStageID) => BattleState.Win,
            _ => BattleState.Lose,
        };
        if (next == BattleState.Win)
        {
            clearWaveCount = nowWaveIndex + 1;
            if (Run.IsDamageTrialStage())
                UpdateEnemyPopInfo();
        }
        changeBattleState(next);
    }

    void ShowAllCharacters(Transform? target) => battleCameraScr.Alive()?.SetAutoCameraToAllCharacter(
        AllCharactersTime, target, AllCharactersSize, false, false, Qor2DCameraController.EndLimitMode.None, true);

    /// <summary>Runs what a unit does by itself, but no longer than the unit is there: steps that a destroyed unit left would never end.</summary>
    IEnumerator StepsOf(Component owner, IEnumerator steps)
    {
        // Who is out already may be brought back by these very steps.
        var unit = owner as QorBattleController2;
        var mayBeOut = IsLost(unit);
        var running = StartRoutine(steps);
        try
        {
            while (running is { Done: false } && owner != null && (mayBeOut || !IsLost(unit)))
                yield return null;
        }
        finally
        {
            StopRoutine(running);
        }
    }

    /// <summary>Gone, or down with its object off: what it had begun stands still for good.</summary>
    static bool IsLost(QorBattleController2? unit) => unit.Alive() is not { } left || left.IsDead() && !left.IsActive();
}
