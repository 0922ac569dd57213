/*
 * Reads the row of a stage that prescribes its party and overrides what the caller had planned.
 * InitializeSet fills the state, which stays until the next Initialize or InitializeSet. The
 * Adjust methods then take the planned jobs, levels, weapons or character and hand back the
 * prescribed ones, or the input where the rule is off. Jobs and levels are looked up by place in
 * the party, weapons by job.
 */
namespace Vantoria.Game.Battle.Units.Records;

/// <summary>The rule of stages that prescribe the party, its levels and its weapons.</summary>
public class QorFixedDeckStageBattleData
{
    /// <summary>
    /// Number of member columns read per stage: with 4, from chara_1_id to chara_4_id.
    /// </summary>
    public int m_MaxNpcLength = 4;

    internal bool m_Enabled;
    internal int m_StageId;

    internal int m_HelperLevel;

    FixedDeckStageLevelType m_LevelType;

    /// <summary>Level of the player's own character; below 1 the stage does not change it.</summary>
    int m_HeroLevel;

    /// <summary>Status by place in the party.</summary>
    List<MemberFixedStatus> m_MemberFixedStatuses = [];

    public void Initialize()
    {
        (m_Enabled, m_StageId, m_HeroLevel, m_HelperLevel, m_LevelType) = (false, 0, 0, 0, FixedDeckStageLevelType.Fixed);
        m_MemberFixedStatuses.Clear();
    }

    public void InitializeSet(int stageId)
    {
        // Clearing first leaves the rule off for a stage without a row, instead of keeping the
        // members of the stage before.
        Initialize();
        m_StageId = stageId;
        if (QorDataTableManager.Instance.Alive()?.GetTableData("mst_fixed_deck_stage_datas") is not { } stages || !stages.ContainsId(stageId))
            return;
        m_Enabled = true;
        // Columns count from 1 and the list from 0, so chara_1 lands at index 0. Members without a
        // job are added too, which keeps the index equal to the place in the party.
        for (var member = 1; member <= m_MaxNpcLength; member++)
            m_MemberFixedStatuses.Add(new(Int($"chara_{member}_id"), Int($"chara_{member}_lv"), Int($"chara_{member}_arms")));
        m_LevelType = (FixedDeckStageLevelType)Int("type");
        m_HeroLevel = Int("hero_lv");
        m_HelperLevel = Int("help_lv");

        int Int(string column) => stages.GetIntFromId(stageId, column);
    }

    public bool IsEnabled() => m_Enabled;

    /// <summary>0 when the stage gives nobody.</summary>
    internal int FirstJob => m_MemberFixedStatuses is [var first, ..] ? first.JobId : 0;

    /// <summary>The party with the members that the stage gives.</summary>
    public int[]? AdjustNpcJobIds(int[]? npcJobIds)
    {
        if (!m_Enabled || npcJobIds is not { Length: > 0 })
            return npcJobIds;
        // Works on a copy, so the caller's array stays unchanged. A place without a prescribed job
        // keeps its member: jobs 5, 6, 7 with prescribed 9, 0 become 9, 6, 7.
        var jobs = (int[])npcJobIds.Clone();
        for (var i = 0; i < jobs.Length && i < m_MemberFixedStatuses.Count; i++)
        {
            if (m_MemberFixedStatuses[i].JobId > 0)
                jobs[i] = m_MemberFixedStatuses[i].JobId;
        }
        return jobs;
    }

    /// <summary>
    /// Job 0 must be refused before the search, because empty places are stored with 0 and would
    /// match.
    /// </summary>
    bool IsFixedJob(int jobId) => jobId >= 1 && Find(jobId) != null;

    int GetFixedWeaponItemId(int jobId) => Find(jobId)?.WeaponItemId ?? 0;

    public int AdjustNpcWeaponItemId(int jobId, int weaponItemId, int level)
    {
        if (!m_Enabled || !IsFixedJob(jobId))
            return weaponItemId;
        // A prescribed member without a weapon gets the default one for its job and level, not the
        // weapon passed in.
        return GetFixedWeaponItemId(jobId) is > 0 and var weapon ? weapon
            : QorGenericFunction.Instance.Alive()?.GetNPCDefaultWeapon(jobId, level) ?? weaponItemId;
    }

    int GetFixedNpcLevel(int deckIndex) =>
        (uint)deckIndex < m_MemberFixedStatuses.Count ? m_MemberFixedStatuses[deckIndex].Level : 0;

    /// <summary>
    /// A place beyond the list passes on a fixed level of 0.
    /// </summary>
    public int AdjustNpcLevel(int level, int deckIndex) => AdjustLevel(GetFixedNpcLevel(deckIndex), level);

    public int AdjustPlayerLevel(int level) => m_HeroLevel < 1 ? level : AdjustLevel(m_HeroLevel, level);

    public QorCharacterInfo? AdjustPlayerCharacterInfo(QorCharacterInfo? playerCharacterInfo)
    {
        // Only the level is adjusted; weapon, accessory and supporter ids are passed on as they
        // are.
        if (playerCharacterInfo is not { } own || !m_Enabled || QorUserStatusManager.Instance.Alive() is null)
            return playerCharacterInfo;
        return QorUserStatusManager.Instance.SetPlayerFixedDeckCharacterStatus(AdjustPlayerLevel(own.charaLevel), own.weaponItemId, own.acceItemId,
            own.supporterItemId) ?? own;
    }

    int AdjustLevel(int fixedLevel, int level) =>
        m_Enabled ? QorGenericFunction.Instance.Alive()?.GetLevelByFixedDeckStageType(m_LevelType, fixedLevel, level) ?? level : level;

    /// <summary>
    /// Both sides are mapped, so an entry for either Ruzidoz job is found by the other one; the
    /// first match counts.
    /// </summary>
    MemberFixedStatus? Find(int jobId) => m_MemberFixedStatuses.Find(member => InOneShape(member.JobId) == InOneShape(jobId));

    /// <summary>Two jobs are one member.</summary>
    static int InOneShape(int job) => job == (int)Job.NightRuzidoz ? (int)Job.DayRuzidoz : job;

    /// <summary>Rule for one member; 0: no rule.</summary>
    public class MemberFixedStatus(int jobId, int level, int weaponItemId)
    {
        public int JobId { get; set; } = jobId;

        public int Level { get; set; } = level;

        public int WeaponItemId { get; set; } = weaponItemId;
    }
}
