/*
 * Holds the skill names of one attack in playing order, read by index below GetSkillSequenceCount,
 * and adds the non-empty ones to a shared dictionary of asset names.
 */
namespace Vantoria.Game.Battle.Units.Records;

/// <summary>Skills that an enemy plays one after the other in one attack.</summary>
public class QorExNormalSkills
{
    public string[]? normalSkills;

    public string? GetSkillSequenceAssetName(int index) =>
        normalSkills != null && (uint)index < normalSkills.Length ? normalSkills[index] : null;

    public int GetSkillSequenceCount() => normalSkills?.Length ?? 0;

    public void GetAssetBundleNames(Dictionary<string, int> name2cnt)
    {
        foreach (var name in normalSkills ?? [])
        {
            // A name that is already in the dictionary keeps its count.
            if (!string.IsNullOrEmpty(name))
                name2cnt.TryAdd(name, 1);
        }
    }
}
