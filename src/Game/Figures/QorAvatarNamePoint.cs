namespace Vantoria.Game.Figures;

/// <summary>Marks where the name and the gauge of a body are shown.</summary>
public class QorAvatarNamePoint : Component
{
    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;
}
