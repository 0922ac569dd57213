namespace Vantoria.Game.Screens.Older.Map;

/// <summary>The interface around the older map: its buttons, the menu, the ranks of a stage, the help and the news.</summary>
public partial class QorStageSelectUI : Component
{
    public QorStageSelect StageSelect;

    /// <summary>All buttons at the edges.</summary>
    public BoxCollider[] ButtonList = [];

    /// <summary>Area in which the isles can be dragged.</summary>
    public BoxCollider DragCollider;

    /// <summary>To the events, and to the ships; there while there are any.</summary>
    public SceneObject EventButton, TreasureShipIcon;
    public Label TreasureShipLabel;

    /// <summary>Calls to an event that doesn't stay long.</summary>
    public SceneObject EventButtonCampaignIcon;

    public QorTickerController TickerController;

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += inputBackButtonEvent;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;

    public void SetGUIPos()
    {
        MenuPanel.SetActive(false);
        SetEventButton([]);
        EraseLevelBase();
    }

    public void UpdateAllButtonState(bool state)
    {
        UpdateMenuButtonState(state);
        UpdateDragStageState(state);
    }

    public void UpdateMenuButtonState(bool state)
    {
        foreach (var button in ButtonList)
            button.Enabled = state;
    }

    public void UpdateDragStageState(bool state) => DragCollider.Enabled = state;

    public void SetEventButton(List<int> eventList)
    {
        var ships = StageSelect.TreasureShipList.Count;
        EventButton.SetActive(eventList.Count > 0);
        EventButtonCampaignIcon.SetActive(StageSelect.DraeEventInfoMark);
        TreasureShipIcon.SetActive(ships > 0);
        TreasureShipLabel.Text = ships.ToString();
    }
}
