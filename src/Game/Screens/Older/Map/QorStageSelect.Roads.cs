using System.Collections;

namespace Vantoria.Game.Screens.Older.Map;

// Threads on the roads between stages show how far the player has come.
public partial class QorStageSelect
{
    /// <summary>Seconds in which a road is sewn; then its stage appears.</summary>
    const float SewingTime = 1.6f;

    /// <summary>Behind the buttons of the stages.</summary>
    const float RoadZ = 4;

    /// <summary>A <see cref="QorStageIconLine"/>.</summary>
    public Template StageLinePrefab;

    /// <summary>By the stage at the road's end.</summary>
    readonly Dictionary<int, QorStageIconLine> roads = [];

    /// <summary>Also after the device was turned: the stages stand elsewhere then.</summary>
    internal void ShowRoads()
    {
        foreach (var icon in Isles.StageIconTable.Values)
        {
            var stage = icon.StageID;
            if (Place(stage - 1) is not { } from)
                continue;
            if (!roads.TryGetValue(stage, out var road) || road == null)
                road = roads[stage] = Instantiate(StageLinePrefab, icon.Transform.Parent)!.Get<QorStageIconLine>()!;
            var to = icon.Transform.LocalPosition with { Z = RoadZ };
            road.Lay(Place(stage - 2) ?? from, from, to, Place(stage + 1) ?? to);
            road.UpdateColorMaterial(User.GetStageClearData(stage) is { Clear: > 0 } ? QorStageIconLine.COLOR.GREEN : QorStageIconLine.COLOR.AREA);
            road.UpdateLineeffect(icon.OpenStage ? 1 : 0);
        }

        Vector3? Place(int stage) =>
            Isles.StageIconTable.GetValueOrDefault(stage.ToString()).Alive() is { } icon ? icon.Transform.LocalPosition with { Z = RoadZ } : null;
    }

    IEnumerator Sew(QorStageIconLine road)
    {
        for (float passed = 0; passed < SewingTime; passed += Time.Frame)
        {
            road.UpdateLineeffect(passed / SewingTime);
            yield return null;
        }
        road.UpdateLineeffect(1);
    }
}
