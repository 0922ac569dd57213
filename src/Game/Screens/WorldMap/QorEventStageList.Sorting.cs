/*
 * Sorts the stages of the running events, the open areas and the open planets into the lists from
 * which the pages are built. CheckEventState empties all of them, sends each event stage either to
 * a numbered group through SetGroupID or to a flat list through ListOf, sorts the results, and
 * then adds areas and planets. The groups are sorted dictionaries, so sections come out by
 * ascending number whatever the order of the event data. The lists are shared state of the class
 * and are valid only after CheckEventState has run.
 */
using Entries = System.Collections.Generic.List<Vantoria.Game.Screens.WorldMap.QorEventStageSortClass>;
using Groups = System.Collections.Generic.SortedDictionary<int, System.Collections.Generic.List<Vantoria.Game.Screens.WorldMap.QorEventStageSortClass>>;

namespace Vantoria.Game.Screens.WorldMap;

// Which stages are listed, under which title and in which order. Filled anew each time the list is made.
public partial class QorEventStageList
{
    /// <summary>Item whose stage comes after all that end at the same time.</summary>
    const int LastItem = 19607;

    /// <summary>
    /// These lists are emptied and refilled in place and never replaced. Each of them also has to
    /// stand in Lists.
    /// </summary>
    internal readonly Entries AreaIDList = [], WeekIDList = [], LimitIDList = [], CollaboIDList = [], MVPIDList = [],
        SeasonalIDList = [], OneTimeIDList = [],
        TwoTimeIDList = [], PreViewIDList = [], CasinoIDList = [], SpecialRaidIDList = [], PlayTimeLimitIDList = [], TrueKakuseiIDList = [],
        CoinDungeonIDList = [], DamageTrialIDList = [];

    // By the number of the group.
    internal readonly Groups ChallengeStageIDList = [], GroupStageIDList = [], SubjugationStageIDList = [], CandyCastleStageIDList = [],
        GroupExpansionStageIDList = [], GroupRevisionStageIDList = [], ClearOneTimeConnectionStageIDList = [], EldraIslandStageIDList = [],
        EleventhAnniversaryStageIDList = [], HikariSaitenStageIDList = [], GroupStageTopIDList = [], ZedureStageIDList = [];

    /// <summary>Planets by galaxy.</summary>
    readonly Groups FrontierIDList = [];

    // Numbers of groups with a place of their own.
    static readonly int[] GroupTypeTopKeys = [3], GroupTypeZedureKeys = [5], GroupTypeMainKeys = [9], CandyCastleTypeEventKeys = [3, 4],
        GroupTypeExpansionTopKeys = [3], GroupTypeBetweenPlayTimeLimitAndSeasonalKeys = [2], GroupTypeEleventhAnniversaryKeys = [6],
        GroupTypeHikariSaitenKeys = [8];

    /// <summary>
    /// CheckEventState clears by this array. A list that is missing here would keep its old entries
    /// and show them twice after the next refresh. The same holds for Sections, which also decides
    /// what gets sorted.
    /// </summary>
    Entries[] Lists =>
    [
        AreaIDList, WeekIDList, LimitIDList, CollaboIDList, MVPIDList, SeasonalIDList, OneTimeIDList, TwoTimeIDList, PreViewIDList, CasinoIDList,
        SpecialRaidIDList, PlayTimeLimitIDList, TrueKakuseiIDList, CoinDungeonIDList, DamageTrialIDList,
    ];

    /// <summary>All sections but the galaxies.</summary>
    Groups[] Sections =>
    [
        ChallengeStageIDList, GroupStageIDList, SubjugationStageIDList, CandyCastleStageIDList, GroupExpansionStageIDList, GroupRevisionStageIDList,
        ClearOneTimeConnectionStageIDList, EldraIslandStageIDList, EleventhAnniversaryStageIDList, HikariSaitenStageIDList,
        GroupStageTopIDList, ZedureStageIDList,
    ];

