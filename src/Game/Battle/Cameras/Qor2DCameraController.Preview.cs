namespace Vantoria.Game.Battle.Cameras;

public partial class Qor2DCameraController
{
    /// <summary>Updates the camera before the first frame is drawn.</summary>
    public void UpdateNow() => FrameStep();
}
