namespace Vantoria.Game.Screens.StageSelect.Phases;

// Help pages that are seen once, news, advertisements and openings among the planets.
public partial class QorStageSelectDecision
{
    /// <summary>Switches among the texts: without a text they are off.</summary>
    const int LatestInformationSwitch = 800002056, AdvertisementSwitch = 800002057;

    /// <summary>Seconds between two advertisements.</summary>
    const int AdvertisementInterval = 3600;

    /// <summary>From the planets nobody sees what flies over the isles or floats beside them: help about it waits.</summary>
    bool IsAtIsles => sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP;

    void CheckEnjoySlotPopUp()
    {
        if (Run.GotoBattle && GiftBell.IsNews)
            QueueUnlessTaught(STAGE_PHASE.ENJOY_SLOT_POPUP);
    }

    void CheckHelpPages()
    {
        if (IsAtIsles && Run.Gains.BuffedStages.Count > 0 && Novelties.IsThere(Novelties.Thing.VisitingIsles))
            CheckHelpPage(STAGE_PHASE.EVENT_ICON_HELP);
        CheckSpecialRaidHelp();
        if (!User.GetTutorialsList(TutorialsType2.GrantExpHelp) && User.PoolEXP.Exists(saved => saved > 0))
            QueueUnlessTaught(STAGE_PHASE.GRANT_EXP_HELP);
        CheckHelpPage(STAGE_PHASE.TICKET_GUIDE_HELP);
        CheckHelpPage(STAGE_PHASE.RETRY_BUTTON_HELP);
    }

    void CheckHelpPage(STAGE_PHASE help)
    {
        if (!QorStageSelectController.IsHelpSeen(help))
            QueueUnlessTaught(help);
    }

    void CheckSpecialRaidHelp()
    {
        if (IsAtIsles && sManager.CreateSpecialRaid)
            CheckHelpPage(STAGE_PHASE.SPECIAL_RAID_HELP);
    }

    void CheckTreasureChallenge()
    {
        if (sManager.TreasureChallengeSystemController.Alive()?.LimitedTimeOfferButton.Alive() is { nowCanOpen: true })
            QueueUnlessTaught(STAGE_PHASE.TC_LIST_POPUP_AUTO);
    }

    void CheckNewUserTreasureChallenge()
    {
        if (sManager.TreasureChallengeSystemController.Alive()?.NewUserButton.Alive() is { nowCanOpen: true })
            QueueUnlessTaught(STAGE_PHASE.NEW_USER_TC_LIST_POPUP_AUTO);
    }

    /// <summary>Seconds until the searching companion is back; a time that cannot be read never comes.</summary>
    internal int SearchTimeLeft() =>
        Rules.GetFreeWordNotificationYMD(Run.SSD.SearchEndTime, out var end) ? Rules.GetReainingTime(end) : int.MaxValue;

    void CheckSearchEnd()
    {
        if (Run.SearchToken != -1 && Options.IsShowEndSearchPopup() && SearchTimeLeft() <= 0
            && QorCryptPlayerPrefs.Instance.GetIntCrypt(QorSearchEndPopUp.ToldKey + Slot) != Run.SearchToken)
            QueueUnlessTaught(STAGE_PHASE.SEARCH_END);
    }

    void CheckAdvertisementDisplay()
    {
        if (!QorDynamicStatusManager.IsSwitchedOn(AdvertisementSwitch) || Run.AdvertisementDisplayList.Count == 0)
            return;
        if (QorPatchManager.Instance.IsChangeMD5() || DayMark.Advertisement.IsDue)
        {
            Run.VisitedAdvertisementIDList.Clear();
            Preferences.Delete("vail");
            Run.LastDrawAdvertisementDisplayTime = 0;
        }
        if (Clock.Unix < Run.LastDrawAdvertisementDisplayTime + AdvertisementInterval)
            return;
        const string table = "mst_advertisement_datas";
        foreach (var id in Run.AdvertisementDisplayList.Except(Run.VisitedAdvertisementIDList))
        {
            var type = Tables.GetIntFromLabel(table, id, "type");
            if (!Tables.ContainsId(table, id) || type == 3 || type == 2 && !CheckRunSlot(table, id))
                continue;
            Run.DrawAdvertisementDisplayID = id;
            QueueUnlessTaught(STAGE_PHASE.AD_DISPLAY);
            return;
        }
    }

