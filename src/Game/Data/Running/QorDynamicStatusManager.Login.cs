/*
 * Turns master tables and start-up texts into lists, dictionaries and switches that are kept in
 * fields for quick lookup. A builder typically clears its field, asks TableOf for the table with
 * the columns it needs, and walks Rows, so it can run again at the next login and leaves the field
 * empty when the table is missing. Switches come from texts through IsSwitchedOn. The builders are
 * independent of each other, except that TakeContests puts new rows into the contest table and
 * then has CheckInSessionLimitRanking choose among them.
 */
using System.Globalization;

namespace Vantoria.Game.Data.Running;

// Lists that the login makes from the master tables, so that later screens need not search them.
public partial class QorDynamicStatusManager
{
    // Rows of the member filters that have an order of their own.
    const int LapsFilter = 4;
    const int TreasureBoxFilter = 5;
    const int BossFilter = 6;
    /// <summary>
    /// Highest column number read from a filter row: data_1 to data_50.
    /// </summary>
    const int FilterJobs = 50;
    /// <summary>
    /// Columns abi_1 to abi_6 of a member's row.
    /// </summary>
    const int Abilities = 6;

    /// <summary>How much a vampire drains: by the rate's row and the member's copies.</summary>
    internal readonly float[][] VampireAtkPowerRate = [.. Enumerable.Range(0, 5).Select(_ => Enumerable.Repeat(1f, 11).ToArray())];

    // Event stages that get notifications, by kind.
    internal List<int> TreasureBoxAttackLocalNotificationStageID = [];
    internal List<int> NightMareHalloweenLocalNotificationStageID = [];
    internal List<int> TreasureHouseLocalNotificationStageID = [];
    internal List<int> IceLandNotificationStageID = [];
    internal List<int> GuerrillaBossNotificationStageID = [];

    /// <summary>All members, ascending.</summary>
    internal List<int> CharacterIDList = [];
    internal List<int> EvolutionPossibleSupporterList = [];

    /// <summary>
    /// Read from the player's stored preferences, not from a master table.
    /// </summary>
    internal List<int> VisitedAdvertisementIDList = [];
    internal List<int> AdvertisementDisplayList = [];

    /// <summary>Rankings that run now, by stage.</summary>
    internal Dictionary<int, int> InSessionLimitRankingIDList = [];
    /// <summary>
    /// The first running contest in table order. Values below 1 mean that none is chosen yet, which
    /// lets CheckInSessionLimitRanking choose one.
    /// </summary>
    internal int InSessionLimitRankingID = -1;

    /// <summary>Row that tells which percent of the players a grade takes.</summary>
    internal int RankingPercnetDataIndex = -1;

    /// <summary>
    /// These switches stay false until their Check method has read the text that belongs to them.
    /// </summary>
    internal bool OpenPointExchangeSystem;
    internal bool OpenFrontierExchangeSystem;
    internal bool NormalTreasureShipEvent;
    internal bool EventTreasureShipEvent;
    internal bool MapleShipEvent;
    internal bool DreamCircusShipEvent;
    internal bool SearchEventFlag;

    /// <summary>Members by ability.</summary>
    internal Dictionary<int, List<int>> CharaIDDictionaryFromCharacteristicID = [];

    /// <summary>Exchange points by item.</summary>
    internal Dictionary<int, int> QZValueDictionaryFromItemID = [];

    // Places in the member filters, by job.
    internal Dictionary<int, int> LapsFilterSortIDDictionary = [];
    /// <summary>
    /// Places count from 1, as the columns of the filter row do.
    /// </summary>
    internal Dictionary<int, int> TreasureBoxFilterSortIDDictionary = [];
    internal Dictionary<int, int> BossFilterSortIDDictionary = [];

    internal Dictionary<int, List<int>> RewardIDListFromStageID = [];
    internal List<QorEventBannerSortClass> WorldMapBannerDataIDList = [];
    internal List<int> LeaderSkillHaveWeaponIDList = [];

