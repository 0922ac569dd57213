namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>How units up to this distance are struck.</summary>
public record QorSkillAreaTargetRange
{
    /// <summary>Grows with the skill.</summary>
    public float range;

    /// <summary>Share of the skill's attack power.</summary>
    public float atkPowerRate = 1;
    public string generateSkillAssetName = "";
}
