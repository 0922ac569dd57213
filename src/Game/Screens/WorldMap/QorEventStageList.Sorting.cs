using Entries = System.Collections.Generic.List<Vantoria.Game.Screens.WorldMap.QorEventStageSortClass>;
using Groups = System.Collections.Generic.Dictionary<int, System.Collections.Generic.List<Vantoria.Game.Screens.WorldMap.QorEventStageSortClass>>;

namespace Vantoria.Game.Screens.WorldMap;

// Which stages are listed, under which title and in which order. Filled anew each time the list is made.
public partial class QorEventStageList
{
    const int UnitItems = 600, FirstUnitPreview = 89400, FirstAwakening = 1000, AfterOldJobs = 1000;

    /// <summary>This item's stage comes after all that end at the same time.</summary>
    const int LastItem = 19607;

    internal readonly Entries AreaIDList = [], WeekIDList = [], LimitIDList = [], CollaboIDList = [], MVPIDList = [], SeasonalIDList = [], OneTimeIDList = [],
        TwoTimeIDList = [], PreViewIDList = [], CasinoIDList = [], SpecialRaidIDList = [], PlayTimeLimitIDList = [], TrueKakuseiIDList = [],
        CoinDungeonIDList = [], DamageTrialIDList = [];

    // By the number of the group.
    internal readonly Groups ChallengeStageIDList = [], GroupStageIDList = [], SubjugationStageIDList = [], CandyCastleStageIDList = [],
        GroupExpansionStageIDList = [], GroupRevisionStageIDList = [], ClearOneTimeConnectionStageIDList = [], EldraIslandStageIDList = [],
        EleventhAnniversaryStageIDList = [], HikariSaitenStageIDList = [], GroupStageTopIDList = [], ZedureStageIDList = [];

    /// <summary>Planets by galaxy.</summary>
    internal readonly Groups FrontierIDList = [];

    // The numbers in their order.
    internal readonly List<int> ChallengeStageGroupSortIDList = [], GroupStageGroupSortIDList = [], SubjugationStageGroupSortIDList = [],
        CandyCastleStageGroupSortIDList = [], GroupExpansionStageGroupSortIDList = [], GroupRevisionStageGroupSortIDList = [],
        ClearOneTimeConnectionStageGroupSortIDList = [], EldraIslandStageGroupSortIDList = [], EleventhAnniversaryStageGroupSortIDList = [],
        HikariSaitenStageGroupSortIDList = [], GroupStageTopGroupSortIDList = [], ZedureStageGroupSortIDList = [], FrontierGroupSortIDList = [];

    // Icons by the place of their group in the order.
    internal readonly List<List<SceneObject>> ChallengeStageObjectList = [], GroupStageObjectList = [], SubjugationStageObjectList = [],
        CandyCastleStageObjectList = [], GroupExpansionStageObjectList = [], GroupRevisionStageObjectList = [],
        ClearOneTimeConnectionStageObjectList = [], EldraIslandStageObjectList = [], EleventhAnniversaryStageObjectList = [],
        HikariSaitenStageObjectList = [], GroupStageTopObjectList = [], ZedureGroupStageObjectList = [], FrontierAreaObjectList = [];

    // Numbers of groups with a place of their own.
    internal static readonly int[] GroupTypeTopKeys = [3], GroupTypeZedureKeys = [5], GroupTypeMainKeys = [9], CandyCastleTypeEventKeys = [3, 4],
        GroupTypeExpansionTopKeys = [3], GroupTypeBetweenPlayTimeLimitAndSeasonalKeys = [2], GroupTypeEleventhAnniversaryKeys = [6],
        GroupTypeHikariSaitenKeys = [8];

    // Stages in which a unit can be tried, and the job of that unit.
    internal static readonly int[] NewPreViewStageIDList = [.. Enumerable.Range(90023, 14)],
        NewPreViewStageJobIDList = [2, 3, 4, 5, 6, 10, 11, 12, 18, 20, 21, 22, 43, 16];

