using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Map;

// Places beside the stages: where ships lie that don't wander, and where a companion is seen that searches.
internal static partial class IsleMap
{
    const int Runaway = (int)SpecialRaidStageID.VAL;

    /// <summary>Positions in front of the coasts, without stages.</summary>
    static readonly Vector2 runawayBerth = new(-12, -232), mapleBerth = new(66, -226);

    /// <summary>By area, in the grass between the stages, with the map that leads there.</summary>
    static readonly (int Map, Vector2 Place)[] searches = [(2520001, new(62, 34)), (2520002, new(60, 78)), (2520003, new(-90, 66))];

    static void SearchPoints(SceneObject o, QorStageIconBase map)
    {
        const float near = -200;
        const int radius = 46;
        for (var area = 0; area < searches.Length; area++)
        {
            var (chart, place) = searches[area];
            var x = area * QorStageIconBase.Pitch + place.X * Size;
            map.SearchPoint.Add(o.Child("SearchPoint" + chart).At(0, 0, near)
                .Both(x, QorStageIconBase.RowHeight + place.Y * Size, x, QorStageIconBase.RowHeight + place.Y * Size * Steep)
                .With<QorSearchPoint>(point => point.Radius = radius));
        }
    }

    /// <summary>The button below the monster that a raid is about; both come and go together.</summary>
    static void Raid(SceneObject stages, QorStageIconBase map, QorAreaIconController shown, Atlas marks)
    {
        var icon = stages.Child("StageIcon" + Runaway).OnIsle(runawayBerth * Size).With<QorStageIcon>();
        (icon.StageID, icon.AreaIconController, shown.SpecialRaidIconRoot) = (Runaway, shown, icon.Object);
        // On its other side are the stars of a stage.
        icon.StandPoint = icon.Object.Child("StandPoint").At(-100 - PartyMiddle.X, QorStageIconBase.RowHeight + 60 - PartyMiddle.Y);
        icon.bCollider = Berth(icon.Object, map, marks, Runaway, nameof(map.TapStageButton));
        map.mStageIcon.Add(icon);
        icon.Object.Off();
    }

    static void MapleBerth(SceneObject area, QorStageIconBase map, int ship, Atlas marks)
    {
        var icon = area.Child("Maple").OnIsle(mapleBerth * Size).With<QorMapleShipStageIcon>();
        icon.StandPoint = icon.Object.Child("StandPoint").At(110 - PartyMiddle.X, QorStageIconBase.RowHeight + 30 - PartyMiddle.Y).Transform;
        Berth(icon.Object, map, marks, ship, nameof(map.TapMapleShipButton));
        area.With<QorMapleShipData>(data => data.mapleShipIcon = icon);
    }

    static BoxCollider Berth(SceneObject o, QorStageIconBase map, Atlas marks, int number, string tap)
    {
        o.Mark(marks, "light", 0, 26, 150, 120, depth: 0).Color = Kit.Rgb(0xFFF6B8) with { A = .55f };
        var touch = o.Child(number + "Button").At(0, 30, StageZ);
        touch.Hear(ButtonTrigger.OnRelease, map, tap);
        return touch.Touch(120, 120, map, nameof(map.PressScreen), ButtonTrigger.OnPress);
    }
}
