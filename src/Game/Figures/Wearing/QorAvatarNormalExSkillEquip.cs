/*
 * Adds two ways to find a skill to those of the base class: a list of its own for the left, tried
 * before the common one, and sets chosen by exIndex. The names in the sets also join the asset
 * bundle names.
 */
namespace Vantoria.Game.Figures.Wearing;

/// <summary>A thing with more skills: others to the left, and sets that its unit changes between.</summary>
public partial class QorAvatarNormalExSkillEquip : QorAvatarNormalEquip
{
    public string[] leftNormalSkillNames = [];
    public SkillData?[] exSkillNameArray = [];
    public QorAvatarAdditionalData.ExEquipFeature exEquipFeature;

    public QorAvatarAdditionalData.ExEquipFeature ExtraEquipFeature => exEquipFeature;

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var set in exSkillNameArray)
            abnames.AddRange(set?.skillNames ?? []);
    }

    public override string? GetNormalSkillAssetName(int index, bool rightDir) =>
        (rightDir ? null : NameAt(leftNormalSkillNames, index)) ?? base.GetNormalSkillAssetName(index, rightDir);

    /// <summary>
    /// exIndex picks the set and index the name in it; a missing set, null names or an empty name
    /// end as "".
    /// </summary>
    public override string GetExSkillName(int index, int exIndex) =>
        exIndex >= 0 && exIndex < exSkillNameArray.Length && exSkillNameArray[exIndex]?.skillNames is { } names ? NameAt(names, index) ?? "" : "";

    public class SkillData
    {
        public string[]? skillNames = ["", "", "", "", ""];
    }
}
