/*
 * Keeps the progress of each stage and the marks on the world map. Stage records are found in
 * StageDataList by the stage id as text; the setters look theirs up through GetStageClearData and
 * change nothing if it is missing, so the record must exist first. Marks per area go through
 * SetInArea and GetInArea, which keep a dictionary in front of the encrypted storage. LoadWorldMap
 * reads back the remaining values, while the areas are read only when asked for.
 */
namespace Vantoria.Game.Data.Player.Updates;

// Progress in each stage, and the marks of the world map.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Writing and loading share this key; another text would leave the ranks stored so far unread.
    /// </summary>
    const string TappedRanksKey = "trotsl";

    /// <summary>Opens the stage; -1 leaves a value as it is.</summary>
    public void SetStageClearData(int stageid, int clear, int rank, int coin, int ent, int hs)
    {
        if (GetStageClearData(stageid) is not { } stage)
            return;
        // With clear 1 and rank -1, Clear becomes 1 and OpenRank keeps its value.
        Change(ref stage.Clear, clear);
        Change(ref stage.OpenRank, rank);
        Change(ref stage.RatioCoin, coin);
        Change(ref stage.RatioEnt, ent);
        Change(ref stage.HighScore, hs);
        stage.Open = true;

        static void Change(ref int value, int known)
        {
            if (known != -1)
                value = known;
        }
    }

    /// <summary>Sets the cleared missions of a stage: for each rank a list of three.</summary>
    public void SetStagemissionClearData(int stageid, List<List<int>> mission)
    {
        if (GetStageClearData(stageid) is not { } stage)
        {
            QorLogManager.Instance?.Log("Null Data -> " + stageid);
            return;
        }
        // Ranks beyond the shorter of the two lists keep their missions. The inner lists are taken
        // over, not copied, so the caller must not reuse them for another stage.
        for (var rank = 0; rank < Math.Min(stage.Mission.Count, mission.Count); rank++)
            stage.Mission[rank] = mission[rank];
        // Comes after the loop because the percentage is asked for by stage id alone, so the new
        // missions must already be in the record.
        stage.ClearPercent = Rules.GetClearStageMissionPercent(stageid);
    }

    public void SetStageEndTime(int stageid, string end)
    {
        // An empty text keeps the end time known so far.
        if (end != "")
            GetStageClearData(stageid)?.EndTime = end;
    }

    public void SetGroupType(int stageid, int value) => GetStageClearData(stageid)?.GroupType = value;

    public void SetEventType(int stageid, int value) => GetStageClearData(stageid)?.EventType = value;

    public void SetTimeLimit(int stageid, int value) => GetStageClearData(stageid)?.TimeLimit = value;

    public void SetEventPlaytime(int stageid, int value) => GetStageClearData(stageid)?.EventPlaytime = value;

    public void SetSecondTime(int stageid, int value) => GetStageClearData(stageid)?.SecondTime = value;

    public void SetNeedCoin(int stageid, int value) => GetStageClearData(stageid)?.NeedCoin = value;

    public void SetPurchaseNeedCoin(int stageid, int value) => GetStageClearData(stageid)?.PurchaseNeedCoin = value;

    public void SetTimeLimitedStageFlag(int stageid, int value) => GetStageClearData(stageid)?.TimeLimitedStageFlag = value;

    public void SetBestHunt(int stageid, int level) => GetStageClearData(stageid)?.BestHunt = level;

    public void SetSubjugationData(int stageid, int lv, int count)
    {
        if (GetStageClearData(stageid) is not { } stage)
            return;
        stage.SubjugationLevel = lv;
        stage.SubjugationCount = count;
    }

    public StageStatusStr? GetStageClearData(int stageid)
    {
        // Screens ask for many stages in each frame: the key is written without making a text.
        Span<char> key = stackalloc char[11];
        // The longest int, -2147483648, has 11 characters, so the buffer is large enough for any
        // id and the result of TryFormat needs no check.
        stageid.TryFormat(key, out var length);
        // The lookup by span needs a dictionary whose comparer supports it, as the default one for
        // strings does; with another comparer GetAlternateLookup throws. A missing list and an
        // unknown id both give null.
        return StageDataList?.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(key[..length], out var stage) == true ? stage : null;
    }

    public Dictionary<string, StageStatusStr>? GetAllStageClearData() => StageDataList;

    public void SetSelectStageID(int id) => StoreInSlot(nameof(SelectStageID), SelectStageID = id);

    public void SetChallengedStageIDList(int id) => MarkInSlot(nameof(ChallengedStageIDList), ChallengedStageIDList, id);

    public bool GetChallengedStageIDList(int id) => ChallengedStageIDList.Contains(id);

    public void SetLimitStageTime(int used, int penalty)
    {
        // Leaves the saving to SaveInSlot below, so both times are saved in one go.
        StoreInSlot(nameof(LimitStageUsedTime), LimitStageUsedTime = used);
        SaveInSlot(nameof(LimitSTagePenaltyTime), LimitSTagePenaltyTime = penalty);
    }

    public int GetLimitStageUsedTime() => LimitStageUsedTime;

    public int GetLimitSTagePenaltyTime() => LimitSTagePenaltyTime;

    /// <summary>The unit id of the area's boss.</summary>
    public void SetMVPBossAppearance(int area, int uid) => SetInArea(MVPBossUID, "MVPBossAppearance", area, uid);

    /// <summary>
    /// The key text differs from the name of the field MVPBossUID and has to match the setter's. An
    /// area without an entry gives 0, whereas the positions start from 1.
    /// </summary>
    public int GetMVPBossAppearance(int area) => GetInArea(MVPBossUID, "MVPBossAppearance", area, 0);

    public void SetMVPBossPosition(int area, int stage) => SetInArea(MVPBossPosition, nameof(MVPBossPosition), area, stage);

    public int GetMVPBossPosition(int area) => GetInArea(MVPBossPosition, nameof(MVPBossPosition), area, 1);

    public void SetMVPBossEffect(int area, int state) => SetInArea(MVPBossEffect, nameof(MVPBossEffect), area, state);

    public int GetMVPBossEffect(int area) => GetInArea(MVPBossEffect, nameof(MVPBossEffect), area, 0);

    public void SetTreasureShipPosition(int area, int stage) => SetInArea(TreasureShipPosition, nameof(TreasureShipPosition), area, stage);

    public int GetTreasureShipPosition(int area) => GetInArea(TreasureShipPosition, nameof(TreasureShipPosition), area, 1);

    public void SetTapRankofTheStageList(int stage, int rank)
    {
        if (rank < 0)
            return;
        // Each rank is one bit of the stage's number: if rank 0 was tapped the number is 1, and
        // rank 2 makes it 1 | 4 = 5. An int has room for ranks 0 to 31.
        TapRankofTheStageList[stage.ToString()] = TapRankofTheStageList.Int(stage.ToString()) | 1 << rank;
        // The table holds all stages in one text, so each tap encodes and stores it as a whole.
        Crypt.SetString(SlotKey(TappedRanksKey), QorJsonDecoder.jsonEncode(TapRankofTheStageList));
        Crypt.Flash();
    }

    /// <summary>
    /// For the number 5, rank 2 gives 5 &gt;&gt; 2 &amp; 1 = 1 and rank 1 gives 0. The check for
    /// negative ranks comes first because C# would shift by 31 for -1 and read a foreign bit.
    /// </summary>
    public bool GetTapRankofTheStageList(int stage, int rank) =>
        rank >= 0 && (TapRankofTheStageList.Int(stage.ToString()) >> rank & 1) != 0;

    /// <summary>
    /// Updates dictionary and storage together, so GetInArea may answer from the dictionary. Its
    /// entries are filed by area only, while the storage key also passes through SlotKey, so they
    /// hold for one save slot.
    /// </summary>
    void SetInArea(Dictionary<int, int> areas, string name, int area, int value)
    {
        areas[area] = value;
        Crypt.SetIntCrypt(SlotKey(name + area), value);
        Crypt.Flash();
    }

    /// <summary>Stored values are decrypted once, when first asked for.</summary>
    int GetInArea(Dictionary<int, int> areas, string name, int area, int missing) =>
        areas.TryGetValue(area, out var value) ? value : areas[area] = Crypt.GetIntCrypt(SlotKey(name + area), missing);

    private protected void LoadWorldMap()
    {
        SelectStageID = LoadFromSlot(nameof(SelectStageID), FirstStage);
        LastSelectCasino = Preferences.GetString(SlotKey(nameof(LastSelectCasino)));
        ChallengedStageIDList = LoadListFromSlot(nameof(ChallengedStageIDList));
        LimitStageUsedTime = LoadFromSlot(nameof(LimitStageUsedTime));
        LimitSTagePenaltyTime = LoadFromSlot(nameof(LimitSTagePenaltyTime));
        // If decoding yields no table, an empty one is used, so that taps can be added without a
        // null check.
        TapRankofTheStageList = QorJsonDecoder.JsonDecode(Crypt.GetString(SlotKey(TappedRanksKey))) as JsonTable ?? [];

        LoginedPlanetDic = [];
        // A galaxy that is not open or has no stored planets gets no entry, so readers must expect
        // a missing key.
        foreach (var galaxy in Ids("galaxy_datas"))
            if (Tables.GetIntFromLabel("galaxy_datas", galaxy, "open_flg") == 1 && Preferences.GetInts(PlanetsKey(galaxy)) is { Length: > 0 } planets)
                LoginedPlanetDic[galaxy] = [.. planets];
    }

    /// <summary>
    /// Galaxy 2 gives the key 2_loginedPlanets.
    /// </summary>
    static string PlanetsKey(int galaxy) => galaxy + "_loginedPlanets";
}