    // Weapons of evolved jobs, by category.
    internal Dictionary<int, List<int>> PlayerEvolutionWeaponIDList = [];
    internal Dictionary<int, List<int>> MemberEvolutionWeaponIDList = [];

    /// <summary>Rows of the frontier exchange; the key is the item's id followed by the planet's.</summary>
    internal Dictionary<string, int> FrontierExChageIDList = [];

    /// <summary>
    /// Each of the five rows has a text of its own, 800000929 to 800000933, with rates separated by
    /// "$". A part that is no number leaves its rate as it was, which is 1 at first: "1.5$x$2" sets
    /// places 0 and 2 to 1.5 and 2 and doesn't touch place 1. Parts beyond the eleventh are
    /// ignored. The invariant culture makes "1.5" read the same on devices that write a decimal
    /// comma.
    /// </summary>
    public void SetVampireDrainAtkPowerRate()
    {
        for (var row = 0; row < VampireAtkPowerRate.Length; row++)
        {
            var parts = TextOf(800000929 + row).Split('$');
            for (var i = 0; i < parts.Length && i < VampireAtkPowerRate[row].Length; i++)
                if (float.TryParse(parts[i], CultureInfo.InvariantCulture, out var rate))
                    VampireAtkPowerRate[row][i] = rate;
        }
    }

    public void SetNotificationEventStageID()
    {
        TreasureBoxAttackLocalNotificationStageID = NumbersOfText(800002004);
        NightMareHalloweenLocalNotificationStageID = NumbersOfText(800002005);
        TreasureHouseLocalNotificationStageID = NumbersOfText(800002006);
        IceLandNotificationStageID = NumbersOfText(800002031);
        GuerrillaBossNotificationStageID = NumbersOfText(800002054);
    }

    /// <summary>
    /// A missing table gives an empty list. Repeated ids in the table stay repeated here, unlike in
    /// the list of supporters below.
    /// </summary>
    public void SetCharacterIDList()
    {
        CharacterIDList = [.. Ints("mst_npc_equip_allow_item_categories", "npc_id")];
        CharacterIDList.Sort();
    }

    public void SetEvolutionPossibleSupporterList() =>
        EvolutionPossibleSupporterList = [.. Ints("mst_supporter_evolution", "s_id").Distinct().Order()];

    /// <summary>Selects the running advertisements, and removes old marks for seen ones.</summary>
    public void SetAdvertisementDisplayList()
    {
        // Loaded before the switch is asked, so the marks are there even while advertisements are
        // off.
        VisitedAdvertisementIDList = [.. QorCryptPlayerPrefs.Instance.GetIntArray("vail", 0, 0) ?? []];
        AdvertisementDisplayList.Clear();
        // The display list is already empty here, so nothing is shown when the switch is off or a
        // column is missing.
        if (!IsSwitchedOn(800002057)
            || TableOf("mst_advertisement_datas", "id", "type", "pict_url", "web_url", "start_date", "end_date", "mflg", "sort") is not { } table)
            return;

        var now = Rules.GetOffsetNowClientTime();
        // Cuts the time to whole seconds, because the end date counts as still running. With an
        // end of 23:59:59, a clock at 23:59:59.7 becomes 23:59:59 and still passes; uncut, the
        // last second would be lost.
        now = now.AddTicks(-(now.Ticks % TimeSpan.TicksPerSecond));
        // Rows with the same sort value keep their order in the table, and an id that occurs twice
        // stays at its first place.
        AdvertisementDisplayList.AddRange(Rows(table)
            .Where(row => table.GetIntFromIndex(row, "mflg") == 1
                && TryDate(row, "start_date", out var start) && start <= now
                && TryDate(row, "end_date", out var end) && now <= end)
            .OrderBy(row => table.GetIntFromIndex(row, "sort"))
            .Select(row => table.GetIntFromIndex(row, "id"))
            .Distinct());

        // A date that can't be read fails the test, so its advertisement isn't shown.
        bool TryDate(int row, string column, out DateTime date) =>
            DateTime.TryParse(table.GetStringFromIndex(row, column), CultureInfo.InvariantCulture, out date);
    }

