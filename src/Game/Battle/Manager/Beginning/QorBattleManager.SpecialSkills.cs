namespace Vantoria.Game.Battle.Manager;

// Members with a weapon of their own. Screens outside battle ask too: it makes the members stronger everywhere.
public partial class QorBattleManager
{
    readonly List<QorSpecialSkillData> m_SpecialSkillDatas = [];

    /// <summary>Index in the list above by job id, for all ids below 1000.</summary>
    readonly int?[] m_SpecialSkillDatasJobIdIndices = new int?[1000];

    /// <summary>Reads the table. The first row of a job counts.</summary>
    public void SetUpSpecialSkillDatas()
    {
        m_SpecialSkillDatas.Clear();
        Array.Clear(m_SpecialSkillDatasJobIdIndices);
        if (QorDataTableManager.Instance.GetTableData("mst_special_skill_datas") is not { } rows)
            return;
        for (var row = 0; row < rows.GetDataCount(); row++)
        {
            var job = Int("job_id");
            m_SpecialSkillDatas.Add(new(job, Int("item_weapon_id"), Int("power_up_rate"), Int("skill_preview_type") == 1 ? "B" : "",
                rows.GetStringFromIndex(row, "skill_icon_name") ?? "", Int("rss_text_id"), Int("weapon_model_type"), Int("attribute"), Int("plus_cap_min")));
            if (job >= 0 && job < m_SpecialSkillDatasJobIdIndices.Length)
                m_SpecialSkillDatasJobIdIndices[job] ??= row;

            int Int(string column) => rows.GetIntFromIndex(row, column);
        }
    }

    public QorSpecialSkillData? GetSpecialSkillData(int jobId) =>
        jobId >= 0 && jobId < m_SpecialSkillDatasJobIdIndices.Length && m_SpecialSkillDatasJobIdIndices[jobId] is { } row ? m_SpecialSkillDatas[row] : null;

    public string GetSpecialSkillType(int jobId, int equipItemId) =>
        GetSpecialSkillData(jobId) is { } special && special.ItemWeaponId == equipItemId ? special.SkillPreviewType : "";
}
