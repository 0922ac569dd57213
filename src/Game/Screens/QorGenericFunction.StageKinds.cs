/*
 * Declares stage checks and level lookups that take their input as arguments. Each body throws
 * NotImplementedException at once, so control goes straight to the caller's handler and no shared
 * state is touched.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool CheckVocationalPossibilitiesCanChallengeStage(int stage, int job) => throw new NotImplementedException();

    public bool CheckLimitJobStage(int stage) => throw new NotImplementedException();

    public int GetLimitJobStageType(int stage) => throw new NotImplementedException();

    public bool CheckExBattleStage(int stageId) => throw new NotImplementedException();

    /// <summary>
    /// The throw is why the compiler accepts that fix is never set; a body that returns has to
    /// assign it first. After a caught exception the caller has no value in it to rely on.
    /// </summary>
    public int GetFixedDeckFriendLevel(int lv, GET_FIXED_DECK_LEVEL_TYPE type, int stageID, out bool fix) => throw new NotImplementedException();

    /// <summary>
    /// Chosen over the overload above by the type of the second argument alone.
    /// </summary>
    public int GetFixedDeckFriendLevel(int lv, string key, int stageID, out bool fix) => throw new NotImplementedException();

    public int GetLevelByFixedDeckStageType(FixedDeckStageLevelType fixedDeckStageLevelType, int fixedLevel, int nowLevel) =>
        throw new NotImplementedException();

    public int GetTimeLimitSecondTime(QorStageSelectManager sManager) => throw new NotImplementedException();

    public int CheckAppearanceDressFixedStage() => throw new NotImplementedException();

    public bool CheckUseAnniv17GaugeStageID(int stageId) => throw new NotImplementedException();

    public bool CheckEvasionCheckerBastersStage(int stageID) => throw new NotImplementedException();
}
