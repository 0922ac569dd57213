/*
 * Collects which achievements each icon of the map announces. FindAchievements refills the
 * caller's dictionary and uses GetTopStageID to replace a group's icon by the stages behind it.
 */
using Root = Vantoria.Game.Core.Enums.Stages.GroupStageRootID;

namespace Vantoria.Game.Screens.StageSelect;

// Selects the achievements that the icons of the map announce.
public partial class QorStageSelectManager
{
    /// <summary>Fills a list of achievements for each area, group or stage that has some.</summary>
    internal void FindAchievements(Func<int, List<int>> achievementsOf, Dictionary<int, List<int>> found)
    {
        // The caller's dictionary is reused, so entries of an earlier run must go first.
        found.Clear();
        foreach (var area in AllAreaIconController.Keys)
            Show(area, GetTopStageID(area) is { } stages ? stages.SelectMany(achievementsOf) : achievementsOf(area));
        foreach (var stage in SubjugationStageIDList.GetValueOrDefault(1) ?? [])
        {
            // Subjugation stages count only once the player has clear data for them.
            if (User.GetStageClearData(stage) != null)
                Show(stage, achievementsOf(stage));
        }
        // Show overwrites, so what place 1 already has is joined with the raid's achievements.
        if (CreateSpecialRaid)
            Show(1, [.. found.GetValueOrDefault(1) ?? [], .. achievementsOf(SpecialRaidStageID)]);

        void Show(int place, IEnumerable<int> achievements)
        {
            // Duplicates are dropped, and a place without achievements gets no entry.
            if (achievements.Distinct().ToList() is { Count: > 0 } shown)
                found[place] = shown;
        }
    }

    /// <summary>The stages behind the icon of a group; null for a plain area.</summary>
    List<int>? GetTopStageID(int area)
    {
        foreach (var (top, stages) in (ReadOnlySpan<(int, List<int>)>)[.. ListedStages, (CasinoStageTopID, CasinoStageIDList)])
        {
            if (area == top)
                return stages;
        }
        // Relies on the order of the enum's ranges. The distance from the range's start is the
        // key: Challenge + 3 looks up list 3. A missing key gives null, and the area then counts
        // as plain.
        return (Root)area switch
        {
            >= Root.GroupRevision and < Root.Challenge => GroupRevisionStageIDList.GetValueOrDefault(area - (int)Root.GroupRevision),
            >= Root.Challenge and < Root.Group => ChallengeStageIDList.GetValueOrDefault(area - (int)Root.Challenge),
            > Root.Group and < Root.Subjugation => GroupStageIDList.GetValueOrDefault(area - (int)Root.Group),
            >= Root.CandyCastle and < Root.GroupExpansion => CandyCastleStageIDList.GetValueOrDefault(area - (int)Root.CandyCastle),
            >= Root.GroupExpansion and < Root.Max => GroupExpansionStageIDList.GetValueOrDefault(area - (int)Root.GroupExpansion),
            _ => null,
        };
    }
}
