/*
 * Runs the steps of a battle tutorial as routines that wait, show a help page, move the camera or
 * watch the shooting unit. StartTutorialStep picks the routine by the type of the present phase;
 * when done, it moves on to the next phase, or back to the one before if the player has to try
 * again. The routines read their numbers from nowTutorialData at tutorialPhase while they run. Two
 * flags hold them back until a callback clears the flag: tutorialPopup for an open page,
 * tutorialServer for a running save. The tutorial after a lost battle has steps of its own, chosen
 * in StartLoseStep.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What a tutorial does in each of its steps. Times are in milliseconds, places in hundredths.
public partial class QorBattleManager
{
    /// <summary>The help page after the first lost battle.</summary>
    const int LosePage = 1009;

    const int LoseTutorial = (int)TutorialsType2.BattleLose;

    /// <summary>What the hand shows.</summary>
    const int HandPulls = 1, HandTaps = 2;

    /// <summary>Length of the pull that is asked for, whatever the scene allows.</summary>
    const float WantedPull = 11;

    static readonly Vector3 pullingHand = new(0.03f, -0.12f, 0), tappingHand = new(200, 0, 0);

    /// <summary>A value of the present step.</summary>
    int StepValue(int place) => nowTutorialData?.GetData(tutorialPhase, place) ?? 0;

    /// <summary>
    /// A value of 250 gives 2.5.
    /// </summary>
    float StepPlace(int place) => StepValue(place) * 0.01f;

    /// <summary>Waits for the step's time; returns at once for 0.</summary>
    IEnumerator StepTime(int place)
    {
        // 1500 waits for 1.5 seconds; a negative value is passed over like 0.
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
                StartRoutine(nameof(startTutorialPhaseInfo), startTutorialPhaseInfo());
                break;
            case TutorialPhaseType.PullInfo:
                StartRoutine(nameof(startTutorialPhasePullInfo), startTutorialPhasePullInfo());
                break;
            case TutorialPhaseType.ShotWait:
                StartRoutine(nameof(startTutorialPhaseShotWait), startTutorialPhaseShotWait());
                break;
            case TutorialPhaseType.WinWait:
                StartRoutine(nameof(startTutorialPhaseWinWait), startTutorialPhaseWinWait());
                break;
            case TutorialPhaseType.Wait:
                StartRoutine(nameof(startTutorialPhaseWait), startTutorialPhaseWait());
                break;
            case TutorialPhaseType.CameraPos:
                StartRoutine(nameof(startTutorialPhaseCameraPos), startTutorialPhaseCameraPos());
                break;
            case TutorialPhaseType.CameraPlayer:
                StartRoutine(nameof(startTutorialPhaseCameraPlayer), startTutorialPhaseCameraPlayer());
                break;
            case TutorialPhaseType.TapInfo:
                StartRoutine(nameof(startTutorialPhaseTapInfo), startTutorialPhaseTapInfo());
                break;
            case TutorialPhaseType.TapWait:
                StartRoutine(nameof(startTutorialPhaseTapWait), startTutorialPhaseTapWait());
                break;
            default:
                CompleteTutorial(tutorial);
                break;
        }
    }

    /// <summary>
    /// The server is asked about first, so an id that both checks accept is saved there only.
    /// Without saveFlag 1, or with an id that neither accepts, the tutorial ends unsaved. The two
    /// save routines call endTutorial themselves.
    /// </summary>
    void CompleteTutorial(TutorialData tutorial)
    {
        tutorial.isComplete = true;
        if (tutorial.saveFlag == 1 && IsServerSave(tutorial.saveId))
            StartRoutine(nameof(startTutorialPhaseSaveServer), startTutorialPhaseSaveServer());
        else if (tutorial.saveFlag == 1 && IsClientSave(tutorial.saveId))
            StartRoutine(nameof(startTutorialPhaseSaveClient), startTutorialPhaseSaveClient());
        else
            endTutorial();
    }

    IEnumerator startTutorialPhaseWait()
    {
        yield return StepTime(0);
        startTutorialNextPhase();
    }

    /// <summary>
    /// Value 0 is the page, value 2 the time before it and value 3 the time after the player has
    /// closed it.
    /// </summary>
    IEnumerator startTutorialPhaseInfo()
    {
        yield return StepTime(2);
        yield return StartRoutine(nameof(StartDrawTutorial), StartDrawTutorial(StepValue(0)));
        yield return StepTime(3);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseCameraPos()
    {
        // In hundredths like the place: 800 asks for size 8, while anything up to 100 keeps the
        // present size of the camera.
        var size = StepPlace(2);
        battleCameraScr.SetAutoCameraToPosition(new(0, StepPlace(1), StepPlace(0)), size > 1 ? size : battleCameraScr.nowCameraSize, StepValue(3) / 1000f);
        // The camera's move isn't waited for. Value 3 is the time given to the move, value 4 the
        // time until the next phase, so a shorter value 4 lets that phase begin during the move.
        yield return StepTime(4);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseCameraPlayer()
    {
        battleCameraScr.SetAutoCameraToPlayerArea(StepValue(0) / 1000f, false);
        yield return StepTime(1);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhasePullInfo()
    {
        // The step can begin before there is a unit to shoot, so it looks again in each frame.
        while (nowShotPlayer.Alive() == null)
            yield return null;
        // Values 0 and 1 are the shot's Y and Z. With 50 and 100 the shot is (0, 0.5, 1) and the
        // hand moves by (-1, -0.5, 0), since the hand's X stands for the Z of the scene.
        nowShotPlayer!.SetTutorialShootVector(new(0, StepPlace(0), StepPlace(1)), WantedPull);
        // The finger goes the other way than the shot.
        battleSystemGUI.Alive()?.StartTutorial(HandPulls, nowShotPlayer.Transform, pullingHand, new(-StepPlace(1), -StepPlace(0), 0));
        // A unit that is gone gives null, which isn't Pull either, so the wait goes on until a
        // living one is pulled.
        while (nowShotPlayer.Alive()?.GetNowMode() != CharaMode.Pull)
            yield return null;
        battleSystemGUI.Alive()?.StopTutorial();
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseShotWait()
    {
        // Null matches neither mode, so after the loop there is a living unit in Shot or Set.
        while (nowShotPlayer.Alive()?.GetNowMode() is not (CharaMode.Shot or CharaMode.Set))
            yield return null;
        if (nowShotPlayer!.GetNowMode() == CharaMode.Shot)
            startTutorialNextPhase();
        else
            // Let go without a shot: once more.
            startTutorialPrevPhase();
    }

    IEnumerator startTutorialPhaseTapInfo()
    {
        // With the enemy at Z 10 the unit is stopped at 7.5.
        const float BeforeEnemy = 2.5f;
        // This takes the first running enemy of the list, which need not be the nearest. Without
        // one, or without a shooting unit, nothing is stopped and the page comes all the same.
        if (enemyUnits.Find(enemy => enemy.Alive()?.IsRunning() == true) is { } first && nowShotPlayer.Alive() is { } shot)
        {
            shot.SetTutorialStopZ(first.Transform.Position.Z - BeforeEnemy);
            // Also ends when the unit is gone, because null isn't false.
            while (shot.Alive()?.CheckTutorialStopZ() == false)
                yield return null;
        }
        yield return Wait.Seconds(0.5f);
        yield return StartRoutine(nameof(StartDrawTutorial), StartDrawTutorial(StepValue(0)));
        // The hand stays after this step; startTutorialPhaseTapWait takes it away, so that phase
        // has to follow.
        battleSystemGUI.Alive()?.StartTutorial(HandTaps, null, tappingHand, Vector3.Zero);
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseTapWait()
    {
        while (nowShotPlayer.Alive()?.GetNowMode() != CharaMode.TapSkill)
            yield return null;
        // Gives the body back to physics, so that it flies on and falls during the tap skill.
        if (nowShotPlayer!.GetRigidbody() is { } body)
            (body.IsKinematic, body.UseGravity) = (false, true);
        battleSystemGUI.Alive()?.StopTutorial();
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseWinWait()
    {
        // Any state other than Battle ends the wait.
        while (battleState == BattleState.Battle)
            yield return null;
        startTutorialNextPhase();
    }

    IEnumerator startTutorialPhaseSaveServer()
    {
        // Kept because the save takes several frames, in which nowTutorialData can be replaced.
        var saved = nowTutorialData!;
        yield return StartRoutine(nameof(startTutorialSendServer2), startTutorialSendServer2(saved.saveId));
        // The next wave may have begun another one.
        if (nowTutorialData == saved)
            endTutorial();
    }

    IEnumerator startTutorialPhaseSaveClient()
    {
        SetClientTutorialData(nowTutorialData!.saveId);
        SaveClientTutorialData();
        endTutorial();
        // Nothing here waits, but StartRoutine takes an IEnumerator, and this line makes the
        // method one.
        yield break;
    }

    /// <summary>Waits until the player has closed the page.</summary>
    IEnumerator StartDrawTutorial(int no)
    {
        // Set before the page is asked for; set afterwards, it would undo a CloseTutorial called
        // straight away, and the loop would never end.
        tutorialPopup = true;
        QorPopUpManager.Instance.DrawHelp(no, CloseTutorial);
        while (tutorialPopup)
            yield return null;
    }

    void CloseTutorial() => tutorialPopup = false;

    /// <summary>
    /// Without tutorial checks nothing is saved, and the routine for the wave's start is waited for
    /// instead.
    /// </summary>
    IEnumerator startTutorialSendServer2(int ttype) => debugNoTutorialCheck ? waitTutorialWaveStart() : SaveTutorial(ttype, FinSaveUserTutorial3);

    /// <summary>
    /// Clears the flag whatever the code says, so a failed save doesn't hold the battle up here,
    /// unlike in FinSaveUserTutorial2.
    /// </summary>
    void FinSaveUserTutorial3(ErrorCode eCode) => tutorialServer = false;

    /// <summary>
    /// The type is noted in User before the server has answered. The callback has to clear
    /// tutorialServer, or the loop doesn't end.
    /// </summary>
    IEnumerator SaveTutorial(int type, NetWorkCallBack finish)
    {
        User.SetTutorialsList(type);
        tutorialServer = true;
        QorNetWorkManager.Instance.SaveUserTutorial(finish);
        while (tutorialServer)
            yield return null;
    }

    // After the first lost battle the player learns to continue, and does it for nothing.
    internal bool startTutorialLose()
    {
        // True means that the tutorial has begun and waitTutorialLose has something to wait for.
        // It needs the forced tutorials to be finished, and doesn't come again once it is finished
        // itself.
        if (debugNoTutorialCheck || !CheckForceTutorialFinish() || CheckTutorialFinish(LoseTutorial))
            return false;
        if (Run.SelectBattleType == BattleType.FrontierStage && FrontierKind == FrontierBattleType.Puzzle)
            return false;
        startTutorial(LoseTutorial, (int)BattleTutorialPhase.LoseInfo, null);
        return true;
    }

    IEnumerator waitTutorialLose()
    {
        // Returns at once if another tutorial, or none, is running.
        while (tutorialType == LoseTutorial)
            yield return null;
    }

    void StartLoseStep(int step)
    {
        if (tutorialType == LoseTutorial && step == (int)BattleTutorialPhase.LoseInfo)
            StartRoutine(nameof(startTutorialLoseInfo), startTutorialLoseInfo());
        else if (tutorialType == LoseTutorial && step == (int)BattleTutorialPhase.SendServer1)
            StartRoutine(nameof(startTutorialSendServer), startTutorialSendServer());
        else
            endTutorial();
    }

    IEnumerator startTutorialLoseInfo()
    {
        yield return Wait.Seconds(1);
        yield return StartRoutine(nameof(StartDrawTutorial), StartDrawTutorial(LosePage));
        // Granted only after the page is closed, and before endTutorial, so whoever waits for the
        // end finds it set.
        tutorialFreeContinue = true;
        endTutorial();
    }

    IEnumerator startTutorialSendServer() => SaveTutorial(LoseTutorial, FinSaveUserTutorial2);

    /// <summary>A failure is tried again by the connection.</summary>
    void FinSaveUserTutorial2(ErrorCode eCode)
    {
        // With any other code the flag stays, and SaveTutorial waits on for a later call that
        // brings s_OK.
        if (eCode == ErrorCode.s_OK)
            tutorialServer = false;
    }
}
