namespace Vantoria.Game.Figures.Wearing;

/// <summary>A thing that a model holds or wears at a node of its body, with the skills that it brings.</summary>
public partial class QorAvatarNormalEquip : QorAssetBundleCollection
{
    public string attachNodeName = "";

    /// <summary>Node for the second copy of the equipment, and for further ones.</summary>
    public string attachNodeName2 = "";

    public string[] attachNodeNameEx = [];
    public string[] tapSkillNames = [];
    public string[] normalSkillNames = [];

    /// <summary>How near a target must be for the skill that it brings; 0 where the wearer plays his own.</summary>
    public float skillSight;

    public virtual string? GetTapSkillAssetName(int index) => NameAt(tapSkillNames, index);

    public virtual string? GetNormalSkillAssetName(int index, bool rightDir) => NameAt(normalSkillNames, index);

    /// <summary>Never null.</summary>
    public virtual string GetExSkillName(int index, int exIndex) => "";

    /// <summary>Null for an empty place and beyond the ends.</summary>
    protected static string? NameAt(string[] names, int index) =>
        index >= 0 && index < names.Length && !string.IsNullOrEmpty(names[index]) ? names[index] : null;
}
