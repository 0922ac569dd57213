/*
 * Answers questions about composite stages from one table, whose rows tie a parent stage and a
 * group number to a text, a limit flag and a list of child stages. The numbers from
 * GetCompositeStageList serve as the group argument of the methods that fetch a group's text,
 * children and limit. A missing table or row gives 0, false or an empty list.
 * CheckLimitedTimeOfferStageID stands apart: it reads the player's record of the stage and the
 * clock of the schedules.
 */
namespace Vantoria.Game.Data.SharedRules;

// A composite stage shows a list of groups, each with stages of its own. Some are offered for a limited time.
public partial class QorGenericFunction
{
    const string CompositeStages = "stagecompositedispdata";

    public bool CheckCompositeStage(int stageID) => Tables.ContainsIntData(CompositeStages, "parent_stage_id", stageID) >= 0;

    /// <summary>The groups of a composite stage.</summary>
    public List<int> GetCompositeStageList(int stageID)
    {
        // Groups keep the order of the table, and a group with two rows is listed twice. Rows with
        // group 0 are skipped here, though CheckCompositeStage doesn't look at the group.
        var found = new List<int>();
        if (Tables.GetTableData(CompositeStages) is { } rows)
            for (var row = 0; row < rows.dataCount; row++)
                if (rows.GetIntFromIndex(row, "parent_stage_id") == stageID && rows.GetIntFromIndex(row, "group_id") is not 0 and var group)
                    found.Add(group);
        return found;
    }

    /// <summary>
    /// The text comes from the group's first row, but children and limit come from its last: with
    /// rows 3 and 7 for one group, the text is read from 3 and the others from 7. An index of 0 or
    /// more implies that the table was found, hence the "!".
    /// </summary>
    public int GetCompositStageDataTextID(int stage, int group) =>
        FirstRow(stage, group) is >= 0 and var row ? Tables.GetTableData(CompositeStages)!.GetIntFromIndex(row, "text_id") : 0;

    public List<int> GetCompositStageDataStageID(int stage, int group) =>
        LastRow(stage, group) is >= 0 and var row
            ? NumbersInText.Listed(Tables.GetTableData(CompositeStages)!.GetStringFromIndex(row, "child_stage_id")) : [];

    /// <summary>The composite stage that lists a stage.</summary>
    public int GetCompositStageDataParentID(int cStageId)
    {
        // A stage listed under several parents belongs to the one whose row comes first.
        if (Tables.GetTableData(CompositeStages) is { } rows)
            for (var row = 0; row < rows.dataCount; row++)
                if (IsChild(rows, row, cStageId))
                    return rows.GetIntFromIndex(row, "parent_stage_id");
        return 0;
    }

    public bool GetCompositStageDataEventLimit(int stage, int group) =>
        LastRow(stage, group) is >= 0 and var row && Tables.GetTableData(CompositeStages)!.GetIntFromIndex(row, "limit_flag") > 0;

    /// <summary>Whether a stage is open and has an end that has not come yet.</summary>
    public bool CheckLimitedTimeOfferStageID(int stageId) =>
        User.GetStageClearData(stageId) is { Open: true } stage && ServerClock.TryRead(stage.EndTime, out var end)
        && Seconds(end) >= Seconds(GetOffsetNowClientTime());

    static bool IsChild(QorTableData rows, int row, int stage) =>
        rows.GetIntFromIndex(row, "group_id") != 0 && NumbersInText.IsListed(rows.GetStringFromIndex(row, "child_stage_id"), stage);

    static bool IsGroup(QorTableData rows, int row, int stage, int group) =>
        rows.GetIntFromIndex(row, "parent_stage_id") == stage && rows.GetIntFromIndex(row, "group_id") == group;

    static int FirstRow(int stage, int group)
    {
        if (Tables.GetTableData(CompositeStages) is { } rows)
            for (var row = 0; row < rows.dataCount; row++)
                if (IsGroup(rows, row, stage, group))
                    return row;
        return -1;
    }

    /// <summary>
    /// Scans backwards, so that the later of several rows for a group wins.
    /// </summary>
    static int LastRow(int stage, int group)
    {
        if (Tables.GetTableData(CompositeStages) is { } rows)
            for (var row = rows.dataCount - 1; row >= 0; row--)
                if (IsGroup(rows, row, stage, group))
                    return row;
        return -1;
    }
}
