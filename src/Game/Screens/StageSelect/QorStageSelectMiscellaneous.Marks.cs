/*
 * Brings the marks and ship buttons of the map up to date from the running data. One pass first
 * decides which ship buttons are shown, then reads back which are active and computes their places
 * from that, and at last closes up the row. The order matters, because the places depend on what
 * the earlier calls left visible. The ranking badge is updated separately, from the ranking of the
 * current session.
 */
using Vantoria.Game.Screens.WorldMap;

namespace Vantoria.Game.Screens.StageSelect;

// The buttons that lead to ships, and the badge of the running ranking.
public partial class QorStageSelectMiscellaneous
{
    /// <summary>Each ship's button has its place below the one before, if that is shown.</summary>
    const int ButtonHeight = 87;

    public void CheckEventStageMark()
    {
        sManager.EventButtonCampaignIcon.Alive()?.Enabled = false;
        sManager.EventButtonNoticeObject.Alive()?.SetActive((Run.StageEventData ?? []).Tables()
            .Any(stage => QorEventStageList.IsOneTime((EventStageType)stage.Int("event_type"))));
        UpadteHelpButtonCampaignIcon(Run.DrawCaptureInformationMark);
        // The same keys are counted three times, and the two flags choose the kind: neither for
        // normal ships, the first for event ships, the second for circus ships.
        var ships = sManager.TreasureShipList.Keys;
        sManager.ShowShips(sManager.TreasureShipButton, ships.Count(key => sManager.IsTreasureShip(key, false, false, 0)),
            Run.NormalTreasureShipEvent);
        sManager.InitializeEventTreasureShipButton(ships.Count(key => sManager.IsTreasureShip(key, true, false, 0)));
        sManager.InitializeMapleShipButton(sManager.MapleShipAvaterList.Count);
        sManager.InitializeDreamCircusShipButton(ships.Count(key => sManager.IsTreasureShip(key, false, true, 0)));
        // This reads the buttons' active state, so it must follow the four calls above that set up
        // the buttons.
        PlaceShipButtons(IsShown(sManager.TreasureShipButton), IsShown(sManager.EventTreasureShipButton), IsShown(sManager.MapleShipButton),
            IsShown(sManager.DreamCircusShipButton));
        sManager.ShipRow.Alive()?.CloseUp();

        static bool IsShown(QorStageSelectManager.ShipButton button) => button.Button.Alive() is { ActiveSelf: true };
    }

    void PlaceShipButtons(bool normal, bool events, bool maple, bool circus)
    {
        var (group, mapleY, circusY) = ShipButtonPlaces(normal, events, maple, circus);
        sManager.ShipButtonsOffset.Alive()?.Transform.LocalPosition = new(0, group, 0);
        if (sManager.MapleShipRoot.Alive() is not { } root)
            return;
        // The circus root takes X and Z from the maple root and differs only in height. Without a
        // maple root neither is moved.
        var place = root.Transform.LocalPosition;
        root.Transform.LocalPosition = place with { Y = mapleY };
        sManager.DreamCircusShipRoot.Alive()?.Transform.LocalPosition = place with { Y = circusY };
    }

    /// <summary>
    /// With all four shown the result is 60, -174 and -261. With normal, maple and circus but no
    /// event ships it is 0, -87 and -174.
    /// </summary>
    internal static (int Group, int Maple, int Circus) ShipButtonPlaces(bool normal, bool events, bool maple, bool circus)
    {
        var group = maple ? (normal, events) switch { (true, true) => 60, (false, _) => ButtonHeight, _ => 0 } : 0;
        var mapleY = normal && !events && maple ? -ButtonHeight : -2 * ButtonHeight;
        // A hidden circus button gets the fourth place. Without maple it follows the shown normal
        // and event buttons: both give -174, none gives 0.
        var circusY = (circus, maple) switch
        {
            (false, _) => -3 * ButtonHeight,
            (_, true) => mapleY - ButtonHeight,
            _ => -ButtonHeight * ((normal ? 1 : 0) + (events ? 1 : 0)),
        };
        return (group, mapleY, circusY);
    }

    /// <summary>The answer may be about the contest of a month that has ended since it was asked for.</summary>
    public void UpdateLimitRankingUI() => sManager.LimitRankingRank.Alive()?.Show(
        Run.LimitRankingDataAll.TryGetValue(Run.InSessionLimitRankingID, out var ranking) ? GradeBadge.Grade.Of(ranking.my_percent) : null);

    /// <summary>
    /// Passes the same null that UpdateLimitRankingUI passes when the session has no ranking data.
    /// </summary>
    public void DisabledLimitRankingRankUI() => sManager.LimitRankingRank.Alive()?.Show(null);
}
