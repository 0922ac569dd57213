namespace Vantoria.Game.Features.Achievements;

/// <summary>Notices when the player clears an achievement. Until it counts, nothing is ever cleared.</summary>
public partial class QorQuestAchievementManager : QorQuestAchievementManagerParamater
{
    static QorQuestAchievementManager? instance;

    public static QorQuestAchievementManager Instance => Objects.Only(ref instance);

    /// <summary>Whether the value clears any.</summary>
    public bool CheckQuestNewClearedByCondition(QuestAchievementCondition pCondition, int pConditionValue, CompareType pCompareType) => false;

    public void CheckStageClearAchivement() { }

    public void CheckAchivementGroupClear() { }

    /// <summary>Cleared, and not yet told to the player.</summary>
    public List<int> LoadNewQuestIDList() => [];

    public void ClearNewQuestSaveDataAll() { }

    /// <summary>Clears what is reached by owning things, and tells the server.</summary>
    public void CheckGetItemCategory_PossessionNumber(NetWorkCallBack callback) => callback(ErrorCode.s_OK);

    public void SetCheckAchievementList() { }

    public void SetCheckAchievementWithStageIDList(QorStageSelectManager sManager) { }

    /// <summary>Older versions stored other ids.</summary>
    public void UpdateTo3030Quest() { }

    // What a won battle may have cleared.

    /// <param name="mission">1 for each mission that was completed.</param>
    public void CheckClearSpecificStageAchivement(int _stageID, int _rankID, int[]? mission) { }

    /// <param name="type">Kicks or coins.</param>
    public void StageClearUnderAchievementCheck(int stageID, int rank, QuestAchievementCondition type, int val) { }

    public void StageClearKickUnderAchievementCheck(int stageID, int val) { }

    public void StageClearTimeAchievementCheck(int stageID, int rank, float time) { }

    public void CheckClearTreasureShipAchivement(int _stageID) { }

    public void CheckClearAnyStageAchivement() { }

    public void CheckClearAnyStageAndJobAchivement(CLEAR_JOB_TYPE _type) { }

    public void CheckClearAnyStageAndTargetJob(int _stageID, int _category) { }

    /// <summary>Tells the server what was cleared.</summary>
    public void RequestUpdateQuestListData(NetWorkCallBack? cb) => cb?.Invoke(ErrorCode.s_OK);
}