    /// <summary>Whether the draw that the advertisement speaks of is running.</summary>
    bool CheckRunSlot(string table, int aid) => Run.SlotData.GetSlotInfo(Tables.GetIntFromLabel(table, aid, "slot_id")) != null;

    public void CheckWebInfoShow()
    {
        if (DayMark.WebInformation.IsDue)
            sManager.SetTask(STAGE_PHASE.SHOW_WEB_INFO);
    }

    public void CheckInfoSceneMove()
    {
        if (Run.NewNewsCount > 0 && SlotMark.LettersOpened.Value != Rules.Today)
            sManager.SetTask(STAGE_PHASE.GO_INFO_SCENE);
    }

    void CheckReview()
    {
        if (Run.GotoBattle && HasWon && !Rules.IsEventStage(Run.SelectStageID) && QorReViewPopUp.IsDue(Run.SelectStageID / 100))
            QueueUnlessTaught(STAGE_PHASE.WRITE_REVIEW);
    }

    /// <summary>A won battle on a planet opens the next stage, or a rank of its own.</summary>
    void CheckFrontierOpenStage()
    {
        var stage = Run.SelectStageID;
        if (sManager.DrawMapType != DRAW_MAP_TYPE.P_AREA_SELECT || !HasWon
            || !Tables.ContainsId("mst_frontier_stagedatas", stage * 100 + Run.SelectStageLV))
            return;
        var planet = sManager.PlanetAreaSelectController;
        planet.Alive()?.openStageID = 0;
        var next = Tables.GetIntFromLabel("stagedatas", stage, "impact_stage_id1");
        var isFirstWin = Run.FrontierOldOpenRank == 1 && OpenRank(stage) == 2;
        if (isFirstWin)
            sManager.PlanetWorldBossController.Alive()?.TellWhoWoke(stage);
        if (next > 0 && OpenRank(next) > 0 && isFirstWin && IsFirstWayTo(next, stage))
        {
            planet.Alive()?.openStageID = next;
            sManager.SetTask(STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT);
        }
        else
            sManager.SetTask(STAGE_PHASE.FRONTIER_OPEN_RANK_EFFECT);
    }

    static int OpenRank(int stage) => User.GetStageClearData(stage)?.OpenRank ?? 0;

    /// <summary>A boss opens with the first of the stages that lead to it.</summary>
    static bool IsFirstWayTo(int boss, int cleared) => !Tables.ContainsId("boss_stage_datas", boss)
        || QorFrontierStageIcon.WaysTo(boss).All(stage => stage == cleared || OpenRank(stage) <= 1);

    public bool CheckOpenSSSBonusStageCheckPopup() => Options.GetOptionSSSBonusCheckDialogDisply() && Rules.CheckOpenFrontierLevel()
        && sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP
        && QorSSSBonusStageCheckPopup.AnyDue();

    /// <summary>After a victory at the first rank of a stage that was made with a partner.</summary>
    internal static void NoteFarewell()
    {
        if (Run.GotoBattle && HasWon && Run.SelectStageLV == 1 && Rules.IsEventStage(Run.SelectStageID)
            && Tables.GetIntFromLabel("stagedatas", Run.SelectStageID, "event_stage_result_title") != 0)
            SlotMark.Farewell.Value = Run.SelectStageID;
    }

    public void CheckCollabo()
    {
        NoteFarewell();
        if (SlotMark.Farewell.Value > 0)
            sManager.SetTask(STAGE_PHASE.COLLABORATION);
    }

    public void CheckFreeTicket() => CheckTickets(Run.GetBattleFreeTicket, isCharged: false, STAGE_PHASE.GET_FREE_TICKET);

    public void CheckRedTicket() => CheckTickets(Run.GetBattleRedTicket, isCharged: true, STAGE_PHASE.GET_RED_TICKET);

    void CheckTickets(bool won, bool isCharged, STAGE_PHASE phase)
    {
        if (PaysForDraws(won, isCharged))
            sManager.SetTask(phase);
    }

    /// <summary>Whether tickets were won that the player has not been told of, and are now enough for a draw.</summary>
    internal static bool PaysForDraws(bool won, bool isCharged) =>
        won && QorStageSelectMenuController.CanOpen("Slot") && Run.SlotData.CheckSlotPopup(isCharged, User.getTicket(isCharged));
}
