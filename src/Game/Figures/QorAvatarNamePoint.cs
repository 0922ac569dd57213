namespace Vantoria.Game.Figures;

/// <summary>Where the name and the gauge of a body are shown.</summary>
public class QorAvatarNamePoint : Component
{
    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;
}
