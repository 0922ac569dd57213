/*
 * Declares the queries about event stages and group islands. A stage is named either by its int id
 * or by its JSON table, and several signatures accept a null table. GroupStageType links the group
 * methods: CheckGroupStageType gives one for a group, and the methods for number, sort id and
 * island id take one.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public JsonTable? GetEventStageData(int sID) => throw new NotImplementedException();

    public bool CheckItsChallengeStage(int sid) => throw new NotImplementedException();

    public bool CheckIsPurchaseDungeon(int StageID) => throw new NotImplementedException();

    /// <summary>
    /// The group comes first and the type second, while CheckGroupStageNO and CheckGroupSortID take
    /// the type first. The types differ, so a swap does not compile.
    /// </summary>
    public int CreateGroupIsLandID(int group, GroupStageType StageType) => throw new NotImplementedException();

    public int GetGroupBaseStageID(int grouptype) => throw new NotImplementedException();

    public GroupStageType CheckGroupStageType(int _group) => throw new NotImplementedException();

    public int CheckGroupStageNO(GroupStageType StageType, int grouptype) => throw new NotImplementedException();

    public int CheckGroupSortID(GroupStageType StageType, int grouptype) => throw new NotImplementedException();

    public bool CheckCreateEldraIsLand() => throw new NotImplementedException();

    public bool CheckEldraIsLandStageByStageID(int stageId) => throw new NotImplementedException();

    /// <summary>
    /// Needs a table that is not null, unlike the clear check that takes a table below.
    /// </summary>
    public int GetClfEldraIsLandStage(JsonTable stage) => throw new NotImplementedException();

    public bool CheckEldraIsLandKakuseiMaterialFloorByStageID(int stageId) => throw new NotImplementedException();

    public bool CheckEldraIsLandStageClear(int stageId) => throw new NotImplementedException();

    /// <summary>
    /// A literal null binds to this overload, since an int can't hold null.
    /// </summary>
    public bool CheckEldraIsLandStageClear(JsonTable? stage) => throw new NotImplementedException();

    public bool CheckEldraIsLandRootID(int rootId) => throw new NotImplementedException();

    public bool CheckCreateChoiStarEggIsLand() => throw new NotImplementedException();

    public bool CheckChoiStarEggIsLandStageByStageID(int stageId) => throw new NotImplementedException();

    public int GetClfChoiStarEggIsLandStage(JsonTable stage) => throw new NotImplementedException();

    public bool CheckClearChoiStarEggIsLandStageClear(JsonTable? stage) => throw new NotImplementedException();

    public bool CheckMugenCircusIsLandStageByStageID(int stageId) => throw new NotImplementedException();

    /// <summary>
    /// This method and the three below take the same nullable table, so one fetched stage can be
    /// passed to them all.
    /// </summary>
    public int GetPlayCountAtClearTwoTimeStage(JsonTable? stage) => throw new NotImplementedException();

    public int GetMaxCountsAtClearTwoTimeStage(JsonTable? stage) => throw new NotImplementedException();

    public bool GetClearDispAtClearTwoTimeStage(JsonTable? stage) => throw new NotImplementedException();

    public bool CheckClearTwoTimeStageClear(JsonTable? stage) => throw new NotImplementedException();

    public List<int> GetClearTwoTimeStageIdListAtGroupIsland() => throw new NotImplementedException();

    public bool IsMapleShipStageID(int stageID) => throw new NotImplementedException();

    public bool IsDreamCircusShipStageID(int stageID) => throw new NotImplementedException();
}
