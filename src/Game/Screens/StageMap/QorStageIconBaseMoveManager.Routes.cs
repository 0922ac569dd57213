using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// Scrolls from a list, a banner or another world to a place on the map, and opens it.
public partial class QorStageIconBaseMoveManager
{
    const int Hunts = 99820, FirstPlanet = 300000, LastPlanet = 399999;

    /// <summary>The place is only to be shown.</summary>
    internal const int OnlyShow = -1;

    /// <summary>Meaning of ids beyond the areas. All others are event stages.</summary>
    static readonly (int First, int Last, Place Place)[] places =
        [((int)CasinoStageID.val, (int)CasinoStageID.val, Place.Casino), (Hunts, Hunts, Place.Hunts), (FirstPlanet, LastPlanet, Place.Planet)];

    enum Place
    {
        Stage,
        Area,
        Casino,
        Hunts,
        Planet,
    }

    /// <summary>The isle comes to the middle of the screen, and the stage on it is chosen as if it had been tapped.</summary>
    /// <param name="subID">One stage of an area or a group; 0 when the number says all.</param>
    public void TapEventStageList(int ID, int subID)
    {
        if (Rules.IsPlanetStage(ID))
            ID = Rules.GetPlanetIdFromStageId(ID);
        var isle = IsleOf(ID);
        ShowIsle(isle);
        var phases = sManager.sController;
        switch (PlaceOf(isle))
        {
            case Place.Hunts:
                OpenHunt(ID);
                break;
            case Place.Area when subID <= 0 && sManager.MapleShipStageIDList.ContainsKey(isle / 100) && Rules.IsMapleShipStageID(isle):
                sManager.sBattle.TapMapleShipButton(isle.ToString(), true, false);
                break;
            case Place.Area when subID <= 0:
            case var _ when subID == OnlyShow:
                sManager.HideBackButton();
                phases.ReturnToMap();
                sManager.NotUpdateModelPos = false;
                break;
            case Place.Casino:
                sManager.HideBackButton();
                phases.ReturnToMap();
                sManager.sBattle.TapCasinoStageButton(true);
                sManager.NotUpdateModelPos = false;
                break;
            case Place.Planet:
                sManager.HideBackButton();
                phases.ReturnToMap();
                Rules.StageIDToGalaxyAndPlanetIndex(isle, out var galaxy, out var planet);
                (sManager.DrawMapType, sManager.SelectGalaxyID) = (DRAW_MAP_TYPE.UNIVERSE, galaxy);
                // Turned to this planet before it opens, so the ring is right when the player leaves it.
                sManager.PlanetIconController.Alive()?.PreprocessJumpingFromStageAll(galaxy, isle);
                phases.StartPlanetAreaSelect(planet - 1);
                break;
            default:
                Choose(subID > 0 ? subID : ID);
                break;
        }
    }