    /// <summary>Contests follow the calendar, which the server reads.</summary>
    internal void TakeContests(JsonList contests)
    {
        // Without the table nothing is taken, and the places and the chosen contest stay as they
        // were.
        if (TableOf("mst_limit_ranking_datas") is not { } table)
            return;
        // Must come before the check at the end, which reads the running contests from this same
        // table.
        table.Take(contests);
        ContestPlaces.Clear();
        foreach (var contest in contests.Tables())
            ContestPlaces[contest.Int("id")] = contest.Int("own_place");
        // Another month may have begun since the login.
        InSessionLimitRankingID = -1;
        // Chooses a contest only because the id has just been reset; it would otherwise keep the
        // one it had.
        CheckInSessionLimitRanking();
    }

    /// <summary>
    /// Running contests are the rows with mflg above 0. For rows 7 and 8 of stage 100 and row 9 of
    /// stage 200, the stages lead to 7 and 9, and 7 becomes the chosen contest if none was chosen
    /// before. A contest chosen earlier stays, even if it no longer runs, until TakeContests resets
    /// it.
    /// </summary>
    public void CheckInSessionLimitRanking()
    {
        InSessionLimitRankingIDList.Clear();
        if (TableOf("mst_limit_ranking_datas") is not { } table)
            return;

        foreach (var row in Rows(table).Where(row => table.GetIntFromIndex(row, "mflg") > 0))
        {
            var id = table.GetIntFromIndex(row, "id");
            // The first row of a stage wins; later ones for the same stage are passed over.
            InSessionLimitRankingIDList.TryAdd(table.GetIntFromIndex(row, "stage_id"), id);
            if (InSessionLimitRankingID < 1)
                InSessionLimitRankingID = id;
        }
        // A contest without grades of its own, or no contest at all, falls back to the first row's
        // rank_id. Without the table the index keeps its last value.
        if (TableOf("limit_rank_percnet_datas") is { } grades)
            RankingPercnetDataIndex = grades.ContainsId(InSessionLimitRankingID) ? grades.GetIntFromId(InSessionLimitRankingID, "rank_id")
                : grades.GetIntFromIndex(0, "rank_id");
    }

    public void CheckOpenPointExchangeSystem() => OpenPointExchangeSystem = IsSwitchedOn(800002060);

    public void CheckOpenFrontierExchangeSystem() => OpenFrontierExchangeSystem = IsSwitchedOn(800002079);

    /// <summary>
    /// Turns the table around: from abilities by member to members by ability. Columns with 0 or
    /// less hold no ability and are skipped, while the columns after them are still read.
    /// </summary>
    public void CreateCharaIDDictionaryFromCharacteristicID()
    {
        CharaIDDictionaryFromCharacteristicID.Clear();
        if (TableOf("characteristic_list_datas", "id") is not { } table)
            return;

        foreach (var row in Rows(table))
            for (var n = 1; n <= Abilities; n++)
                if (table.GetIntFromIndex(row, "abi_" + n) is > 0 and var ability)
                    ListOf(CharaIDDictionaryFromCharacteristicID, ability).Add(table.GetIntFromIndex(row, "id"));
    }

    /// <summary>
    /// If an item has several rows, the last one counts.
    /// </summary>
    public void CreateQZValueDictionaryFromItemID()
    {
        QZValueDictionaryFromItemID.Clear();
        if (TableOf("mst_item_qz_value_datas", "id", "item_id", "qz_val") is not { } table)
            return;

        foreach (var row in Rows(table))
            QZValueDictionaryFromItemID[table.GetIntFromIndex(row, "item_id")] = table.GetIntFromIndex(row, "qz_val");
    }

