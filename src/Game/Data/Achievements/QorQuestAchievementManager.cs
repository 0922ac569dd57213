/*
 * Keeps the list of open achievements, compares the player's values with it, and passes what is
 * newly cleared on to be stored and reported. SetCheckAchievementList builds that list from the
 * table and has to run before the checks by condition, which find nothing in an empty list.
 * CheckQuestNewClearedByCondition is the common path: it compares, unlocks and stores, and storing
 * takes the ids off the open list. Groups have a table of their own and are judged by their
 * members. The "mflg" column, which TakeSeason rewrites for monthly rows, decides which rows
 * InService and Eligible let through.
 */
namespace Vantoria.Game.Data.Achievements;

/// <summary>Notices when the player reaches an achievement, and keeps it in mind until the server has heard of it.</summary>
public partial class QorQuestAchievementManager : QorQuestAchievementManagerParamater
{
    const string Achievements = "mst_achievements", Groups = "mst_achievements_group";

    const int MostLimited = 7;

    /// <summary>
    /// Looked up anew at each use and null when there is no such table, so methods take it into a
    /// local once and test that.
    /// </summary>
    static QorTableData? Table => Tables.GetTableData(Achievements);

    /// <summary>Called when the server has sent the achievements that are already cleared.</summary>
    public void SetCheckAchievementList()
    {
        SetCheckTicketGuideList();
        CheckAchievementList.Clear();
        LvUpAchievementIDList.Clear();
        if (Table is { } table)
        {
            foreach (var (id, row) in Eligible(table))
            {
                if (table.GetIntFromIndex(row, "condition1") == (int)QuestAchievementCondition.PlayerLevel)
                    LvUpAchievementIDList.Add(id);
                // The value is the row's index, which later checks use to read the table directly.
                // If an id occurs twice, its first row stays.
                if (!User.GetClearAchievementList(id))
                    CheckAchievementList.TryAdd(id, row);
            }
        }
        // Comes last but does not depend on the lists above: it reads the table itself and fills a
        // list kept in Run.
        ReSetTreausreChallengeAchievementList();
    }

    /// <summary>Of what belongs to a month each year, only that month's is offered; the server tells its days.</summary>
    internal void TakeSeason(JsonTable season)
    {
        var (month, start, end) = (season.Int("month"), season.Text("start") ?? "", season.Text("end") ?? "");
        var missed = (season.GetValueOrDefault("missed") as JsonList)?.Ints() ?? [];
        foreach (var table in new[] { Table, Tables.GetTableData("mst_treasure_system_datas") }.OfType<QorTableData>())
        {
            for (var row = 0; row < table.GetDataCount(); row++)
            {
                // Rows with month 0 or less belong to no month and keep their flag and dates.
                if (table.GetIntFromIndex(row, "month") is not (> 0 and var own))
                    continue;
                // For month 5, a row of month 5 gets 1 unless its id is among the missed ones; a
                // row of month 6 gets 0 and drops out of InService.
                table.Set(row, "mflg", own == month && !missed.Contains(table.GetIntFromIndex(row, "id")) ? 1 : 0);
                foreach (var (column, date) in (ReadOnlySpan<(string, string)>)[("start_date", start), ("end_date", end), ("mClient_end_date", end)])
                    table.Set(row, column, date);
            }
        }
        // The stage lists were chosen by "mflg", so they have to be built again after the flags
        // change.
        CheckStageClearAchivementList();
    }

    /// <summary>Finds stages that give a ticket for all missions of a rank.</summary>
    void SetCheckTicketGuideList()
    {
        const int firstTicket = 950000, tickets = 100, ranks = 15;
        TicketGuideIDList.Clear();
        if (Tables.GetTableData("perfectclearbonus") is not { } bonuses)
            return;
        for (var row = 0; row < bonuses.GetDataCount(); row++)
        {
            // One matching rank is enough, and a row adds its stage once. 950042 - 950000 = 42 is
            // in range; 950100 gives 100 and is not.
            if (Enumerable.Range(1, ranks).Any(rank => bonuses.GetIntFromIndex(row, "clearbonus_rank" + rank) - firstTicket is >= 0 and < tickets))
                TicketGuideIDList.Add(bonuses.GetIntFromIndex(row, "stagedata_id"));
        }
    }

