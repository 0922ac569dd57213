namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Follows a node without turning with it, and is held on chosen axes.</summary>
public class QorObjectPosFix : Component
{
    public Transform? parentTransform;

    /// <summary>A held axis takes this less the node's own place.</summary>
    public Vector3 fixPos;

    public Mode mode;
    public ApplyPos applyPos;

    public enum Mode
    {
        IgnoreRotation = 0,
    }

    [Flags]
    public enum ApplyPos
    {
        X = 1,
        Y = 2,
        Z = 4,
    }

    protected override void LateStep()
    {
        if (mode == Mode.IgnoreRotation && parentTransform != null)
            UpdatePosIgnoerRotation(parentTransform.Position);
    }

    void UpdatePosIgnoerRotation(Vector3 place) => Transform.Position = new(
        applyPos.HasFlag(ApplyPos.X) ? fixPos.X - place.X : place.X,
        applyPos.HasFlag(ApplyPos.Y) ? fixPos.Y - place.Y : place.Y,
        applyPos.HasFlag(ApplyPos.Z) ? fixPos.Z - place.Z : place.Z);
}
