namespace Vantoria.Game.Figures;

/// <summary>Marks the point of a body at which attacks aim.</summary>
public class QorAvatarTargetPoint : Component
{
    public float radius = 1;

    Vector3 rest;
    bool isMirrored;

    protected override void CreationStep() => rest = Transform.LocalPosition;

    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;

    /// <summary>
    /// A struck figure leans back, also when the blow comes from behind. What follows the point would then miss whoever stands beyond, so it goes as far
    /// to the other side.
    /// </summary>
    /// <param name="upright">Where it would be along the stage if the figure did not lean.</param>
    internal void Lean(float upright, bool fromBehind)
    {
        if (!fromBehind && !isMirrored)
            return;
        isMirrored = fromBehind;
        Transform.LocalPosition = rest;
        if (fromBehind)
            Transform.Position += new Vector3(0, 0, 2 * (upright - Transform.Position.Z));
    }

    /// <summary>Room that a camera leaves around the point.</summary>
    public float GetCameraR() => radius * Math.Max(1, Transform.LocalScale.Z);
}
