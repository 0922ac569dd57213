namespace Vantoria.Game.Ui.Icons;

/// <summary>Icons of special skills. They are part of the scene.</summary>
public class QorSkillIconManager : IconAtlases
{
    public Atlas?[]? atlasArray;

    static QorSkillIconManager? instance;

    public static QorSkillIconManager Instance => Objects.Only(ref instance);

    internal override Atlas?[]? Atlases => atlasArray;

    /// <summary>Some items give the skill of a job another icon.</summary>
    public string CreateIconName(int iconId, int ItemID) => Rules.GetSpecialSkillIcon(iconId, ItemID);

    /// <summary>True also when there is no such icon, which leaves the sprite as it was.</summary>
    public bool ApplyIcon(Sprite? sprite, int iconId, int ItemID)
    {
        ApplySplite(sprite, CreateIconName(iconId, ItemID));
        return true;
    }

    private protected override bool Prepare() => atlasArray is not null;
}
