namespace Vantoria.Game.Screens.StageMap;

/// <summary>Lists the stages of one kind, or of one isle. Stages with two levels are first listed by their groups.</summary>
public class QorStageSelectList : StageTable
{
    internal STAGE_TYPE StageType;

    /// <summary>Stages; or the groups of a stage.</summary>
    List<int> shown = [];

    public enum STAGE_TYPE
    {
        NONE = 0,
        WEAK = 1,
        LIMIT = 2,
        PREVIEW = 3,
        MVPBOSS = 4,
        CASINO = 5,
        CHALLENGE = 6,
        GROUP = 7,
        CANDYCASTLE = 8,
        TRUEKAKUSEI = 9,
        COINDUNGEON = 10,
        GROUPEXPANSION = 11,
        GROUPREVISION = 12,
    }

    /// <summary>The groups of the selected stage are listed, and not yet the stages of one.</summary>
    internal bool IsOfGroups => sManager.SelectCompositeGroupID == 0 && Rules.CheckCompositeStage(sManager.SelectStageID);

    bool IsOfIsle =>
        StageType is STAGE_TYPE.CHALLENGE or STAGE_TYPE.GROUP or STAGE_TYPE.CANDYCASTLE or STAGE_TYPE.GROUPEXPANSION or STAGE_TYPE.GROUPREVISION;

    protected override Component MakeRow(int place) => Rows.Take<QorStageSelectListButton>().Fill(shown[place], this);

    public void Open(STAGE_TYPE type)
    {
        var isSame = type == StageType && !IsOfIsle;
        StageType = type;
        SlideIn();
        shown = IsOfGroups ? GroupsOf(sManager.SelectStageID) : InOrder(Listed());
        Rows.Show(shown.Count, fromTop: !isSame);
    }

    public void CloseSelectStageList() => SlideOut();

    List<int> Listed() => StageType != STAGE_TYPE.CANDYCASTLE ? sManager.Listed(StageType)
        : (sManager.SelectCompositeGroupID is not 0 and var group ? StagesOf(sManager.SelectStageID, group)
            : sManager.Listed(StageType)).FindAll(IsReached);

    /// <summary>The stage before it is won.</summary>
    static bool IsReached(int stage) => Tables.GetIntFromLabel("stagedatas", stage, "clear_stage_id") is var before
        && (before == 0 || User.GetStageClearData(before) is { OpenRank: > 1 });

    static List<int> GroupsOf(int stage) => [.. Rules.GetCompositeStageList(stage).Where(group => StagesOf(stage, group).Count > 0).Order()];

    /// <summary>Stages of a group. Where the group has a time limit, only those that are open now.</summary>
    internal static List<int> StagesOf(int stage, int group)
    {
        var stages = Rules.GetCompositStageDataStageID(stage, group);
        return Rules.GetCompositStageDataEventLimit(stage, group) ? stages.FindAll(Rules.CheckLimitedTimeOfferStageID) : stages;
    }

    /// <summary>Bought stages come first; isles begin with their newest stage.</summary>
    List<int> InOrder(List<int> stages)
    {
        if (StageType == STAGE_TYPE.COINDUNGEON)
            return [.. stages.OrderByDescending(Rules.CheckIsPurchaseDungeon).ThenBy(stage => stage)];
        if (!IsOfIsle)
            return [.. stages.OrderBy(stage => StageOrder.KeyOf(sManager, stage, EventTypeOf(stage)))];
        return sManager.SelectCompositeGroupID != 0 ? [.. stages.Order()]
            : [.. stages.OrderByDescending(stage => User.GetStageClearData(stage)?.GroupType ?? 0)];
    }

    static EventStageType EventTypeOf(int stage) => (EventStageType)(Rules.GetEventStageData(stage)?.Int("event_type") ?? 0);
}
