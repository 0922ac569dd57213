namespace Vantoria.Game.Data.MasterTables;

/// <summary>Members with a weapon of their own, which makes them stronger everywhere, not only in battle.</summary>
internal sealed class SpecialSkills
{
    readonly List<QorSpecialSkillData> m_SpecialSkillDatas = [];

    /// <summary>Index in the list above by job id, for all ids below 1000.</summary>
    readonly int?[] m_SpecialSkillDatasJobIdIndices = new int?[1000];

    /// <summary>The first row of a job counts.</summary>
    public void Read(QorTableData? rows)
    {
        m_SpecialSkillDatas.Clear();
        Array.Clear(m_SpecialSkillDatasJobIdIndices);
        if (rows == null)
            return;
        for (var row = 0; row < rows.GetDataCount(); row++)
        {
            var job = Int("job_id");
            m_SpecialSkillDatas.Add(new(job, Int("item_weapon_id"), Int("power_up_rate"), Int("skill_preview_type") == 1 ? "B" : "",
                rows.GetStringFromIndex(row, "skill_icon_name") ?? "", Int("rss_text_id"), Int("weapon_model_type"),
                Int("attribute"), Int("plus_cap_min")) { PlayersWeaponId = Int("players_weapon_id") });
            if (job >= 0 && job < m_SpecialSkillDatasJobIdIndices.Length)
                m_SpecialSkillDatasJobIdIndices[job] ??= row;

            int Int(string column) => rows.GetIntFromIndex(row, column);
        }
    }

    public QorSpecialSkillData? Of(int job) => job >= 0 && job < m_SpecialSkillDatasJobIdIndices.Length
        && m_SpecialSkillDatasJobIdIndices[job] is { } index ? m_SpecialSkillDatas[index] : null;

    /// <summary>A job may have several such weapons, as of light and of darkness. Null for any other.</summary>
    public QorSpecialSkillData? With(int job, int weapon)
    {
        foreach (var special in m_SpecialSkillDatas)
        {
            if (special.JobId == job && special.ItemWeaponId == weapon && weapon > 0)
                return special;
        }
        return null;
    }

    public QorSpecialSkillData? OfWeapon(int weapon) => m_SpecialSkillDatas.Find(special => IsOf(special, weapon));

    /// <summary>True in the hands of a member as in those of the player.</summary>
    public bool IsMadeFor(int job, int weapon) => Of(job) is { } special && IsOf(special, weapon);

    /// <summary>"B" when the job's skill has a preview of its own with this weapon, else empty.</summary>
    public string PreviewType(int job, int weapon) => Of(job) is { } special && special.ItemWeaponId == weapon ? special.SkillPreviewType : "";

    static bool IsOf(QorSpecialSkillData special, int weapon) => weapon > 0 && (special.ItemWeaponId == weapon || special.PlayersWeaponId == weapon);
}
