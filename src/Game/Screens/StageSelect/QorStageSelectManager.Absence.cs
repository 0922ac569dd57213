namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Requests the map's data again after an absence, and when isles have come and gone.</summary>
public partial class QorStageSelectManager
{
    /// <summary>Seconds in the background after which the clock may have drifted.</summary>
    const int ServerTimeAge = 30;

    /// <summary>Seconds by which the server's clock may be behind this one's: before its hour is over, nothing has changed there.</summary>
    const int ClockGap = 2;

    /// <summary>Seconds until the server is looked for again, if it was out of reach or the player was just touching the map.</summary>
    const float KnockInterval = 60;

    /// <summary>UTC, in seconds since 1970.</summary>
    internal long ResumeTime;
    bool NowApplicationPause;

    bool isKnocking;
    float nextKnock;

    /// <summary>The map is only asked for again because an hour has passed: nobody wants to find a window in front of it.</summary>
    internal bool IsSameVisit { get; private set; }

    /// <summary>Isles come and go at full hours, gifts and discounts with the day.</summary>
    bool IsOutdated => HourOf(Rules.GetOffsetNowClientTime().AddSeconds(-ClockGap)) > HourOf(WorldMapInitStartTime);

    /// <summary>Only the isles or the list of events are in front, and nobody touches them.</summary>
    bool IsLeftAlone => sMenuController.CanLookAround && !sMenuController.resourceLoadWait && !WaitWorldMapSceneReStart && !WaitPosrChangeCurrentDeck
        && (StagePhase == STAGE_PHASE.EVENT_STAGE_LIST
            || StagePhase == STAGE_PHASE.SELECT_STAGE && !QorMaskManager.Instance.CheckMaskVisible(QorMaskManager.MaskType.StageSelectMask))
        && !ResultEffectDraw && !IsTreasureShipMove && !StageIconBaseMoveManager.MoveStage
        && !Input.PointerHeld() && Input.Touches.IsEmpty && !QorPopUpManager.Instance.CheckDrawPopUp();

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
        IsSameVisit = false;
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

    /// <summary>
    /// The map may stay open for hours: the new day comes to it. The player has asked for nothing, so a lost connection is no matter for a dialog yet.
    /// </summary>
    void FollowTheClock()
    {
        if (isKnocking || Time.Now < nextKnock || !IsOutdated || !IsLeftAlone)
            return;
        isKnocking = true;
        QorNetWorkManager.Instance.Knock(isHeard =>
        {
            (isKnocking, nextKnock) = (false, Time.Now + KnockInterval);
            // The player may have left the map meanwhile.
            if (!isHeard || this == null || !IsOutdated || !IsLeftAlone)
                return;
            IsSameVisit = Rules.GetOffsetNowClientTime().Date == WorldMapInitStartTime.Date;
            FollowTheDay();
        });
    }

    static long HourOf(DateTime time) => time.Ticks / TimeSpan.TicksPerHour;
}
