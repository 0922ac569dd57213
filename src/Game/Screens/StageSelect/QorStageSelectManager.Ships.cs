namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The ships of the map and the buttons that lead to them.</summary>
public partial class QorStageSelectManager
{
    /// <summary>The number of the ordinary treasure ship in each area.</summary>
    const int OrdinaryShip = 70;

    /// <summary>Tells the kind of a ship by its key, a hundred for each area and the number of the ship.</summary>
    public bool IsTreasureShip(int treasureShipKey, bool isEventTreasureShip, bool isDreamCircusShip, int inAreaId)
    {
        var ship = inAreaId < 1 ? treasureShipKey % 100 : treasureShipKey - 100 * inAreaId;
        if (ship == OrdinaryShip)
            return !isEventTreasureShip && !isDreamCircusShip;
        return isEventTreasureShip != isDreamCircusShip && ship is >= (int)StageCategory.TreasureShipMin and <= (int)StageCategory.TreasureShipMax
            && Rules.IsDreamCircusShipStageID(ship) == isDreamCircusShip;
    }

    public void InitializeEventTreasureShipButton(int count) => ShowShips(EventTreasureShipButton, count, Run.EventTreasureShipEvent);

    public void InitializeMapleShipButton(int count) => ShowShips(MapleShipButton, count, Run.MapleShipEvent);

    public void InitializeDreamCircusShipButton(int count) => ShowShips(DreamCircusShipButton, count, Run.DreamCircusShipEvent);

    internal void ShowShips(ShipButton button, int count, bool isEvent)
    {
        if (button.Button == null || button.Label == null)
            return;
        var shown = count > 0 && !sTutorialManager.IsLeading;
        button.Button.SetActive(shown);
        button.EventIcon.Alive()?.SetActive(shown && isEvent);
        button.Pulse.Alive()?.updateTween = shown;
        if (shown)
            button.Label.Text = count.ToString();
    }
}