    public void CheckEventState()
    {
        foreach (var list in Lists)
            list.Clear();
        // The galaxies are no part of Sections, so they are named here. Clearing removes the group
        // numbers too, not just their stages.
        foreach (var groups in (ReadOnlySpan<Groups>)[FrontierIDList, .. Sections])
            groups.Clear();
        // Without event data the loop is skipped, but areas and planets are still listed below.
        foreach (var stage in Run.StageEventData?.Tables() ?? [])
        {
            int id = stage.Int("stage_id"), type = stage.Int("event_type"), limit = stage.Int("time_limit", -1);
            // The last check applies to ClearTwoTime stages only, since && binds tighter than ||.
            if (!sManager.HasEvent(id) || Rules.CheckEldraIsLandStageClear(id) || Rules.CheckClearChoiStarEggIsLandStageClear(stage)
                || type == (int)EventStageType.ClearTwoTime && Rules.CheckClearTwoTimeStageClear(stage))
                continue;
            // A registered stage belongs to a group or nowhere: if SetGroupID turns it down, it is
            // not tried in ListOf.
            if (sManager.RegisteredStageIDList.Contains(id))
                SetGroupID(id, type, limit);
            else if (ListOf(id, (EventStageType)type, stage) is { } list)
                // The casino has several stages and one entry.
                SetID(list, type == (int)EventStageType.Casino ? (int)CasinoStageID.val : id, type, limit);
        }
        // All coin dungeons share one entry, which stands for the top stage and has no end. Only
        // QorStageSelectManager knows them, so lists under other managers go without.
        if (sManager is QorStageSelectManager { CoinDungeonStageIDList.Count: > 0 } map)
            SetID(CoinDungeonIDList, map.CoinDungeonStageIDTop, (int)EventStageType.CoinDungeon, -1);

        foreach (var list in (ReadOnlySpan<Entries>)
            [PreViewIDList, WeekIDList, LimitIDList, CasinoIDList, SpecialRaidIDList, TrueKakuseiIDList, DamageTrialIDList])
            list.Sort(CompareBySortID);
        // The soonest end comes first. Stages without an end carry -1 and therefore stand before
        // all that have one.
        foreach (var list in (ReadOnlySpan<Entries>)[MVPIDList, CollaboIDList, SeasonalIDList, OneTimeIDList, TwoTimeIDList, PlayTimeLimitIDList])
            list.Sort(CompareByTimeLimit);
        // Groups run from the highest key down, unlike the flat lists above.
        foreach (var list in Sections.SelectMany(groups => groups.Values))
            list.Sort(CompareBySortIDDescending);

        // Stops at the first area that isn't open: with 1, 2 and 4 open, only 1 and 2 are listed.
        // The loop already yields them in order, so they need no sorting.
        for (var area = 1; area <= Run.MaxAreaNum && Run.OpenAreaList.Contains(area); area++)
            AreaIDList.Add(new() { stageID = area, sortID = area, TimeLimit = -1 });
        ListPlanets();
    }

    /// <summary>
    /// The sort key is worked out once, on adding. For the casino it belongs to the shared ID that
    /// is passed in, not to the stage that led here.
    /// </summary>
    void SetID(Entries list, int ID, int type, int TimeLimit) =>
        list.Add(new() { stageID = ID, sortID = StageOrder.KeyOf(sManager, ID, (EventStageType)type), type = type, TimeLimit = TimeLimit });

