namespace Vantoria.Game.Battle.Cameras;

/// <summary>Moves the camera of the battle.</summary>
public partial class Qor2DCameraController : Component
{
    internal Transform myTransform => Transform;
}
