/*
 * Takes the player out of a battle, to another try at the same stage or back to the map.
 * startRetryBattle1 clears the displays, fades out and reports the abort; startRetryBattle2 asks
 * for a new plan and starts the stage with it. endProcess ends the battle and its resume data
 * instead. When a request fails on the way to a retry, the player lands on the map.
 */
using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

// The player leaves the battle, or begins it anew.
public partial class QorBattleManager
{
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
        // A test has sent no abort, so the outcome of a request isn't asked for.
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
        // Kept only after a successful request, and before the battle starts from it.
        Keeper.KeepPlan();
        StartBattle(Run.SelectStageID, Run.SelectStageLV, 0, false);
    }

    IEnumerator endProcess()
    {
        QorBattleResume.Instance.Alive()?.EndResumeProcess(User.SelectSlot);
        if (!resultWin)
            QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(true);
        yield return FadeOutWithTip();
        QorAvatarManager.Instance.Alive()?.DestroyAvatar("friend");
        // A won battle isn't reported as aborted.
        if (!resultWin && !IsTest)
            yield return StartRoutine(SendBattleAbort());
        goMapSelect();
    }

    IEnumerator FadeOutWithTip()
    {
        // Without a fade object the routine ends at once, and its callers go on without a pause.
        if (QorFadeSingleton.Instance.Alive() is { } fade)
            yield return StartRoutine(fade.WaitTipsOut(Run.FadeTime, true));
    }

    IEnumerator startGoMapSelect()
    {
        yield return null;
        battleScene.Alive()?.GoMapSelect();
    }
}
