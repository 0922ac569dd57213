using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

// Things that are on an isle only on some days: kites that promise something, ships over the stages.
internal static partial class IsleMap
{
    internal const float KitePitch = 50;

    /// <summary>Over the right shore, where no stage is; on an upright screen in the open sky, as large as a thumb needs them.</summary>
    internal static SceneObject[] Kites(SceneObject area, Atlas marks, params string[] bonuses)
    {
        var row = area.Child("Kites").At(0, 0, BirdZ).Both(288, 284, 300, 572, 1.62f, lying: .82f).Child("Line").Both(0, 0, 0, 0);
        return [.. bonuses.Select((bonus, i) =>
        {
            // Alternating heights, as if in the wind. The last one flies high: below it is the button for help.
            var kite = row.Child("Kite" + i).At((i - (bonuses.Length - 1) / 2f) * KitePitch, (bonuses.Length - i) % 2 == 1 ? 10 : -12);
            kite.Mark(marks, "kite_" + bonus, 0, 0, 72, 118);
            kite.With<BoxCollider>(area => area.Size = new(KitePitch, 90, 1));
            kite.Swings(5, 1.5f + .23f * i);
            Drift(kite, 3, 8, 1.9f + .31f * i, TweenStyle.PingPong);
            return kite;
        })];
    }
}
