namespace Vantoria.Game.Screens.StageSelect;

// While a room lies above the map, nothing on it moves, is drawn or can be touched.
public abstract partial class MapBase
{
    /// <summary>All colliders beside the isles.</summary>
    public BoxCollider[] AllCollider = [];

    public Template? FriendStatusPrefab, WebViewerPrefab;

    /// <summary>Panels that were seen when the room came. Those of other pages stay off when it goes.</summary>
    readonly List<Panel> restingPanels = [];

    /// <summary>Window with another player's status, over the map.</summary>
    internal SceneObject? FriendStatus;
    internal WebViewer? WebViewerScr;

    /// <summary>Event areas and islands, as they are at this moment.</summary>
    internal IEnumerable<QorAreaIconController> Areas =>
        AllAreaIconController.Values.Concat(StageIconBaseScript.EventAreaIconController).Where(area => area != null);

    internal void StartAreas()
    {
        foreach (var area in Areas)
            area.StartController = true;
    }

    internal void SetTouchable(bool on)
    {
        foreach (var area in AllCollider)
            area.Alive()?.Enabled = on;
        foreach (var icon in StageIconBaseScript.StageIconTable.Values.Concat(StageIconBaseScript.EventStageIconTable.Values))
            icon.UpdateColliderState(on);
    }

    /// <summary>The room is in place.</summary>
    internal void Rest()
    {
        UpdateAnchorPos(false);
        foreach (var panel in childPanel)
            if (panel.Alive() is { Enabled: true } seen)
            {
                seen.Enabled = false;
                restingPanels.Add(seen);
            }
        StageIconBaseScript.UpdateBasePanel(false);
        QorSceneManager.Instance.StageSelectBG.Alive()?.Enabled = false;
        foreach (var area in Areas)
        {
            area.StartController = false;
            area.SetStateObject(false);
        }
        Princess.Alive()?.Object.SetActive(false);
        Player.Alive()?.Object.SetActive(false);
        TreasureShipController.Alive()?.stopMoveShip();
    }

    /// <summary>The room goes. The figures were lent to it.</summary>
    internal void Wake()
    {
        SetTouchable(true);
        UpdateAnchorPos(true);
        foreach (var panel in restingPanels)
            panel.Alive()?.Enabled = true;
        restingPanels.Clear();
        StageIconBaseScript.UpdateBasePanel(true);
        StartAreas();
    }

    public void DrawWebView(string url)
    {
        var page = Instantiate(WebViewerPrefab, Transform);
        if (page.Alive()?.Get<WebViewer>() is not { } viewer)
        {
            // Without a viewer the page could never be closed.
            CloseWebView();
            return;
        }
        WebViewerScr = viewer;
        viewer.Url = url;
        viewer.StartWebView(CloseWebView);
    }

    public virtual void CloseWebView() => WebViewerScr = null;

    /// <summary>Opens the next room directly, without the map in between.</summary>
    protected static void OpenNextRoom()
    {
        var next = Run.Handover.NextAddScene;
        if (next == SCENE.JUMP_EQUIP)
            (next, Run.Handover.NextAddScene) = (SCENE.EQUIP, SCENE.STAGE_SELECT);
        QorSceneManager.Instance.AddingScene(next);
    }
}
