/*
 * Multiplies the area computed by the base class by a factor that scaleMode selects, so an offset
 * of 2 becomes 3 at scale 1.5.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Spreads its children farther for a greater skill or owner.</summary>
public class QorSkillScaleSphereSpawnElement : QorSkillSphereSpawnElement2
{
    public ScaleMode scaleMode = ScaleMode.SkillScale;

    public enum ScaleMode
    {
        None = 0,
        SkillScale = 1,
        ModelScale = 2,
    }

    protected override Vector3 calcSpawnArea() => base.calcSpawnArea() * getSphereScale();

    /// <summary>
    /// ModelScale without a live skill manager counts as 1, which leaves the area unchanged.
    /// </summary>
    float getSphereScale() => scaleMode switch
    {
        ScaleMode.SkillScale => SkillScale,
        ScaleMode.ModelScale => parentSkillManagerScr.Alive()?.GetModelScale() ?? 1,
        _ => 1,
    };
}
