namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Shows, hides and arranges the interface around the map.</summary>
public partial class QorStageSelectManager
{
    /// <summary>Only the world map can be dragged.</summary>
    public void UpdateDragStageState(bool state) =>
        StageDragArea.Alive()?.Get<BoxCollider>()?.Enabled = state && DrawMapType == DRAW_MAP_TYPE.WORLD_MAP;

    public void SetMoveUniversButtonEnable() =>
        SetMoveUniversButtonEnable(DrawMapType is DRAW_MAP_TYPE.WORLD_MAP or DRAW_MAP_TYPE.UNIVERSE, DrawMapType != DRAW_MAP_TYPE.WORLD_MAP);

    public void SetMoveUniversButtonEnable(bool moveWorld, bool goUnivers)
    {
        MoveWorldButton.Alive()?.SetActive(moveWorld);
        MoveUniversButton.Alive()?.SetActive(!moveWorld && goUnivers);
        if (!moveWorld || MoveWorldSprite == null)
            return;
        var open = Rules.CheckOpenFrontierLevel();
        MoveWorldSprite.Color = open ? Color.White : new(0.5f, 0.5f, 0.5f);
        MoveWorldLock.Alive()?.SetActive(!open);
        MoveWorldTween.Alive()?.Enabled = open;
        SetMoveWorldSprite(goUnivers);
    }

    /// <summary>The button shows where it leads.</summary>
    internal void SetMoveWorldSprite(bool fromPlanets)
    {
        if (MoveWorldSprite == null)
            return;
        MoveWorldSprite.SpriteName = fromPlanets ? "go_ships" : "go_beyond";
        MoveWorldSprite.MakePixelPerfect();
    }

    public void UpdateSlotTapState(bool enabled) => TicketButton.Alive()?.Enabled = enabled;

    public void UpdateTicketGuideButton() => TicketGuideButton.Alive()?.SetActive(QorOptionSettings.Instance.GetOptionTicketGuideDisply());

    /// <summary>The next try of a stage begins with its helper. Before that the map may still have something to tell.</summary>
    public void RetryBackScene()
    {
        if (Run.retrySelectStageID > 0 && IsPlanOpen && StagePhase != STAGE_PHASE.BACKER_COUNT_RESET_CONFIRM)
            BackToHelpers();
    }

    /// <summary>Goes from the party back to the helpers. The phase machine would open the list anew, so it isn't asked.</summary>
    internal void BackToHelpers()
    {
        ReturnToHelpers();
        StagePhase = PopUpPhase = STAGE_PHASE.SELECT_BACKER;
        if (sTutorialManager.IsTutorial)
            sTutorialManager.BackTutorialStep();
        PartyVerification.Alive()?.InitNaviticketStatus = false;
    }

    static T[] Found<T>(T[] found, T[] before) => found.Length > 0 ? found : before;

    /// <summary>Lays out all open windows anew.</summary>
    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        var isUpright = acpect == SCREEN_ACPECT.VERTICAL;
        GUIType = isUpright ? 1 : 0;
        UpdateRotation(!isUpright);
        sModel.StandAgain();
        sController.ChangeScreenRotation();
        StageIconBaseMoveManager.ChangeScreenRotation();
        TreasureShipController.Alive()?.ChangeScreenRotation();
        SpecialRaidController.Alive()?.ChangeScreenRotation();
        SelectBacker.Alive()?.ChangeScreenRotation();
        RankListController.Alive()?.ChangeScreenRotation();
        HelpList.Alive()?.ChangeScreenRotation();
        MenuPanelController.Alive()?.ChangeScreenRotation();
        WebViewerScr.Alive()?.UpdateinlineWebView();
    }
}
