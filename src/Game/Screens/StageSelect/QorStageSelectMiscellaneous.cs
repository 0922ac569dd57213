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

    public void DrawWebView(string url)
    {
        var page = Instantiate(sManager.WebViewerPrefab, Transform);
        if (page.Alive()?.Get<WebViewer>() is not { } viewer)
        {
            // Nobody could close it.
            CloseWebView();
            return;
        }
        sManager.WebViewerScr = viewer;
        viewer.Url = url;
        viewer.StartWebView(CloseWebView);
    }

    public void CloseWebView()
    {
        sManager.WebViewerScr = null;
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
        var isHigh = Run.TickerData != null && Options.GetOptionRSS() == 1 || Rules.isLongDisplay();
        foreach (var button in (SceneObject?[])[sManager.MoveWorldButton, sManager.MoveUniversButton])
            button.Alive()?.Transform.LocalPosition = new(76, isHigh ? 105 : 65, -300);
        sManager.TicketGuideButton.Alive()?.Transform.LocalPosition = new(-66, -193, -350);
    }

    /// <summary>Whether the map shows the area, counted from 1, or the place of the event stage.</summary>
    public bool CheckActiveStage(int stageID)
    {
        var area = sManager.StageIconBaseMoveManager.NowArea;
        if (stageID < User.StartEventStageID)
            return stageID == area + 1;
        return area < 0 && sManager.StageIconBaseController.GetEventStageIDList().ElementAtOrDefault(-area - 1)?.Contains(stageID) == true;
    }

    /// <summary>Nothing can be touched while another screen comes.</summary>
    public void StartSceneMoveFunc()
    {
        SetTouchable(false);
        sManager.UpdateDragStageState(false);
        sManager.AchievementWithStageList.Alive()?.AllCashClear();
    }

    void SetTouchable(bool on)
    {
        foreach (var area in sManager.AllCollider)
            area.Alive()?.Enabled = on;
        foreach (var icon in sManager.StageIconBaseScript.StageIconTable.Values.Concat(sManager.StageIconBaseScript.EventStageIconTable.Values))
            icon.UpdateColliderState(on);
    }

    /// <summary>The other screen is in place: what lies below it rests.</summary>
    public void EndSceneMoveFunc()
    {
        sManager.UpdateAnchorPos(false);
        sManager.SetChildPanelState(false);
        sManager.StageIconBaseScript.UpdateBasePanel(false);
        QorSceneManager.Instance.StageSelectBG.Alive()?.Enabled = false;
        foreach (var area in sManager.sController.Areas)
        {
            area.StartController = false;
            area.SetStateObject(false);
        }
        foreach (var figure in (QorAvatar?[])[sManager.Princess, sManager.Player, sManager.Pet, sManager.SearchPet])
            figure.Alive()?.Object.SetActive(false);
        sManager.SearchSupporterController.Alive()?.StopSearchSupproterAction();
        sManager.MenuPanelController.Alive()?.ShowCharaIcon(false);
        sManager.HelpCamera.Alive()?.Object.SetActive(false);
        sManager.ViewCamera.Alive()?.Object.SetActive(false);
        sManager.TreasureShipController.Alive()?.stopMoveShip();
        sManager.SubjugationSignboard.Alive()?.StopSubjugationSignboardEffect();
        sManager.WorldMapEventBanner.Alive()?.UpdateAutoBannerMove(false);
        sManager.WorldMapEventBanner.Alive()?.StopWaitBannerMove();
        if (sManager.ResultEffectDraw)
            sManager.sBattle.PlayerEndSkill();
    }

    /// <summary>The other screen goes: the map wakes as it was, with the party as it is now.</summary>
    public IEnumerator ReStartUIFunc()
    {
        SetTouchable(true);
        sManager.UpdateDragStageState(true);
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.StageSelectMask, 0);
        sManager.UpdateAnchorPos(true);
        sManager.SetChildPanelState(true);
        sManager.StageIconBaseScript.UpdateBasePanel(true);
        QorSceneManager.Instance.UpdateStageSelectBG(sManager.DrawMapType);
        var phases = sManager.sController;
        phases.StartAreas(true);

        var model = sManager.sModel;
        yield return model.StartRoutine(model.CreatePetAvatar());
        yield return model.StartRoutine(model.CreateSearchPetAvatar());
        model.CreateModel(false);
        model.SetStartStagePotition();
        sManager.MenuPanelController.Alive()?.ShowCharaIcon(true);
        sManager.SubjugationSignboard.Alive()?.StartSubjugationSignboardEffect();
        phases.UpdateAreaWidgets();
        phases.RestartEventBanner();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT)
            sManager.PlanetAreaSelectController.Alive()?.PutAvater();
    }
}
