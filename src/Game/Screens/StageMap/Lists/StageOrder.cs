namespace Vantoria.Game.Screens.StageMap.Lists;

/// <summary>Stages that give a unit, or let the player try one, stand in the order of the units.</summary>
internal static class StageOrder
{
    const int UnitItems = 600, FirstUnitPreview = 89400, FirstAwakening = 1000, AfterOldJobs = 1000;

    // Stages in which a unit can be tried, and the job of that unit.
    static readonly int[] newPreviews = [.. Enumerable.Range(90023, 14)], newPreviewJobs = [2, 3, 4, 5, 6, 10, 11, 12, 18, 20, 21, 22, 43, 16];

    /// <summary>The unit's thing; 0 for none.</summary>
    public static int UnitOf(MapBase map, int stage, EventStageType type)
    {
        if (type == EventStageType.Normal && map.IsPreview(stage))
            return Array.IndexOf(newPreviews, stage) is >= 0 and var place ? newPreviewJobs[place] + UnitItems : stage - FirstUnitPreview;
        // The first of these numbers belong to nobody: there the stage itself names who is let in.
        if (type == EventStageType.Normal && map.IsAwakening(stage) && stage / 100 - FirstAwakening is > UnitItems and var unit)
            return unit;
        return Tables.GetIntFromLabel("stagedatas", stage, "need_npc_id");
    }

    public static int KeyOf(MapBase map, int stage, EventStageType type)
    {
        if (!Tables.ContainsId("stagedatas", stage))
            return 0;
        var unit = UnitOf(map, stage, type);
        if (unit <= 0)
            return stage;
        var sort = Tables.GetIntFromLabel("itemdatas", unit, "sort");
        return Rules.CheckTransJobCategory(unit) ? sort : sort + AfterOldJobs;
    }
}
