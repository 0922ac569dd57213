namespace Vantoria.Game.Battle.Cameras;

public partial class Qor2DCameraController
{
    /// <summary>In its place before the picture is first shown.</summary>
    public void UpdateNow() => FrameStep();
}
