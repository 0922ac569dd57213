namespace Vantoria.Game.Figures;

/// <summary>Changes by a dress besides the look.</summary>
public class QorAvatarAdditionalData
{
    public Texture?[] extraTextures = [];

    /// <summary>Skill names that replace the wearer's own, where not empty.</summary>
    public string[] normalSkillNames = ["", "", "", "", ""];

    public enum ExEquipFeature
    {
        None = 0,

        /// <summary>Reaches enemies in the air.</summary>
        AntiAir = 1,
    }

    public List<string> GetAssetBundleNames() => [.. normalSkillNames];
}