    /// <summary>Moves the party after a list of stages has closed. It never changes the map by itself.</summary>
    internal void GoFromList(int stage, int subID)
    {
        if (Rules.IsPlanetStage(stage))
            stage = Rules.GetPlanetIdFromStageId(stage);
        var question = sManager.MoveWorldConfirmPopup!;
        var (isHere, isOnIsles) = (sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP, PlaceOf(stage) != Place.Planet);
        if (isHere && isOnIsles)
        {
            TapEventStageList(stage, subID);
            return;
        }
        // The ticket guide has closed already.
        var list = sManager.sController.eventReturn.beforeRankListPhase == STAGE_PHASE.TICKET_GUIDE_POPUP ? STAGE_PHASE.TICKET_GUIDE_POPUP
            : sManager.StagePhase;
        sManager.HideBackButton();
        sManager.sController.ReturnToMap();
        if (isOnIsles)
        {
            question.SetupToStage(stage, subID, list);
            return;
        }
        Rules.StageIDToGalaxyAndPlanetIndex(stage, out var galaxy, out var planet);
        var isLocked = !Rules.CheckOpenFrontierLevel();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT && sManager.SelectGalaxyID == galaxy && SlotMark.PlanetArea.Value == planet - 1)
            return;
        if (Rules.CheckClearSSSOpenBossStage(stage))
            question.SetupToPlanet(isLocked, stage);
        else if (sManager.DrawMapType != DRAW_MAP_TYPE.UNIVERSE)
        {
            // The ring opens on the planet, which can't be entered yet.
            Run.FrontierOldSelectPlanetId = -1;
            sManager.PlanetIconController.Alive()?.PreprocessJumpingFromStageAll(galaxy, stage);
            question.Setup(isLocked, goUnivers: true, fromWorld: isHere);
        }
    }

    /// <summary>Returns from the planets.</summary>
    /// <param name="list">Where the stage was chosen: the way back from it leads there.</param>
    public void StartReturnWorldMap(int areaID, int subAreaID, STAGE_PHASE list = STAGE_PHASE.SELECT_STAGE) =>
        StartRoutine(WaitRetuenWorldMap(areaID, subAreaID, list));

    /// <summary>Stages of a kind or a group stand behind one icon.</summary>
    int IsleOf(int stage)
    {
        foreach (var (top, stages) in sManager.ListedStages)
            if (stages.Contains(stage))
                return top;
        return sManager.GroupStageBaseIDList.GetValueOrDefault(stage, stage);
    }

    static Place PlaceOf(int id) => Rules.IsEventStage(id) ? Array.Find(places, place => id >= place.First && id <= place.Last).Place : Place.Area;

    internal void ShowIsle(int isle)
    {
        if (sManager.EventStageIcon.GetValueOrDefault(isle.ToString()).Alive() is not null)
        {
            MoveOsusumeStage(isle);
            sManager.NotUpdateModelPos = true;
            UpdateTopDataDraw(true);
        }
        else if (PlaceOf(isle) is Place.Area or Place.Hunts)
        {
            var area = Rules.IsEventStage(isle) ? 0 : isle / 100 is > 0 and var named ? named - 1 : isle - 1;
            if (area >= Areas.Count)
                return;
            NowArea = area;
            SetDuration(ShipTime);
            MoveToNowArea();
            UpdateTopDataDraw(area != 0, force: true);
        }
    }

    void OpenHunt(int stage)
    {
        if (sManager.SubjugationStageIDList.Count == 0)
            return;
        sManager.SubjugationSignboard.Alive()?.SetSelectQorSubjugationStageClass(stage);
        User.SetSelectStageID(Hunts);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.SUBJUGATION_INFO, STAGE_PHASE.SUBJUGATION_INFO);
    }

    void Choose(int stage)
    {
        var battle = sManager.sBattle;
        if (sManager.CreateSpecialRaid && stage == sManager.SpecialRaidStageID)
            battle.TapStageButton(((int)SpecialRaidStageID.VAL).ToString(), false);
        else if (Rules.GetBattleType(stage) == BattleType.Guerrilla)
        {
            sManager.HideBackButton();
            battle.DrawLimitStageCheckPopup(stage.ToString());
        }
        else if (Rules.GetBattleType(stage) == BattleType.CoinDungeon && !QorPurchaseStagePopUp.IsOpen(stage))
        {
            sManager.HideBackButton();
            // Who doesn't want it finds the others of its list.
            (sManager.ListStageType, sManager.SelectPurchaseStageID) = (QorStageSelectList.STAGE_TYPE.COINDUNGEON, stage);
            sManager.sController.ChangeStagePhase(STAGE_PHASE.PURCHASE_STAGE_POPUP, STAGE_PHASE.PURCHASE_STAGE_POPUP);
        }
        else if (Rules.CheckEldraIsLandKakuseiMaterialFloorByStageID(stage))
        {
            sManager.HideBackButton();
            battle.DrawKakuseiMaterialFloorCheckPopup(stage.ToString());
            sManager.SelectStageID = stage;
            User.SetSelectStageID(stage);
        }
        else
            battle.TapEventStageIDButton(stage.ToString(), true, false);
    }

    IEnumerator WaitRetuenWorldMap(int area, int stage, STAGE_PHASE list)
    {
        var phases = sManager.sController;
        var fades = QorFadeSingleton.Instance;
        sManager.UpdateDragStageState(false);
        sManager.sMenuController.resourceLoadWait = true;
        yield return fades.StartRoutine(fades.WaitTipsOut(Run.FadeTime, true));

        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
            phases.HidePlanetAreaSelectUI();
        sManager.DrawMapType = DRAW_MAP_TYPE.WORLD_MAP;
        phases.UpdateChangeWorldUI(true);
        sManager.StoreMapType();
        QorSceneManager.Instance.UpdateStageSelectBG(DRAW_MAP_TYPE.WORLD_MAP);
        Rules.ChangeWorldMapBGM(true, null, false);
        sManager.UpdateDragStageState(true);
        sManager.sMenuController.resourceLoadWait = false;
        if (list == STAGE_PHASE.EVENT_STAGE_LIST)
        {
            // As if it had just been closed here.
            sManager.StagePhase = list;
            phases.eventReturn.Init(true);
        }
        else if (list == STAGE_PHASE.TICKET_GUIDE_POPUP)
            phases.eventReturn.SetBeforeRankListPhaseOnce(list);
        TapEventStageList(area, stage);
        User.SetSelectStageID(area > User.StartEventStageID ? area : stage > 0 ? stage : area * 100 + 1);
        sManager.sModel.SetStartStagePotition();
        sManager.SearchSupporterController.Alive()?.TrySearchSupporterController();
        yield return Wait.Seconds(ArrivalTime);

        sManager.WorldMapEventBanner.Alive()?.UpdateAutoBannerMove(true);
        fades.FadeIn(Run.FadeTime);
    }
}