    /// <summary>
    /// Uses InService because Eligible leaves treasure challenges out. The list is emptied before
    /// the table is tested, so a missing table leaves no old offers behind.
    /// </summary>
    internal void ReSetTreausreChallengeAchievementList()
    {
        var limited = Run.LimitedTimeOfferTreausreChallengeAchievementIDList;
        limited.Clear();
        if (Table is not { } table)
            return;
        foreach (var (id, row) in InService(table))
        {
            if (TypeOf(table, row) == AchievementType.TreasureChallenge && CheckLimitedTimeOfferTreausreChallengeAchievementID(table, row))
                limited.Add(id);
        }
        if (limited.Count <= MostLimited)
            return;
        // Sorting first means that the lowest ids stay: of nine offers, the two with the highest
        // ids are dropped. Up to seven offers keep the order of the table.
        limited.Sort();
        limited.RemoveRange(MostLimited, limited.Count - MostLimited);
    }

    bool CheckLimitedTimeOfferTreausreChallengeAchievementID(QorTableData tdata, int tindex)
    {
        var now = Rules.GetOffsetNowClientTime();
        // Both ends belong to the period. A start or end that can't be read as a date rules the
        // row out.
        return tdata.GetIntFromIndex(tindex, "condition1") == (int)TreasureChallengType.LimitedTimeOffer
            && DateTime.TryParse(tdata.GetStringFromIndex(tindex, "start_date"), out var start) && start <= now
            && DateTime.TryParse(tdata.GetStringFromIndex(tindex, "end_date"), out var end) && now <= end;
    }

    /// <summary>True when the value clears an achievement.</summary>
    public bool CheckQuestNewClearedByCondition(QuestAchievementCondition pCondition, int pConditionValue, CompareType pCompareType)
    {
        // Ids are collected first because storing them removes them from CheckAchievementList,
        // which the loop is still reading.
        List<int> cleared = [];
        if (Table is { } table)
        {
            foreach (var (id, row) in CheckAchievementList)
            {
                // With All, each open achievement is compared, whatever its own condition is. A
                // value of 10 with MoreThanAndEqual clears those that ask for 10 or less.
                if ((pCondition == QuestAchievementCondition.All || (int)pCondition == table.GetIntFromIndex(row, "condition1"))
                    && Compare(pConditionValue, table.GetIntFromIndex(row, "condition1_num_1"), pCompareType))
                    cleared.Add(id);
            }
        }
        foreach (var id in cleared)
            SetQorGooglePlayGameServiceUnlockAchievement(id);
        SetClearAchievementToSaveData(cleared);
        return cleared.Count > 0;
    }

    /// <summary>Clears achievements for improved items.</summary>
    public bool CheckQuestNewCleared_Upgrade(QuestAchievementCondition pCondition, int pConditionValue) =>
        pCondition is >= QuestAchievementCondition.UpgradeItemTimes and <= QuestAchievementCondition.UpgradeRareItemStar9
        && CheckQuestNewClearedByCondition(pCondition, pConditionValue, CompareType.MoreThanAndEqual);

    /// <summary>A group is cleared with its last member.</summary>
    public void CheckAchivementGroupClear()
    {
        if (Tables.GetTableData(Groups) is not { } groups)
            return;
        List<int> cleared = [];
        for (var row = 0; row < groups.GetDataCount(); row++)
        {
            var id = groups.GetIntFromIndex(row, "id");
            // Each column but "id" names a member; 0 or less is an empty place.
            int[] members = [.. groups.tableDatas.Where(column => column.columnName != "id")
                .Select(column => groups.GetIntFromIndex(row, column.columnName)).Where(member => member > 0)];
            // The length is tested because TrueForAll is true for an empty array, which would
            // clear a group without members.
            if (!User.GetClearAchievementList(id) && members.Length > 0 && Array.TrueForAll(members, User.GetClearAchievementList))
                cleared.Add(id);
        }
        if (cleared.Count == 0)
            return;
        // Added after the loop, so a group that is itself a member of another group counts for
        // that one from the next call on.
        User.AddClearAchievementList(cleared);
        SaveNewQuestMessageIDList(cleared);
    }

