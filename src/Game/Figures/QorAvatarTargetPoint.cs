namespace Vantoria.Game.Figures;

/// <summary>Marks the point of a body at which attacks aim.</summary>
public class QorAvatarTargetPoint : Component
{
    public float radius = 1;

    /// <summary>
    /// Stays above the spot where the unit stands, however far a struck figure leans or gives way: what follows it there would miss whoever stands beyond.
    /// </summary>
    public bool isOnSpot;

    Vector3 rest;

    protected override void CreationStep() => rest = Transform.LocalPosition;

    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;

    /// <summary>The clips have moved the figure.</summary>
    internal void StayOnSpot(Transform unit)
    {
        if (!isOnSpot)
            return;
        Transform.LocalPosition = rest;
        Transform.Position = Transform.Position with { Z = unit.Position.Z };
    }

    /// <summary>Room that a camera leaves around the point.</summary>
    public float GetCameraR() => radius * Math.Max(1, Transform.LocalScale.Z);
}