    /// <summary>
    /// Reads the jobs of each filter row from data_1 on and notes their column numbers. With 12, 7
    /// and 0 in the first three columns, job 12 gets place 1 and job 7 place 2.
    /// </summary>
    public void CreateFilterSortIDDictionary()
    {
        Fill(LapsFilterSortIDDictionary, LapsFilter);
        Fill(TreasureBoxFilterSortIDDictionary, TreasureBoxFilter);
        Fill(BossFilterSortIDDictionary, BossFilter);

        // Within this method the local function hides the class's own Fill, which takes a list and
        // a text id.
        static void Fill(Dictionary<int, int> places, int filter)
        {
            places.Clear();
            for (var n = 1; n <= FilterJobs; n++)
            {
                var job = Tables.GetIntFromLabel("member_filter_datas", filter, "data_" + n);
                // The first column without a job ends the row, so jobs after a gap would not be
                // read.
                if (job <= 0)
                    return;
                places[job] = n;
            }
        }
    }

    /// <summary>Sort index of a job in a filter; jobs that the filter does not name come last.</summary>
    public int GetFilterSortIDDictionary(int jobId, int type)
    {
        var places = type switch
        {
            LapsFilter => LapsFilterSortIDDictionary,
            TreasureBoxFilter => TreasureBoxFilterSortIDDictionary,
            BossFilter => BossFilterSortIDDictionary,
            _ => null,
        };
        // 999 lies beyond the highest possible place, 50. An unknown filter type has no places and
        // gives 999 for every job.
        return places?.TryGetValue(jobId, out var place) == true ? place : 999;
    }

    /// <summary>
    /// Only rows with mflg 1 count, and a reward that a stage names twice is listed once.
    /// </summary>
    public void SetRewardIDListFromStageID()
    {
        RewardIDListFromStageID.Clear();
        if (TableOf("mst_rewards", "mStageID1", "mflg", "reward_id") is not { } table)
            return;

        foreach (var row in Rows(table).Where(row => table.GetIntFromIndex(row, "mflg") == 1))
            AddOnce(ListOf(RewardIDListFromStageID, table.GetIntFromIndex(row, "mStageID1")), table.GetIntFromIndex(row, "reward_id"));
    }

    /// <summary>
    /// A banner needs both flags. Equal sort values are settled by id, so the order doesn't depend
    /// on that of the table.
    /// </summary>
    public void SetWorldMapEventBannerDataIDList()
    {
        WorldMapBannerDataIDList.Clear();
        if (TableOf("worldmap_event_details_datas", "id", "mflg", "worldmap_banner_flg", "sort") is not { } table)
            return;

        WorldMapBannerDataIDList.AddRange(Rows(table)
            .Where(row => table.GetIntFromIndex(row, "mflg") == 1 && table.GetIntFromIndex(row, "worldmap_banner_flg") == 1)
            .Select(row => new QorEventBannerSortClass { ID = table.GetIntFromIndex(row, "id"), sortID = table.GetIntFromIndex(row, "sort") })
            .OrderBy(banner => banner.sortID)
            .ThenBy(banner => banner.ID));
    }

    public void CheckTreasureShipEvent()
    {
        NormalTreasureShipEvent = IsSwitchedOn(800002063);
        EventTreasureShipEvent = IsSwitchedOn(800002064);
        MapleShipEvent = IsSwitchedOn(800002084);
        DreamCircusShipEvent = IsSwitchedOn(800002087);
    }

    public void CheckSearchEventFlag() => SearchEventFlag = IsSwitchedOn(800002065);

    public void CheckItemMixedEventFlag() => ItemMixedEventFlag = IsSwitchedOn(800002066);

    public void CheckItemMixedEventItems() => ItemMixedEventItemIDList = NumbersOfText(800002067);

    public void CreateLeaderSkillHaveWeaponIDList() => LeaderSkillHaveWeaponIDList = [.. Ints("leader_skill_datas", "item_weapon_id")];

