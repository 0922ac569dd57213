/*
 * Runs what follows a defeat, as routines that pause between their steps. startLoseState quietens
 * the battle and opens the window of defeat. The two OK routines check and take the price of a
 * continue before they call ContinueBattle, and continueProcess replaces the party while the
 * enemies remain. The retry routines and endProcess report the abort to the server, then begin the
 * battle anew or leave for the map. They share resultWin, tutorialFreeContinue and the counters of
 * continues, and playerUnits must be read before ForgetParty empties it.
 */
using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

// The party has lost: the player continues, tries again or leaves.
public partial class QorBattleManager
{
    internal IEnumerator startLoseState()
    {
        ResumeSnapshot(false, true);
        // Cleared at each defeat, so that a free continue left over from an earlier one is not
        // honoured by continueOkProcess.
        tutorialFreeContinue = false;
        resultWin = false;
        KeepResult(QorDynamicStatusManager.BattleResult.Lose);
        QuietBattle();
        HideBattleTotalDamageManager();
        endTutorial();
        if (drawStageClearTimeFlag)
            battleStageCrearTimeGUI.Alive()?.StopMeasurement();
        battleStageGUI.Alive()?.SetActive(true);
        yield return Wait.Seconds(playerLoseIntervalTime);

        ShowStageGuiInFront();
        yield return Wait.Seconds(0.5f);
        battleCameraScr.SetAutoCameraToPrincess(0.5f, 5, false);
        yield return Wait.Seconds(0.5f);
        dispMask(true);
        // The order of the conditions matters: startTutorialLose is not even called in a chase or
        // a challenge, and its result decides whether there is a lesson to wait for.
        if (!Run.IsChaseTreasureShipBattle() && !Run.isChallengeStage && startTutorialLose())
            // Not a routine of its own: the lesson's end stops those, and this one would wait for ever.
            yield return waitTutorialLose();
        if (battleOverGUI.Alive() is not { } over)
            yield break;
        over.ShowWindow(true);
        over.SettingTips();
        QorPrincessVoiceManager.Instance.Alive()?.PlayBattleLoseVoice(1, 1);
    }

    internal IEnumerator startLoseToWorldState()
    {
        // Skipping is barred for the first 0.9 seconds, until the lose skill has been started, and
        // allowed for the remaining 3.5 before the battle ends.
        winLoseEventSkipPermission = false;
        ResumeSnapshot(false, false);
        QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        yield return Wait.Seconds(0.4f);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_LoseSound", loseSoundVolume, 1);
        goLoseSkill();
        yield return Wait.Seconds(0.5f);
        winLoseEventSkipPermission = true;
        createPrincessEffectModel(false, 1);
        yield return Wait.Seconds(3.5f);
        EndBattle();
    }

    internal void goLoseSkill() => princessUnit.Alive()?.GoLoseSkill();

