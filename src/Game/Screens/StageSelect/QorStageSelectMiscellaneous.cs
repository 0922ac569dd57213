using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The smaller duties of the map: marks, web pages, notifications, and making room for another screen.</summary>
public partial class QorStageSelectMiscellaneous : Component
{
    public QorStageSelectManager sManager;

    /// <summary>1 while the web page is a queued effect.</summary>
    public int BrowserOpenType { get; set; }

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void UpadteHelpButtonCampaignIcon(bool state) => sManager.HelpButtonCampaignIcon.Alive()?.Enabled =
        state || !User.AllViewedCharacterHelpPreView() || User.CheckExclamationMarkALL();

    /// <summary>Also continues the queue when the page belonged to it.</summary>
    public void CloseWebView()
    {
        if (sManager.StagePhase == STAGE_PHASE.AD_DISPLAY)
            sManager.sController.CheckNextStageEffect();
        else if (sManager.StagePhase == STAGE_PHASE.LATEST_INFO_DISPLAY)
            sManager.sController.CloseLatestInformationDisplay();
        else if (sManager.GetTopTask() == STAGE_PHASE.SHOW_WEB_INFO && BrowserOpenType == 1)
        {
            BrowserOpenType = 0;
            sManager.sController.CheckNextStageEffect();
        }
    }

    /// <summary>The buttons beside the help give way to the line of news.</summary>
    public void CheckHelpButtonPos()
    {
        var isHigh = Run.TickerData != null && Options.GetOptionRSS() == 1 || Rules.Display.IsLong;
        foreach (var button in (SceneObject?[])[sManager.MoveWorldButton, sManager.MoveUniversButton])
            button.Alive()?.Transform.LocalPosition = new(76, isHigh ? 105 : 65, -300);
        sManager.TicketGuideButton.Alive()?.Transform.LocalPosition = new(-66, -193, -350);
    }

    /// <summary>Whether the map shows the area, counted from 1, or the place of the event stage.</summary>
    public bool CheckActiveStage(int stageID)
    {
        var area = sManager.StageIconBaseMoveManager.NowArea;
        if (!Rules.IsEventStage(stageID))
            return stageID == area + 1;
        return area < 0 && sManager.StageIconBaseController.GetEventStageIDList().ElementAtOrDefault(-area - 1)?.Contains(stageID) == true;
    }

    /// <summary>Nothing can be touched while another screen comes.</summary>
    public void StartSceneMoveFunc()
    {
        sManager.SetTouchable(false);
        sManager.UpdateDragStageState(false);
        sManager.AchievementWithStageList.Alive()?.AllCashClear();
    }

    /// <summary>Called when the other screen is in place: pauses the parts below it.</summary>
    public void EndSceneMoveFunc()
    {
        sManager.Rest();
        sManager.Pet.Alive()?.Object.SetActive(false);
        sManager.SearchPet.Alive()?.Object.SetActive(false);
        sManager.SearchSupporterController.Alive()?.StopSearchSupproterAction();
        sManager.MenuPanelController.Alive()?.ShowCharaIcon(false);
        sManager.HelpCamera.Alive()?.Object.SetActive(false);
        sManager.ViewCamera.Alive()?.Object.SetActive(false);
        sManager.SubjugationSignboard.Alive()?.StopSubjugationSignboardEffect();
        sManager.WorldMapEventBanner.Alive()?.UpdateAutoBannerMove(false);
        sManager.WorldMapEventBanner.Alive()?.StopWaitBannerMove();
        if (sManager.ResultEffectDraw)
            sManager.sBattle.PlayerEndSkill();
    }

    /// <summary>The other screen goes: the map wakes as it was, with the party as it is now.</summary>
    public IEnumerator ReStartUIFunc()
    {
        sManager.Wake();
        sManager.UpdateDragStageState(true);
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.StageSelectMask, 0);
        QorSceneManager.Instance.UpdateStageSelectBG(sManager.DrawMapType);

        var model = sManager.sModel;
        yield return model.StartRoutine(model.CreatePetAvatar());
        yield return model.StartRoutine(model.CreateSearchPetAvatar());
        var (isles, seen) = (sManager.StageIconBaseMoveManager, sManager.StageIconBaseMoveManager.NowArea);
        model.CreateModel(false);
        model.SetStartStagePotition();
        // The party waits at its stage, but the player goes on where he looked. New stages and lessons want to be seen.
        if (Run.OpenStageID == 0 && !sManager.sTutorialManager.IsTutorial)
            isles.ComeBackTo(seen);
        sManager.MenuPanelController.Alive()?.ShowCharaIcon(true);
        sManager.SubjugationSignboard.Alive()?.StartSubjugationSignboardEffect();
        var phases = sManager.sController;
        phases.UpdateAreaWidgets();
        phases.RestartEventBanner();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
            sManager.PlanetAreaSelectController.Alive()?.PutAvater();
    }
}
