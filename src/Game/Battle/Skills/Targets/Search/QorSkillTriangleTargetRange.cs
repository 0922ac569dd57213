namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>What becomes of a target up to this distance.</summary>
public record QorSkillTriangleTargetRange
{
    public float range;
    public string generateSkillAssetName = "";
}