    /// <summary>Continues for a premium ticket, or for nothing when the tutorial gives it.</summary>
    internal IEnumerator continueOkProcess()
    {
        if (tutorialFreeContinue)
        {
            // The server is told first; the flag falls only when that routine is through, and no
            // ticket is taken.
            yield return StartRoutine(nameof(startTutorialSendServer), startTutorialSendServer());
            tutorialFreeContinue = false;
            ContinueBattle(true);
            yield break;
        }
        // Checked before the delay, so a refusal comes at once and nothing has been paid or
        // counted by then.
        if (Player.getTicket(true) < 1)
        {
            Refuse(NotEnoughTicketsText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        PayPremiumTickets(1);
        usePremiumTicketNum++;
        ShowTicketsAndClose(Player.getTicket(true));
        ContinueBattle(true);
    }

    /// <summary>
    /// Pays with a continue ticket instead of a premium one, and passes false to ContinueBattle
    /// where the premium way passes true.
    /// </summary>
    internal IEnumerator continueTicketOkProcess()
    {
        if (Player.ContinueTicketNum <= 0)
        {
            Refuse(NoContinueTicketText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        Player.ContinueTicketNum--;
        userContinueTicketNum++;
        ShowTicketsAndClose(Player.getTicket(true));
        ContinueBattle(false);
    }

    /// <summary>The party is made anew; enemies, stage and wave stay.</summary>
    internal IEnumerator continueProcess(bool powerUpFlag)
    {
        QorPrincessVoiceManager.Instance.Alive()?.PlayBattleContinueVoice(1, 1);
        if (powerUpFlag)
        {
            battlePrincessSkillGUI.Alive()?.ChangeActiveSkillButton(PrincessType.Player);
            battlePrincessSkillGUI.Alive()?.ChangeActiveSkillButton(PrincessType.Friend);
            BattleNpcSkillSubKickCountInit();
        }
        // Taken while the old members still exist. They are matched with the new ones by their
        // position in playerUnits, so loading has to keep the order.
        var before = playerUnits.ConvertAll(unit => ContinuedUnit.Of(unit, powerUpFlag));
        if (resumeRecoveryTurn)
            GoEnterSkillByGimmicks();
        resumeRecoveryTurn = false;
        resetAllPlayerSkillBuffAtContinue();

        // Collected once, so that the same pots get both StartContinue and EndContinue, whatever
        // happens to gimmickUnits in between.
        IQorPotGimmickContinue[] pots = [.. gimmickUnits.Select(unit => unit.Alive()).OfType<IQorPotGimmickContinue>()];
        foreach (var pot in pots)
            pot.StartContinue();
        // Gives the physics one step after StartContinue before the old party is told and put
        // away; without pots there is nothing to wait for.
        if (pots.Length > 0)
            yield return Wait.PhysicsStep;
        snedBattleContinueToAllPlayer(powerUpFlag);
        inactiveAllPlayer();
        inactiveFriend();
        foreach (var pot in pots)
            pot.EndContinue();

        // From here on the old members can no longer be reached through playerUnits; whatever is
        // needed of them must have been read or told above.
        ForgetParty();
        totalContinueCount++;
        battleContinueCount++;
        if (IsScoreAttackBattle())
            BattleRecord.ultimateInfo.AddContinueCount();
        ShowArrow(false);
        loadBattleStagePrincessResource();
        // Has to be waited for, because the steps below go through the members that it loads.
        yield return StartRoutine(loadBattleStagePlayerResource());
        SetInstallationEquipParam();
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is QorPlayerBattleController2 unit)
                TakeOver(unit, before.ElementAtOrDefault(i), powerUpFlag ? PowerUpType.ContinueMax : PowerUpType.Continue);
        }
        WakeParty();
        // The first call was for the old party; this one comes when playerUnits holds the new
        // members.
        resetAllPlayerSkillBuffAtContinue();
        foreach (var unit in playerUnits)
            unit.Alive()?.RestartSkillBuffReStart();

        SetCameraControl(true);
        dispMask(false);
        continueFlag = true;
        ClearPauseButtonInvisibleCount();
        nowWaveScr.Alive()?.NotifyBattleContinue();
        ReCreateNPCBuffList(false);
        battleMenuMissionGUI.Alive()?.SetContinueTimePosition();
        // The phase is set before the change of state, which comes last, when party, camera and
        // windows are ready.
        battlePhase = BattlePhase.Shot;
        changeBattleState(BattleState.Battle);
    }

    /// <summary>What a member keeps when the battle is continued.</summary>
    /// <param name="Revivals">Below 0 it had no lives to keep.</param>
    readonly record struct ContinuedUnit(bool IsGrown, QorReviveController.SpriteRevivalTypes Icon, int Revivals, float RevivalValue)
    {
        /// <summary>
        /// Does more than read: for a transformed unit it also copies the skill buffs to the owner,
        /// so it must run while both are there.
        /// </summary>
        public static ContinuedUnit Of(QorBattleController2 entry, bool powerUp)
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                return new(powerUp, QorReviveController.SpriteRevivalTypes.None, -1, 0);
            var kept = new ContinuedUnit(powerUp || unit.powerUpSweets, QorReviveController.SpriteRevivalTypes.None, -1, 0);
            // What only the other form had would be lost: the one that was brought into battle comes back.
            if (unit.GetTransformOwnerPlayerBattleController() is not { } owner || owner == unit)
                return kept;
            // Reached only if the unit's transform owner is another unit. Otherwise no revivals
            // are carried over, and Revivals stays at -1.
            if (unit.GetReviveController() is { } lives)
                kept = kept with { Icon = lives.SpriteRevivalType, Revivals = lives.CurrentRevivalCount, RevivalValue = lives.CurrentRevivalValue };
            owner.CopySkillBuff(unit, false);
            return kept;
        }
    }

    /// <summary>
    /// Sends the bullets on the field back to the pool and empties the lists of units.
    /// nowShotPlayer is cleared as well, or the camera's box could still include a member of the
    /// old party.
    /// </summary>
    void ForgetParty()
    {
        foreach (var thing in FieldObjects())
        {
            if (thing.Get<QorExBulletBattleController>() != null)
                QorObjectPoolManager.Instance.Alive()?.Despawn(thing);
        }
        battleRouletteGUI.Alive()?.AllDelIcon();
        playerUnits.Clear();
        petUnits.Clear();
        nowShotPlayer = null;
        battleCameraScr.NotifyContinueProcess();
        InitializeToaruEndymionStage();
    }

    void TakeOver(QorPlayerBattleController2 unit, ContinuedUnit before, PowerUpType growth)
    {
        if (before.IsGrown)
        {
            unit.StartBodyScalingIn(growth, true);
            // It must not stand in the ground.
            unit.Transform.Position += new Vector3(0, MathF.Max(unit.Transform.LocalScale.X - 1, 0) * unit.colliderHeight, 0);
        }
        // The -1 that Of uses comes with the icon None, so this return keeps it out of both the
        // controller and the display.
        if (before.Icon == QorReviveController.SpriteRevivalTypes.None)
            return;
        // The component is added before the controller is asked for. If there is still none, the
        // component has no use and is removed again.
        var added = unit.Object.Add<QorReviveComponent>();
        if (unit.GetReviveController() is not { } lives)
        {
            Destroy(added);
            return;
        }
        (lives.SpriteRevivalType, lives.CurrentRevivalCount, lives.CurrentRevivalValue) = (before.Icon, before.Revivals, before.RevivalValue);
        battleHpManagerGUI.Alive()?.SetRevivalNumber(unit.GetID(), before.Revivals, true);
    }

    internal void snedBattleContinueToAllPlayer(bool powerUpFlag) => TellParty(unit => unit.NotifyBattleContinue(powerUpFlag));

    /// <summary>
    /// Closes the windows, fades out and reports the abort; the new battle is prepared only after
    /// the server has accepted that. ExP, skill conditions and clear time are reset so that the
    /// next attempt does not begin with old values.
    /// </summary>
    internal IEnumerator startRetryBattle1()
    {
        if (battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.ShowWindow(false);
            battleClearGUI.Alive()?.ResetExp();
            battlePrincessSkillGUI.Alive()?.ClearConditionCount(PrincessType.Player);
            battlePrincessSkillGUI.Alive()?.ClearConditionCount(PrincessType.Friend);
        }
        battleHpManagerGUI.Alive()?.ShowWindow(false);
        battleRetryCount++;
        yield return FadeOutWithTip();
        if (drawStageClearTimeFlag && battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            clearTime.ShowWindow(false);
            clearTime.StopMeasurement();
            clearTime.ClearDisabledClearTimeFlag();
            clearTime.ResetTimeLabelSize();
        }
        // A battle that was begun without a server is unknown there.
        var isTest = debugMessageObject.Alive() != null;
        if (!isTest)
            yield return StartRoutine(SendBattleAbort());
        // In a test nothing was sent, so BattleRecord has no answer to this retry and is not
        // asked.
        if (isTest || BattleRecord.IsSuccess())
            retryBattle2();
        else
            battleScene.Alive()?.GoMapSelect();
    }

    internal IEnumerator startRetryBattle2()
    {
        yield return Wait.FrameEnd;
        // The stage is started from Run's selection only if the planning succeeded; otherwise the
        // player returns to the map.
        yield return StartRoutine(SendBattlePlanning(debugMessageObject, debugMessageFunction));
        if (BattleRecord.IsSuccess())
            StartBattle(Run.SelectStageID, Run.SelectStageLV, 0, false);
        else
            battleScene.Alive()?.GoMapSelect();
    }

    internal IEnumerator endProcess()
    {
        QorBattleResume.Instance.Alive()?.EndResumeProcess(Player.SelectSlot);
        if (!resultWin)
            QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(true);
        yield return FadeOutWithTip();
        QorAvatarManager.Instance.Alive()?.DestroyAvatar("friend");
        // A won battle or a test has no abort to report. The answer is not looked at: the way
        // leads to the map even if sending failed.
        if (!resultWin && debugMessageObject.Alive() == null)
            yield return StartRoutine(SendBattleAbort());
        goMapSelect();
    }

    IEnumerator FadeOutWithTip()
    {
        // Without a fade object the routine ends at once, and the callers go on without a pause.
        if (QorFadeSingleton.Instance.Alive() is { } fade)
            yield return StartRoutine(fade.WaitTipsOut(Run.FadeTime, true));
    }

    internal IEnumerator startGoMapSelect()
    {
        // Lets one frame pass before the scene is changed.
        yield return null;
        battleScene.Alive()?.GoMapSelect();
    }

    internal IEnumerator startContinueState()
    {
        yield break;
    }

    internal IEnumerator startRestartState()
    {
        yield break;
    }
}
