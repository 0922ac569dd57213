using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// Ways from the map to other screens, and the actions of its own buttons.
public partial class QorStageSelectController
{
    internal const int RecommendedStagePage = 1114;

    const int RestartText = 2015056, BackToSlotsText = 20000079;

    /// <summary>The start took so long that its data are old.</summary>
    public void RestartGame()
    {
        StopRoutine(nameof(StartInitCommunication));
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            QorSceneManager.Instance.GameRestart(false, QorSceneManager.RestartType.Title);
        }, RestartText, null);
    }

    public void CheckBackSlotCheck() => QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, type =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (type == CallBackType.YES)
            StartRoutine(ChangeLoginScene(true));
    }, BackToSlotsText, null);

    public IEnumerator ChangeLoginScene(bool isFade)
    {
        if (sManager.StagePhase == STAGE_PHASE.SCENE_MOVE)
            yield break;
        ChangeStagePhase(STAGE_PHASE.SCENE_MOVE, sManager.PopUpPhase);
        // What the server still says about this player would be taken for the next one's.
        while (QorNetWorkVariable.Instance.NowConnect)
            yield return null;
        if (isFade)
            yield return Fades.WaitBlackOut(Run.FadeTime);
        sManager.UpdateMask(false);
        ForgetPlayer();
        RecycleIcons();
        Masks.ClearButtonMessage();
        Masks.ClearButtonMessage2();
        QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();
        sManager.SubjugationSignboard.Alive()?.StopSubjugationSignboardEffect();
        if (sManager.WorldMapEventBanner.Alive() is { } banner)
        {
            banner.UpdateAutoBannerMove(false);
            banner.StopWaitBannerMove();
        }
        QorSceneManager.Instance.ChangeScene(SCENE.LOGIN);
    }

    /// <summary>Icons are lent by the pool, which outlives the screen.</summary>
    internal void RecycleIcons()
    {
        sManager.RankListController.Alive()?.RecycleItemIcon();
        sManager.TargetItem.Alive()?.RecycleIcon();
        sManager.WorldMapEventBuffIconController.Alive()?.RecycleEventBuffIcon();
    }

    /// <summary>The next map asks for everything.</summary>
    internal static void ForgetPlayer()
    {
        QorAvatarManager.Instance.DestroyAllAvatar();
        User.ClearAllData();
        Run.ClearAllData();
    }

    /// <summary>The help lies over the open menu.</summary>
    public void StartHelpOpenClose()
    {
        if (sManager.IsResume)
            return;
        var isOpen = sManager.StagePhase == STAGE_PHASE.OPEN_HELP;
        sManager.UpdateDragStageState(isOpen);
        if (isOpen)
            sManager.HelpList.Alive()?.DisabledHelpList();
        var phase = isOpen ? STAGE_PHASE.MENU_OPEN : STAGE_PHASE.OPEN_HELP;
        ChangeStagePhase(phase, phase);
        if (!isOpen)
            sManager.HelpList.Alive()?.EnabledHelpList();
        sManager.MenuPanelController.Alive()?.PutMenuButton();
        sManager.sMiscellaneous.CheckHelpButtonPos();
    }

    /// <summary>The help has led on to another room: on the way back only the menu is open.</summary>
    public void StartHelpClose()
    {
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.MENU_OPEN;
        sManager.HelpList.Alive()?.DisabledHelpList();
        sManager.MenuPanelController.Alive()?.PutMenuButton();
        sManager.sMiscellaneous.CheckHelpButtonPos();
    }

    public void GotoTicketGuidePopUp()
    {
        if (!sManager.sMenuController.CanLookAround)
            return;
        if (sManager.AchievementWithStageList.Alive() is { } list)
            list.isSubjugationSTage = list.isRankList = false;
        ChangeStagePhase(STAGE_PHASE.TICKET_GUIDE_POPUP, STAGE_PHASE.TICKET_GUIDE_POPUP);
    }

    public void GotoLimitRankingDataScene(int stageID)
    {
        if (!sManager.sMenuController.CanLookAround)
            return;
        Run.LimitRankingDataID = Run.InSessionLimitRankingIDList.GetValueOrDefault(stageID, Run.LimitRankingDataID);
        Run.FromWorldMapLimitRankingButton = true;
        sManager.sMenuController.TapMenuButton("LimitRanking");
    }

    /// <summary>Called by a stage that has finished opening: the party walks to it.</summary>
    public void FinIconOpenEffect()
    {
        sManager.TreasureShipController.Alive()?.CheckRemainingMoveShip();
        sManager.sModel.SetStartStagePotition();
        sManager.UpdateSlotTapState(true);
        User.SetSelectStageID(sManager.SelectStageID);
        CheckEffectCount();
    }

    /// <summary>A tutorial: scrolls to the recommended stage, and then opens the help about it.</summary>
    public void StartOsusumeStageTutorial()
    {
        if (sManager.sMenuController.CanLookAround && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE)
            StartRoutine(ShowRecommendedStage());
    }

    IEnumerator ShowRecommendedStage()
    {
        // The event's table places it nearest to the first isle.
        if (sManager.StageIconBaseController.GetEventStageIDList() is [[var recommended, ..], ..])
            sManager.StageIconBaseMoveManager.MoveOsusumeStage(recommended);
        yield return Wait.Seconds(0.31f);
        QorPopUpManager.Instance.DrawHelp(RecommendedStagePage, CloseOsusumeStageTutorial);
    }

    void CloseOsusumeStageTutorial() => CheckNextStageEffect();

    void StartEquipRecommendIntrusionBattle()
    {
        Run.EquipRecommendCurrentState = QorEquipRecommendController.EquipRecommendState.IntrusionBattleState;
        StartEquipRecommendItemList();
    }
}