    void SetGroupID(int ID, int type, int TimeLimit)
    {
        var value = Rules.GetEventStageData(ID)?.Int("group_type") ?? 0;
        // Group types start at 1, so 0 also stands for a stage without data. A guerrilla stage
        // needs at least a minute left, as it does outside the groups.
        if (value < 1 || type == (int)EventStageType.Guerrilla && TimeLimit < 1)
            return;
        var kind = Rules.CheckGroupStageType(value);
        // They are chosen on the hunters' board, which comes later.
        if (kind == GroupStageType.Subjugation && !QorStageIconBaseController.MayHunt)
            return;
        // Needed before SectionOf, which divides some kinds by this number. It is also the key of
        // the group, from which OfGroups later counts the heading's texts.
        var number = Rules.CheckGroupStageNO(kind, value);
        var stages = SectionOf(kind, number);
        // The group is made before the candy castle check below, so it may stay empty; ShowPage
        // leaves out empty groups.
        if (!stages.TryGetValue(number, out var group))
            stages[number] = group = [];
        // A candy castle stage appears only once the stage in its clear_stage_id is won; other
        // kinds aren't checked for that here.
        if (kind != GroupStageType.CandyCastle || IsWon(Tables.GetIntFromLabel("stagedatas", ID, "clear_stage_id")))
            group.Add(new() { stageID = ID, sortID = Rules.CheckGroupSortID(kind, value), type = type, TimeLimit = TimeLimit });
    }

    bool CheckLimitRemainingTime(JsonTable? ht) => HasTimeLeft(ht, EventStageType.Guerrilla);

    bool CheckPlayTimeLimitRemainingTime(JsonTable? ht) => HasTimeLeft(ht, EventStageType.PlayTimeLimit);

    bool IsTopGroupType(int key) => GroupTypeTopKeys.Contains(key);

    bool IsZedureGroupType(int key) => GroupTypeZedureKeys.Contains(key);

    bool IsMainTabGroupType(int key) => GroupTypeMainKeys.Contains(key);

    /// <summary>
    /// Turned round against its neighbours: the keys name the exceptions. Groups 3 and 4 go to the
    /// event page, all others to the main page.
    /// </summary>
    bool IsMainTabCandyCastleType(int key) => !CandyCastleTypeEventKeys.Contains(key);

    /// <summary>
    /// The key is 3 as in IsTopGroupType, but numbers are counted within a kind, so the two mean
    /// different groups and lead to different sections.
    /// </summary>
    bool IsTopGroupTypeExpansion(int key) => GroupTypeExpansionTopKeys.Contains(key);

    bool IsBetweenPlayTimeLimitAndSeasonalGroupType(int key) => GroupTypeBetweenPlayTimeLimitAndSeasonalKeys.Contains(key);

    bool IsEleventhAnniversaryGroupType(int key) => GroupTypeEleventhAnniversaryKeys.Contains(key);

    bool IsHikariSaitenGroupType(int key) => GroupTypeHikariSaitenKeys.Contains(key);

    int CompareBySortID(QorEventStageSortClass x, QorEventStageSortClass y) => x.sortID.CompareTo(y.sortID);

    public int CompareBySortIDDescending(QorEventStageSortClass x, QorEventStageSortClass y) => y.sortID.CompareTo(x.sortID);

    /// <summary>
    /// Tuples compare from left to right, and false comes before true. At 60 minutes each, key
    /// 19607 comes after key 20000, but still before anything with 61 minutes.
    /// </summary>
    int CompareByTimeLimit(QorEventStageSortClass x, QorEventStageSortClass y) =>
        (x.TimeLimit, x.sortID == LastItem, x.sortID).CompareTo((y.TimeLimit, y.sortID == LastItem, y.sortID));

    /// <summary>0 asks for none.</summary>
    static bool IsWon(int stage) => stage == 0 || User.GetStageClearData(stage) is { OpenRank: > 1 };

    /// <summary>Whether a stage closes after a win, until its next visit.</summary>
    internal static bool IsOneTime(EventStageType type) =>
        type is EventStageType.OneTime or EventStageType.ClearOneTime or EventStageType.ClearOneTimeConnection;

    /// <summary>
    /// Both 0 and -1 fail, so for these types a stage without an end isn't listed either.
    /// </summary>
    static bool HasTimeLeft(JsonTable? stage, EventStageType type) =>
        stage != null && stage.Int("event_type") == (int)type && stage.Int("time_limit") > 0;

