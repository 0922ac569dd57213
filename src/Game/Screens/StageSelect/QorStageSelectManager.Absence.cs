namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Requests the map's data again after an absence.</summary>
public partial class QorStageSelectManager
{
    /// <summary>Seconds in the background after which the clock may have drifted.</summary>
    const int ServerTimeAge = 30;

    /// <summary>UTC, in seconds since 1970.</summary>
    internal long ResumeTime;
    bool NowApplicationPause;

    /// <summary>The open add-on screen learns that the player's data are new.</summary>
    public void NotifyFinishResumeUpdate()
    {
        var scenes = QorSceneManager.Instance;
        if (scenes.GetNowScene() is SCENE.SLOT or SCENE.TICKET or SCENE.RANKING)
            scenes.AddObject.Alive()?.Send(nameof(NotifyFinishResumeUpdate));
    }

    /// <summary>An add-on screen was closed: the map comes back, or the next such screen opens.</summary>
    public override void SceneReStart()
    {
        if (Run.Handover.NextAddScene == SCENE.STAGE_SELECT)
        {
            if (PopUpPhase == STAGE_PHASE.SUBJUGATION_INFO)
                SubjugationInfoPopUp.Alive()?.UpdateSubjugationInfo();
            sController.SceneReStart();
            return;
        }
        if (PopUpPhase == STAGE_PHASE.OPEN_HELP && Run.Handover.NextAddScene == SCENE.SLOT)
            sController.StartHelpClose();
        QorSceneManager.Instance.FinishSceneReStartToNext();
        // A map that isn't up to date yet takes the change only while the next screen is announced.
        sController.ChangeStagePhase(STAGE_PHASE.ADD_SCENE, PopUpPhase);
        OpenNextRoom();
    }

    void LeaveToBackground()
    {
        ResumeTime = Clock.Unix;
        NowApplicationPause = true;
        if (InFront is STAGE_PHASE.SELECT_BACKER or STAGE_PHASE.PARTY_INFO && !WaitPosrChangeCurrentDeck)
            sMenuController.KeepShownDeck();
    }

    void ReturnFromBackground()
    {
        if (!NowApplicationPause)
            return;
        NowApplicationPause = false;
        WebViewerScr.Alive()?.Close();
        var away = Clock.Unix - ResumeTime;
        TimeLimitUpdateFlg = true;
        Timer += away;
        if (InitStageSelect)
        {
            if (away > OverResumeTime)
                sController.RestartGame();
        }
        // A clock that was put back says as little as one that ran on.
        else if (Math.Abs(away) > OverResumeTime)
            sController.StartRoutine(sController.ResumeReturnFunc());
        else if (Math.Abs(away) > ServerTimeAge)
            sController.StartGetServerTime();
        QorCollaborationManager.Instance.CheckAllUrlSchemeLaunch();
    }
}
