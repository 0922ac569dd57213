namespace Vantoria.Game.Figures;

/// <summary>Marks the point of a body at which attacks aim.</summary>
public class QorAvatarTargetPoint : Component
{
    public float radius = 1;

    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;

    /// <summary>Room that a camera leaves around the point.</summary>
    public float GetCameraR() => radius * Math.Max(1, Transform.LocalScale.Z);
}
