/*
 * Starts the map, from the first request until the player can choose a stage.
 * StartInitCommunication leads the way: it reads the stored place, loads isles and voices beside
 * the other work, builds the map and its surroundings, and returns to the world map, the planets
 * or one planet's area before the cover lifts. A player who was in the casino is sent there
 * instead, and the start ends early. LastInit is shared with the return from another screen, and
 * IsInArea and IsAmongEvents also steer the widgets when the world changes.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// From the first request to the map that the player can touch.
public partial class QorStageSelectController
{
    QorStageIconBaseMoveManager Mover => sManager.StageIconBaseMoveManager;

    /// <summary>
    /// Area 0 is the open map. Area 3 makes this true but IsAmongEvents false; area -1 makes both
    /// true, and so does area 0 with the open type AREA.
    /// </summary>
    internal bool IsInArea => Mover.NowArea != 0 || Run.OpenStageType == QorDynamicStatusManager.OPEN_STAGE_TYPE.AREA;

    bool IsAmongEvents => Mover.NowArea < 0 || Run.OpenStageType == QorDynamicStatusManager.OPEN_STAGE_TYPE.AREA;

    /// <summary>Started by name: a long absence ends it.</summary>
    public IEnumerator StartInitCommunication()
    {
        // Goes up before the request is sent; the loop below waits until it is down again.
        sManager.WaitInitAPI = true;
        // Kept as it was stored. RestoreMapType acts on it near the end, when the figures are
        // loaded.
        sManager.DrawMapType = (DRAW_MAP_TYPE)SlotMark.Map.Value;
        sManager.SelectGalaxyID = SlotMark.Galaxy.ValueOr(1);
        Run.FrontierOldSelectPlanetId = SlotMark.Planet.Value;
        QorOptionSettings.Instance.ReflectionOptionFrameRate(false);
        sManager.UpdateCameraSize();
        sManager.sNetwork.StartInitCommunication();
        // The isles are the same for everybody: they are made while the server answers.
        var isles = sManager.StartRoutine(sManager.LoadIsles());
        while (sManager.WaitInitAPI)
            yield return null;

        sManager.WorldMapInitStartTime = sManager.FrontierMapInitStartTime = Rules.GetOffsetNowClientTime();
        sManager.sMiscellaneous.DisabledLimitRankingRankUI();
        yield return sManager.sNetwork.StartRoutine(sManager.sNetwork.GetLimitRankingData());
        sManager.sTutorialManager.CheckTutorial();
        Rules.CheckOpenTechnicalBattle(sManager);
        Rules.CheckOpenUltimateBattle(sManager);
        // Runs beside the loading of the isles and the building of the map, and is waited for
        // after both.
        var voices = StartRoutine(LoadVoices());
        // BuildMap must not begin before the isles are there.
        yield return isles;
        yield return BuildMap();
        yield return voices;
        yield return FillEdges();

        while (!LoadCheck())
            yield return null;
        sManager.sDecision.CheckStageSelectEffect(false);
        // Done before the fade, so that the player sees the finished place and not the change to
        // it.
        yield return RestoreMapType();
        // When the casino opens, neither the fade nor the change to SELECT_STAGE below takes
        // place.
        if (Run.isCasinoResume && ResumeCasino())
            yield break;

        sManager.StartFadeIn();
        QorPatchManager.Instance.RememberMapAssets();
        sManager.InitStageSelect = false;
        yield return Wait.Seconds(Run.FadeTime);
        // Comes after the length of the fade, so the phase does not change while the map is still
        // appearing.
        ChangeStagePhase(STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.NONE);
    }

    /// <summary>
    /// Puts stage icons first, then the temporary stages and ships, then the figures, and starts
    /// the areas last. Each waiting step ends before the next one begins.
    /// </summary>
    IEnumerator BuildMap()
    {
        var icons = sManager.StageIconBaseController;
        Run.Gains.Collect();
        icons.InitStageIcon();
        yield return CreateVisitors();

        sManager.Timer = 0;
        var model = sManager.sModel;
        yield return model.StartRoutine(model.CreatePetAvatar());
        yield return model.StartRoutine(model.CreateSearchPetAvatar());
        model.CreateModel(false);
        model.SetStartStagePotition();
        // Back in a planet's area, the player's stored stage becomes the chosen one. This follows
        // SetStartStagePotition, which therefore still works with the earlier choice, and precedes
        // the achievement check, which is handed the manager.
        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
            sManager.SelectStageID = User.SelectStageID;
        QorQuestAchievementManager.Instance.SetCheckAchievementWithStageIDList(sManager);
        if (User.GetTutorialsList(TutorialsType2.FinishTutorial))
            sManager.WorldMapEventBuffIconController.Alive()?.CreateEventBuffIconLargeCategory();
        sManager.StartAreas();
    }

    /// <summary>Creates the temporary parts of the map: event stages, the raid and the ships.</summary>
    internal IEnumerator CreateVisitors()
    {
        // All three are set going before the wait, so it lasts as long as the slowest and not as
        // long as the sum. One raised flag is enough to hold the caller.
        sManager.StageIconBaseController.StartRoutine(sManager.StageIconBaseController.CreateEventStageIcon());
        sManager.SpecialRaidController.Alive()?.CreateSpecialRaidStage();
        sManager.TreasureShipController.Alive()?.CreateTreasureShip();
        while (sManager.WaitCreateEventStage || sManager.WaitCreateTreasureShip || sManager.WaitCreateSpecialRaid)
            yield return null;
    }

    static IEnumerator LoadVoices()
    {
        // Without a voice manager the start goes on at once. Otherwise the four sets load one
        // after another.
        if (QorPrincessVoiceManager.Instance is not { } voices)
            yield break;
        yield return voices.StartRoutine(voices.LoadAllPrincessVoice(User.GetPrincessItemId()));
        yield return voices.StartRoutine(voices.LoadGetStar8DressVoice());
        yield return voices.StartRoutine(voices.LoadEquipStar8DressVoice());
        yield return voices.StartRoutine(voices.LoadKickVoice());
    }

    IEnumerator FillEdges()
    {
        sManager.MenuPanelController.Alive()?.UpdateParamater();
        sManager.HelpList.Alive()?.StartCerateHelpList();
        sManager.StageIconBaseController.InitSubjugationStage();
        sManager.StageIconBaseController.InitEventBanner();
        sManager.WorldMapEventBanner.Alive()?.UpdateProgressRateList();
        // Outside an area nothing is called here, and the button stays as it is.
        // UpdateAreaWidgets, by contrast, passes the answer on in both cases.
        if (IsInArea)
            Mover.UpdateArea1AchievementAndDropListButtonDraw(true, true);
        if (IsAmongEvents)
            Mover.UpdateLV300ExpBonusDraw(true, true);
        sManager.UpdateTicketGuideButton();
        // The tap is bound by method name, so TapMaskScreen has to stay on the menu controller;
        // nameof follows a renaming.
        Masks.SetButtonMessage(sManager.sMenuController.Object, nameof(QorStageSelectMenuController.TapMaskScreen));
        Masks.SetButtonMessage2(sManager.sMenuController.Object, nameof(QorStageSelectMenuController.TapMaskScreen));
        if (sManager.TreasureChallengeSystemController.Alive() is { } challenges)
            yield return challenges.StartRoutine(challenges.InitTreasureChallengeSystem());
        // Not waited for: the start may finish before the tips are loaded.
        Fades.StartRoutine(Fades.LoadTipsTable(false));
        LastInit();
    }

    /// <summary>Puts everything around the map into its place; at the end of a start and of every return.</summary>
    void LastInit()
    {
        // Runs again at every return, so each step has to bear repetition.
        sManager.UpdateMask(false);
        sManager.UpdateDragStageState(true);
        sManager.sMiscellaneous.CheckEventStageMark();
        sManager.ArrowScript.Alive()?.DisabledArrow();
        sManager.Dock.Alive()?.Build();
        var menu = sManager.sMenuController;
        menu.UpdateCampaignMark();
        menu.UpdateUpgradeCostOff();
        menu.UpdateSearchStatus();
        // On the planets its root is hidden; ShowWorldMap makes up for this update on the way
        // back.
        if (sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP)
            sManager.TargetItem.Alive()?.UpdateTargetItem();
        sManager.SetMoveUniversButtonEnable();
        sManager.UpdateTicketGuideButton();
        UpdateLevelBoard();
        sManager.LvUpAchievementListButton.Alive()?.UpdateButton();
        if (sManager.sTutorialManager.IsTutorial)
            sManager.sTutorialManager.SetTutorialUI();
        // A confirmation that was left open keeps its place, and its tickets are brought up to
        // date.
        if (sManager.PopUpPhase == STAGE_PHASE.BACKER_COUNT_RESET_CONFIRM && sManager.npcFriendCountResetPopup.Alive() is { IsOpen: true } reset)
            reset.UpdateTicket();
    }

    /// <summary>The board tells beginners that they gain more experience.</summary>
    void UpdateLevelBoard() =>
        sManager.LV300Board.Alive()?.SetActive(Rules.IsBeginner() && User.KnowsTheWay);

    bool LoadCheck() => !IsLoading(sManager.Princess) && !IsLoading(sManager.Player);

    /// <summary>
    /// CheckLoading answers false until the figure is ready. A missing figure gives null, which is
    /// not equal to false, so it does not hold up the start.
    /// </summary>
    static bool IsLoading(QorAvatar? figure) => figure.Alive()?.CheckLoading() == false;

    /// <summary>Whether the player was in the casino when the game ended, and is there again.</summary>
    bool ResumeCasino()
    {
        // There are three outcomes: before the end of the tutorial the casino's record is deleted,
        // a game that is not in the list loses its record too, and otherwise the casino opens as
        // if its menu button had been tapped.
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial))
            User.DeleteCasinoInfo();
        else if (!sManager.CasinoStageIDList.Contains((int)Run.casinoInfo.GemeType))
            Run.casinoInfo.Delete(User.SelectSlot);
        else
        {
            // The caller ends right after this and does not reach its own reset of the flag.
            sManager.InitStageSelect = false;
            sManager.sMenuController.TapMenuButton("CasinoSlot");
            QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();
            QorPopUpManager.Instance.DrawWaitCircle(false);
            return true;
        }
        // Reached by the two refusals; on success the mark stays up.
        Run.isCasinoResume = false;
        return false;
    }

    IEnumerator RestoreMapType()
    {
        switch (sManager.DrawMapType)
        {
            case DRAW_MAP_TYPE.P_AREA_SELECT:
                // If the area cannot be shown, this routine falls back to the planets by itself.
                yield return WaitPlanetAreaSelectProcessing(true, SlotMark.PlanetArea.Value);
                break;
            case DRAW_MAP_TYPE.UNIVERSE:
                sManager.PlanetAreaSelectRoot.Alive()?.SetActive(false);
                // True means that the map type is not switched: it is already the stored one.
                yield return StartRoutine(nameof(WaitMoveWorldProcessing), true);
                var tutorial = sManager.sTutorialManager;
                if (tutorial.Alive() is { TutorialsType: TutorialsType2.FinFrontierTutorial, TutorialStep: 1 })
                {
                    tutorial.CheckNextTutorialStep();
                    tutorial.SetTutorialUI();
                    // Played here because a first build leaves the music alone in
                    // WaitMoveWorldProcessing.
                    QorSoundManager2.Instance.PlayAssetBgm(GalaxyMusic, MusicFade);
                }
                break;
            default:
                sManager.PlanetRoot.Alive()?.SetActive(false);
                sManager.PlanetAreaSelectRoot.Alive()?.SetActive(false);
                sManager.FrontierExchangeButton.Alive()?.SetActive(false);
                break;
        }
    }

    public void ChangeScreenRotation() => sManager.UpdateCameraSize();
}