    /// <summary>All but the galaxies.</summary>
    (Groups Stages, List<int> Order, List<List<SceneObject>> Icons)[] Sections =>
    [
        (ChallengeStageIDList, ChallengeStageGroupSortIDList, ChallengeStageObjectList),
        (GroupStageIDList, GroupStageGroupSortIDList, GroupStageObjectList),
        (SubjugationStageIDList, SubjugationStageGroupSortIDList, SubjugationStageObjectList),
        (CandyCastleStageIDList, CandyCastleStageGroupSortIDList, CandyCastleStageObjectList),
        (GroupExpansionStageIDList, GroupExpansionStageGroupSortIDList, GroupExpansionStageObjectList),
        (GroupRevisionStageIDList, GroupRevisionStageGroupSortIDList, GroupRevisionStageObjectList),
        (ClearOneTimeConnectionStageIDList, ClearOneTimeConnectionStageGroupSortIDList, ClearOneTimeConnectionStageObjectList),
        (EldraIslandStageIDList, EldraIslandStageGroupSortIDList, EldraIslandStageObjectList),
        (EleventhAnniversaryStageIDList, EleventhAnniversaryStageGroupSortIDList, EleventhAnniversaryStageObjectList),
        (HikariSaitenStageIDList, HikariSaitenStageGroupSortIDList, HikariSaitenStageObjectList),
        (GroupStageTopIDList, GroupStageTopGroupSortIDList, GroupStageTopObjectList),
        (ZedureStageIDList, ZedureStageGroupSortIDList, ZedureGroupStageObjectList),
    ];

    /// <summary>Expects all lists empty.</summary>
    public void CheckEventState()
    {
        foreach (var stage in Run.StageEventData?.Tables() ?? [])
        {
            int id = stage.Int("stage_id"), type = stage.Int("event_type"), limit = stage.Int("time_limit", -1);
            if (Rules.CheckEldraIsLandStageClear(id) || Rules.CheckClearChoiStarEggIsLandStageClear(stage)
                || type == (int)EventStageType.ClearTwoTime && Rules.CheckClearTwoTimeStageClear(stage))
                continue;
            if (sManager.RegisteredStageIDList.Contains(id))
                SetGroupID(id, type, limit);
            else if (ListOf(id, (EventStageType)type, stage) is { } list)
                // The casino has several stages and one entry.
                SetID(list, type == (int)EventStageType.Casino ? (int)CasinoStageID.val : id, type, limit);
        }
        if (sManager.CoinDungeonStageIDList.Count > 0)
            SetID(CoinDungeonIDList, sManager.CoinDungeonStageIDTop, (int)EventStageType.CoinDungeon, -1);

        foreach (var list in (ReadOnlySpan<Entries>)
            [PreViewIDList, WeekIDList, LimitIDList, CasinoIDList, SpecialRaidIDList, TrueKakuseiIDList, DamageTrialIDList])
            list.Sort(CompareBySortID);
        foreach (var list in (ReadOnlySpan<Entries>)[MVPIDList, CollaboIDList, SeasonalIDList, OneTimeIDList, TwoTimeIDList, PlayTimeLimitIDList])
            list.Sort(CompareByTimeLimit);
        foreach (var (stages, order, icons) in Sections)
        {
            order.Sort();
            foreach (var list in stages.Values)
            {
                list.Sort(CompareBySortIDDescending);
                icons.Add([]);
            }
        }

        for (var area = 1; area <= Run.MaxAreaNum && Run.OpenAreaList.Contains(area); area++)
            AreaIDList.Add(new() { stageID = area, sortID = area, TimeLimit = -1 });
        ListPlanets();
    }

    public void SetID(Entries list, int ID, int type, int TimeLimit) =>
        list.Add(new() { stageID = ID, sortID = SortKey(ID, type), type = type, TimeLimit = TimeLimit });

