namespace Vantoria.Game.Data.SharedRules;

// Names and icons of skills. Some weapons give the special skill of a job another form, with a name of its own.
public partial class QorGenericFunction
{
    const string Skills = "skilldatas", SkillChanges = "skill_text_updata_datas";
    const int NoLeaderSkillText = 2008519;

    public string GetSkillName(int jobId, int equipItemId) => GetSkillNamePreview(jobId, equipItemId, -1);

    /// <summary>The name in one of the loops of a skill's preview.</summary>
    public string GetSkillNamePreview(int jobId, int equipItemId, int previewLoopIndex)
    {
        var form = FormOf(jobId, equipItemId);
        if (previewLoopIndex >= 0)
            form += previewLoopIndex;
        var row = jobId * 100 + 1;
        if (!TryValue(Skills, row, "text" + form, out var text) && previewLoopIndex < 0)
            text = -1;
        // A preview has a name of its own only when it shows the skill in several forms.
        else if (text < 1 && form.Length > 0)
            text = TryValue(Skills, row, "text", out var plain) ? plain : -1;
        if (equipItemId > 0 && Tables.GetIntFromLabel(SkillChanges, equipItemId, "name_text_id") is >= 1 and var changed)
            text = changed;
        return Tables.GetText(text);
    }

    public int GetSkillPreviewLoopCount(int jobId, int equipItemId) =>
        Tables.GetIntFromLabel(Skills, jobId * 100 + 1, $"skill_preview{FormOf(jobId, equipItemId)}_loop");

    public string GetSpecialSkillIcon(int JobID, int ItemID)
    {
        if (ItemID > 0)
        {
            if (Tables.GetStringFromLabel(SkillChanges, ItemID, "skill_icon_name") is { Length: > 0 } changed)
                return changed;
            if (Tables.SpecialSkills.Of(JobID) is { SkillIconName.Length: > 0 } skill && skill.ItemWeaponId == ItemID)
                return skill.SkillIconName;
        }
        return $"skill_{JobID:D6}";
    }

    public string GetLeaderSkillNameText(int itemId) => OrNone(Run.LeaderSkill?.GetSkillNameText(itemId));

    public int GetLeaderSkillNameID(int itemId) => Run.LeaderSkill?.GetSkillNameID(itemId) ?? 0;

    public string GetLeaderSkillInfoText(int itemId, int level) => OrNone(Run.LeaderSkill?.GetSkillInfoText(itemId, level));

    public int GetLeaderSkillInfoID(int itemId) => Run.LeaderSkill?.GetSkillInfoID(itemId) ?? 0;

    static string FormOf(int job, int weapon) => Tables.SpecialSkills.PreviewType(job, weapon);

    static string OrNone(string? text) => string.IsNullOrEmpty(text) ? Tables.GetText(NoLeaderSkillText) : text;
}
