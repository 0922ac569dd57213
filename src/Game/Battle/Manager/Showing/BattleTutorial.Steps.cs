/*
 * Runs the steps of a battle lesson as routines of the battle. StartTutorialStep picks a routine
 * by the step's type; the routine waits for a time, a closed page or a move of the player and then
 * calls startTutorialNextPhase, which leads back to StartTutorialStep. Past its last step a table
 * lesson is marked complete and, if its row asks for it, stored by the server or the device. The
 * lesson of the first lost battle has no row and goes through StartLoseStep instead.
 */
using System.Collections;
using TutorialData = Vantoria.Game.Battle.Manager.QorBattleManager.TutorialData;
using TutorialPhaseType = Vantoria.Game.Battle.Manager.QorBattleManager.TutorialPhaseType;

namespace Vantoria.Game.Battle.Manager;

// The actions of a tutorial's steps. Times are in milliseconds, positions in hundredths.
internal sealed partial class BattleTutorial
{
    /// <summary>The help page after the first lost battle.</summary>
    const int LosePage = 1009;

    const int LoseTutorial = (int)TutorialsType2.BattleLose;

    /// <summary>Gestures of the hand.</summary>
    const int HandPulls = 1, HandTaps = 2;

    /// <summary>Length of the pull that the tutorial asks for; the scene's limits don't apply.</summary>
    const float WantedPull = 11;

    static readonly Vector3 pullingHand = new(0.03f, -0.12f, 0), tappingHand = new(200, 0, 0);

    /// <summary>A value of the present step.</summary>
    int StepValue(int place) => nowTutorialData?.GetData(tutorialPhase, place) ?? 0;

    float StepPlace(int place) => StepValue(place) * 0.01f;

    /// <summary>Waits for the step's time; returns at once for 0.</summary>
    IEnumerator StepTime(int place)
    {
        // A value of 1500 waits 1.5 seconds. Without a table lesson StepValue gives 0, so there is
        // no wait.
        if (StepValue(place) is > 0 and var time)
            yield return Wait.Seconds(time / 1000f);
    }

    void StartTutorialStep(TutorialData tutorial)
    {
        switch (tutorial.GetNowPhaseType(tutorialPhase))
        {
            // The next shot goes on.
            case TutorialPhaseType.WaveWait or TutorialPhaseType.TurnWait:
                break;
            case TutorialPhaseType.Info:
                battle.StartRoutine(nameof(startTutorialPhaseInfo), startTutorialPhaseInfo());
                break;
            case TutorialPhaseType.PullInfo:
                battle.StartRoutine(nameof(startTutorialPhasePullInfo), startTutorialPhasePullInfo());
                break;
            case TutorialPhaseType.ShotWait:
                battle.StartRoutine(nameof(startTutorialPhaseShotWait), startTutorialPhaseShotWait());
                break;
            case TutorialPhaseType.WinWait:
                battle.StartRoutine(nameof(startTutorialPhaseWinWait), startTutorialPhaseWinWait());
                break;
            case TutorialPhaseType.Wait:
                battle.StartRoutine(nameof(startTutorialPhaseWait), startTutorialPhaseWait());
                break;
            case TutorialPhaseType.CameraPos:
                battle.StartRoutine(nameof(startTutorialPhaseCameraPos), startTutorialPhaseCameraPos());
                break;
            case TutorialPhaseType.CameraPlayer:
                battle.StartRoutine(nameof(startTutorialPhaseCameraPlayer), startTutorialPhaseCameraPlayer());
                break;
            case TutorialPhaseType.TapInfo:
                battle.StartRoutine(nameof(startTutorialPhaseTapInfo), startTutorialPhaseTapInfo());
                break;
            case TutorialPhaseType.TapWait:
                battle.StartRoutine(nameof(startTutorialPhaseTapWait), startTutorialPhaseTapWait());
                break;
            // startTutorialNextPhase counts up without looking for a last step, so a lesson ends
            // here, at a type that has no case above.
            default:
                CompleteTutorial(tutorial);
                break;
        }
    }

    void CompleteTutorial(TutorialData tutorial)
    {
        // Set before the save, so that startTutorial refuses this lesson at once. A lesson with
        // another saveFlag than 1, or with a saveId in neither range such as 500, has only this
        // mark, which clearClientTutorialData removes.
        tutorial.isComplete = true;
        if (tutorial.saveFlag == 1 && IsServerSave(tutorial.saveId))
            battle.StartRoutine(nameof(startTutorialPhaseSaveServer), startTutorialPhaseSaveServer());
        else if (tutorial.saveFlag == 1 && IsClientSave(tutorial.saveId))
            battle.StartRoutine(nameof(startTutorialPhaseSaveClient), startTutorialPhaseSaveClient());
        else
            endTutorial();
    }

