/*
 * Hangs a sign over each isle that has bonuses, feats or drops to announce, and keeps the created
 * objects in one list so that they can be destroyed later. Building begins with that clean-up, so
 * it can be repeated without doubling signs.
 */
namespace Vantoria.Game.Screens.StageMap;

/// <summary>Creates the signs with bonuses over the isles.</summary>
public class QorWorldMapEventBuffIconController : Component
{
    public QorStageSelectManager sManager;

    /// <summary>A <see cref="QorWorldMapEventBuffIconBase"/>.</summary>
    public Template WorldMapEventBuffIconBasePrefab;

    readonly List<SceneObject> rows = [];

    public void CreateEventBuffIconLargeCategory()
    {
        // Comes before the check below, so old signs also go when no new ones are due.
        RecycleEventBuffIcon();
        if (!Novelties.IsThere(Novelties.Thing.VisitingIsles))
            return;
        foreach (var (place, area) in sManager.AllAreaIconController)
        {
            var isEvent = Rules.IsEventStage(place);
            List<WorldMapEventBuffLargeCategory> bonuses = Run.Gains.Marks.GetValueOrDefault(place) ?? [];
            var hasFeats = QorQuestAchievementManager.Instance.AchievementWithStageIDList.ContainsKey(place);
            var hasDrops = Run.Gains.Drops.ContainsKey(place);
            // An isle is skipped if it is neither an event nor open, or has nothing to tell. An
            // event isle outside OpenAreaList with only drops still gets its sign.
            if (!isEvent && !Run.OpenAreaList.Contains(place) || bonuses.Count == 0 && !hasFeats && !hasDrops)
                continue;
            var row = Instantiate(WorldMapEventBuffIconBasePrefab, area.Transform)!;
            row.Transform.LocalPosition = new(0, isEvent ? QorStageIconBase.RowHeight : 0, 0);
            rows.Add(row);
            area.EventBuffIconBase = row.Get<QorWorldMapEventBuffIconBase>();
            area.EventBuffIconBase!.Show(sManager, place, bonuses, hasFeats, hasDrops);
            area.ForceUpdateEventBuffIcon(true);
        }
    }

    public void RecycleEventBuffIcon()
    {
        foreach (var row in rows)
            Destroy(row);
        rows.Clear();
    }
}
