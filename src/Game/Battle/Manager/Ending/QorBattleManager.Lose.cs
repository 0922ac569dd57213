/*
 * Leads from the defeat to the player's choice. startLoseState stops the battle, lets the princess
 * lose, may run a tutorial and opens the window that tells the reason; startLoseToWorldState shows
 * a shorter defeat and goes straight to EndBattle. From the window on, the retry routines ask for
 * a new plan, while endProcess returns to the map. tutorialFreeContinue is decided here and used
 * up by continueOkProcess.
 */
using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

// The party has lost: the player continues, tries again or leaves.
public partial class QorBattleManager
{
    /// <summary>The princess is still seen while the player reads why the battle was lost.</summary>
    const float BesideWindow = 6.4f;

    IEnumerator startLoseState()
    {
        ResumeSnapshot(false, true);
        tutorialFreeContinue = false;
        NoteDefeat();
        KeepHuntResult();
        // Counted before HelperAt is asked further down, so this defeat is already part of the
        // row.
        DefeatsInRow.Lose(Run.SelectStageID);
        QuietBattle();
        HideBattleTotalDamageManager();
        Tutorial.endTutorial();
        if (drawStageClearTimeFlag)
            battleStageCrearTimeGUI.Alive()?.StopMeasurement();
        battleStageGUI.Alive()?.SetActive(true);
        goLoseSkill();
        yield return Wait.Seconds(playerLoseIntervalTime);

        ShowStageGuiInFront();
        yield return Wait.Seconds(0.5f);
        battleCameraScr.SetAutoCameraToPrincess(0.5f, 5, false, BesideWindow);
        yield return Wait.Seconds(0.5f);
        dispMask(true);
        // The call both starts the tutorial and tells whether there is one to wait for; for a
        // chase or a challenge stage it isn't made at all.
        if (!Run.IsChaseTreasureShipBattle() && !Run.isChallengeStage && Tutorial.startTutorialLose())
            // Not started as a routine: the end of the tutorial stops its routines, and this one would wait for ever.
            yield return Tutorial.waitTutorialLose();
        // Keeps a grant made since the reset at the top. Otherwise the continue is free only if
        // it's the first of this battle and the defeats in a row have brought a helper: with one
        // continue already made, the helper no longer counts.
        tutorialFreeContinue |= totalContinueCount == 0 && DefeatsInRow.HelperAt(Run.SelectStageID) > 0;
        if (battleOverGUI.Alive() is not { } over)
            yield break;
        over.ShowWindow(true);
        over.TellReason();
        over.SettingTips();
        QorPrincessVoiceManager.Instance.Alive()?.PlayBattleLoseVoice(1, 1);
    }

    IEnumerator startLoseToWorldState()
    {
        // Skipping is barred for about 0.9 seconds, the two waits of 0.4 and 0.5, until the lose
        // skill has begun; after that 3.5 seconds remain before the battle ends.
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

    void goLoseSkill() => princessUnit.Alive()?.GoLoseSkill();

    IEnumerator startRetryBattle1()
    {
        if (battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.ShowWindow(false);
            battleClearGUI.Alive()?.ResetExp();
            battlePrincessSkillGUI.Alive()?.ClearConditionCount(PrincessType.Player);
            battlePrincessSkillGUI.Alive()?.ClearConditionCount(PrincessType.Friend);
        }
        battleHpManagerGUI.Alive()?.ShowWindow(false);
        Report.retries++;
        yield return FadeOutWithTip();
        if (drawStageClearTimeFlag && battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            clearTime.ShowWindow(false);
            clearTime.StopMeasurement();
            clearTime.ClearDisabledClearTimeFlag();
            clearTime.ResetTimeLabelSize();
        }
        Tickets.KeepAimingGuide();
        if (!IsTest)
            yield return StartRoutine(SendBattleAbort());
        // The retry needs the abort to have succeeded; a test sends none and goes on regardless.
        if (IsTest || BattleRecord.IsSuccess())
            retryBattle2();
        else
            battleScene.Alive()?.GoMapSelect();
    }

    IEnumerator startRetryBattle2()
    {
        yield return Wait.FrameEnd;
        yield return StartRoutine(SendBattlePlanning(debugMessageObject, debugMessageFunction));
        if (!BattleRecord.IsSuccess())
        {
            battleScene.Alive()?.GoMapSelect();
            yield break;
        }
        // The new plan is kept before StartBattle, and a failed request never gets here.
        KeepPlan();
        StartBattle(Run.SelectStageID, Run.SelectStageLV, 0, false);
    }

    IEnumerator endProcess()
    {
        QorBattleResume.Instance.Alive()?.EndResumeProcess(User.SelectSlot);
        // After a victory the music plays on through the fade.
        if (!resultWin)
            QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(true);
        yield return FadeOutWithTip();
        QorAvatarManager.Instance.Alive()?.DestroyAvatar("friend");
        if (!resultWin && !IsTest)
            yield return StartRoutine(SendBattleAbort());
        goMapSelect();
    }

    IEnumerator FadeOutWithTip()
    {
        if (QorFadeSingleton.Instance.Alive() is { } fade)
            yield return StartRoutine(fade.WaitTipsOut(Run.FadeTime, true));
    }

    IEnumerator startGoMapSelect()
    {
        // Lets one frame pass before the scene is left.
        yield return null;
        battleScene.Alive()?.GoMapSelect();
    }

    IEnumerator startRestartState()
    {
        yield break;
    }
}