    /// <summary>Clears achievements for owned items, and reports them to the server.</summary>
    public void CheckGetItemCategory_PossessionNumber(NetWorkCallBack? cb)
    {
        CountPossessions();
        foreach (var (condition, count) in (ReadOnlySpan<(QuestAchievementCondition, int)>)
            [(QuestAchievementCondition.ItemGetWeapon, TotalWeaponGetNum), (QuestAchievementCondition.ItemGetAccse, TotalAccseGetNum),
            (QuestAchievementCondition.ItemGetDress, TotalDressGetNum), (QuestAchievementCondition.ItemGetRecipe, TotalRecipeGetNum),
            (QuestAchievementCondition.ItemGetPrincessAccse, TotalPrincessAccseGetNum),
            (QuestAchievementCondition.GetEvolutionSupporter, TotalEvolutionSupporter),
            (QuestAchievementCondition.ItemGetHeroWeapon, TotalHeroWeaponKindGetNum)])
        {
            // The result is not needed: what was cleared is already stored, and the one report
            // after the loop covers all seven conditions.
            CheckQuestNewClearedByCondition(condition, count, CompareType.MoreThanAndEqual);
        }
        // Runs even when nothing new was cleared, since older achievements may still wait for the
        // server. With none waiting, the callback gets s_OK at once.
        RequestUpdateQuestListData(cb);
    }

    /// <summary>
    /// Counts different items, not amounts, because it goes through the keys of the inventory. The
    /// totals are fields, so they are set to 0 first; otherwise each call would add to the last
    /// one.
    /// </summary>
    void CountPossessions()
    {
        TotalWeaponGetNum = TotalAccseGetNum = TotalDressGetNum = TotalPrincessAccseGetNum = TotalRecipeGetNum = TotalEvolutionSupporter = 0;
        HashSet<int> heroWeapons = [];
        foreach (var item in User.InventoryInfoDict.Keys)
        {
            // The digits above the last four are the category: 120034 / 10000 = 12.
            var category = item / 10000;
            if (!Rules.NonSaleCategoryCheck(category) || Rules.UpgradeCategoryCheck(category) || category == (int)ItemCategory.FRONTIER_SWEETS)
                continue;
            // An item counts for the first branch that fits, so the order matters if two category
            // checks overlap.
            if (Rules.WeaponCategoryCheck(category))
            {
                TotalWeaponGetNum++;
                // Hero weapons also count as weapons, but their own total is by category: three of
                // them in two categories add 3 to the weapons and give 2 kinds.
                if (Rules.IsSSSHeroWeaponCategory(category))
                    heroWeapons.Add(category);
            }
            else if (category == (int)ItemCategory.ACCSE)
                TotalAccseGetNum++;
            else if (Rules.CheckPrincessDressCategory(category))
                TotalDressGetNum++;
            else if (Rules.CheckPrinncessAccseCategory(category))
                TotalPrincessAccseGetNum++;
            else if (Rules.RecipeCategoryCheck(category))
                TotalRecipeGetNum++;
            else if (category == (int)ItemCategory.EVOLUTION_SUPPORTER)
                TotalEvolutionSupporter++;
        }
        TotalHeroWeaponKindGetNum = heroWeapons.Count;
    }

    /// <summary>
    /// The player's value stands on the left: MoreThan asks for value &gt; wanted. An unknown
    /// comparison clears nothing.
    /// </summary>
    static bool Compare(int value, int wanted, CompareType by) => by switch
    {
        CompareType.Equal => value == wanted,
        CompareType.MoreThan => value > wanted,
        CompareType.LessThan => value < wanted,
        CompareType.MoreThanAndEqual => value >= wanted,
        CompareType.LessThanAndEqual => value <= wanted,
        _ => false,
    };

    static AchievementType TypeOf(QorTableData table, int row) => (AchievementType)table.GetIntFromIndex(row, "type");

    /// <summary>
    /// Rows are read while the caller loops, in table order, so "mflg" counts as it stands at that
    /// moment. Rows without a positive id are passed over.
    /// </summary>
    static IEnumerable<(int Id, int Row)> InService(QorTableData table)
    {
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            if (table.GetIntFromIndex(row, "id") is > 0 and var id && table.GetIntFromIndex(row, "mflg") > 0)
                yield return (id, row);
        }
    }

    /// <summary>Achievements that this player can reach. Treasure challenges are left to the server.</summary>
    static IEnumerable<(int Id, int Row)> Eligible(QorTableData table) => InService(table).Where(one =>
        TypeOf(table, one.Row) != AchievementType.TreasureChallenge && Rules.CheckAchievementCharaTypeFromIndex(table, one.Row, User.UserType));
}
