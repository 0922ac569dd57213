namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Its skills begin anywhere in a disc around the target.</summary>
public class QorSkillSearchTargetsSpawnElementRand : QorSkillSearchTargetsSpawnElement
{
    /// <summary>Radius.</summary>
    public float _randRds;

    protected override Vector3 Place(Vector3 found)
    {
        var radius = MathF.Sqrt(Rand.Range(0f, 1f)) * _randRds;
        var (y, z) = MathF.SinCos(Rand.Range(-MathF.PI, MathF.PI));
        return found + new Vector3(0, radius * y, radius * z);
    }
}
