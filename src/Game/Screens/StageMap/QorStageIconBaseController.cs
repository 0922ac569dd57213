using System.Collections;
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>Creates the stages of the world map, and shows which of them the last battle opened.</summary>
public partial class QorStageIconBaseController : Component
{
    /// <summary>Of the player. The weakest of the hunted are a little stronger.</summary>
    const int HuntersLevel = 15;

    public QorStageSelectManager sManager;

    QorStageIconBase Map => sManager.StageIconBaseScript;

    public void InitStageIcon()
    {
        Map.ShowProgress();
        if (Map.StageIconTable.TryGetValue(QorSpecialRaidController.IconName, out var raid))
            raid.OpenStage = true;
        sManager.StageIconBaseMoveManager.SetAreaGUI();
    }

    /// <summary>The last battle opened a rank, a stage or an area.</summary>
    public void startOpenStage()
    {
        StartMapEffects();
        var type = Run.OpenStageType;
        // There is no room for another window with a list.
        if (type == OPEN_STAGE_TYPE.LEVEL && !sManager.HasRoomForWindow)
        {
            Run.OpenStageType = OPEN_STAGE_TYPE.NONE;
            sManager.sController.NothingToShow();
            return;
        }
        if (type == OPEN_STAGE_TYPE.LEVEL)
        {
            sManager.SelectStageID = Run.SelectStageID;
            sManager.sBattle.UpdateRankList();
            sManager.RankListController.Alive()?.OpenLevelBaseStart();
        }
        else if (type is OPEN_STAGE_TYPE.STAGE or OPEN_STAGE_TYPE.AREA)
        {
            sManager.UpdateMask(false);
            // Whoever wants to go there at once needn't wait until the stage has appeared.
            QorMaskManager.Instance.GiveTouchesFree(QorMaskManager.MaskType.StageSelectMask);
            if (type == OPEN_STAGE_TYPE.STAGE)
                sManager.UpdateSlotTapState(false);
            sManager.SelectStageID = Run.OpenStageID;
            var icon = Map.StageIconTable[Run.OpenStageID.ToString()];
            if (type == OPEN_STAGE_TYPE.STAGE)
                icon.StartOpenEffect();
            else
                icon.StartOpenAreaEffect();
        }
        sManager.DropTopTask();
        Run.OpenStageType = OPEN_STAGE_TYPE.NONE;
        // The sign for beginners has left before the new area opened.
        if (type == OPEN_STAGE_TYPE.AREA)
            sManager.sController.UpdateAreaWidgets();
    }

    /// <summary>Back to the ranks of the event stage just played; a retry starts at once.</summary>
    public void OpenEventStageRankList()
    {
        StartMapEffects();
        sManager.SelectStageID = Run.SelectStageID;
        ChosenStage.Take(Run.SelectStageID);
        sManager.sBattle.UpdateRankList();
        if (Run.retrySelectStageID > 0)
        {
            sManager.RankListController.Alive()?.DisabledRankList();
            sManager.sBattle.TapStageStartButton("LevelBase" + Run.retrySelectStageLV, false);
        }
        sManager.DropTopTask();
    }

    public void OpenEventStageSelectList()
    {
        StartMapEffects();
        sManager.sController.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.STAGE_SELECT_LIST);
        sManager.DropTopTask();
    }

    /// <summary>A player without a won stage sees the way to the first one, and little else.</summary>
    internal static bool HasWon => User.GetStageClearData(QorUserData.FirstStage)?.Clear > 0;

    internal static bool MayHunt => HasWon && User.GetLevel() >= HuntersLevel;

    public void InitSubjugationStage()
    {
        var isThere = sManager.SubjugationStageIDList.Count > 0 && MayHunt;
        sManager.SubjugationRoot.Alive()?.SetActive(isThere);
        if (!isThere)
            return;
        if (IsFirstAreaAway())
            sManager.StageIconBaseMoveManager.UpdateSubjugationRootDraw(true, true);
        sManager.SubjugationSignboard.Alive()?.SetUpSubjugationSignboard();
    }

    public void InitEventBanner()
    {
        var isThere = HasWon && Run.WorldMapBannerDataIDList is { Count: > 0 } && User.GetTutorialsList(TutorialsType2.FinishTutorial)
            && Novelties.IsThere(Novelties.Thing.VisitingIsles);
        sManager.WorldMapEventBanner.Alive()?.Object.SetActive(isThere);
        if (!isThere)
            return;
        if (IsFirstAreaAway())
            sManager.StageIconBaseMoveManager.UpdateWorldMapEventBannerDraw(true, true);
        sManager.WorldMapEventBanner.Alive()?.SetUpWorldMapEventBanner();
    }

    bool IsFirstAreaAway() => sManager.StageIconBaseMoveManager.NowArea != 0 || Run.OpenStageType == OPEN_STAGE_TYPE.AREA;

    void StartMapEffects()
    {
        sManager.UpdateDragStageState(false);
        if (sManager.ResultEffect)
            sManager.sBattle.startResultEffect();
        if (sManager.MoveTreasureShip.Count > 0)
            sManager.TreasureShipController.Alive()?.startMoveShip();
    }
}