    /// <summary>List for a stage outside any group; null: the stage isn't listed.</summary>
    Entries? ListOf(int id, EventStageType type, JsonTable stage) => type switch
    {
        EventStageType.Normal => sManager.IsPreview(id) ? PreViewIDList : sManager.IsAwakening(id) ? TrueKakuseiIDList : MVPIDList,
        EventStageType.Guerrilla => CheckLimitRemainingTime(stage) ? LimitIDList : null,
        EventStageType.Week => WeekIDList,
        EventStageType.Collabo or EventStageType.LevelChange_Collabo => CollaboIDList,
        EventStageType.Seasonal or EventStageType.BanKakusei or EventStageType.TowerCollapse or EventStageType.CheckerBasters => SeasonalIDList,
        _ when IsOneTime(type) => OneTimeIDList,
        EventStageType.Casino => CasinoIDList.Count == 0 ? CasinoIDList : null,
        EventStageType.ChaseTreasureShip => SpecialRaidIDList,
        EventStageType.PlayTimeLimit => CheckPlayTimeLimitRemainingTime(stage) ? PlayTimeLimitIDList : null,
        EventStageType.DamageTrial => DamageTrialIDList,
        EventStageType.ClearTwoTime => TwoTimeIDList,
        _ => null,
    };

    /// <summary>
    /// The order of the arms matters: the expansion groups 3, 2, 6 and 8 are picked out before the
    /// plain arm takes the rest. The last three arms serve every kind not named above. Main page
    /// groups aren't split off here but by the filters in SectionsOf.
    /// </summary>
    Groups SectionOf(GroupStageType kind, int number) => kind switch
    {
        GroupStageType.Challenge => ChallengeStageIDList,
        GroupStageType.Subjugation => SubjugationStageIDList,
        GroupStageType.CandyCastle => CandyCastleStageIDList,
        GroupStageType.GroupRevision => GroupRevisionStageIDList,
        GroupStageType.GroupExpansion when IsTopGroupTypeExpansion(number) => ClearOneTimeConnectionStageIDList,
        GroupStageType.GroupExpansion when IsBetweenPlayTimeLimitAndSeasonalGroupType(number) => EldraIslandStageIDList,
        GroupStageType.GroupExpansion when IsEleventhAnniversaryGroupType(number) => EleventhAnniversaryStageIDList,
        GroupStageType.GroupExpansion when IsHikariSaitenGroupType(number) => HikariSaitenStageIDList,
        GroupStageType.GroupExpansion => GroupExpansionStageIDList,
        _ when IsTopGroupType(number) => GroupStageTopIDList,
        _ when IsZedureGroupType(number) => ZedureStageIDList,
        _ => GroupStageIDList,
    };

    /// <summary>
    /// Planets keep the order of their rows in the table, as no sort follows.
    /// </summary>
    void ListPlanets()
    {
        if (Tables.GetTableData("planet_datas") is not { } planets)
            return;
        for (var row = 0; row < planets.dataCount; row++)
        {
            var planet = planets.GetIntFromIndex(row, "planet_id");
            Rules.StageIDToGalaxyAndPlanetIndex(planet, out var galaxy, out var index);
            // The planet's flag must be exactly 1, while the galaxy's only mustn't be 0. The boss
            // before it must be won too, unless the row names none.
            if (planets.GetIntFromIndex(row, "open_flg") != 1 || Tables.GetIntFromLabel("galaxy_datas", galaxy, "open_flg") == 0
                || !IsWon(planets.GetIntFromIndex(row, "previous_boss_stage_id")))
                continue;
            if (!FrontierIDList.TryGetValue(galaxy, out var list))
                FrontierIDList[galaxy] = list = [];
            list.Add(new() { stageID = planet, sortID = index, type = (int)EventStageType.FrontierStage, TimeLimit = -1 });
        }
    }
}