    public void SetGroupID(int ID, int type, int TimeLimit)
    {
        var value = Rules.GetEventStageData(ID)?.Int("group_type") ?? 0;
        if (value < 1 || type == (int)EventStageType.Guerrilla && TimeLimit < 1)
            return;
        var kind = Rules.CheckGroupStageType(value);
        var number = Rules.CheckGroupStageNO(kind, value);
        var (stages, order) = SectionOf(kind, number);
        if (!stages.TryGetValue(number, out var group))
            stages[number] = group = [];
        if (kind != GroupStageType.CandyCastle || IsWon(Tables.GetIntFromLabel("stagedatas", ID, "clear_stage_id")))
            group.Add(new() { stageID = ID, sortID = Rules.CheckGroupSortID(kind, value), type = type, TimeLimit = TimeLimit });
        if (!order.Contains(number))
            order.Add(number);
    }

    public bool CheckLimitRemainingTime(JsonTable? ht) => HasTimeLeft(ht, EventStageType.Guerrilla);

    public bool CheckPlayTimeLimitRemainingTime(JsonTable? ht) => HasTimeLeft(ht, EventStageType.PlayTimeLimit);

    public bool IsTopGroupType(int key) => GroupTypeTopKeys.Contains(key);

    public bool IsZedureGroupType(int key) => GroupTypeZedureKeys.Contains(key);

    public bool IsMainTabGroupType(int key) => GroupTypeMainKeys.Contains(key);

    public bool IsMainTabCandyCastleType(int key) => !CandyCastleTypeEventKeys.Contains(key);

    public bool IsTopGroupTypeExpansion(int key) => GroupTypeExpansionTopKeys.Contains(key);

    public bool IsBetweenPlayTimeLimitAndSeasonalGroupType(int key) => GroupTypeBetweenPlayTimeLimitAndSeasonalKeys.Contains(key);

    public bool IsEleventhAnniversaryGroupType(int key) => GroupTypeEleventhAnniversaryKeys.Contains(key);

    public bool IsHikariSaitenGroupType(int key) => GroupTypeHikariSaitenKeys.Contains(key);

    public int CompareBySortID(QorEventStageSortClass x, QorEventStageSortClass y) => x.sortID.CompareTo(y.sortID);

    public int CompareBySortIDDescending(QorEventStageSortClass x, QorEventStageSortClass y) => y.sortID.CompareTo(x.sortID);

    public int CompareByTimeLimit(QorEventStageSortClass x, QorEventStageSortClass y) =>
        (x.TimeLimit, x.sortID == LastItem, x.sortID).CompareTo((y.TimeLimit, y.sortID == LastItem, y.sortID));

    /// <summary>0 asks for none.</summary>
    static bool IsWon(int stage) => stage == 0 || User.GetStageClearData(stage) is { OpenRank: > 1 };

    static bool HasTimeLeft(JsonTable? stage, EventStageType type) => stage != null && stage.Int("event_type") == (int)type && stage.Int("time_limit") > 0;

    bool IsPreview(int id) => id >= sManager.PreViewStageDefaultIDMini && id <= sManager.PreViewStageDefaultIDMax;

    bool IsAwakening(int id) => id >= sManager.TrueKakuseiStageDefaultIDMini && id <= sManager.TrueKakuseiStageDefaultIDMax;

    /// <summary>Of a stage outside any group; null: it isn't listed.</summary>
    Entries? ListOf(int id, EventStageType type, JsonTable stage) => type switch
    {
        EventStageType.Normal => IsPreview(id) ? PreViewIDList : IsAwakening(id) ? TrueKakuseiIDList : MVPIDList,
        EventStageType.Guerrilla => CheckLimitRemainingTime(stage) ? LimitIDList : null,
        EventStageType.Week => WeekIDList,
        EventStageType.Collabo or EventStageType.LevelChange_Collabo => CollaboIDList,
        EventStageType.Seasonal or EventStageType.BanKakusei or EventStageType.TowerCollapse or EventStageType.CheckerBasters => SeasonalIDList,
        EventStageType.OneTime or EventStageType.ClearOneTime or EventStageType.ClearOneTimeConnection => OneTimeIDList,
        EventStageType.Casino => CasinoIDList.Count == 0 ? CasinoIDList : null,
        EventStageType.ChaseTreasureShip => SpecialRaidIDList,
        EventStageType.PlayTimeLimit => CheckPlayTimeLimitRemainingTime(stage) ? PlayTimeLimitIDList : null,
        EventStageType.DamageTrial => DamageTrialIDList,
        EventStageType.ClearTwoTime => TwoTimeIDList,
        _ => null,
    };

