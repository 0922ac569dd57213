namespace Vantoria.Game.Screens.Title;

public partial class QorOptionSettings
{
    internal int CameraOut;

    /// <summary>Battles begin with the camera far out.</summary>
    public bool GetOptionCameraOut() => CameraOut > 0;
}
