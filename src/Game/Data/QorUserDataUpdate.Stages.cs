/*
 * Remembers where the player is among the stages: the selected stage, the last chosen casino, the
 * stages already challenged, and the used and penalty time of a limited stage. Setters change the
 * value in memory and write it for the current save slot in one step, and getters read memory
 * only. Storage keys come from the member names, so renaming a member cuts it off from what was
 * stored before.
 */
namespace Vantoria.Game.Data;

// What is reached in each stage, and the marks of the world map.
public partial class QorUserDataUpdate
{
    /// <summary>Opens the stage; -1 leaves a value as it is.</summary>
    public void SetStageClearData(int stageid, int clear, int rank, int coin, int ent, int hs) => throw new NotImplementedException();

    public void AddStageClearData(int stageid, int clear, int openlevel, int lastlevel) => throw new NotImplementedException();

    /// <summary>By rank a list of the three missions.</summary>
    public void SetStagemissionClearData(int stageid, List<List<int>> mission) => throw new NotImplementedException();

    public void SetStageEndTime(int stageid, string end) => throw new NotImplementedException();

    public void SetGroupType(int stageid, int value) => throw new NotImplementedException();

    public void SetEventType(int stageid, int value) => throw new NotImplementedException();

    public void SetTimeLimit(int stageid, int value) => throw new NotImplementedException();

    public void SetEventPlaytime(int stageid, int value) => throw new NotImplementedException();

    public void SetSecondTime(int stageid, int value) => throw new NotImplementedException();

    public void SetNeedCoin(int stageid, int value) => throw new NotImplementedException();

    public void SetPurchaseNeedCoin(int stageid, int value) => throw new NotImplementedException();

    public void SetTimeLimitedStageFlag(int stageid, int value) => throw new NotImplementedException();

    public void SetSubjugationData(int stageid, int lv, int count) => throw new NotImplementedException();

    public StageStatusStr? GetStageClearData(int stageid) => throw new NotImplementedException();

    /// <summary>
    /// Keyed by text, although the other methods take stage ids as numbers. No copy is made here,
    /// so callers should treat the dictionary as shared, and it may be null.
    /// </summary>
    public Dictionary<string, StageStatusStr>? GetAllStageClearData() => StageDataList;

    /// <summary>
    /// The assignment is evaluated first, so GetSelectStageID already gives the new id when
    /// StoreInSlot runs.
    /// </summary>
    public void SetSelectStageID(int id) => StoreInSlot(nameof(SelectStageID), SelectStageID = id);

    public int GetSelectStageID() => SelectStageID;

    /// <summary>
    /// Goes straight to Preferences, so the key has to pass through SlotKey; under the bare name
    /// all slots would share one casino.
    /// </summary>
    public void SetLastSelectCasino(string name) => Preferences.SetString(SlotKey(nameof(LastSelectCasino)), LastSelectCasino = name);

    public string GetLastSelectCasino() => LastSelectCasino;

    /// <summary>
    /// Hands over the collection together with its key, and GetChallengedStageIDList asks that same
    /// collection.
    /// </summary>
    public void SetChallengedStageIDList(int id) => MarkInSlot(nameof(ChallengedStageIDList), ChallengedStageIDList, id);

    public bool GetChallengedStageIDList(int id) => ChallengedStageIDList.Contains(id);

    /// <summary>
    /// Replaces both times and adds nothing up: after a call with 90 and 10, the getters return 90
    /// and 10, whatever was there before. Callers that count on must pass the new totals.
    /// </summary>
    public void SetLimitStageTime(int used, int penalty)
    {
        StoreInSlot(nameof(LimitStageUsedTime), LimitStageUsedTime = used);
        // The second value goes through SaveInSlot, the first through StoreInSlot; keep this order
        // when adding another value. The unusual capitals in the name are part of the key.
        SaveInSlot(nameof(LimitSTagePenaltyTime), LimitSTagePenaltyTime = penalty);
    }

    public int GetLimitStageUsedTime() => LimitStageUsedTime;

    public int GetLimitSTagePenaltyTime() => LimitSTagePenaltyTime;

    /// <summary>The unit id of the area's boss.</summary>
    public void SetMVPBossAppearance(int area, int uid) => throw new NotImplementedException();

    public int GetMVPBossAppearance(int area) => throw new NotImplementedException();

    public void SetMVPBossPosition(int area, int stage) => throw new NotImplementedException();

    public int GetMVPBossPosition(int area) => throw new NotImplementedException();

    public void SetMVPBossEffect(int area, int state) => throw new NotImplementedException();

    public int GetMVPBossEffect(int area) => throw new NotImplementedException();

    public void SetTreasureShipPosition(int area, int stage) => throw new NotImplementedException();

    public int GetTreasureShipPosition(int area) => throw new NotImplementedException();

    public void SetTapRankofTheStageList(int stage, int rank) => throw new NotImplementedException();

    public bool GetTapRankofTheStageList(int stage, int rank) => throw new NotImplementedException();
}
