namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Skill and settings for targets up to a certain distance.</summary>
public record QorSkillAreaTargetRange
{
    /// <summary>Grows with the skill.</summary>
    public float range;

    /// <summary>Share of the skill's attack power.</summary>
    public float atkPowerRate = 1;
    public string generateSkillAssetName = "";
}