    /// <summary>
    /// Sorts weapons by the category ranges of evolved jobs, both ends included; items of other
    /// categories are left out. The key is the category number itself, not a job.
    /// </summary>
    public void CreateEvolutionWeaponIDList()
    {
        PlayerEvolutionWeaponIDList.Clear();
        MemberEvolutionWeaponIDList.Clear();
        if (TableOf("itemdatas") is not { } table)
            return;

        foreach (var row in Rows(table))
        {
            var category = table.GetIntFromIndex(row, "category");
            var weapons = (ItemCategory)category switch
            {
                >= ItemCategory.KAKUSEI_PLAYER_WEAPON_MIN and <= ItemCategory.KAKUSEI_PLAYER_WEAPON_MAX => PlayerEvolutionWeaponIDList,
                >= ItemCategory.KAKUSEI_NPC_WEAPON_MIN and <= ItemCategory.KAKUSEI_NPC_WEAPON_MAX => MemberEvolutionWeaponIDList,
                _ => null,
            };
            if (weapons is not null)
                AddOnce(ListOf(weapons, category), table.GetIntFromIndex(row, "item_id"));
        }
    }

    /// <summary>
    /// The value is the id of the exchange row. Keys must be made with FrontierKey, here and for
    /// lookups alike.
    /// </summary>
    public void CreateFrontierExChangeIDList()
    {
        FrontierExChageIDList.Clear();
        if (TableOf("mst_frontier_item_unions", "id", "item_id", "planet_id") is not { } table)
            return;

        foreach (var row in Rows(table))
            FrontierExChageIDList[FrontierKey(table.GetIntFromIndex(row, "item_id"), table.GetIntFromIndex(row, "planet_id"))] =
                table.GetIntFromIndex(row, "id");
    }

    internal static string FrontierKey(int item, int planet) => $"{item}{planet}";

    static string TextOf(int id) => Tables.GetText(id);

    /// <summary>0 for a text that is none.</summary>
    static int NumberOfText(int id) => int.TryParse(TextOf(id), out var number) ? number : 0;

    /// <summary>Whether a text that serves as a switch is "1".</summary>
    internal static bool IsSwitchedOn(int text) => NumberOfText(text) == 1;

    internal static List<int> NumbersOfText(int id) => NumbersInText.Listed(TextOf(id));

    /// <summary>Null unless the table is there with all these columns.</summary>
    internal static QorTableData? TableOf(string name, params ReadOnlySpan<string> columns)
    {
        // With no columns named the loop doesn't run, and the table is returned as it is, null if
        // missing.
        var table = Tables.GetTableData(name);
        foreach (var column in columns)
            if (table == null || !table.ContainsKey(column))
                return null;
        return table;
    }

    /// <summary>
    /// Indexes from 0, for GetIntFromIndex and GetStringFromIndex; they are not the ids that
    /// GetIntFromId takes.
    /// </summary>
    internal static IEnumerable<int> Rows(QorTableData table) => Enumerable.Range(0, table.GetDataCount());

    /// <summary>
    /// Evaluated only when it is walked, so callers copy the result into a list. A missing table or
    /// column gives no values.
    /// </summary>
    static IEnumerable<int> Ints(string name, string column) =>
        TableOf(name, column) is { } table ? Rows(table).Select(row => table.GetIntFromIndex(row, column)) : [];

    /// <summary>
    /// Stores a new empty list under a missing key, so the caller can add to the result directly.
    /// Asking for a key just to read it would therefore leave an empty entry behind.
    /// </summary>
    internal static List<T> ListOf<T>(Dictionary<int, List<T>> map, int key) => map.TryGetValue(key, out var list) ? list : map[key] = [];

    /// <summary>
    /// Keeps the order of first appearance. It searches the whole list each time, which suits short
    /// lists.
    /// </summary>
    internal static void AddOnce<T>(List<T> list, T value)
    {
        if (!list.Contains(value))
            list.Add(value);
    }
}
