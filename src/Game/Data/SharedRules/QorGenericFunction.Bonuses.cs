/*
 * Looks up title names, achievement types and bonus values in the data tables, and tells whether
 * the player gets the beginner's bonus. Nothing is cached here: each call reads the tables, User
 * or Run again. Missing tables or rows give an empty text, false or 0 in the title, type and
 * planet bonus lookups. IsFor holds the type rule for both achievement checks, and PutLast does
 * the sorting of buffs.
 */
namespace Vantoria.Game.Data.SharedRules;

// Titles, achievements and bonuses.
public partial class QorGenericFunction
{
    const string Achievements = "mst_achievements";

    public string GetTitleName(int id)
    {
        if (!Tables.ContainsId(Achievements, id))
            return "";
        var name = Tables.GetIntFromLabel(Achievements, id, "mGetNameTxtID");
        // A text number outside the range of titles is replaced by the default title.
        return Tables.GetText(name >= User.MinTitleID && name <= User.MaxTitleID ? name : User.DefaultTitleID);
    }

    public bool CheckAchievementCharaType(int id, int type) => CheckAchievementCharaType(Tables.GetTableData(Achievements), id, type);

    /// <summary>Whether an achievement is for players of a type; types count from 1.</summary>
    public bool CheckAchievementCharaType(QorTableData? tdata, int id, int type) =>
        tdata != null && tdata.ContainsKey("m_user_type") && IsFor(tdata.GetIntFromId(id, "m_user_type"), type);

    public bool CheckAchievementCharaTypeFromIndex(QorTableData? tdata, int index, int type) =>
        tdata != null && tdata.ContainsKey("m_user_type") && IsFor(tdata.GetIntFromIndex(index, "m_user_type"), type);

    /// <summary>Achievement of the children's bell; each version of the app has one of its own.</summary>
    public int GetEnjoySlotAchienvementID()
    {
        var parts = User.AppVersion.Split('.');
        int Part(int i) => i < parts.Length ? NumbersInText.Parse(parts[i]) : 0;
        // Version "2.13.4" gives 10,100,000 + 2000 + 130 + 4 = 10,102,134; missing parts count as
        // 0.
        return 10_100_000 + Part(0) * 1000 + Part(1) * 10 + Part(2);
    }

    /// <summary>
    /// [9, 3, 17, 5] becomes [3, 5, 17, 9].
    /// </summary>
    public List<int> BuffListComparerSmall(List<int> list) => PutLast(list, 17, 9);

    /// <summary>Beginners get more experience in ordinary battles and those of treasure ships.</summary>
    public bool IsBeginnerExpUpBuff() =>
        Run.SelectBattleType is BattleType.NormalBattle or BattleType.TreasureShip or BattleType.ExTreasureShip && IsBeginner();

    /// <summary>
    /// Level 4 is included, the level from the table is not.
    /// </summary>
    public bool IsBeginner() => User.GetLevel() is >= 4 and var level && level < Tables.GetIntFromTextStartupData(800002081);

    public int GetBeginnerExpUpRate() => Tables.GetIntFromTextStartupData(800002080);

    /// <summary>Hundredths of the rate.</summary>
    public int GetSSSHeroBonusValue(int planetId, int jobId)
    {
        if (!IsSSSHeroJobID(jobId) || Tables.GetTableData("mst_sss_herobonus") is not { } bonuses)
            return 0;
        // The first matching row wins, so the order of rows matters if a pair occurs twice.
        for (var row = 0; row < bonuses.dataCount; row++)
            if (bonuses.GetIntFromIndex(row, "planet_id") == planetId && bonuses.GetIntFromIndex(row, "job_id") == jobId)
                return bonuses.GetIntFromIndex(row, "bonus");
        return 0;
    }

    /// <summary>
    /// Whole-number division drops the rest: 250 gives 2, and 99 gives 0.
    /// </summary>
    public int GetSSSHeroBonusRate(int planetId, int jobId) => GetSSSHeroBonusValue(planetId, jobId) / 100;

    public int GetSSSFriendBonusValue(int planetId, int friendCount)
    {
        if (friendCount <= 0 || Tables.GetTableData("mst_sss_friendbonus") is not { } bonuses)
            return 0;
        // Both bounds are inclusive.
        for (var row = 0; row < bonuses.dataCount; row++)
            if (bonuses.GetIntFromIndex(row, "planet_id") == planetId
                && friendCount >= bonuses.GetIntFromIndex(row, "low") && friendCount <= bonuses.GetIntFromIndex(row, "up"))
                return bonuses.GetIntFromIndex(row, "bonus");
        return 0;
    }

    /// <summary>
    /// The number is a bit mask in which type n has bit n - 1, and 0 admits every positive type. A
    /// mask of 5 (binary 101) admits types 1 and 3 but not 2.
    /// </summary>
    static bool IsFor(int types, int type) => type > 0 && (types == 0 || (types >> (type - 1) & 1) != 0);

    /// <summary>
    /// Returns a new list and leaves the given one alone. Other values keep their order and
    /// duplicates; those in last follow in the order of last, once each, and only if the list had
    /// them.
    /// </summary>
    static List<int> PutLast(List<int> list, params ReadOnlySpan<int> last)
    {
        var sorted = new List<int>(list.Count);
        foreach (var value in list)
            if (!last.Contains(value))
                sorted.Add(value);
        foreach (var value in last)
            if (list.Contains(value))
                sorted.Add(value);
        return sorted;
    }
}
