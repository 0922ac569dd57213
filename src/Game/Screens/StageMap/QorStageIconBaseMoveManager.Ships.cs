namespace Vantoria.Game.Screens.StageMap;

// Buttons at the edge lead from ship to ship, from the last area to the first. Where the ship is in sight already they enter it.
public partial class QorStageIconBaseMoveManager
{
    /// <summary>Index at which the next search begins; -1 at the last area.</summary>
    int focusedTreasureShipIndex = -1, focusedMapleShipIndex = -1;

    // The kind that was looked for last.
    bool isFocusedEventTreasureShip, isFocusedDreamCircusShip;

    public void TapTreasureButton() => TapShipButton(isEvent: false, isDream: false);

    public void TapEventTreasureButton() => TapShipButton(isEvent: true, isDream: false);

    public void TapDreamCircusButton() => TapShipButton(isEvent: false, isDream: true);

    public void TapMapleShipButton()
    {
        TapScreen = true;
        if (!StageSelectStateCheck() || sManager.MapleShipAvaterList.Count == 0)
            return;
        ResetFocusTreasureShip();
        var index = Search(focusedMapleShipIndex, i => sManager.MapleShipAvaterList.ContainsKey(i + 1));
        focusedMapleShipIndex = Math.Max(index - 1, -1);
        if (index == NowArea && !MoveStage)
        {
            sManager.sBattle.TapMapleShipButton(sManager.MapleShipStageIDList[index + 1].ToString(), isFirst: false, checkActive: true);
            return;
        }
        if (index >= 0)
            GoToShip(index);
        UpdateTopDataDraw(true);
    }

    public void ResetFocusTreasureShip()
    {
        focusedTreasureShipIndex = -1;
        isFocusedEventTreasureShip = isFocusedDreamCircusShip = false;
    }

    public void ResetFocusMapleShip() => focusedMapleShipIndex = -1;

    void TapShipButton(bool isEvent, bool isDream)
    {
        TapScreen = true;
        if (!StageSelectStateCheck() || sManager.TreasureShipStageID.Count == 0)
            return;
        if (isEvent != isFocusedEventTreasureShip || isDream != isFocusedDreamCircusShip)
            focusedTreasureShipIndex = -1;
        (isFocusedEventTreasureShip, isFocusedDreamCircusShip) = (isEvent, isDream);
        ResetFocusMapleShip();

        var index = Search(focusedTreasureShipIndex, i => FindShip(i) != 0);
        focusedTreasureShipIndex = Math.Max(index - 1, -1);
        if (index == NowArea && !MoveStage)
        {
            var ship = FindShip(index);
            sManager.ChooseShip(sManager.TreasureEventID.First(berth => berth.Value == ship).Key);
            return;
        }
        if (index >= 0)
            GoToShip(index);
        UpdateTopDataDraw(true);

        // 0 when no ship of this kind lies in the area.
        int FindShip(int area) => !sManager.TreasureShipArea.ContainsKey(area + 1) ? 0
            : sManager.TreasureShipList.Keys.FirstOrDefault(ship => sManager.IsTreasureShip(ship, isEvent, isDream, area + 1));
    }

    /// <summary>Downwards from a place, and once more from the top; -1 when there is none.</summary>
    int Search(int from, Predicate<int> isThere)
    {
        var last = Areas.Count - 1;
        for (var i = from < 0 ? last : from; i >= 0; i--)
            if (isThere(i))
                return i;
        for (var i = last; i >= 0; i--)
            if (isThere(i))
                return i;
        return -1;
    }

    void GoToShip(int area)
    {
        MoveStage = true;
        JumpTo(Areas[area]);
    }
}