    IEnumerator startTutorialPhaseWait()
    {
        yield return StepTime(0);
        startTutorialNextPhase();
    }

    /// <summary>
    /// Value 0 is the page, value 2 the pause before it and value 3 the pause after the player has
    /// closed it.
    /// </summary>
    IEnumerator startTutorialPhaseInfo()
    {
        yield return StepTime(2);
        yield return battle.StartRoutine(nameof(StartDrawTutorial), StartDrawTutorial(StepValue(0)));
        yield return StepTime(3);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseCameraPos()
    {
        // A size of 1 or less keeps the present one: 650 gives 6.5, but 0 or 100 changes nothing.
        // The camera gets value 3 as its time and isn't waited for; value 4 alone decides when the
        // next step begins.
        var size = StepPlace(2);
        battle.battleCameraScr.SetAutoCameraToPosition(new(0, StepPlace(1), StepPlace(0)),
            size > 1 ? size : battle.battleCameraScr.nowCameraSize, StepValue(3) / 1000f);
        yield return StepTime(4);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseCameraPlayer()
    {
        battle.battleCameraScr.SetAutoCameraToPlayerArea(StepValue(0) / 1000f, false);
        yield return StepTime(1);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhasePullInfo()
    {
        // A shooter may not be there yet, or may be gone again during the second loop. A null mode
        // isn't Pull, so the wait just goes on.
        while (battle.nowShotPlayer.Alive() == null)
            yield return null;
        // Values 50 and 100 give the shot (0, 0.5, 1) and the hand (-1, -0.5, 0): z of the field
        // becomes x of the hand.
        battle.nowShotPlayer!.SetTutorialShootVector(new(0, StepPlace(0), StepPlace(1)), WantedPull);
        // The finger goes the other way than the shot.
        battle.battleSystemGUI.Alive()?.StartTutorial(HandPulls, battle.nowShotPlayer.Transform, pullingHand, new(-StepPlace(1), -StepPlace(0), 0));
        while (battle.nowShotPlayer.Alive()?.GetNowMode() != CharaMode.Pull)
            yield return null;
        battle.battleSystemGUI.Alive()?.StopTutorial();
        startTutorialNextPhase();
    }

    /// <summary>
    /// Decides whether the pull became a shot. In mode Set the lesson goes back one step, from 2 to
    /// 1 for example, so the table needs the pull step directly before this one.
    /// </summary>
    IEnumerator startTutorialPhaseShotWait()
    {
        while (battle.nowShotPlayer.Alive()?.GetNowMode() is not (CharaMode.Shot or CharaMode.Set))
            yield return null;
        if (battle.nowShotPlayer!.GetNowMode() == CharaMode.Shot)
            startTutorialNextPhase();
        else
            // Let go without a shot: once more.
            startTutorialPrevPhase();
    }

    IEnumerator startTutorialPhaseTapInfo()
    {
        const float BeforeEnemy = 2.5f, LongestWay = 3;
        // Takes the first running enemy in the list, not the nearest; at z 10 the shot is to stop
        // at 7.5. Without an enemy or a shooter no stop is set, and the page comes after the half
        // second.
        if (battle.enemyUnits.Find(enemy => enemy.Alive()?.IsRunning() == true) is { } first && battle.nowShotPlayer.Alive() is { } shot)
        {
            shot.SetTutorialStopZ(first.Transform.Position.Z - BeforeEnemy);
            var late = Time.Now + LongestWay;
            while (shot.Alive()?.CheckTutorialStopZ() == false)
            {
                // Something was in the way: the battle goes on, and the lesson comes another time.
                if (shot.GetNowMode() != CharaMode.Shot || Time.Now > late)
                {
                    // Infinity is never reached, which withdraws the stop. endTutorial doesn't set
                    // isComplete, so the lesson stays free to start again.
                    shot.SetTutorialStopZ(float.PositiveInfinity);
                    endTutorial();
                    yield break;
                }
                yield return null;
            }
        }
        yield return Wait.Seconds(0.5f);
        yield return battle.StartRoutine(nameof(StartDrawTutorial), StartDrawTutorial(StepValue(0)));
        battle.battleSystemGUI.Alive()?.StartTutorial(HandTaps, null, tappingHand, Vector3.Zero);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseTapWait()
    {
        while (battle.nowShotPlayer.Alive()?.GetNowMode() != CharaMode.TapSkill)
            yield return null;
        // A kinematic body ignores forces and gravity, so both values are needed for the shooter
        // to move and fall by physics again.
        if (battle.nowShotPlayer!.GetRigidbody() is { } body)
            (body.IsKinematic, body.UseGravity) = (false, true);
        battle.battleSystemGUI.Alive()?.StopTutorial();
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseWinWait()
    {
        // Only leaving the state Battle counts; a victory isn't told from another outcome here.
        while (battle.battleState == QorBattleManager.BattleState.Battle)
            yield return null;
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseSaveServer()
    {
        // Kept for the comparison below: this routine isn't in tutorialRoutines and outlives
        // endTutorial, so nowTutorialData may be another lesson or null when the answer comes.
        var saved = nowTutorialData!;
        yield return battle.StartRoutine(nameof(startTutorialSendServer2), startTutorialSendServer2(saved.saveId));
        // The next wave may have begun another one.
        if (nowTutorialData == saved)
            endTutorial();
    }

    IEnumerator startTutorialPhaseSaveClient()
    {
        // Has to come before endTutorial, which sets nowTutorialData to null.
        SetClientTutorialData(nowTutorialData!.saveId);
        SaveClientTutorialData();
        endTutorial();
        yield break;
    }

    /// <summary>Waits until the player has closed the page.</summary>
    IEnumerator StartDrawTutorial(int no)
    {
        // Only one page is open at a time: without this the battle would wait for ever for one that never came.
        while (QorPopUpManager.Instance.CheckDrawtutorials())
            yield return null;
        // Set before DrawHelp, so that a page that closes at once isn't waited for.
        // CloseTutorialPopup reads it to know that the open page belongs to a lesson.
        tutorialPopup = true;
        QorPopUpManager.Instance.DrawHelp(no, CloseTutorial);
        while (tutorialPopup)
            yield return null;
    }

    void CloseTutorial() => tutorialPopup = false;

    IEnumerator startTutorialSendServer2(int ttype)
    {
        if (!battle.debugNoTutorialCheck)
            yield return SaveTutorial(ttype);
    }

    IEnumerator SaveTutorial(int type)
    {
        // Marked in memory before the server answers, so the lesson counts as seen from now on,
        // whatever the answer is.
        User.SetTutorialsList(type);
        tutorialServer = true;
        // The battle goes on after a refusal, too: the next report names all lessons again.
        QorNetWorkManager.Instance.SaveUserTutorial(_ => tutorialServer = false);
        while (tutorialServer)
            yield return null;
    }

    // After the first lost battle the player learns to continue, and does it for nothing.
    internal bool startTutorialLose()
    {
        // True means that the lesson has begun, and waitTutorialLose can wait for its end.
        if (battle.debugNoTutorialCheck || !CheckForceTutorialFinish() || CheckTutorialFinish(LoseTutorial))
            return false;
        if (Run.SelectBattleType == BattleType.FrontierStage && battle.Frontier.Kind == FrontierBattleType.Puzzle)
            return false;
        startTutorial(LoseTutorial, (int)BattleTutorialPhase.LoseInfo, null);
        return true;
    }

    internal IEnumerator waitTutorialLose()
    {
        while (tutorialType == LoseTutorial)
            yield return null;
    }

    void StartLoseStep(int step)
    {
        // Steps are values of BattleTutorialPhase here, not places in a table row.
        if (tutorialType == LoseTutorial && step == (int)BattleTutorialPhase.LoseInfo)
            battle.StartRoutine(nameof(startTutorialLoseInfo), startTutorialLoseInfo());
        else if (tutorialType == LoseTutorial && step == (int)BattleTutorialPhase.SendServer1)
            battle.StartRoutine(nameof(startTutorialSendServer), startTutorialSendServer());
        else
            endTutorial();
    }

    IEnumerator startTutorialLoseInfo()
    {
        yield return Wait.Seconds(1);
        yield return battle.StartRoutine(nameof(StartDrawTutorial), StartDrawTutorial(LosePage));
        // Before endTutorial, which releases waitTutorialLose and stops this routine by its name.
        // The lesson isn't marked as seen here; startTutorialSendServer does that.
        battle.Defeat.IsContinueFree = true;
        endTutorial();
    }

    internal IEnumerator startTutorialSendServer() => SaveTutorial(LoseTutorial);
}
