namespace Vantoria.Game.Core.Effects;

/// <summary>Drawn as if seen through a lens of its own, whatever camera draws it.</summary>
public interface QorIThreeDimensionalBehaviour
{
    Matrix4x4 PerspectiveMatrix { get; set; }

    Matrix4x4 ViewMatrix { get; set; }

    Vector3 PerspectiveCameraPos { get; set; }

    /// <summary>Degrees.</summary>
    Vector3 PerspectiveCameraRot { get; set; }

    void ApplyPerspectiveRendering();

    void ApplyPerspectiveScaling();
}
