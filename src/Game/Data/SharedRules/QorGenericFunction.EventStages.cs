namespace Vantoria.Game.Data.SharedRules;

// Event stages come from the server as a list. The world map gathers many of them on islands.
public partial class QorGenericFunction
{
    static readonly int[] eldraStages = [150501, 150801, 150901], choiStarEggStages = [150601, 150701], mugenCircusStages = [152201, 78302];

    /// <summary>
    /// Numberings of event stages by kind. A group value holds the number of the group and, below it, the place of the stage in the group.
    /// </summary>
    static readonly GroupNumbering[] groups =
    [
        new(Island: GroupStageRootID.Group, Unit: 1_000),
        new(Island: GroupStageRootID.Challenge, Unit: 10_000),
        new(Island: GroupStageRootID.Subjugation, Unit: 100_000),
        new(Island: GroupStageRootID.CandyCastle, Unit: 1_000_000),
        new(Island: GroupStageRootID.GroupExpansion, Unit: 10_000_000),
        new(Island: GroupStageRootID.GroupRevision, Unit: 100_000, From: 100_000_000, Step: 100),
    ];

    /// <summary>Also tells event stages from areas, where the map has both.</summary>
    internal bool IsEventStage(int stage) => stage >= User.StartEventStageID;

    /// <summary>What the map has an icon for: the area of an ordinary stage, or the event stage itself.</summary>
    internal int MapPlaceOf(int stage) => IsEventStage(stage) ? stage : stage / 100;

    /// <summary>The server's data of an event stage; the last entry counts.</summary>
    public JsonTable? GetEventStageData(int sID)
    {
        var stages = Run.StageEventData;
        for (var i = (stages?.Count ?? 0) - 1; i >= 0; i--)
            if (stages![i] is JsonTable stage && stage.Int("stage_id") == sID)
                return stage;
        return null;
    }

    public BattleType GetBattleType(int StageID) => (BattleType)(GetEventStageData(StageID)?.Int("event_type") ?? 0);

    public bool CheckItsChallengeStage(int sid) =>
        GetEventStageData(sid) is { } stage && CheckGroupStageType(stage.Int("group_type")) == GroupStageType.Challenge;

    /// <summary>Whether it is the coin dungeon that can be bought now.</summary>
    public bool CheckIsPurchaseDungeon(int StageID) => StageID == (Run.PurchaseCoinDungeonData?.Int("stage_id") ?? 0);

    public int CreateGroupIsLandID(int group, GroupStageType StageType) =>
        (int)(Numbering(StageType) ?? groups[(int)GroupStageType.Challenge]).Island + group;

    /// <summary>The island of a group value. All subjugations share one.</summary>
    public int GetGroupBaseStageID(int grouptype)
    {
        var kind = CheckGroupStageType(grouptype);
        return CreateGroupIsLandID(kind == GroupStageType.Subjugation ? 0 : CheckGroupStageNO(kind, grouptype), kind);
    }

    public GroupStageType CheckGroupStageType(int _group) => _group switch
    {
        < (int)ChallengeStageStartID.MIN => GroupStageType.Group,
        <= (int)ChallengeStageStartID.MAX => GroupStageType.Challenge,
        <= (int)SubjugationStageStartID.MAX => GroupStageType.Subjugation,
        <= (int)CandyCastleStageStartID.MAX => GroupStageType.CandyCastle,
        <= (int)GroupExpansionStageStartID.MAX => GroupStageType.GroupExpansion,
        <= (int)GroupRevisionStageStartID.MAX => GroupStageType.GroupRevision,
        _ => GroupStageType.Group,
    };

    public int CheckGroupStageNO(GroupStageType StageType, int grouptype) =>
        Numbering(StageType) is { } group ? (grouptype - group.From) / group.Unit : 0;

    public int CheckGroupSortID(GroupStageType StageType, int grouptype) =>
        Numbering(StageType) is { } group ? (grouptype - group.From) % group.Unit / group.Step : 0;

    /// <summary>True when a stage of the island isn't cleared yet.</summary>
    public bool CheckCreateEldraIsLand() => HasOpenStage(eldraStages);

    public bool CheckEldraIsLandStageByStageID(int stageId) => eldraStages.Contains(stageId);

    public bool CheckEldraIsLandKakuseiMaterialFloorByStageID(int stageId) => stageId == 150901;

    public bool CheckEldraIsLandStageClear(int stageId) =>
        CheckEldraIsLandStageByStageID(stageId) && CheckEldraIsLandStageClear(GetEventStageData(stageId));

    public bool CheckEldraIsLandStageClear(JsonTable? stage) => IsCleared(stage, eldraStages);

    public bool CheckEldraIsLandRootID(int rootId) => rootId == 99842;

    public bool CheckCreateChoiStarEggIsLand() => HasOpenStage(choiStarEggStages);

    public bool CheckChoiStarEggIsLandStageByStageID(int stageId) => choiStarEggStages.Contains(stageId);

    public bool CheckClearChoiStarEggIsLandStageClear(JsonTable? stage) => IsCleared(stage, choiStarEggStages);

    /// <summary>Stages that are cleared only after several plays.</summary>
    public int GetPlayCountAtClearTwoTimeStage(JsonTable? stage) => stage?.Int("pcnt") ?? 0;

    public int GetMaxCountsAtClearTwoTimeStage(JsonTable? stage) => stage?.Int("play_num") ?? 0;

    /// <summary>Whether the clear mark is shown on the stage.</summary>
    public bool GetClearDispAtClearTwoTimeStage(JsonTable? stage) => (stage?.Int("clear_disp", 1) ?? 1) > 0;

    public bool CheckClearTwoTimeStageClear(JsonTable? stage) =>
        stage != null && GetPlayCountAtClearTwoTimeStage(stage) >= GetMaxCountsAtClearTwoTimeStage(stage);

    public List<int> GetClearTwoTimeStageIdListAtGroupIsland() => [.. Tables.GetIntArrayFromTextStartupData(800002089, '$') ?? []];

    public bool IsMapleShipStageID(int stageID) => stageID % 100 == 68 && !IsEventStage(stageID);

    /// <summary>Takes the number of the stage in its area.</summary>
    public bool IsDreamCircusShipStageID(int stageID) => stageID is 66 or 67;

    static GroupNumbering? Numbering(GroupStageType kind) => kind is >= 0 and < GroupStageType.MAX ? groups[(int)kind] : null;

    static bool HasOpenStage(int[] island)
    {
        foreach (var row in Run.StageEventData ?? [])
            if (row is JsonTable stage && island.Contains(stage.Int("stage_id")) && stage.Int("clf") == 0)
                return true;
        return false;
    }

    static bool IsCleared(JsonTable? stage, int[] island) => stage != null && island.Contains(stage.Int("stage_id")) && stage.Int("clf") > 0;

    readonly record struct GroupNumbering(GroupStageRootID Island, int Unit, int From = 0, int Step = 1);
}
