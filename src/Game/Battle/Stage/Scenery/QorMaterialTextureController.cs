/*
 * On start, mirrors the main texture if the chosen direction points towards negative world Z, then
 * may turn the object with the particle manager above it. Both happen only in StartStep, so later
 * changes of direction or settings have no effect.
 */
namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Mirrors the texture of an effect that flies to the left. Available to template authors; no template uses it yet.</summary>
public class QorMaterialTextureController : Component
{
    public DirectionReverseTextureTypes m_DirectionReverseTextureType;
    public DependentDirectionTypes m_DependentDirectionType;
    public ChangeDirectionTypes m_ChangeDirectionType;

    public enum DirectionReverseTextureTypes
    {
        None = 0,
        TilingY = 1,
        TilingX = 2,
        TilingXY = 3,
    }

    /// <summary>Object whose direction selects the texture.</summary>
    public enum DependentDirectionTypes
    {
        None = 0,
        DependToParentParticleManager = 1,
    }

    /// <summary>Object with which the texture turns.</summary>
    public enum ChangeDirectionTypes
    {
        None = 0,
        DependToParentParticleManager = 1,
    }

    protected override void StartStep()
    {
        var effect = GetAbove<QorParticleManager>();
        // Without a manager above, the object's own direction decides, even if the setting asks
        // for the parent's.
        var direction = m_DependentDirectionType == DependentDirectionTypes.DependToParentParticleManager && effect != null
            ? effect.Transform : Transform;
        var material = Get<Renderer>()?.Material;
        // Multiplying keeps the tiling of the material: (2, 3) becomes (2, -3) with TilingY. A Z
        // of exactly 0 is not mirrored.
        if (direction.Forward.Z < 0 && material != null)
            material.SetScale("_MainTex", material.GetScale("_MainTex") * Mirror);
        // Comes after the test of Forward, which this turn could change when the own transform
        // decides.
        if (m_ChangeDirectionType == ChangeDirectionTypes.DependToParentParticleManager && effect != null)
            Transform.Rotation *= effect.Transform.Rotation;
    }

    Vector2 Mirror => m_DirectionReverseTextureType switch
    {
        DirectionReverseTextureTypes.TilingY => new(1, -1),
        DirectionReverseTextureTypes.TilingX => new(-1, 1),
        DirectionReverseTextureTypes.TilingXY => new(-1, -1),
        _ => Vector2.One,
    };
}
