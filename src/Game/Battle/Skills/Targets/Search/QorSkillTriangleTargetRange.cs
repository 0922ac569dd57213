namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Settings for targets up to this distance.</summary>
public record QorSkillTriangleTargetRange
{
    public float range;
    public string generateSkillAssetName = "";
}
