using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>Ships over the map and figures on it, and the buttons that lead from ship to ship.</summary>
internal static class MapShips
{
    /// <summary>Sideways, so that their faces are seen.</summary>
    static readonly Vector3 turn = new(9, 128, 3);

    public static void Add(SceneObject o, QorStageSelectManager map)
    {
        Merchants(o, map);
        map.SpecialRaidController = o.Child("Raid").With<QorSpecialRaidController>(raid =>
        {
            raid.sManager = map;
            raid.Size = 30;
            raid.Turn = turn;
            raid.Berth = new(0, -16, -400);
        });
        map.SearchSupporterController = o.Child("Search").With<QorSearchSupporterController>(walker => walker.sManager = map);

        var mover = map.StageIconBaseMoveManager;
        var corner = map.AllAnchor[1].Object.Child("Ships").At(0, 0, -540).Both(200, 46, 462, 176, 1.1f);
        map.TreasureButtonRoot = corner.Child("Buttons");
        map.TreasureShipButton = Button(map.TreasureButtonRoot.Child("Merchants"), "go_ships", mover, nameof(mover.TapTreasureButton));
        // Temporary ships follow in the same row; on an upright screen they are above it.
        SceneObject[] berths =
        [
            map.TreasureButtonRoot.Child("Steamers").Both(215, 0, -80, 78), map.TreasureButtonRoot.Child("Circus").Both(284, 0, 0, 78),
            map.TreasureButtonRoot.Child("Maple").Both(353, 0, 0, 152),
        ];
        map.EventTreasureShipButton = Button(berths[0], "go_steamers", mover, nameof(mover.TapEventTreasureButton));
        map.DreamCircusShipButton = Button(berths[1], "go_circus", mover, nameof(mover.TapDreamCircusButton));
        map.MapleShipButton = Button(berths[2], "go_maple", mover, nameof(mover.TapMapleShipButton));
        map.ShipRow = map.TreasureButtonRoot.With<ShipRow>(row =>
            (row.Ships, row.NoteWidth, row.Left, row.Jetty) = ([.. berths.Select(berth => berth.Get<QorScreenRotationStretch>()!)], 77, 200, 506));
    }

    /// <summary>Above the number of its stage, which stands higher where a boss waits, and before the party.</summary>
    internal static void Merchants(SceneObject o, MapBase map) => map.TreasureShipController =
        o.Child("Ships").With<QorTreasureShipController>(ships =>
        {
            ships.Map = map;
            ships.Size = 34;
            ships.Turn = turn;
            ships.Berth = new(0, 64, -400);
        });

    static QorStageSelectManager.ShipButton Button(SceneObject o, string sign, QorStageIconBaseMoveManager mover, string call)
    {
        var button = o.Child("Button").Off();
        var beats = button.Child("Beats");
        beats.Medal(sign, 0, 0, 62, mover, call).Calls("", 24, 22);
        var count = beats.GetBelow<Label>(inactive: true)!;
        return new() { Button = button, Label = count, Pulse = beats.With<QorTakaraTweenEvent>(pulse => pulse.TreasureShipIconLabel = count) };
    }
}