    (Groups Stages, List<int> Order) SectionOf(GroupStageType kind, int number) => kind switch
    {
        GroupStageType.Challenge => (ChallengeStageIDList, ChallengeStageGroupSortIDList),
        GroupStageType.Subjugation => (SubjugationStageIDList, SubjugationStageGroupSortIDList),
        GroupStageType.CandyCastle => (CandyCastleStageIDList, CandyCastleStageGroupSortIDList),
        GroupStageType.GroupRevision => (GroupRevisionStageIDList, GroupRevisionStageGroupSortIDList),
        GroupStageType.GroupExpansion when IsTopGroupTypeExpansion(number) => (ClearOneTimeConnectionStageIDList, ClearOneTimeConnectionStageGroupSortIDList),
        GroupStageType.GroupExpansion when IsBetweenPlayTimeLimitAndSeasonalGroupType(number) => (EldraIslandStageIDList, EldraIslandStageGroupSortIDList),
        GroupStageType.GroupExpansion when IsEleventhAnniversaryGroupType(number) => (EleventhAnniversaryStageIDList, EleventhAnniversaryStageGroupSortIDList),
        GroupStageType.GroupExpansion when IsHikariSaitenGroupType(number) => (HikariSaitenStageIDList, HikariSaitenStageGroupSortIDList),
        GroupStageType.GroupExpansion => (GroupExpansionStageIDList, GroupExpansionStageGroupSortIDList),
        _ when IsTopGroupType(number) => (GroupStageTopIDList, GroupStageTopGroupSortIDList),
        _ when IsZedureGroupType(number) => (ZedureStageIDList, ZedureStageGroupSortIDList),
        _ => (GroupStageIDList, GroupStageGroupSortIDList),
    };

    /// <summary>Stages that give a unit stand in the order of the units.</summary>
    int SortKey(int id, int type)
    {
        if (!Tables.ContainsId("stagedatas", id))
            return 0;
        var unit = Tables.GetIntFromLabel("stagedatas", id, "need_npc_id");
        if (type == (int)EventStageType.Normal && IsPreview(id))
            unit = Array.IndexOf(NewPreViewStageIDList, id) is >= 0 and var place ? NewPreViewStageJobIDList[place] + UnitItems : id - FirstUnitPreview;
        else if (type == (int)EventStageType.Normal && IsAwakening(id))
            unit = id / 100 - FirstAwakening;
        if (unit <= 0)
            return id;
        var sort = Tables.GetIntFromLabel("itemdatas", unit, "sort");
        return Rules.CheckTransJobCategory(unit) ? sort : sort + AfterOldJobs;
    }

    void ListPlanets()
    {
        if (Tables.GetTableData("planet_datas") is not { } planets)
            return;
        for (var row = 0; row < planets.dataCount; row++)
        {
            var planet = planets.GetIntFromIndex(row, "planet_id");
            Rules.StageIDToGalaxyAndPlanetIndex(planet, out var galaxy, out var index);
            if (planets.GetIntFromIndex(row, "open_flg") != 1 || Tables.GetIntFromLabel("galaxy_datas", galaxy, "open_flg") == 0
                || !IsWon(planets.GetIntFromIndex(row, "previous_boss_stage_id")))
                continue;
            if (!FrontierIDList.TryGetValue(galaxy, out var list))
            {
                FrontierIDList[galaxy] = list = [];
                FrontierGroupSortIDList.Add(galaxy);
                FrontierAreaObjectList.Add([]);
            }
            list.Add(new() { stageID = planet, sortID = index, type = (int)EventStageType.FrontierStage, TimeLimit = -1 });
        }
    }
}
