/*
 * Moves the player between the world map, the planets and the area of one planet. Both routines
 * cover the screen, change DrawMapType, store it, switch the interface, load what the new place
 * needs and uncover it again. With init they keep the stored type and leave cover and music to the
 * caller. WaitPlanetAreaSelectProcessing uses WaitMoveWorldProcessing this way to show the
 * planets, after leaving an area or when one fails to load. DrawMapType is the state they share,
 * and KeepMapType has to follow each change of it.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// From the world map to the planets, to the area of one planet, and back.
public partial class QorStageSelectController
{
    const string GalaxyMusic = "P_Galaxy_Area", AreaMusic = "P_FrontierBgm_Area";
    const float MusicFade = 0.5f;

    public void StartMoveWorld() => StartRoutine(nameof(WaitMoveWorldProcessing), false);

    /// <param name="init">The map is built for the first time, behind the cover.</param>
    IEnumerator WaitMoveWorldProcessing(bool init)
    {
        // Up for the whole move, and lowered at the end of this routine, even when another routine
        // has called it.
        sManager.sMenuController.resourceLoadWait = true;
        if (!init)
        {
            sManager.UpdateDragStageState(false);
            yield return Fades.StartRoutine(Fades.WaitTipsOut(Run.FadeTime, true));
            // Switched under the cover. WORLD_MAP becomes UNIVERSE, and any other type becomes
            // WORLD_MAP.
            sManager.DrawMapType = sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP ? DRAW_MAP_TYPE.UNIVERSE : DRAW_MAP_TYPE.WORLD_MAP;
        }
        KeepMapType();
        var isPlanets = sManager.DrawMapType == DRAW_MAP_TYPE.UNIVERSE;
        // Asked before the interface changes and before any planet is loaded.
        if (isPlanets)
            yield return WaitDownloadQuestion(QorGenericFunction.LOADING_TYPE.FRONTIER);
        UpdateChangeWorldUI(!isPlanets);
        if (!init)
            Rules.ChangeWorldMapBGM(true, null, false);
        if (isPlanets)
            yield return LoadPlanets();

        // On a first build the caller lifts the cover, but the length of the fade is waited for in
        // either case.
        if (!init)
            Fades.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);
        if (!isPlanets)
            sManager.UpdateDragStageState(true);
        sManager.sMenuController.resourceLoadWait = false;
        // Checked after each move, first builds included. The result of opening is ignored, since
        // no queue entry depends on it here.
        if (sManager.sDecision.CheckOpenSSSBonusStageCheckPopup())
            StartSSSBonusStageCheckPopup();
    }

    IEnumerator LoadPlanets()
    {
        Run.FrontierOldSelectPlanetIdTemp = Run.FrontierOldSelectPlanetId;
        sManager.PerspectiveRenderingData.Alive()?.InitializePerspectiveCam();
        // Without planets to load the move still goes on and uncovers the screen.
        if (sManager.PlanetWorldBossController.Alive() is not { } planets)
            yield break;
        yield return planets.StartRoutine(planets.LoadNecessaryPlanetIcons(sManager.SelectGalaxyID));
        yield return Wait.Seconds(0.3f);
        // -1 stands for no planet; ShowWorldMap stores it when it leaves a planet's stage behind.
        if (Run.FrontierOldSelectPlanetId != -1)
            planets.LockOpenEffect(Run.FrontierOldSelectPlanetId);
    }

    public void StartPlanetAreaSelect(int areaId) => StartRoutine(WaitPlanetAreaSelectProcessing(false, areaId));

    IEnumerator WaitPlanetAreaSelectProcessing(bool init, int areaId)
    {
        var menu = sManager.sMenuController;
        menu.resourceLoadWait = true;
        if (!init)
        {
            sManager.UpdateDragStageState(false);
            Masks.OpenMaskCollider(QorMaskManager.MaskType.AllStopMask);
            yield return Fades.StartRoutine(Fades.WaitTipsOut(Run.FadeTime, true));
            // From UNIVERSE, area 4 leads to P_AREA_SELECT, while -1 stays at UNIVERSE. From
            // P_AREA_SELECT every id leads back to UNIVERSE.
            sManager.DrawMapType = sManager.DrawMapType == DRAW_MAP_TYPE.UNIVERSE && areaId >= 0 ? DRAW_MAP_TYPE.P_AREA_SELECT
                : DRAW_MAP_TYPE.UNIVERSE;
        }
        // A negative id is stored as well.
        SlotMark.PlanetArea.Value = areaId;
        KeepMapType();
        // The order matters: this call shows the root of the planets, and the next one hides it
        // again when an area is to be seen.
        UpdateChangeWorldUI(false);
        UpdatePlanetAreaSelectUI(sManager.DrawMapType != DRAW_MAP_TYPE.UNIVERSE);

        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
        {
            if (!init)
                PlayPlanetMusic(AreaMusic);
            // May set DrawMapType back to UNIVERSE, so the type is tested afresh below and not
            // with an else.
            yield return ShowPlanetArea(areaId);
        }
        // Also needed after an area that could not be shown.
        if (sManager.DrawMapType == DRAW_MAP_TYPE.UNIVERSE)
        {
            if (!init)
                PlayPlanetMusic(GalaxyMusic);
            // Called as a first build, because type, cover and music are already taken care of
            // here.
            yield return WaitMoveWorldProcessing(true);
            // The call above has lowered the flag at its end, but this move is not over yet.
            menu.resourceLoadWait = true;
        }

        if (!init)
            Fades.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);
        menu.resourceLoadWait = false;
        Masks.CloseMask(QorMaskManager.MaskType.AllStopMask);
        if (sManager.sTutorialManager.Alive() is { TutorialsType: TutorialsType2.FinFrontierTutorial, TutorialStep: 2 } tutorial)
            tutorial.SendFinishFrontireTutorial();
    }

    IEnumerator ShowPlanetArea(int areaId)
    {
        var area = sManager.PlanetAreaSelectController.Alive();
        if (area != null)
            yield return area.StartRoutine(area.LoadArea(areaId));
        yield return Wait.Seconds(0.3f);
        // A missing controller is treated like a failed load.
        if (area != null && area.IsLoadSuccess())
        {
            BlinkFigures();
            yield break;
        }
        // The player stays among the planets, and the next start begins there too.
        HidePlanetAreaSelectUI();
        sManager.DrawMapType = DRAW_MAP_TYPE.UNIVERSE;
        // The caller has already stored P_AREA_SELECT, so the corrected type must be stored over
        // it. The caller then finds UNIVERSE and loads the planets.
        KeepMapType();
    }

    void PlayPlanetMusic(string music)
    {
        // This tutorial names its music itself; otherwise the common rule chooses, and the given
        // name is not used.
        if (sManager.sTutorialManager.TutorialsType == TutorialsType2.FinFrontierTutorial)
            QorSoundManager2.Instance.PlayAssetBgm(music, MusicFade);
        else
            Rules.ChangeWorldMapBGM(true, null, false);
    }

    /// <summary>
    /// Passes the current type on to the store and to the background. Call it after DrawMapType has
    /// changed, or both keep the old place.
    /// </summary>
    void KeepMapType()
    {
        sManager.SearchSupporterController.Alive()?.TrySearchSupporterController();
        sManager.StoreMapType();
        QorSceneManager.Instance.UpdateStageSelectBG(sManager.DrawMapType);
    }

    /// <summary>Shows the interface of the world map, or hides it for the planets.</summary>
    public void UpdateChangeWorldUI(bool state)
    {
        foreach (var root in (SceneObject?[])[sManager.TargetItemRoot, sManager.TreasureButtonRoot, sManager.EventTreasureButtonRoot,
            sManager.MapleShipRoot, sManager.DreamCircusShipRoot, sManager.StageScale])
            root.Alive()?.SetActive(state);
        Mover.UpdateCursorUI();
        sManager.PlanetRoot.Alive()?.SetActive(!state);
        // Dragging changes hands: the stages can be dragged on the world map, the planets' own
        // area everywhere else.
        sManager.UpdateDragStageState(state);
        sManager.PlanetIconController.Alive()?.DragArea.Alive()?.Enabled = !state;
        sManager.FrontierExchangeButton.Alive()?.SetActive(!state && Run.OpenFrontierExchangeSystem);
        foreach (var area in sManager.Areas)
            area.ForceUpdateEventBuffIcon(state);
        // Comes last, when the roots have been switched, because the methods below work on what
        // lies under them.
        if (state)
            ShowWorldMap();
        else
            HideWorldMap();
    }

    void HideWorldMap()
    {
        sManager.SubjugationSignboard.Alive()?.StopSubjugationSignboardEffect();
        sManager.WorldMapEventBanner.Alive()?.UpdateAutoBannerMove(false);
        // All four get true, whatever IsInArea and IsAmongEvents say; UpdateAreaWidgets brings the
        // real answers back with the world map.
        Mover.UpdateSubjugationRootDraw(true, true);
        Mover.UpdateWorldMapEventBannerDraw(true, true);
        Mover.UpdateArea1AchievementAndDropListButtonDraw(true, true);
        Mover.UpdateLV300ExpBonusDraw(true, true);
        sManager.SetMoveWorldSprite(fromPlanets: true);
    }

    /// <summary>
    /// Rids the chosen and the stored stage of planets, places the figures and the isle, and then
    /// restarts what HideWorldMap stopped. The list of open areas is tested first because Max fails
    /// on an empty list of numbers, and it is evaluated even when SailedFrom has a value.
    /// </summary>
    void ShowWorldMap()
    {
        sManager.StageIconBase.Get<PositionTween>()?.Enabled = false;
        // A planet's stage has no place on this map, so the choice falls back to the first stage
        // and the planet is forgotten for this run and for the next start.
        if (Rules.IsPlanetStage(sManager.SelectStageID))
        {
            sManager.SelectStageID = QorUserData.FirstStage;
            Run.FrontierOldSelectPlanetId = SlotMark.Planet.Value = -1;
        }
        // Tested apart from the choice above, since the two can differ. This one returns to the
        // stage where the player last stood, if one is stored.
        if (Rules.IsPlanetStage(User.SelectStageID))
            User.SetSelectStageID(SlotMark.StoodAt.ValueOr(QorUserData.FirstStage));
        // Has to follow both corrections, so that no planet's stage is left when the figures are
        // placed.
        sManager.sModel.SetStartStagePotition();
        // The party may stand on another isle; the player goes on where he was.
        if (Run.OpenAreaList.Count > 0)
            Mover.ShowIsle(SlotMark.SailedFrom.ValueOr(Run.OpenAreaList.Max()));
        sManager.TargetItem.Alive()?.UpdateTargetItem();
        sManager.sMiscellaneous.CheckEventStageMark();
        foreach (var area in sManager.StageIconBaseScript.EventAreaIconController)
            area.ForceUpdateTimerCount();
        sManager.SubjugationSignboard.Alive()?.StartSubjugationSignboardEffect();
        // Follows ShowIsle, because IsInArea and IsAmongEvents depend on the current area.
        UpdateAreaWidgets();
        RestartEventBanner();
        sManager.SetMoveWorldSprite(fromPlanets: false);
        sManager.SetMoveUniversButtonEnable(true, false);
        BlinkFigures();
    }

    /// <summary>Each area has widgets of its own around the map.</summary>
    internal void UpdateAreaWidgets()
    {
        // In area 2 the first three get true and the last false; in area -1 all four get true; in
        // area 0, without the open type AREA, all four get false.
        Mover.UpdateSubjugationRootDraw(IsInArea, true);
        Mover.UpdateWorldMapEventBannerDraw(IsInArea, true);
        Mover.UpdateArea1AchievementAndDropListButtonDraw(IsInArea, true);
        Mover.UpdateLV300ExpBonusDraw(IsAmongEvents, true);
    }

    internal void RestartEventBanner()
    {
        // Before the end of the tutorial the banner is left alone.
        if (sManager.WorldMapEventBanner.Alive() is not { } banner || !User.GetTutorialsList(TutorialsType2.FinishTutorial))
            return;
        banner.UpdateProgressRateList();
        banner.ResetEventBanner();
        // Starts moving again after its contents and position are renewed; HideWorldMap had
        // stopped it.
        banner.UpdateAutoBannerMove(true);
    }

    void BlinkFigures()
    {
        // A figure that is missing, inactive or still loading is passed over, not waited for.
        foreach (var figure in (QorAvatar?[])[sManager.Princess, sManager.Player])
            if (figure.Alive() is { Object.Active: true } seen && seen.CheckLoading())
                seen.StartBlink();
    }

    void UpdatePlanetAreaSelectUI(bool show)
    {
        Mover.UpdateCursorUI();
        sManager.PlanetAreaSelectRoot.Alive()?.SetActive(show);
        sManager.PlanetRoot.Alive()?.SetActive(!show);
        // The two arguments are opposites here, as the area and the planets are never shown
        // together.
        sManager.SetMoveUniversButtonEnable(!show, show);
        if (!show)
            sManager.PlanetAreaSelectController.Alive()?.OnControllerDisable();
    }

    /// <summary>
    /// Unlike UpdatePlanetAreaSelectUI(false), this leaves the root of the planets hidden. After a
    /// failed load, UpdateChangeWorldUI shows it when the planets are built.
    /// </summary>
    public void HidePlanetAreaSelectUI()
    {
        sManager.PlanetAreaSelectController.Alive()?.OnControllerDisable();
        sManager.PlanetAreaSelectRoot.Alive()?.SetActive(false);
        sManager.SetMoveUniversButtonEnable(true, false);
    }
}
